/*
 * Draws the cards of the spa catalog: one for a category, one for a treatment, and skeletons that
 * stand in for both. They share the grid and the text block. A press on a card pushes a path built
 * by spaPath, which goes from the category down to the treatment and its booking.
 */
import { type ReactNode, useId } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { SpaService, SpaTreatment } from '~/state/types/spa';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Card } from '~/widgets/cards/Card';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { PlainList } from '~/widgets/lists/PlainList';
import { TileSkeleton } from '~/widgets/tiles/TileSkeleton';
import { CutText } from '~/widgets/typography/CutText';
import { Body2Bold, Body3, Body3Bold } from '~/widgets/typography/Typography';
import { catalogGrid } from '../../catalogGrid';
import { spaPath, spaPicture } from '../addresses';
import { durationText, priceText, SpaPicture } from '../parts';

const { devices, focus } = theme;
const { size, content } = theme.spa.catalogCard;

/**
 * The minimum of 0 lets the column shrink below the width of its content. With a plain 1fr, a long
 * line that may not wrap could widen the card instead of ending in an ellipsis.
 */
export const SpaCardGrid = styled(PlainList)(catalogGrid(size), {
  '& > li': { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)' },
});

/**
 * Used for hover and for keyboard focus. The z-index lifts the enlarged card over the neighbours
 * that it may overlap.
 */
const grown = { transform: 'scale(1.1)', zIndex: 1 };

/**
 * The hover rule needs its media query because a tap on a touch screen can leave the hover style
 * in place. The focus is on a button inside, so :has() is what brings the outline to the whole
 * card.
 */
const Surface = styled(Card)({
  display: 'flex',
  flexDirection: 'column',
  transition: 'transform 0.15s',
  '@media (hover: hover)': { '&:hover': grown },
  '&:has(:focus-visible)': { ...grown, outline: `${focus.outline.width} solid ${focus.outline.color}` },
});

/**
 * Takes the spare height of the card, so that a treatment's action button stays at the bottom edge
 * when the cards of a row differ in length.
 */
const MainArea = styled('button')({
  ...bareButton,
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  textAlign: 'left',
  '& > *': { width: '100%' },
});

const ActionArea = styled('button')({
  ...bareButton,
  height: '44px',
  borderTop: `1px solid ${theme.borderColor}`,
});

/**
 * The picture and its placeholder share one size, so the texts below keep their place when a card
 * replaces its skeleton.
 */
const pictureSize = {
  height: '6.5rem',
  overflow: 'hidden',
  [`@media ${devices.tablet}`]: { height: '8rem' },
};
const Picture = styled(SpaPicture)(pictureSize);
const PicturePlaceholder = styled('div')(pictureSize);

/**
 * Only the first row, the title, takes the spare height, which pushes the price and the duration
 * to the bottom. It is a span because a button may hold only phrasing content.
 */
const Texts = styled('span')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gridTemplateRows: '1fr',
  flexGrow: 1,
  gap: '0.125rem',
  minHeight: '3.5rem',
  padding: content.padding,
});

const OneLine = styled(Body3)({ overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' });

const Title = ({ children }: { children: string }) => (
  <CutText>
    <Body2Bold component="span" color="secondary">
      {children}
    </Body2Bold>
  </CutText>
);

const Fact = ({ label, children }: { label: Message; children: ReactNode }) => (
  <OneLine component="span" display="block">
    {formatMessage(label)}: <strong>{children}</strong>
  </OneLine>
);

/**
 * The button has the role of a link because it navigates. Its label replaces the name gathered
 * from its content, where the title would occur twice, for the picture and for the text.
 */
export function SpaCategoryCard({
  category: { title, serviceGroup, serviceImageUrl },
}: {
  category: SpaService;
}) {
  const dispatch = useDispatch();
  return (
    <li>
      <Surface raised>
        <MainArea
          type="button"
          role="link"
          aria-label={title}
          onClick={() => dispatch(navigatePush(spaPath(serviceGroup)))}
        >
          <Picture role="img" aria-label={title} $image={spaPicture(serviceImageUrl, serviceGroup)} />
          <Texts>
            <Title>{title}</Title>
          </Texts>
        </MainArea>
      </Surface>
    </li>
  );
}

interface SpaTreatmentCardProps {
  treatment: SpaTreatment;
  serviceGroup: string;
  isPreCruise: boolean;
  canBook: boolean;
}

/**
 * The main area opens the treatment, and the action button goes on to its booking if canBook is
 * set; otherwise both lead to the same page. A treatment without a price text shows the message
 * for a non-standard price, and one without a duration leaves that line out.
 */
export function SpaTreatmentCard({ treatment, serviceGroup, isPreCruise, canBook }: SpaTreatmentCardProps) {
  const dispatch = useDispatch();
  const { id, name, duration, treatmentImageUrl } = treatment;
  const open = (...below: string[]) => dispatch(navigatePush(spaPath(serviceGroup, id, ...below)));
  // Ties the button's accessible name to the visible texts, so that the price and the duration are
  // read out with the title.
  const textsId = useId();
  const action = formatMessage(canBook ? messages.bookNow : messages.details);
  return (
    <li>
      <Surface raised>
        <MainArea type="button" role="link" aria-labelledby={textsId} onClick={() => open()}>
          <Picture role="img" aria-label={name} $image={spaPicture(treatmentImageUrl, serviceGroup)} />
          <Texts id={textsId}>
            <Title>{name}</Title>
            <Fact label={messages.price}>
              {priceText(treatment, isPreCruise) ?? formatMessage(messages.nonStandardSpaPrice)}
            </Fact>
            {duration && <Fact label={messages.duration}>{durationText(treatment)}</Fact>}
          </Texts>
        </MainArea>
        <ActionArea
          type="button"
          aria-label={`${action}: ${name}`}
          onClick={() => (canBook ? open('book') : open())}
        >
          <Body3Bold component="span" color="link">
            {action}
          </Body3Bold>
        </ActionArea>
      </Surface>
    </li>
  );
}

/**
 * indexes(3) gives [0, 1, 2], which also serve as keys, since the placeholders never change
 * places.
 */
const indexes = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Six cards that keep the page's layout while it loads. */
export const SpaCardSkeletons = ({ lines }: { lines: number }) => (
  <SpaCardGrid aria-busy aria-label={formatMessage(messages.loading)}>
    {indexes(6).map(card => (
      <li key={card}>
        <Card raised>
          <PicturePlaceholder>
            <TileSkeleton />
          </PicturePlaceholder>
          <Texts>
            {indexes(lines).map(line => (
              <TextPlaceholder key={line} height={28} />
            ))}
          </Texts>
        </Card>
      </li>
    ))}
  </SpaCardGrid>
);
