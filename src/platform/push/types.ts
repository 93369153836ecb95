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
