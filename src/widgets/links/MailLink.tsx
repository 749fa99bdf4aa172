import { LinkBody1 } from '../typography/Typography';

/** An e-mail address within a text, which opens the guest's mail app. */
export const MailLink = ({ address, subject }: { address: string; subject?: string }) => (
  <LinkBody1
    component="a"
    href={`mailto:${address}${subject ? `?subject=${encodeURIComponent(subject)}` : ''}`}
    target="_blank"
    rel="noopener noreferrer"
    bold
    fontSize="inherit"
    style={{ overflowWrap: 'anywhere' }}
  >
    {address}
  </LinkBody1>
);
