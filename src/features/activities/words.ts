import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  title: ['调查问卷', '調查問卷', 'Questionnaire', 'アンケート'],
  several: ['（多选）', '（多選）', ' (choose any)', '（複数選択可）'],
  fillIn: ['请填写', '請填寫', 'Please fill in: ', 'ご記入ください：'],
  choose: ['请选择', '請選擇', 'Please choose: ', 'お選びください：'],
  submitted: ['提交成功', '提交成功', 'Submitted', '送信しました'],
  rewarded: [
    '感谢参与！奖励已到账',
    '感謝參與！獎勵已入帳',
    'Thank you! Your reward is in your account',
    'ありがとうございます！特典を進呈しました',
  ],
  spin: ['抽奖', '抽獎', 'Spin', '抽選する'],
})
