import Tooltip, { type TooltipProps } from '@mui/material/Tooltip';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body3 } from '../typography/Typography';

export type SimpleTooltipProps = Omit<TooltipProps, 'slotProps'>;

/** A tooltip that does not fit beside its anchor moves to the first side where it does. */
const POSITIONING = [
  { name: 'offset', options: { offset: [0, 14] } },
  { name: 'flip', options: { fallbackPlacements: ['left', 'top', 'bottom'], altAxis: false, padding: 8 } },
  { name: 'preventOverflow', options: { padding: 8 } },
];

const InPlaceTooltip = ({ className, title, ...props }: SimpleTooltipProps) => (
  <Tooltip
    arrow
    describeChild
    leaveDelay={200}
    title={title && <Body3 component="div">{title}</Body3>}
    slotProps={{ popper: { className, disablePortal: true, modifiers: POSITIONING } }}
    {...props}
  />
);

/** A white tooltip that opens on hover and focus. Its child must be one element that takes a ref. */
export const SimpleTooltip = styled(InPlaceTooltip)({
  filter: 'drop-shadow(0 2px 6px rgba(0, 0, 0, 0.25))',
  // MUI's margins differ by side. The size would then change with each flip, and the tooltip could flip for ever.
  '& .MuiTooltip-tooltip': {
    margin: '0 !important',
    maxWidth: '254px',
    padding: '0.75rem',
    background: theme.white,
  },
  '& .MuiTooltip-arrow': { color: theme.white },
});
