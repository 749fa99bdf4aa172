/*
 * Renders the button widgets with sample labels, grouped by look. Kinds with an example of their
 * own are taken out of `BUTTON_KINDS` by name, and `OtherKinds` loops over what remains, so a
 * newly added kind shows up there without a change here.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Flex } from '../layout/Flex';
import { Button } from './Button';
import { ButtonGrid } from './ButtonGrid';
import { ButtonGroup } from './ButtonGroup';
import { ButtonRow } from './ButtonRow';
import { CircleButton } from './CircleButton';
import { DETAILS_ACTION_ADD, DETAILS_ACTION_REMOVE, DetailsActionButtons } from './DetailsActionButtons';
import { BUTTON_KINDS } from './kinds';
import { PillSelectButton } from './PillSelectButton';

/**
 * REMOVE and SECONDARY_SUBDUED are not taken out, so they appear both in `CallsToAction` and in
 * `OtherKinds`.
 */
const { DAY_SELECT, LOGIN, PRIMARY_CTA, SECONDARY_CTA, SELECTABLE, TERTIARY_CTA, ...others } = BUTTON_KINDS;

const Background = styled('div')({ background: theme.background, padding: '1rem' });

/**
 * Each kind gives one row with an enabled and a disabled button. The kind's string is the React
 * key, so the list must not repeat a kind.
 */
export const CallsToAction = () =>
  [PRIMARY_CTA, SECONDARY_CTA, TERTIARY_CTA, BUTTON_KINDS.REMOVE, BUTTON_KINDS.SECONDARY_SUBDUED].map(
    kind => (
      <Flex key={kind} gap="1rem" mb="1rem">
        <Button kind={kind}>Book now</Button>
        <Button kind={kind} disabled>
          Sold out
        </Button>
      </Flex>
    ),
  );

export const OnAPicture = () => (
  <Background>
    <Button kind={LOGIN}>Sign in</Button>
  </Background>
);

/**
 * The long dinner label exercises the ellipsis, as SELECTABLE keeps its text on one line and hides
 * the overflow.
 */
export const Choices = () => (
  <>
    <Flex gap="0.5rem" mb="1rem">
      <Button kind={SELECTABLE}>Lunch</Button>
      <Button kind={SELECTABLE} active>
        Dinner in the upper dining room
      </Button>
      <Button kind={SELECTABLE} disabled>
        Breakfast
      </Button>
    </Flex>
    <Flex gap="0.5rem">
      <Button kind={DAY_SELECT}>12</Button>
      <Button kind={DAY_SELECT} active>
        13
      </Button>
      <Button kind={DAY_SELECT} disabled>
        14
      </Button>
    </Flex>
  </>
);

/**
 * The second pill carries the check mark, and the third keeps its colours under the mouse.
 */
export const Pills = () => (
  <Flex gap="0.5rem">
    <PillSelectButton name="lunch" />
    <PillSelectButton name="dinner" active />
    <PillSelectButton name="wine" disableHoverColor />
  </Flex>
);

/**
 * The label comes from the key and not the value: `SECONDARY_TEXT` reads "secondary text".
 */
export const OtherKinds = () => (
  <Flex flexWrap="wrap" gap="1rem" alignItems="center">
    {Object.entries(others).map(([name, kind]) => (
      <Button key={name} kind={kind}>
        {name.toLowerCase().replaceAll('_', ' ')}
      </Button>
    ))}
  </Flex>
);

/**
 * The last `DetailsActionButtons` has no `display`, so both of its conditional children are false.
 * `ButtonGrid` leaves them out of its count, finds a single button and drops the two-column
 * template.
 */
export const Arrangements = () => (
  <>
    <ButtonGrid>
      <Button kind={PRIMARY_CTA}>Alone in a grid</Button>
    </ButtonGrid>
    <ButtonGrid columns={2}>
      <Button kind={PRIMARY_CTA}>Continue</Button>
      <Button kind={TERTIARY_CTA}>Back</Button>
    </ButtonGrid>
    <DetailsActionButtons detailsLabel="Details" display={DETAILS_ACTION_ADD} addLabel="Add to cart" />
    <DetailsActionButtons detailsLabel="Details" display={DETAILS_ACTION_REMOVE} removeLabel="Remove" />
    <DetailsActionButtons detailsLabel="Details" />
    <ButtonRow>
      <CircleButton aria-label="1 guest">1</CircleButton>
      <CircleButton borderless aria-label="2 guests">
        2
      </CircleButton>
    </ButtonRow>
    <ButtonGroup>
      <Button kind={PRIMARY_CTA}>Day</Button>
      <Button kind={TERTIARY_CTA}>Week</Button>
    </ButtonGroup>
  </>
);
