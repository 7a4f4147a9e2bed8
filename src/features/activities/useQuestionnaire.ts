import { ref, shallowRef } from 'vue'
import { type Questionnaire, questionnaireFor } from '@/api/legacy/questionnaire'
import { i18n } from '@/common/i18n'
import { CheckLogin } from '@/common/legacyReply'
import { orFind } from '@/common/lostAnswers'
import { isKnown } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { failureWords, HandledReply, UntoldFailure } from '@/request/failures'
import { usePaying } from '@/shared/payment/usePaying'
import { answerTo, lackOf, type Question, readQuestions } from './questions'
import { words } from './words'

const notice = (text: string) => $toastUtils.notice(text, '')
const goHome = () => pages.relaunch('/dedidi/pages/dindex')

/** Loads the questions, sends the answers, and gives the reward: at once, or after the turn of a wheel. */
export function useQuestionnaire() {
  const { membertoken, isIOS } = usePage().query
  const server = questionnaireFor(membertoken)
  const timers = useTimers()
  const paying = usePaying()

  const questions = ref<Question[]>([])
  /** The first question without a valid answer, and what is missing. */
  const problem = shallowRef<{ at: number; text: string }>()
  const isDrawing = ref(false)
  const isWon = ref(false)
  const thanks = ref('')

  const questionnaire = useLoaded(async (): Promise<Questionnaire> => {
    const reply = await server.load()
    if (reply.code === 0) {
      void notice(reply.msg || failureWords().refused).then(goHome)
      return reply
    }
    if (CheckLogin({ statusCode: 200, data: reply })) throw new HandledReply(reply.msg)
    if (isKnown(reply.code) && reply.code !== 1) throw new UntoldFailure(reply.msg || failureWords().refused)
    questions.value = readQuestions(reply.list)
    return reply
  })

  /** Another app that shows this page closes it by itself. Otherwise the home page opens. */
  function leave() {
    if (!isIOS) return goHome()
    isWon.value = false
    $toastUtils.tips(i18n.received)
  }

  /** After the reward, the questionnaire isn't offered any more. So we can check it when an answer got lost. */
  const findReward = async () => (await server.load()).code === 0 && { msg: words.rewarded }

  async function award() {
    thanks.value = (await orFind(server.award(), findReward)).msg
  }

  async function sayThanks() {
    if (thanks.value) await notice(thanks.value)
    leave()
  }

  function findProblem() {
    const at = questions.value.findIndex(question => lackOf(question))
    const question = questions.value[at]
    return question && { at, text: words[lackOf(question)!] + question.asked.Heading }
  }

  const send = paying(async () => {
    await server.answer(questions.value.map(answerTo))
    $toastUtils.success(words.submitted)
    await timers.wait(1200)
    if (questionnaire.value?.IsOpenLottery) return void (isDrawing.value = true)
    await award()
    void sayThanks()
  })

  function submit() {
    problem.value = findProblem()
    return problem.value ? undefined : send()
  }

  function showGift() {
    isDrawing.value = false
    isWon.value = true
  }

  return {
    questionnaire,
    questions,
    problem,
    isDrawing,
    isWon,
    thanks,
    submit,
    award: paying(award),
    showGift,
    leave,
  }
}
