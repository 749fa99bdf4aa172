import { pageRoot } from '~/core/constants/content';
import { fleet } from '~/data/fleet';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { OnboardOnly } from './OnboardOnly';
import { OutsideSite } from './OutsideSite';

const PAGE_ID = 'complimentary';

/** The web sites that cost nothing on board. The ship's internet portal lists them. */
export const ComplimentaryPage = () => {
  useFreshAnchorPage(pageRoot, PAGE_ID);
  return (
    <OnboardOnly elsewhere={<AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />}>
      <OutsideSite address={fleet.freeSitesUrl} />
    </OnboardOnly>
  );
};
