import { type ComponentProps, useEffect, useRef } from 'react';
import { compareBy } from '~/core/helpers/compareBy';
import { formatTime } from '~/core/helpers/dates';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { textVariants } from '~/widgets/typography/textVariants';
import type { Activity } from '../itinerary/activities/toItineraryActivity';
import { ActivityCard, CARD_STYLE } from './ActivityCard';

const Groups = styled('div')({
  '& h3': {
    ...textVariants.body2Bold,
    // One pixel lies outside the scroll area while the heading sticks, which is how the observer notices it.
    position: 'sticky',
    top: '-1px',
    zIndex: 1,
    margin: '0 -0.75rem',
    padding: '0.5rem 0.75rem',
    background: theme.white,
    color: theme.primary,
    '&[data-stuck=true]': { boxShadow: '0 3px 4px -2px rgba(0, 0, 0, 0.3)' },
  },
  '& ul': {
    display: 'grid',
    gap: '0.5rem',
    listStyle: 'none',
    margin: '0.25rem 0 0.5rem',
    padding: 0,
  },
  '& li': CARD_STYLE,
});

const HourHeading = ({ children }: { children: string }) => {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    const observer = new IntersectionObserver(
      entries => {
        for (const { target, boundingClientRect, intersectionRect } of entries) {
          target.setAttribute('data-stuck', String(intersectionRect.top > boundingClientRect.top));
        }
      },
      { threshold: [0, 1] },
    );
    if (heading.current) observer.observe(heading.current);
    return () => observer.disconnect();
  }, []);
  return <h3 ref={heading}>{children}</h3>;
};

const startOf = ({ startTime }: Activity) => startTime?.toMillis() ?? 0;

/** A land-tour step has a day but no hour, unless it is a flight. */
const hourOf = ({ startTime, isLandTour, isFlight }: Activity) =>
  isLandTour && !isFlight ? undefined : startTime?.hour;

const nameOf = (activity: Activity) => `${activity.type}-${activity.id}-${startOf(activity)}`;

/**
 * Activities can share an id, as do two treatments of one kind, or two transfers of a land tour. They are told apart by
 * their start times, and then by their order.
 */
const keyOf = (activity: Activity, index: number, group: readonly Activity[]) => {
  const name = nameOf(activity);
  return `${name}-${group.slice(0, index).filter(other => nameOf(other) === name).length}`;
};

interface GroupedListProps extends Omit<ComponentProps<typeof ActivityCard>, 'data' | 'isOver'> {
  activities: readonly Activity[];
  /** For activities that are over. */
  latestFirst?: boolean;
}

/** The cards of a day under a heading for each hour. */
export const GroupedList = ({ activities, latestFirst, ...cardProps }: GroupedListProps) => {
  const groups = new Map<number | undefined, Activity[]>();
  for (const activity of [...activities].sort(compareBy(startOf, { reverse: latestFirst }))) {
    const hour = hourOf(activity);
    groups.set(hour, [...(groups.get(hour) ?? []), activity]);
  }
  return (
    <Groups>
      {[...groups].map(([hour, group]) => (
        <div key={hour ?? 'anytime'}>
          {hour !== undefined && (
            <HourHeading>{formatTime(group[0]?.startTime?.startOf('hour'))}</HourHeading>
          )}
          <ul>
            {group.map((activity, index) => (
              <ActivityCard
                key={keyOf(activity, index, group)}
                data={activity}
                isOver={latestFirst}
                {...cardProps}
              />
            ))}
          </ul>
        </div>
      ))}
    </Groups>
  );
};
