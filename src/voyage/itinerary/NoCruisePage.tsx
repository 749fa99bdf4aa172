import { pageRoot } from '~/core/constants/content';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';

/** The content page that a guest without a cruise sees in place of the itinerary or the programme. */
export const NoCruisePage = ({ pageId }: { pageId: 'events' | 'itinerary' }) => {
  useFreshAnchorPage(pageRoot, pageId);
  return <AnchorPageScreen pageRoot={pageRoot} pageId={pageId} />;
};
