/*
 * Examples of the badged header tabs and of the tab selector in its two looks and with many tabs.
 * The header tabs depend on a selection held here, while the selectors keep their own and start
 * with their first option.
 */
import { useState } from 'react';
import { Body2 } from '../typography/Typography';
import { BadgedTabSelector } from './BadgedTabSelector';
import { TAB_TYPE_LATEST, TabSelector } from './TabSelector';

export const Header = () => {
  const [current, setCurrent] = useState(0);
  const options = [
    { index: 0, tabProps: { tab: 'Inbox' }, badgeProps: { badgeContent: 12 } },
    { index: 1, tabProps: { tab: 'Chat' }, badgeProps: { badgeContent: 2 } },
    { index: 2, tabProps: { tab: 'Hours' } },
  ];
  // The setter can serve as `toggle` directly, since a tab passes its own `index`, the same number
  // that `current` is compared with.
  return <BadgedTabSelector aria-label="Messages" current={current} options={options} toggle={setCurrent} />;
};

const about = <Body2>A restaurant with a view of the wake, open for breakfast, lunch and dinner.</Body2>;

/**
 * The last option needs no content, because a disabled tab cannot be pressed.
 */
const tabOptions = [
  { id: 'about', title: 'About', content: about },
  { id: 'menus', title: 'Menus', content: <Body2>Three courses, and a fourth one on request.</Body2> },
  { id: 'closed', title: 'Wine', disabled: true },
];

export const Legacy = () => <TabSelector aria-label="Restaurant" tabOptions={tabOptions} />;

export const Latest = () => (
  <TabSelector
    aria-label="Restaurant"
    tabOptions={tabOptions}
    tabType={TAB_TYPE_LATEST}
    variant="fullWidth"
  />
);

/**
 * Each title is also the id, which works because no day occurs twice. The `scrollable` variant
 * lets the bar scroll when the tabs do not fit.
 */
export const ManyTabs = () => (
  <TabSelector
    aria-label="Days"
    variant="scrollable"
    tabOptions={['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'].map(title => ({
      id: title,
      title,
      content: <Body2>{title} in port</Body2>,
    }))}
  />
);
