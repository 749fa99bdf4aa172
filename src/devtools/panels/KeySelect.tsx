import { Select } from '~/widgets/fields/Select';

interface KeySelectProps<Key extends string> {
  label: string;
  keys: readonly Key[];
  /** Without a value the placeholder shows. */
  value?: Key;
  placeholder?: string;
  onChoose(key: Key): void;
}

/** A drop-down whose options show their own values, below a disabled placeholder. */
export const KeySelect = <Key extends string>({
  label,
  keys,
  value,
  placeholder = 'None',
  onChoose,
}: KeySelectProps<Key>) => (
  <Select
    label={label}
    value={value ?? ''}
    options={[
      { value: '', title: placeholder, disabled: true },
      ...keys.map(key => ({ value: key, title: key })),
    ]}
    onChange={event => onChoose(event.target.value as Key)}
  />
);
