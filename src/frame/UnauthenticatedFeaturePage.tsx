/*
 * Looks up teaser content by the path of the shown location and renders a heading, a picture and a
 * link button from it. Picture and button appear only if the content has them, and the button
 * opens its link through `openExternalUrl`. The title serves three times: as the page title, as
 * the heading and as the picture's alternative text.
 */
import { useSelector } from 'react-redux';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shownLocation } from '~/state/router';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { CenteredImage } from '~/widgets/media/CenteredImage';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { getUnauthPageContent } from './unauthPageContent';

const Page = styled(ContentWidth)({ textWrap: 'balance' });

const Picture = styled(CenteredImage)({ aspectRatio: '3 / 2', marginBottom: '1.5rem', objectFit: 'contain' });

/**
 * Fills the placeholders of the subtitle. It is built once, when the module loads, so the app name
 * is formatted then and not on each render.
 */
const textValues = {
  appName: formatMessage(messages.appName),
  lineBreaks: (
    <>
      <br />
      <br />
    </>
  ),
};

/** A teaser page, shown in place of a feature that the guest cannot use yet. */
export const UnauthenticatedFeaturePage = () => {
  // There may be no shown location, so the fallback makes sure that the lookup still gets a
  // string.
  const { title, subtitle, link, picture } = getUnauthPageContent(useSelector(shownLocation)?.pathname ?? '');
  usePageTitle(title);

  return (
    <Page>
      <PagePadding>
        <PageHeading
          title={title && <Text message={title} />}
          subtitle={subtitle && <Text message={subtitle} values={textValues} />}
        />
        {picture && <Picture src={picture} alt={formatMessage(title)} width="480px" maxHeight="35vh" />}
        {link && (
          <CenteredColumn>
            <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => openExternalUrl(link)}>
              <Text message={messages.explore} />
            </Button>
          </CenteredColumn>
        )}
      </PagePadding>
    </Page>
  );
};
