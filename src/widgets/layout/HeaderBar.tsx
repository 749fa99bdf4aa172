/*
 * Lays out a bar with a left, a centre and a right slot, in the look of the app's header or in
 * white. `HeaderBar` turns its public props into the two flags that `Bar` reads. The slots are
 * rendered even when empty, which keeps the title in the middle.
 */
import type { ReactNode } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface BarLook {
  $isAppHeader: boolean;
  $keepsCase: boolean;
}

/**
 * The order of the styles matters. The app header's colours and padding come after the general
 * ones to replace them, and the sideways rule comes last, so that it resets the height and the
 * vertical padding for both looks but leaves the padding at the sides.
 */
const Bar = styled('div')<BarLook>(({ $isAppHeader, $keepsCase }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: 'center',
  flexShrink: 0,
  width: '100%',
  height: `calc(${theme.header.height} + ${SAFE_AREA.top})`,
  padding: `0 ${SAFE_AREA.right} 0 ${SAFE_AREA.left}`,
  background: theme.white,
  color: theme.textColorHeadingGeneral,
  fontSize: theme.typography.mobile.body3.size,
  textTransform: $keepsCase ? undefined : theme.titleUppercaseTransform,
  '& a, & button': {
    display: 'inline-flex',
    alignItems: 'center',
    minHeight: '44px',
    minWidth: '44px',
    color: 'inherit',
    cursor: 'pointer',
    '&:hover, &:focus': { color: $isAppHeader ? theme.white : theme.black },
  },
  ...($isAppHeader && {
    color: theme.headerColor,
    background: theme.headerBackground,
    padding: `calc(0.4rem + ${SAFE_AREA.top}) calc(1.5rem + ${SAFE_AREA.right}) 0.3rem calc(1.5rem + ${SAFE_AREA.left})`,
  }),
  [`@media ${theme.devices.sideways}`]: {
    height: `calc(56px + ${SAFE_AREA.top})`,
    paddingTop: SAFE_AREA.top,
    paddingBottom: 0,
  },
}));

/**
 * The side slots weigh 1 each and the centre 2, so with 400px to share they get 100, 200 and
 * 100px.
 */
const Slot = styled('div')({ display: 'flex', flex: 1 });

/**
 * Links and buttons are flex boxes themselves, so their content has to be moved to the right edge
 * as well.
 */
const RightSlot = styled(Slot)({ '&, & a, & button': { justifyContent: 'flex-end' } });

const CenterSlot = styled('div')({ display: 'flex', flex: 2, justifyContent: 'center', textAlign: 'center' });

interface HeaderBarProps {
  left?: ReactNode;
  center?: ReactNode;
  right?: ReactNode;
  /** The app's own header; any other bar is white. */
  variant?: string;
  /** The titles are names of people and keep their letter case. */
  chat?: boolean;
}

/**
 * Any `variant` other than "header", or none, gives the white bar.
 */
export const HeaderBar = ({ left, center, right, variant, chat = false }: HeaderBarProps) => (
  <Bar $isAppHeader={variant === 'header'} $keepsCase={chat}>
    <Slot>{left}</Slot>
    <CenterSlot>{center}</CenterSlot>
    <RightSlot>{right}</RightSlot>
  </Bar>
);
