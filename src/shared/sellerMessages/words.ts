import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  enterMessage: [
    '请输入留言内容',
    '請輸入留言內容',
    'Please enter your message',
    'メッセージを入力してください',
  ],
  chooseTemplate: ['请选择留言模板', '請選擇留言範本', 'Please choose a message', '定型文を選択してください'],
  submitted: ['提交成功', '提交成功', 'Sent for review', '送信しました'],
  unknown: [
    '未收到提交结果，请在此查看留言',
    '未收到提交結果，請在此查看留言',
    'No answer came. Please see here whether your message was taken',
    '結果を受信できませんでした。送信できているか、こちらでご確認ください',
  ],
})
