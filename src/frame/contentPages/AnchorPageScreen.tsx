/*
 * Picks one editor-written page out of the store and hands it to the template that the page names.
 * The content reaches the template only when there is something to show and no fetch is running.
 * Until then a centred text says that the page is loading or, in the error colour, that it could
 * not be loaded. The page's link becomes the template's button, whose press goes through
 * `useContentLink`.
 */
import { useSelector } from 'react-redux';
import { fetchAnchorPage } from '~/core/actions/content';
import { messages } from '~/messages/messages';
import { anchorPageByKey } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { getContentImageSrc } from './getContentImageSrc';
import { Promo } from './templates/Promo';
import { PAGE_TEMPLATES } from './templates/pageTemplates';
import { useContentLink } from './useContentLink';

const NoPage = ({ isLoading }: { isLoading: boolean }) => (
  <PageBody>
    <PagePadding>
      <Body1 align="center" color={isLoading ? undefined : 'error'}>
        <Text message={isLoading ? messages.loadingContent : messages.unableToLoadContent} />
      </Body1>
    </PagePadding>
  </PageBody>
);

interface AnchorPageScreenProps {
  pageRoot: string;
  pageId: string;
  /** The document title. The default is the page's headline. */
  title?: string;
}

/** A page that editors have written. The caller loads it with `useFreshAnchorPage`. */
export const AnchorPageScreen = ({ pageRoot, pageId, title }: AnchorPageScreenProps) => {
  const page = useSelector((state: RootState) => anchorPageByKey(state, pageRoot, pageId));
  // The wait goes by action type alone, without root or id, so a fetch of another content page
  // hides this one too.
  const isLoading = useSelector(isWaitingFor(fetchAnchorPage.type));
  const follow = useContentLink();
  // With `||`, an empty title or headline is passed over too, and the page id is the last resort.
  usePageTitle(title || page?.headline || pageId);

  const Template = PAGE_TEMPLATES[page?.template ?? ''] ?? Promo;
  const { headline, subhead, body, image, link } = page ?? {};
  // A subhead or a link alone does not count: such a page gets the error text.
  const hasContent = Boolean(headline || body || image);
  return (
    <>
      <LoadingOverlay display={isLoading} />
      {hasContent && !isLoading ? (
        <Template
          headline={headline}
          subhead={subhead}
          content={body}
          image={{ ...image, src: getContentImageSrc(image) }}
          button={link && { ...link, onClick: () => follow(link) }}
        />
      ) : (
        <NoPage isLoading={isLoading} />
      )}
    </>
  );
};
