export interface PushMessage {
  title?: string;
  body?: string;
  /** Tells what the message opens. */
  data: Record<string, string>;
}

/** One that the system shows at the moment. */
export interface ShownNotification {
  id: string;
  data: Record<string, unknown>;
}

/** The person whom the push service may write to here. An e-mail address is their consent to campaigns. */
export interface PushContact {
  uid: string;
  email?: string;
}
