export interface RequestOptions extends Omit<RequestInit, 'signal'> {
  /** Of the signed-in user. */
  token?: string;
  /** A body to send as JSON. */
  json?: object;
  /** Until the answer begins, in milliseconds. */
  timeout?: number;
}

/** A code for the program, and a message that the player may read. */
export class RequestError extends Error {
  code: string;

  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}
