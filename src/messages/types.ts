/** One text of the catalogue. Code passes these around and formats them where they are shown. */
export interface Message {
  /** The catalogue and the key: "common.hello". */
  id: string;
  /** What the guest reads, with its placeholders. */
  defaultMessage: string;
}
