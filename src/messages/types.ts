/** One display text. Code hands these around and has them formatted where they are shown. */
export interface Message {
  /** The catalogue and the key: "common.hello". */
  id: string;
  /** What the guest reads, with its placeholders. */
  defaultMessage: string;
}
