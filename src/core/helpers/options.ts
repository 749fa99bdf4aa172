import { byFleetCode } from '~/settings';

/** An option of a select. The first option of each list here is a disabled placeholder. */
export interface SelectOption {
  label: string;
  value: string | number;
  disabled?: boolean;
  selected?: boolean;
  hidden?: boolean;
}

export const placeholder = (label: string): SelectOption => ({ label, value: '', disabled: true });

export const GENDER_OPTIONS: readonly SelectOption[] = [
  placeholder('Gender'),
  { label: 'Male', value: 'M' },
  { label: 'Female', value: 'F' },
];

const TITLES = ['Dr.', 'Miss', 'Mr.', 'Mrs.', 'Ms.', 'Mstr.'];
const TITLES_BY_FLEET = { QEL: TITLES, VOQ: TITLES, JEX: ['Master', 'Miss', 'Ms', 'Mr', 'Mrs'] };

/** "Mr." is sent as "mr". */
export const titleOptions = (titles: readonly string[] = byFleetCode(TITLES_BY_FLEET)): SelectOption[] => [
  placeholder('Title'),
  ...titles.map(title => ({ label: title, value: title.replace(/\W/g, '').toLowerCase() })),
];
