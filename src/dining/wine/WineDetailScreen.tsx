/*
 * Shows one wine, found in the state by the id in the route: its picture on a shaded band, then
 * the name, the description and a table of facts. The screen dispatches no request itself. While
 * the wine is not in the state it shows the unavailable page, which is told whether the wine list
 * is still awaited.
 */
import { useSelector } from 'react-redux';
import { getWineList } from '~/core/actions/dining';
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { BACKGROUND_IMAGES } from '~/data/images';
import { PageImage } from '~/frame/contentPages/templates/PageImage';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { wineById } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { HtmlDescription, Stack, UnavailablePage } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { winePrice } from './winePrice';

/**
 * It fills both ends of the gradient below, which makes an even tint. CSS takes a plain colour
 * only as the bottom layer of a background, so the gradient is needed to lay it over the picture.
 */
const SHADE = 'rgba(20, 12, 18, 0.85)';

/**
 * At a width of 560 px the height is 200 + (560 - 320) * 100 / 480 = 250 px. It does not depend on
 * the wine's picture, so the text below does not jump when that picture loads.
 */
const Band = styled('div')({
  // It grows from 200 px on a screen of 320 px to 300 px on one of 800 px.
  height: 'clamp(200px, 200px + (100vw - 320px) * 100 / 480, 300px)',
  // The shade keeps the decorative picture from competing with the wine's own.
  background: `linear-gradient(${SHADE}, ${SHADE}), ${coveringImage(BACKGROUND_IMAGES.background)}`,
  '& img': { display: 'block', height: '100%', maxWidth: '100%', margin: '0 auto', objectFit: 'cover' },
});

/**
 * Browsers draw borders on a `tr` only when borders collapse, so without `borderCollapse` the
 * dividers would vanish.
 */
const Facts = styled('table')({
  width: '100%',
  borderCollapse: 'collapse',
  '& tr': { borderTop: `1px solid ${theme.dividerColor}` },
  '& th, & td': { padding: '0.75rem 0' },
});

/**
 * A missing or empty value gives no row, so a label never stands alone. The label is a header cell
 * with row scope, which lets a screen reader announce it with its value.
 */
const Fact = ({ label, value, bold }: { label: Message; value: string | undefined; bold?: boolean }) =>
  value ? (
    <tr>
      <Body2 component="th" scope="row" align="left" color="secondary" bold={bold}>
        <Text message={label} />
      </Body2>
      <Body2 component="td" align="right">
        {value}
      </Body2>
    </tr>
  ) : null;

export const WineDetailScreen = () => {
  const id = useScreenRoute().params?.wineId ?? '';
  const wine = useSelector((state: RootState) => wineById(state, id));
  const isLoading = useSelector(isWaitingFor(getWineList.type));
  // This has to stay above the early return, because React needs the same hooks in the same order
  // on each render.
  usePageTitle(wine?.name, messages.wine);

  if (!wine) return <UnavailablePage isLoading={isLoading} />;
  return (
    <PageBody>
      <Band>{wine.image && <PageImage alt={wine.image.alt} src={getAnchorImageUrl(wine.image)} />}</Band>
      <PagePadding>
        <ContentColumn>
          <Stack>
            <H1 align="center" margin="0">
              {wine.name}
            </H1>
            <HtmlDescription html={wine.description} />
            <Facts>
              <tbody>
                <Fact label={messages.price} value={winePrice(wine)} bold />
                <Fact label={messages.wineType} value={wine.wineType} />
                <Fact label={messages.wineFamily} value={wine.wineFamily} />
                <Fact label={messages.wineLocation} value={wine.wineLocation} />
              </tbody>
            </Facts>
          </Stack>
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
