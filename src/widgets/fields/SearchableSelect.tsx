/*
 * Puts MUI's Autocomplete around the app's own `TextInput` to make a searchable select whose
 * chosen value belongs to the caller. The component itself keeps just the open state and the text
 * being typed. Typing filters the options; a choice goes out through `onChange` and has to come
 * back as `value` to show. When the typing ends, the input falls back to the label of the chosen
 * option.
 */
import Autocomplete, { createFilterOptions } from '@mui/material/Autocomplete';
import { useId, useState } from 'react';
import type { SelectOption } from '~/core/helpers/options';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useBackButton } from '../hooks/useBackButton';
import { Icons } from '../icons/Icons';
import type { FieldProps } from './Field';
import { TextInput } from './TextInput';

/**
 * The padding equals the width of the button or sign at the end of the input, so that long text
 * does not run beneath it.
 */
const Anchor = styled('div')({ position: 'relative', '& input': { paddingRight: '48px' } });

const endOfInput = {
  position: 'absolute',
  right: 0,
  bottom: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '48px',
  height: '55px',
  color: theme.textColorHeadingGeneral,
} as const;

const ClearButton = styled('button')(bareButton, endOfInput);

/**
 * Lets a click through to the input below, since this icon does nothing itself.
 */
const SearchSign = styled('span')(endOfInput, { pointerEvents: 'none' });

/**
 * These rules reach the list of options because `disablePortal` renders it inside this box. In a
 * portal it would sit outside and lose them.
 */
const Frame = styled('div')({
  width: '100%',
  '& .MuiAutocomplete-paper': {
    fontFamily: theme.typography.defaultFontFamily,
    color: theme.textColorBody,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
  },
});

export interface SearchableSelectProps<Option> extends Pick<FieldProps, 'id' | 'label' | 'showLabel'> {
  /**
   * Their `value`s must be distinct: they serve as keys, and the first match counts as the chosen
   * option.
   */
  options: readonly Option[];
  /** The `value` of the chosen option. */
  value: SelectOption['value'] | null | undefined;
  /** Called with null when the guest clears the choice. */
  onChange(option: Option | null): void;
  name?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Lists only this many matches, which keeps typing quick among thousands of options. */
  limit?: number;
}

/** A select for long lists: typing filters the options by label, ignoring case, and the choice can be cleared. */
export function SearchableSelect<Option extends SelectOption>({
  options,
  value,
  onChange,
  id: givenId,
  disabled,
  limit,
  ...inputProps
}: SearchableSelectProps<Option>) {
  // Called even when an id is given, because hooks must run in the same order on each render. The
  // id also ties the list to the field's name.
  const ownId = useId();
  const id = givenId ?? ownId;
  // Undefined means that nobody is typing, so the chosen label shows. An emptied input is `''`,
  // which `??` keeps as it is. Changes with a reason other than `input` reset this: after
  // `Atlantis` and a Tab, the label New Zealand is back.
  const [typed, setTyped] = useState<string>();
  // Held here rather than inside Autocomplete, so that `useBackButton` can be given both the state
  // and a way to close the list.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useBackButton(isOpen, close);
  // A value without a matching option shows as no choice. The fallback must be null, because MUI
  // takes undefined for an uncontrolled field and would then keep a value of its own. The
  // comparison is strict, so `'2'` does not find 2.
  const chosen = options.find(option => option.value === value) ?? null;
  return (
    <Frame>
      <Autocomplete
        id={id}
        disabled={disabled}
        disablePortal
        open={isOpen}
        onOpen={() => setIsOpen(true)}
        onClose={close}
        autoHighlight
        blurOnSelect="touch"
        options={options}
        filterOptions={createFilterOptions<Option>({ limit })}
        value={chosen}
        inputValue={typed ?? chosen?.label ?? ''}
        onInputChange={(_event, text, reason) => setTyped(reason === 'input' ? text : undefined)}
        onChange={(_event, option) => onChange(option)}
        getOptionKey={option => option.value}
        getOptionDisabled={option => Boolean(option.disabled)}
        isOptionEqualToValue={(option, other) => option.value === other.value}
        noOptionsText={formatMessage(labels.noOptions)}
        slotProps={{ listbox: { 'aria-labelledby': id } }}
        renderInput={({ slotProps }) => {
          // Autocomplete needs both refs: this one reaches the input element, which it reads and
          // focuses, and the other marks the box by which it places the list. MUI's class is taken
          // out so that it does not reach `TextInput`.
          const { ref, className: _muiClass, ...htmlInput } = slotProps.htmlInput;
          return (
            <Anchor ref={slotProps.input.ref}>
              <TextInput {...htmlInput} {...inputProps} inputRef={ref} displayMargin={false} />
              {chosen ? (
                <ClearButton
                  type="button"
                  aria-label={formatMessage(labels.clear)}
                  onClick={() => onChange(null)}
                >
                  <Icons.Close width={16} />
                </ClearButton>
              ) : (
                <SearchSign>
                  <Icons.Search width={18} />
                </SearchSign>
              )}
            </Anchor>
          );
        }}
      />
    </Frame>
  );
}
