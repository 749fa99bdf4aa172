import { useState } from 'react';
import type { SelectOption } from '~/core/helpers/options';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { Body3 } from '../typography/Typography';
import { SearchableSelect, type SearchableSelectProps } from './SearchableSelect';

const Chips = styled('div')({ display: 'flex', flexWrap: 'wrap', gap: '8px', marginTop: '8px' });

const Chip = styled('button')({
  ...bareButton,
  display: 'flex',
  alignItems: 'center',
  gap: '8px',
  minHeight: '36px',
  padding: '0 12px',
  borderRadius: '18px',
  background: theme.lightGray,
  color: theme.textColorHeadingGeneral,
});

interface SearchableMultiSelectProps<Option>
  extends Omit<SearchableSelectProps<Option>, 'value' | 'onChange'> {
  /** The `value`s of the chosen options. */
  values: readonly SelectOption['value'][];
  onChange(options: Option[]): void;
  /** While the field has no focus it shows only this many chips, and one that counts the others. */
  chipLimit?: number;
}

/** A `SearchableSelect` for several values. Each chosen option leaves the list and becomes a removable chip. */
export function SearchableMultiSelect<Option extends SelectOption>({
  options,
  values,
  onChange,
  chipLimit,
  ...selectProps
}: SearchableMultiSelectProps<Option>) {
  const chosen = values.flatMap(value => options.find(option => option.value === value) ?? []);
  const [isFocused, setIsFocused] = useState(false);
  const shown = isFocused ? chosen : chosen.slice(0, chipLimit);
  const hiddenCount = chosen.length - shown.length;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the box only follows the focus of its controls
    <div
      onFocus={() => setIsFocused(true)}
      onBlur={({ currentTarget, relatedTarget }) => setIsFocused(currentTarget.contains(relatedTarget))}
    >
      <SearchableSelect
        {...selectProps}
        options={options.filter(option => !chosen.includes(option))}
        value={null}
        onChange={option => option && onChange([...chosen, option])}
      />
      {chosen.length > 0 && (
        // A tap on a chip leaves the focus where it is, so that the chips do not move under the finger.
        <Chips onMouseDown={event => event.preventDefault()}>
          {shown.map(option => (
            <Chip
              key={option.value}
              type="button"
              aria-label={formatMessage(labels.removeOption, { option: option.label })}
              onClick={() => onChange(chosen.filter(other => other !== option))}
            >
              <Body3 component="span" color="secondary">
                {option.label}
              </Body3>
              <Icons.Close width={12} />
            </Chip>
          ))}
          {hiddenCount > 0 && (
            <Chip
              type="button"
              tabIndex={-1}
              onClick={({ currentTarget }) => currentTarget.parentElement?.querySelector('button')?.focus()}
            >
              <Body3 component="span" color="secondary">
                +{hiddenCount}
              </Body3>
            </Chip>
          )}
        </Chips>
      )}
    </div>
  );
}
