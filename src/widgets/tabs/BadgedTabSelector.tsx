import type { ComponentProps, ReactNode } from 'react';
import { bareButton } from '~/theme/bareButton';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CountBadge } from '../info/CountBadge';

const HeaderTabStrip = styled('div')({
  display: 'flex',
  overflowX: 'auto',
  width: '100%',
  padding: `0 calc(0.8rem + ${SAFE_AREA.right}) 0 calc(0.8rem + ${SAFE_AREA.left})`,
  background: theme.headerBackground,
});

const HeaderTabButton = styled('button')({
  ...bareButton,
  flex: 1,
  minWidth: 'max-content',
  minHeight: '44px',
  color: theme.itineraryToggleText,
  fontFamily: 'inherit',
  // The text shrinks on the narrowest phones, so that four names fit with space between them.
  fontSize: `min(${theme.typography.mobile.label3.size}, 3.75vw)`,
  textTransform: theme.titleUppercaseTransform,
});

const Name = styled('span')({
  display: 'inline-block',
  // The margin leaves room for the count on both sides, so that the label stays centred. It is smaller on the
  // narrowest phones.
  margin: '0 clamp(7px, (100vw - 320px) / 5, 10px)',
  padding: '0.2rem 0',
  borderBottom: '2px solid transparent',
  '[aria-selected=true] &': { borderColor: theme.headerToggle.activeTabColor },
});

interface BadgedTab {
  /** The value of `current` that selects the tab. */
  index: number;
  /** `tab` is the tab's name. The other props are passed to its button. */
  tabProps: Omit<ComponentProps<'button'>, 'children' | 'onClick'> & { tab: ReactNode };
  badgeProps?: { badgeContent?: number };
}

interface BadgedTabSelectorProps extends ComponentProps<'div'> {
  current?: number;
  options: readonly BadgedTab[];
  toggle(index: number): void;
}

/** Tabs of equal width below the app's header. Each may show a count badge. */
export const BadgedTabSelector = ({
  current = 0,
  options,
  toggle,
  ...stripProps
}: BadgedTabSelectorProps) => (
  <HeaderTabStrip role="tablist" {...stripProps}>
    {options.map(({ index, tabProps: { tab, ...buttonProps }, badgeProps }) => (
      <HeaderTabButton
        key={index}
        type="button"
        role="tab"
        aria-selected={index === current}
        onClick={() => toggle(index)}
        {...buttonProps}
      >
        <CountBadge count={badgeProps?.badgeContent ?? 0}>
          <Name>{tab}</Name>
        </CountBadge>
      </HeaderTabButton>
    ))}
  </HeaderTabStrip>
);
