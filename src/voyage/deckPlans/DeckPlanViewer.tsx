/*
 * Shows a select with the decks and, below it, the picture of the current deck, which can be
 * zoomed and dragged. The caller owns the deck index: a choice leaves through `onChangeDeck` and
 * returns as `currentDeckIndex`. Only the zoom state and a failed picture are remembered here, and
 * both start afresh when the picture changes.
 */
import { useState } from 'react';
import { TransformComponent, TransformWrapper, useControls } from 'react-zoom-pan-pinch';
import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { clamp } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DeckPlans } from '~/state/types/fleet';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { OptionalSelect } from './OptionalSelect';

const MAX_SCALE = 4;
/**
 * Shared by the zoom wrapper, its content and the image, so that `contain` fits the plan into the
 * full height of the container.
 */
const FILL = { width: '100%', height: '100%' };

/**
 * The relative position anchors the zoom buttons, and the hidden overflow cuts off an enlarged
 * plan at the frame.
 */
const ZoomContainer = styled('div')({
  position: 'relative',
  height: 'max(320px, 62dvh)',
  margin: '1rem 0',
  background: theme.sectionBackground,
  borderRadius: '4px',
  overflow: 'hidden',
});

const Plan = styled('img')({ ...FILL, objectFit: 'contain' });

const Controls = styled('div')({
  display: 'grid',
  gap: '0.5rem',
  position: 'absolute',
  top: '0.75rem',
  right: '0.75rem',
  zIndex: 1,
});

const ZoomButton = styled('button')({
  ...bareButton,
  ...theme.boxShadow,
  display: 'grid',
  placeItems: 'center',
  width: '44px',
  height: '44px',
  background: theme.white,
  borderRadius: '4px',
  color: theme.primary,
});

/**
 * `useControls` reads the context of `TransformWrapper`, so this must be rendered inside it.
 */
const ZoomButtons = () => {
  const { zoomIn, zoomOut } = useControls();
  return (
    <Controls>
      <ZoomButton type="button" aria-label={formatMessage(messages.zoomIn)} onClick={() => zoomIn()}>
        <Icons.Plus width={20} height={20} />
      </ZoomButton>
      <ZoomButton type="button" aria-label={formatMessage(messages.zoomOut)} onClick={() => zoomOut()}>
        <Icons.Minimize width={20} height={20} />
      </ZoomButton>
    </Controls>
  );
};

const ZoomablePlan = ({ image }: { image?: string }) => {
  // Holds the address that failed rather than a flag, so a different address is still tried.
  const [failedSrc, setFailedSrc] = useState<string>();
  const [isZoomed, setIsZoomed] = useState(false);
  const src = image && getAnchorFileUrl(image);

  // A deck without an image and an image that fails to load end in the same notice.
  if (!src || src === failedSrc) {
    return (
      <Body1 align="center" margin="3rem 0">
        <Text message={messages.noImageAvailable} />
      </Body1>
    );
  }
  return (
    <ZoomContainer data-no-pull-refresh>
      {/* While the whole plan is in view, a drag or the wheel scrolls the page. */}
      <TransformWrapper
        centerOnInit
        maxScale={MAX_SCALE}
        panning={{ disabled: !isZoomed }}
        wheel={{ wheelDisabled: !isZoomed }}
        onTransform={(_viewer, { scale }) => setIsZoomed(scale > 1)}
      >
        {navigator.maxTouchPoints === 0 && <ZoomButtons />}
        <TransformComponent
          wrapperStyle={{ ...FILL, touchAction: isZoomed ? 'none' : 'pan-y' }}
          contentStyle={FILL}
        >
          <Plan
            src={src}
            alt={formatMessage(messages.deckPlanImageAltText)}
            onError={() => setFailedSrc(src)}
          />
        </TransformComponent>
      </TransformWrapper>
    </ZoomContainer>
  );
};

interface DeckPlanViewerProps {
  decks: NonNullable<DeckPlans['decks']>;
  /** An index outside the list shows the nearest deck. */
  currentDeckIndex: number;
  /**
   * Receives a position in `decks`. The select reports a string, which is converted to a number
   * first.
   */
  onChangeDeck(index: number): void;
}

export const DeckPlanViewer = ({ decks, currentDeckIndex, onChangeDeck }: DeckPlanViewerProps) => {
  // With four decks, index 99 becomes 3 and -1 becomes 0. The select still gets the raw index, so
  // it shows no selection while its label names the deck on display. An empty list gives no deck,
  // hence the optional access below.
  const deck = decks[clamp(0, currentDeckIndex, decks.length - 1)];
  return (
    <>
      <OptionalSelect
        name="deck"
        aria-label={deck?.name}
        options={decks.map(({ name }, index) => ({ value: index, title: name }))}
        value={currentDeckIndex}
        onChange={event => onChangeDeck(Number(event.target.value))}
      />
      <ZoomablePlan key={deck?.image} image={deck?.image} />
    </>
  );
};
