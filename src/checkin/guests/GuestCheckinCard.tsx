/*
 * Draws one guest's card: the name, a row for each check-in step with its state, and a main
 * button. A row opens its own step in whatever order the guest likes. The button opens the first
 * open step, or the boarding pass when no step is open. The card keeps no state and takes the
 * completion flags from its props.
 */
import { useDispatch } from 'react-redux';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { stepPath } from '../paths';
import { CHECKIN_STEPS, type GuestCheckin } from './steps';

/**
 * In pixels. The carousel sizes its slots and its observed area with this number; the card itself
 * sets no width.
 */
export const GUEST_CARD_WIDTH = 293;

/**
 * `body` becomes the text colour, and whatever else the theme entry holds is spread onto the card
 * as styles.
 */
const { background, body, ...shadow } = theme.olci.guestCard;

const GuestCard = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'space-between',
  gap: '0.75rem',
  height: '100%',
  minHeight: '400px',
  padding: '1.25rem',
  borderRadius: '4px',
  background,
  color: body,
  ...shadow,
});

const Name = styled(H3)({
  paddingBottom: '0.2em',
  overflow: 'hidden',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
});

/** The rows are spaced with padding rather than a gap, so that the whole height is tappable. */
const Row = styled('button')({
  ...bareButton,
  display: 'grid',
  gridTemplateColumns: '1rem 1fr 1.25rem',
  alignItems: 'center',
  gap: '1rem',
  width: '100%',
  minHeight: '2.25rem',
  color: theme.primary,
  textAlign: 'left',
});

const OpenMark = styled(Icons.Warning)({ color: theme.errorColor });

const GuestStepRow = ({
  complete,
  label,
  onClick,
}: {
  /**
   * Shown to the eye by the icon alone, so a visually hidden text after the label tells screen
   * readers the same.
   */
  complete: boolean;
  label: Message;
  onClick(): void;
}) => (
  <Row type="button" onClick={onClick}>
    {complete ? <Icons.OLCICardFinished width="1rem" /> : <OpenMark width="1rem" />}
    <Body2 component="span" color="secondary" textTransform="capitalize">
      <Text message={label} />
      <ScreenReaderOnly component="span">
        , <Text message={complete ? messages.checkInStepDone : messages.checkInStepOpen} />
      </ScreenReaderOnly>
    </Body2>
    <Icons.ChevRight width="1.25rem" />
  </Row>
);

export const GuestCheckinCard = ({ guestIndex, name, complete }: GuestCheckin) => {
  const dispatch = useDispatch();
  // The click goes on to bubble up to the carousel's slot, which selects this guest in the store.
  // Stopping it here would leave the selection unchanged.
  const open = (segment: string) => dispatch(navigateReplace(stepPath(guestIndex, segment)));
  // The first open step in list order: with steps 1 and 3 complete, this is step 2. It is
  // undefined when all are complete, and the button then ignores `nextLabel`.
  const nextStep = CHECKIN_STEPS.find(({ key }) => !complete[key]);
  const nextLabel = Object.values(complete).some(Boolean)
    ? messages.OlciContinueCheckIn
    : messages.OLCIStartCheckIn;

  return (
    <GuestCard>
      <Name component="h2" margin="0">
        {name}
      </Name>
      <Body3 color="inherit">
        <Text message={messages.OLCISelectGuestsBody} />
      </Body3>
      <div>
        {CHECKIN_STEPS.map(({ key, label, segment }) => (
          <GuestStepRow key={key} complete={complete[key]} label={label} onClick={() => open(segment)} />
        ))}
      </div>
      <Button
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        buttonWidth="100%"
        onClick={() => (nextStep ? open(nextStep.segment) : dispatch(navigatePush('/account/boardingPass')))}
      >
        <Text message={nextStep ? nextLabel : messages.OLCIViewBoardingPass} />
      </Button>
    </GuestCard>
  );
};
