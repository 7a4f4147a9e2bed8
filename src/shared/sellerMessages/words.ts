/*
 * Holds what a member is told when writing to a seller, in four languages: two texts ask for
 * missing input, one confirms, and one asks them to look for themselves after a lost answer.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  enterMessage: {
    en: 'Please enter your message',
    zh_CN: '请输入留言内容',
    zh_TW: '請輸入留言內容',
    ja_JP: 'メッセージを入力してください',
  },
  chooseTemplate: {
    en: 'Please choose a message',
    zh_CN: '请选择留言模板',
    zh_TW: '請選擇留言範本',
    ja_JP: '定型文を選択してください',
  },
  submitted: { en: 'Sent for review', zh_CN: '提交成功', zh_TW: '提交成功', ja_JP: '送信しました' },
  unknown: {
    en: 'No answer came. Please see here whether your message was taken',
    zh_CN: '未收到提交结果，请在此查看留言',
    zh_TW: '未收到提交結果，請在此查看留言',
    ja_JP: '結果を受信できませんでした。送信できているか、こちらでご確認ください',
  },
})
