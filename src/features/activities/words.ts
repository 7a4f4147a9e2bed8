/*
 * Holds the texts of the questionnaire in four languages.
 */
import { ownWords } from '@/common/ownWords'

/**
 * The keys fillIn and choose are also the results of lackOf, and findProblem uses them to look up
 * the words it puts right before a question's heading.
 */
export const words = ownWords({
  title: { en: 'Questionnaire', zh_CN: '调查问卷', zh_TW: '調查問卷', ja_JP: 'アンケート' },
  several: { en: ' (choose any)', zh_CN: '（多选）', zh_TW: '（多選）', ja_JP: '（複数選択可）' },
  fillIn: { en: 'Please fill in: ', zh_CN: '请填写', zh_TW: '請填寫', ja_JP: 'ご記入ください：' },
  choose: { en: 'Please choose: ', zh_CN: '请选择', zh_TW: '請選擇', ja_JP: 'お選びください：' },
  submitted: { en: 'Submitted', zh_CN: '提交成功', zh_TW: '提交成功', ja_JP: '送信しました' },
  rewarded: {
    en: 'Thank you! Your reward is in your account',
    zh_CN: '感谢参与！奖励已到账',
    zh_TW: '感謝參與！獎勵已入帳',
    ja_JP: 'ありがとうございます！特典を進呈しました',
  },
  spin: { en: 'Spin', zh_CN: '抽奖', zh_TW: '抽獎', ja_JP: '抽選する' },
})
