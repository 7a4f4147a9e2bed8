import { appConfig } from './config'
import { languageOf } from './languages'

/** In the member's language. */
export const failureWords = () => languageOf(appConfig.CU_LANG).failures

/**
 * A failure that has already been dealt with. Code that awaits the call simply stops. The app's error handler ignores
 * these, so no page has to check for them.
 */
export class SettledFailure extends Error {
  override name = 'SettledFailure'
}

/** The server no longer knows the login. Its message has been shown and the login page follows. */
export class ExpiredLogin extends SettledFailure {
  override name = 'ExpiredLogin'
}

/** A legacy reply has been dealt with: a message was shown, another page opened, or there is nothing to tell. */
export class HandledReply extends SettledFailure {
  override name = 'HandledReply'
}

/** The server refused a call. Its message has been shown; a page may catch this to do something more. */
export class RefusedCall extends SettledFailure {
  override name = 'RefusedCall'
  constructor(
    message: string,
    readonly code: unknown,
  ) {
    super(message)
  }
}

/**
 * A failure whose message nobody has shown yet: a page may show it in its own way, otherwise the error handler does.
 */
export class UntoldFailure extends Error {
  override name = 'UntoldFailure'
  /** False when the phone had no network: nothing has happened, and the member can simply try again. */
  readonly wasSent: boolean = true
}

/** No answer came to a call that makes, sends or spends something: it may have worked, and `place` shows whether it has. */
export class UnknownOutcome extends UntoldFailure {
  override name = 'UnknownOutcome'
  constructor(place: string, options?: ErrorOptions) {
    super(failureWords().unknown.replace('{place}', place), options)
  }
}

/**
 * Whether a call failed without a readable answer, after a break in the network for instance: the server may have
 * carried it out all the same.
 */
export const isUnanswered = (error: unknown) =>
  !(error instanceof SettledFailure) && !(error instanceof UntoldFailure && !error.wasSent)
