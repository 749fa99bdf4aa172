import type { ContentLink } from '~/state/types/content';

/** What editors have written for one page, ready to be shown. */
export interface PageTemplateProps {
  headline?: string;
  subhead?: string;
  /** HTML. */
  content?: string;
  image?: { src?: string; alt?: string };
  button?: Partial<ContentLink> & { onClick?(): void };
}
