/*
 * Draws a bar of tabs and, below it, the content of the selected one. The selected id comes from
 * the parent if it passes one, otherwise from the component's own state. It is looked up among the
 * options, and the option found decides both which tab is marked and what the panel shows.
 */
import { Tab, Tabs } from '@mui/material';
import { type ComponentProps, type ReactNode, useId, useState } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1, Body3 } from '../typography/Typography';

export const TAB_TYPE_LEGACY = 'legacy';
export const TAB_TYPE_LATEST = 'latest';

type TabType = typeof TAB_TYPE_LEGACY | typeof TAB_TYPE_LATEST;

const { background, activeColor } = theme.tabSelector.tab;

/** Fleets without tab colours of their own take the brand's. */
const Bar = styled(Tabs)<{ $isLatest: boolean }>(({ $isLatest }) => ({
  background: theme.white,
  '& .MuiTabs-indicator': {
    backgroundColor: [theme.primary, activeColor],
    height: $isLatest ? '4px' : '2px',
  },
}));

const latestTab = {
  background: background.default,
  color: theme.primary,
  '&.Mui-selected': { background: background.selected, '& > span': { fontWeight: 700 } },
};

/**
 * `hidden` needs a style of its own, because the tab's `display` would override what the browser
 * does for the attribute. The negative offset draws the focus outline inside the tab, where the
 * bar cannot clip it.
 */
const BarTab = styled(Tab)<{ $isLatest: boolean; hidden?: boolean }>(({ $isLatest, hidden }) => ({
  textTransform: 'none',
  ...($isLatest && latestTab),
  ...(hidden && { display: 'none' }),
  '&.Mui-disabled': { opacity: 0.6 },
  '&&:focus': { outlineOffset: '-5px' },
}));

/**
 * An option without a padding passes `undefined`, which selects the default here. The panel is
 * keyed by the tab's id, so content is mounted anew on each change of tab and loses its local
 * state.
 */
const Panel = styled(
  'div',
  styleProps('padding'),
)<{ padding?: string }>(({ padding = '1rem 0' }) => ({
  padding,
}));

interface TabOption extends Omit<ComponentProps<typeof Tab>, 'content' | 'label' | 'title' | 'value'> {
  /**
   * Must be unique among the options: it is the React key, the value reported on a change and a
   * part of the element's id.
   */
  id: string;
  /**
   * Set in the bar's own typography, whereas a `label` is shown as given.
   */
  title?: ReactNode;
  /** Replaces the title in the bar. */
  label?: ReactNode;
  /** What the tab shows below the bar. */
  content?: ReactNode;
  /** The padding around the content. */
  padding?: string;
}

interface TabSelectorProps extends Omit<ComponentProps<typeof Tabs>, 'onChange' | 'value'> {
  tabOptions?: readonly TabOption[];
  tabType?: TabType;
  /** The selected tab, when the parent controls it. */
  stateValue?: string;
  /**
   * Called instead of the component's own setter, so it belongs together with `stateValue`.
   * Without that value, the selection would stay on the first tab.
   */
  setStateValue?(id: string): void;
}

/** A tab bar above the selected tab's content. */
export const TabSelector = ({
  tabOptions = [],
  tabType = TAB_TYPE_LEGACY,
  stateValue,
  setStateValue,
  ...barProps
}: TabSelectorProps) => {
  // Read on the first render only. Options that arrive later do not change it, so nothing is
  // selected until a tab is pressed.
  const [ownValue, setOwnValue] = useState(tabOptions[0]?.id);
  // Keeps the element ids of two selectors apart when their options share ids.
  const name = useId();
  // An id that matches no option gives `undefined`. The bar then gets `false`, which means no
  // selected tab to MUI, and no panel is rendered.
  const selected = tabOptions.find(({ id }) => id === (stateValue ?? ownValue));
  const isLatest = tabType === TAB_TYPE_LATEST;
  const Title = isLatest ? Body3 : Body1;
  return (
    <>
      <Bar
        $isLatest={isLatest}
        value={selected?.id ?? false}
        onChange={(_, id: string) => (setStateValue ?? setOwnValue)(id)}
        {...barProps}
      >
        {tabOptions.map(({ id, title, label, content, padding: _, ...tabProps }) => (
          <BarTab
            key={id}
            $isLatest={isLatest}
            id={`${name}-${id}`}
            aria-controls={selected?.id === id && content ? `${name}-panel` : undefined}
            value={id}
            label={
              label ?? (
                <Title component="span" color="secondary">
                  {title}
                </Title>
              )
            }
            {...tabProps}
          />
        ))}
      </Bar>
      {selected?.content && (
        <Panel
          key={selected.id}
          role="tabpanel"
          id={`${name}-panel`}
          aria-labelledby={`${name}-${selected.id}`}
          padding={selected.padding}
        >
          {selected.content}
        </Panel>
      )}
    </>
  );
};
