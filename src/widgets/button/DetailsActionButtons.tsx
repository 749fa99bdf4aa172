import { styled } from '~/theme/styled';
import { Button } from './Button';
import { ButtonGrid } from './ButtonGrid';
import { BUTTON_KINDS, type ButtonKind } from './kinds';

export const DETAILS_ACTION_ADD = 'ADD';
export const DETAILS_ACTION_REMOVE = 'REMOVE';

interface DetailsActionButtonsProps {
  detailsLabel: string;
  detailsAria?: string;
  detailsOnClick?(): void;
  /** The second button, if any. */
  display?: typeof DETAILS_ACTION_ADD | typeof DETAILS_ACTION_REMOVE;
  addLabel?: string;
  addAria?: string;
  addOnClick?(): void;
  removeLabel?: string;
  removeAria?: string;
  removeOnClick?(): void;
}

/** Two buttons with their usual padding are wider than a card on a narrow phone. */
const Pair = styled(ButtonGrid)({ '&& button': { paddingInline: '0.5rem' } });

const actionButton = (kind: ButtonKind, label?: string, aria?: string, onClick?: () => void) => (
  <Button key={aria ?? label} kind={kind} type="button" aria-label={aria ?? label} onClick={onClick}>
    {label}
  </Button>
);

/** The buttons of a bookable item: one for its details, and one to book or remove it. */
export const DetailsActionButtons = (props: DetailsActionButtonsProps) => (
  <Pair columns={2} mediaQuery={false}>
    {actionButton(BUTTON_KINDS.TERTIARY_CTA, props.detailsLabel, props.detailsAria, props.detailsOnClick)}
    {props.display === DETAILS_ACTION_ADD &&
      actionButton(BUTTON_KINDS.PRIMARY_CTA, props.addLabel, props.addAria, props.addOnClick)}
    {props.display === DETAILS_ACTION_REMOVE &&
      actionButton(BUTTON_KINDS.REMOVE, props.removeLabel, props.removeAria, props.removeOnClick)}
  </Pair>
);
