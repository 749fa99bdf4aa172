/*
 * Draws one tour of the catalog as a card with two buttons, plus a placeholder of the same shape
 * for the time of loading. The excursion supplies the texts, its pricing and picture come from
 * hooks and the store, and the free places of its departures are added up for the badge. Both
 * buttons end in the same navigation helper: the upper area leads to the details, the lower one to
 * the booking form when the parent allows it. The parent decides that through a prop, so the card
 * holds no booking rules itself.
 */
import { memo, type ReactNode, useId } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatPrice, sumOf } from '~/core/helpers/numbers';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { TOUR_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { shorexTourImage } from '~/state/purchase/shorex';
import type { RootState } from '~/state/types/root';
import type { DatedShorex } from '~/state/types/shorex';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { buttonLook } from '~/widgets/button/buttonLooks';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { backgroundImage } from '~/widgets/media/backgroundImage';
import type { ExcursionPrice } from '../../excursionPricing';
import { availabilityText, durationText, getDepartureAvailability } from '../departures';
import { isReduced, isShowable, StrikethroughPrice, useExcursionPricing } from '../ExcursionPricing';

const { background, content, size } = theme.shorex.catalogCard;
const { tileBadge, typography } = theme;

/** A day may have 80 cards, so one styled element holds the styles of all parts of a card. */
const Card = styled('article')({
  display: 'grid',
  gridTemplateRows: '1fr auto',
  gridTemplateColumns: 'minmax(0, 1fr)',
  minHeight: `calc(1.2 * ${size.tablet})`,
  overflow: 'hidden',
  borderRadius: '0.5rem',
  background: theme.white,
  boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  // The browser skips the layout and the pictures of cards that are off screen.
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 16rem',
  transition: 'transform 0.25s cubic-bezier(0.68, -0.6, 0.32, 1.6)',
  '&:has(:focus-visible)': { transform: 'scale(1.1)' },
  '@media (hover: hover)': { '&:hover': { transform: 'scale(1.1)' } },
  '&& button:focus': { outlineOffset: '-3px' },
  '& .tour': {
    ...bareButton,
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'stretch',
    color: theme.textColorBody,
    font: `0.75rem / 1.4 ${typography.buttonFontFamily}`,
    textAlign: 'left',
  },
  '& .picture': {
    position: 'relative',
    display: 'block',
    height: '6rem',
    backgroundColor: background,
    '& [role=img]': { position: 'absolute', inset: 0, background: 'center / cover no-repeat' },
  },
  '& .badge': {
    position: 'absolute',
    inset: 'auto 0 0 auto',
    padding: '2px 0.5rem',
    borderTopLeftRadius: '0.25rem',
    background: tileBadge.background,
    color: tileBadge.text,
    textTransform: 'lowercase',
  },
  '& .texts': { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', margin: content.padding },
  '& .name': {
    display: '-webkit-box',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: 2,
    overflow: 'hidden',
    marginBottom: '0.25rem',
    color: theme.textColorHeadingGeneral,
    fontSize: '0.875rem',
    fontWeight: 700,
    lineHeight: 1.25,
  },
  '& .line': { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
  '& .action': {
    cursor: 'pointer',
    fontFamily: typography.buttonFontFamily,
    fontSize: typography.mobile.body3.size,
    textTransform: theme.button.textTransform,
    ...buttonLook(BUTTON_KINDS.PRIMARY_CTA, {}),
  },
  '&& .action': { width: '100%', minWidth: 0, height: 'auto', minHeight: '44px', border: 0, borderRadius: 0 },
});

/**
 * A missing value is returned as it is, so undefined or an empty text drops the label along with
 * the value. A numeric 0 would be printed by React as a bare "0", so pass numbers as formatted
 * text.
 */
const line = (label: Message, value: ReactNode) =>
  value && (
    <span className="line">
      {formatMessage(label)}: <b>{value}</b>
    </span>
  );

/**
 * The unit after the slash is the message whose key equals `uiType`, so each value of that type
 * needs an entry of the same name in `messages`.
 */
const priceText = ({ isComplimentary, finalPrice, uiType }: ExcursionPrice) =>
  isComplimentary
    ? formatMessage(messages.complimentary)
    : `${formatPrice(finalPrice)} / ${formatMessage(messages[uiType])}`;

interface ShorexCatalogCardProps {
  excursion: DatedShorex;
  /** The lower button books the departure. Otherwise it leads to the details, as the upper area does. */
  canBook: boolean;
}

/**
 * With `memo`, a card renders again for a new `excursion` object or a changed `canBook`, but not
 * merely because the page around it renders. The store values it selects itself still update it.
 */
export const ShorexCatalogCard = memo(({ excursion, canBook }: ShorexCatalogCardProps) => {
  const dispatch = useDispatch();
  const { nbrTour, nameExcursion, departure, excursionDepartures, limitedAvailability } = excursion;
  // The two fields are compared one by one, so a new result object with the same addresses does
  // not render the card again.
  const { src, fallbackSource } = useSelector(
    (state: RootState) => shorexTourImage(state, nbrTour),
    shallowEqual,
  );
  // Just the first price entry appears on the card; the details show a second one too.
  const [price] = useExcursionPricing(excursion).pricingInfoArray;
  // The badge counts the whole tour, not one departure. Departures with 2 and 1 places left give
  // 3, which is few enough to be shown as a number. With 4 and 3 left the sum is 7, so the badge
  // reads "limited" or is left out, depending on `limitedAvailability`.
  const spaces = sumOf(excursionDepartures, ({ countForSale }) => countForSale);
  const availability = getDepartureAvailability(spaces, limitedAvailability);
  // CSS paints the first background layer on top. The tour's own picture therefore covers the
  // others, and a later one shows through when an earlier one cannot be loaded. Missing addresses
  // are skipped, as they would make the whole list invalid.
  const layers = [src, fallbackSource, TOUR_IMAGES.fallback].flatMap(layer =>
    layer ? backgroundImage(layer) : [],
  );
  // Many cards share the page, so the ids that name the upper button need a prefix unique to each
  // card.
  const id = useId();
  // Click handlers must wrap this in a function of their own; passed directly, it would receive
  // the click event as `below` and put it into the path.
  const open = (below = '') => dispatch(navigatePush(`/shorex/${departure.idTourDprt}${below}`));

  // The badge is tested against undefined because 0 places is a real value that must still be
  // shown. Without a badge, the second id in `aria-labelledby` matches nothing and the name comes
  // from the texts alone.
  return (
    <Card aria-label={nameExcursion}>
      <button type="button" className="tour" aria-labelledby={`${id}texts ${id}badge`} onClick={() => open()}>
        <span className="picture">
          <span role="img" aria-label={nameExcursion} style={{ backgroundImage: layers.join(', ') }} />
          {availability !== undefined && (
            <span id={`${id}badge`} className="badge">
              {availabilityText(availability)}
            </span>
          )}
        </span>
        <span id={`${id}texts`} className="texts">
          <span className="name">{nameExcursion}</span>
          {price && isShowable(price) && line(messages.price, priceText(price))}
          {price &&
            isReduced(price) &&
            line(messages.original, <StrikethroughPrice price={price.originalPrice} />)}
          {line(messages.duration, durationText(departure.nbrDuration))}
          {line(messages.departs, excursionDepartures.map(formatUiTextTime).join(' / '))}
        </span>
      </button>
      <button type="button" className="action" onClick={() => open(canBook ? '/book' : '')}>
        {formatMessage(canBook ? messages.bookNow : messages.details)}
      </button>
    </Card>
  );
});

/**
 * The heights follow the real card, so little moves when the tours arrive: 96 pixels equal the
 * 6rem picture at a root size of 16 pixels, and 44 is the minimum height of the lower button.
 * Change them together with the styles above.
 */
export const ShorexCatalogCardSkeleton = () => (
  <Card as="div" aria-hidden>
    <div>
      <TextPlaceholder variant="rectangular" height={96} />
      <div className="texts">
        <TextPlaceholder height={28} />
        <TextPlaceholder height={18} />
        <TextPlaceholder height={18} />
        <TextPlaceholder height={18} />
      </div>
    </div>
    <TextPlaceholder variant="rectangular" height={44} />
  </Card>
);
