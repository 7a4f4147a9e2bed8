/**
 * A failure that has already been dealt with: whoever awaited the call simply stops. One place, the entry's error
 * handler, swallows these; no page tests for them.
 */
export class SettledFailure extends Error {
  override name = 'SettledFailure'
}

/** The server no longer knows the login. Its message has been shown and the login page follows. */
export class ExpiredLogin extends SettledFailure {
  override name = 'ExpiredLogin'
}

/** The reply check of the legacy interfaces has shown a message or turned to another page. */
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
