/** The pieces that the map's detail panels share. */
import type { ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { LazyPicture } from '~/widgets/media/LazyPicture';
import { Body2 } from '~/widgets/typography/Typography';

/**
 * `flow-root` keeps the children's margins inside the column, so they cannot collapse through its
 * edges.
 */
export const PanelColumn = styled('div')({ display: 'flow-root', paddingBottom: PAGE_END });

/**
 * Positioned, so that the card paints over a picture that it overlaps. `maxWidth` also caps a
 * width set inline, such as a bulletin's `93vw`.
 */
export const PanelCard = styled('div')({
  position: 'relative',
  width: '85vw',
  maxWidth: 'min(100%, 640px)',
  margin: '0 auto 1rem',
  background: theme.white,
  boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  textAlign: 'center',
});

const Frame = styled('div')({ padding: '0.75rem 1rem 1rem', border: `1px solid ${theme.primary}` });

export const MapInfoPanel = ({ width = '85vw', children }: { width?: string; children: ReactNode }) => (
  <PanelCard style={{ width, padding: '0.5rem' }}>
    <Frame>{children}</Frame>
  </PanelCard>
);

/**
 * The picture is this much taller than `$panelTop` and gives the same amount back as a negative
 * margin, so the two cancel out. With `20vh` it is 20vh + 2.5rem high, and the next panel starts
 * at 20vh.
 */
const PANEL_OVERLAP = '2.5rem';

/** A picture over the whole width. The panel after it begins `$panelTop` below its top and covers its lower edge. */
export const PanelPicture = styled(LazyPicture)<{ $panelTop: string }>(({ $panelTop }) => ({
  height: `calc(${$panelTop} + ${PANEL_OVERLAP})`,
  marginBottom: `-${PANEL_OVERLAP}`,
}));

export const Ornament = () => <Icons.DiamondLine width={92} aria-hidden />;

/**
 * Tests for a number and not for truth, so 0 shows as `0.00°`, while null and undefined leave a
 * blank. -64.8253 becomes `-64.83°`.
 */
const degrees = (value?: number | null) => (typeof value === 'number' ? `${value.toFixed(2)}°` : '');

export const Coordinates = ({ lat, long }: { lat?: number | null; long?: number | null }) => (
  <Body2 margin="0.5rem 0 0">
    {formatMessage(messages.latitude)}: {degrees(lat)} <br />
    {formatMessage(messages.longitude)}: {degrees(long)}
  </Body2>
);
