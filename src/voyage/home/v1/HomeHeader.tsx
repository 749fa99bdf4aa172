/*
 * Draws the banner at the top of the home: the title on the left, the ship's temperature and time
 * on the right, over a shaded picture. Everything about the ship comes from selectors, and the
 * title and picture come from the caller.
 */
import { useSelector } from 'react-redux';
import { BACKGROUND_IMAGES } from '~/data/images';
import { shipTemperature } from '~/state/ship';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Temperature } from '~/widgets/info/Temperature';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { HEADLINE_SHADE } from '~/widgets/media/headlineShade';
import { Body4, H1 } from '~/widgets/typography/Typography';
import { shipTimeText, showsShipConditions } from '../shipConditions';

const Banner = styled('div')({
  display: 'flex',
  // With very large text, the ship's time goes below the title.
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  alignContent: 'flex-end',
  columnGap: '1rem',
  minHeight: '100px',
  padding: '0.75rem 1.5rem',
  textShadow: '0 1px 3px rgba(0, 0, 0, 0.75)',
  [`@media ${theme.devices.mobileL}`]: { minHeight: '150px' },
  [`@media ${theme.devices.tablet}`]: { minHeight: '200px', paddingBottom: '1.25rem' },
});

/**
 * Growing to fill the row keeps the ship's details at the right edge, even when there is no title.
 */
const Title = styled('div')({ flex: 1 });

/**
 * The automatic margin keeps the details on the right when they wrap onto a line of their own.
 */
const Info = styled(Body4)({ display: 'grid', marginLeft: 'auto' });

export const HomeHeader = ({ image, title }: { image?: string; title?: string }) => {
  const time = useSelector(shipTimeText);
  const temperature = useSelector(shipTemperature);
  // The temperature needs this check here, whereas `shipTimeText` already makes it for the time.
  const showsWeather = useSelector(showsShipConditions);
  // CSS paints the first background layer on top, so the shade covers the given image, and that
  // covers the default picture. A missing source adds no layer.
  const pictures = [image, BACKGROUND_IMAGES.header].flatMap(src => (src ? coveringImage(src) : []));

  return (
    <Banner style={{ background: [HEADLINE_SHADE, ...pictures].join(', ') }}>
      <Title>
        {title && (
          <H1 color="white" margin="0">
            {title}
          </H1>
        )}
      </Title>
      <Info color="white" align="right" textTransform="uppercase" fontWeight={600}>
        {showsWeather && temperature && <Temperature {...temperature} swapFC />}
        <span>{time}</span>
      </Info>
    </Banner>
  );
};
