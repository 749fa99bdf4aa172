/*
 * Shows a short confirmation over an activity's card after an add or remove has succeeded. Success
 * in the store is copied into local state and then acknowledged with a completing action; a timer
 * later clears the local copy. The card mounts this component while its progress has an event
 * action.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { eventActivitiesStatusActions } from '~/core/actions/planner';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { EventActivityStatus } from '~/state/types/events';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Body2 } from '~/widgets/typography/Typography';

const { green, lightGreen, lightRed, red } = theme.systemColors;

/**
 * The keys are the values of eventAction, which is used directly for the lookup. A new kind of
 * action needs an entry here.
 */
const TOASTS = {
  ADD: {
    message: messages.addedToYourItinerary,
    Sign: Icons.Checkmark,
    color: green,
    background: lightGreen,
  },
  REMOVE: { message: messages.removedFromYourItinerary, Sign: Icons.Close, color: red, background: lightRed },
};

/**
 * The right inset shrinks from 100% to 0, so the toast is uncovered from left to right without
 * moving its text.
 */
const slideIn = keyframes({ from: { clipPath: 'inset(0 100% 0 0)' }, to: { clipPath: 'inset(0)' } });

/**
 * The absolute position relies on the card being positioned, and the inherited radius makes the
 * corners match the card's.
 */
const Cover = styled('div')({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: '0 1rem',
  borderRadius: 'inherit',
  animation: `${slideIn} 0.25s ease-out`,
});

/** Covers an activity's card for two seconds when it has been added or removed. */
export const ActivityToast = ({ id, progress }: { id: string; progress: EventActivityStatus }) => {
  const dispatch = useDispatch();
  const [shown, setShown] = useState<keyof typeof TOASTS>();
  const { isSuccess, eventAction } = progress;

  // The local copy is made before the store is told that the action is complete, so the toast's
  // text does not depend on isSuccess staying true.
  useEffect(() => {
    if (!isSuccess) return;
    setShown(eventAction);
    dispatch(eventActivitiesStatusActions.completeEventActivityAction({ id }));
  }, [dispatch, id, isSuccess, eventAction]);

  // The cleanup stops the timer when the card goes away or another toast replaces this one, so an
  // old timer cannot cut a new toast short.
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(undefined), TIME_CONSTANTS.TWO_SECONDS_MS);
    return () => clearTimeout(timer);
  }, [shown]);

  if (!shown) return null;
  // Whatever is left after the message and the sign, here color and background, becomes the inline
  // style.
  const { message, Sign, ...colors } = TOASTS[shown];
  return (
    <Cover role="alert" aria-label={formatMessage(message)} style={colors}>
      <Body2 bold color="inherit">
        {formatMessage(message)}
      </Body2>
      <Sign width={24} height={24} />
    </Cover>
  );
};
