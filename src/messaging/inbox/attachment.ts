import { isRecord } from '~/core/helpers/records';
import { textOf } from '~/core/helpers/shape';
import type { InboxMessage } from '~/state/types/inbox';

/** A link for a button needs both its text and its address. */
export const readButtonLink = (link: unknown) => {
  const [text, url] = isRecord(link) ? [textOf(link.text), textOf(link.url)] : [];
  return text && url ? { text, url } : undefined;
};

const parse = (text = ''): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** An attachment that is no JSON record counts as absent. */
export const readAttachment = ({ attachment }: InboxMessage) => {
  const fields = parse(attachment);
  if (!isRecord(fields)) return undefined;
  return {
    offerId: textOf(fields.offerId),
    expirationDate: textOf(fields.expirationDate),
    /** These three are HTML. */
    headline: textOf(fields.headline),
    subhead: textOf(fields.subhead),
    body: textOf(fields.body),
    link: readButtonLink(fields.link),
  };
};
