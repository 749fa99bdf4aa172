import type { ReactNode, RefObject } from 'react';
import { cleanCode } from '~/core/helpers/typedText';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { CheckboxField } from './CheckboxField';
import { FieldArrayErrors } from './FieldArrayErrors';
import { TextField } from './TextField';

/** The form's values for one guest. */
export interface PartyMember {
  checked?: boolean;
  /** The weight as it was typed. */
  weight?: string;
}

interface PartyWeightsFieldProps {
  name: string;
  /** How each guest is shown, in the order of the list. */
  partyCheckboxValues: readonly { label: ReactNode; disabled?: boolean; isSpecial?: boolean }[];
  maxWeightAllowed?: number | null;
  priceIsWeightDependent?: boolean;
  /** Receives the weights at once, by the guest's index. */
  partyWeightsRef?: RefObject<string[]>;
}

/** Checkboxes for the party members who take part, with weight fields if the tour or its price depends on weight. */
export function PartyWeightsField({
  name: listName,
  partyCheckboxValues,
  maxWeightAllowed,
  priceIsWeightDependent,
  partyWeightsRef,
}: PartyWeightsFieldProps) {
  const asksWeight = Boolean(maxWeightAllowed || priceIsWeightDependent);
  const keepWeight = (index: number, weight: string) => {
    if (partyWeightsRef) partyWeightsRef.current[index] = weight;
  };
  return (
    <FieldArrayErrors<PartyMember | undefined>
      name={listName}
      renderField={(name, index, member) => (
        <>
          <CheckboxField
            name={`${name}.checked`}
            alignItems="start"
            noMargin
            label={null}
            // A guest who cannot come shows unchecked, and gets the check mark back once they can.
            format={checked => Boolean(checked) && !partyCheckboxValues[index]?.disabled}
            {...partyCheckboxValues[index]}
          />
          {asksWeight && member?.checked && !partyCheckboxValues[index]?.disabled && (
            <TextField
              id={`${name}.weight`}
              name={`${name}.weight`}
              inputMode="numeric"
              aria-label={formatMessage(messages.weight)}
              placeholder={formatMessage(messages.weight)}
              clean={cleanCode}
              onChange={(_event, weight) => keepWeight(index, weight)}
            />
          )}
        </>
      )}
    />
  );
}
