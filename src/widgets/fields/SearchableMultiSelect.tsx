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
}

/** A `SearchableSelect` for several values. Each chosen option leaves the list and becomes a removable chip. */
export function SearchableMultiSelect<Option extends SelectOption>({
  options,
  values,
  onChange,
  ...selectProps
}: SearchableMultiSelectProps<Option>) {
  const chosen = values.flatMap(value => options.find(option => option.value === value) ?? []);
  return (
    <div>
      <SearchableSelect
        {...selectProps}
        options={options.filter(option => !chosen.includes(option))}
        value={null}
        onChange={option => option && onChange([...chosen, option])}
      />
      {chosen.length > 0 && (
        <Chips>
          {chosen.map(option => (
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
        </Chips>
      )}
    </div>
  );
}
