/*
 * Shows one picture, the services menu, as the whole page, as wide as the screen allows up to
 * 900px. Its alternative text is the message that also comes first in the page title.
 */
import { SPA_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PageBody } from '~/widgets/page/PageBody';

const Menu = styled('img')({ width: '100%', maxWidth: '900px', margin: `0 auto ${PAGE_END}` });

export function SpaWellnessMenuPage() {
  usePageTitle(messages.spaWellnessDrDravik, messages.browseSpaCatalog);
  return (
    <PageBody>
      <Menu src={SPA_IMAGES.servicesMenu} alt={formatMessage(messages.spaWellnessDrDravik)} />
    </PageBody>
  );
}
