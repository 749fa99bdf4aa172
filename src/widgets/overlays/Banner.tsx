import type { ComponentProps, CSSProperties } from 'react';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

interface StripLook {
  position?: CSSProperties['position'];
  /** Set when the banner is at the very top of the screen, under the phone's status bar. */
  envSafe?: boolean;
}

const Strip = styled(
  'div',
  styleProps('position', 'envSafe'),
)<StripLook>(({ position = 'static', envSafe, onClick }) => ({
  background: theme.bannerColor,
  border: 'none',
  color: theme.bannerTextColor,
  cursor: onClick && 'pointer',
  fontFamily: theme.typography.mediumFontFamily,
  fontSize: theme.typography.mobile.body3.size,
  minHeight: onClick && '44px',
  padding: '5px',
  paddingTop: envSafe ? `calc(5px + ${SAFE_AREA.top})` : undefined,
  position,
  textAlign: 'center',
  width: '100%',
  zIndex: 2,
}));

/** A thin notice across the screen; a button when it can be pressed. */
export const Banner = (props: ComponentProps<typeof Strip>) => (
  <Strip as={props.onClick ? 'button' : 'div'} {...props} />
);
Banner.displayName = 'Banner';
