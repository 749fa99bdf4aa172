/*
 * Shows a pager on its first page: the back arrow is disabled, day 1 is chosen and day 3 cannot be
 * picked.
 */
import { Flex } from '../layout/Flex';
import { DayButton, PageArrow } from './DayPagerButtons';

export const FirstPage = () => (
  <Flex alignItems="center" gap="0.5rem">
    <PageArrow step={-1} aria-label="Previous" disabled />
    <DayButton cruiseDay={1} isChosen />
    <DayButton cruiseDay={2} isChosen={false} />
    <DayButton cruiseDay={3} isChosen={false} disabled />
    <PageArrow step={1} aria-label="Next" />
  </Flex>
);
