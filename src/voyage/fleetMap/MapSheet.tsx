import { type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CloseButton } from '~/widgets/button/CloseButton';
import { useBackButton } from '~/widgets/hooks/useBackButton';
import { SlideUpOverlay } from '~/widgets/overlays/SlideUpOverlay';

/** A finger that has moved this far when it lifts has swiped. */
const SWIPE_PX = 10;
/** An upward drag expands the sheet as soon as it is this long. */
const DRAG_TO_EXPAND_PX = 60;

const Bar = styled('div')({
  display: 'grid',
  gridTemplateColumns: '1fr auto 1fr',
  alignItems: 'center',
  justifyItems: 'end',
  position: 'sticky',
  top: 0,
  zIndex: 1,
  height: '44px',
  padding: '0 0.75rem',
  background: theme.white,
});

/** Shows that the sheet can be dragged, and expands it for a mouse or a keyboard. */
const Handle = styled('button')({
  ...bareButton,
  gridColumn: 2,
  width: '96px',
  height: '100%',
  '&::before': {
    content: '""',
    display: 'block',
    width: '40px',
    margin: '0 auto',
    border: `2px solid ${theme.borderColor}`,
    borderRadius: '2px',
  },
});

interface MapSheetProps {
  isShown: boolean;
  onHide(): void;
  children: ReactNode;
}

/** The details over the map. A swipe up expands them, and a swipe down from their top hides them. */
export const MapSheet = ({ isShown, onHide, children }: MapSheetProps) => {
  const [isExpanded, setIsExpanded] = useState(false);
  if (isExpanded && !isShown) setIsExpanded(false);
  const panel = useRef<HTMLDivElement>(null);
  const touchStart = useRef({ x: 0, y: 0, isAtTop: true });

  const start = ({ touches }: TouchEvent) => {
    const { clientX: x = 0, clientY: y = 0 } = touches[0] ?? {};
    touchStart.current = { x, y, isAtTop: (panel.current?.scrollTop ?? 0) <= 0 };
  };
  /** A mainly sideways move scrolls a strip of pictures, so it counts as zero. */
  const distanceDown = ({ changedTouches }: TouchEvent) => {
    const { clientX = 0, clientY = 0 } = changedTouches[0] ?? {};
    const down = clientY - touchStart.current.y;
    return Math.abs(down) > Math.abs(clientX - touchStart.current.x) ? down : 0;
  };
  const move = (event: TouchEvent) => {
    if (distanceDown(event) < -DRAG_TO_EXPAND_PX) setIsExpanded(true);
  };
  const end = (event: TouchEvent) => {
    const down = distanceDown(event);
    if (down < -SWIPE_PX) setIsExpanded(true);
    if (down > SWIPE_PX && touchStart.current.isAtTop) onHide();
  };
  const hide = () => {
    panel.current?.scrollTo({ top: 0 });
    onHide();
  };
  useBackButton(isShown, hide);

  return (
    <div onTouchStart={start} onTouchMove={move} onTouchEnd={end}>
      <SlideUpOverlay showOverlay={isShown} showFullOverlay={isExpanded} overlayRef={panel}>
        <Bar>
          <Handle
            type="button"
            aria-label={formatMessage(messages.expandShipInfo)}
            aria-expanded={isExpanded}
            onClick={() => setIsExpanded(!isExpanded)}
          />
          <CloseButton label={messages.closeShipInfo} size="30px" color="primary" onClick={hide} />
        </Bar>
        {children}
      </SlideUpOverlay>
    </div>
  );
};
