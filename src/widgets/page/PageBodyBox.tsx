import { SAFE_AREA } from '~/theme/safeArea';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

export interface PageBodyBoxProps {
  /** The bars that the screen stands between. */
  header?: boolean;
  tabs?: boolean;
  footer?: boolean;
  /** The height of a header that is not the app's own. */
  headerHeight?: string;
}

/**
 * As high as the screen without the bars around it; what is larger scrolls. The app's frame measures that room
 * itself, and elsewhere the usual heights of the bars are taken off.
 */
export const PageBodyBox = styled(
  'div',
  styleProps('header', 'tabs', 'footer', 'headerHeight'),
)<PageBodyBoxProps>(({ header, tabs, footer, headerHeight = theme.header.height }) => {
  const bars = [
    SAFE_AREA.top,
    header && headerHeight,
    tabs && theme.headerToggle.height,
    footer && theme.footer.height,
    SAFE_AREA.bottom,
  ].filter(Boolean);
  return {
    height: `var(--page-height, calc(${['100dvh', ...bars].join(' - ')}))`,
    overflow: 'auto',
    position: 'relative',
    width: '100%',
    // What lies behind the content, such as a `HeroBackground`, stays above the page's own ground.
    isolation: 'isolate',
  };
});
