import type { ReactNode } from 'react';
import type { SelectOption } from '~/core/helpers/options';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { FIELD_VIEW_DISPLAY, FIELD_VIEW_EDIT } from './fieldViews';

export interface FieldDescriptor {
  name: string;
  label: Message;
  /** The field's value when the editing begins. */
  content?: string;
  /** Shown in place of `content` while the guest is not editing. */
  displayName?: ReactNode;
  /** The bits `FIELD_VIEW_DISPLAY` and `FIELD_VIEW_EDIT`. */
  view: number;
  /** Makes the field a select. */
  options?: readonly SelectOption[];
  /** Turns what was typed into the value. */
  clean?(typed: string): string;
  /** The keyboard that the phone offers. */
  inputMode?: 'email' | 'tel';
  autoComplete?: string;
}

const shownIn = (view: number, fields: readonly FieldDescriptor[]) =>
  fields.filter(field => field.view & view);

/** The values that a form over these fields starts with. */
export const editValues = (fields: readonly FieldDescriptor[]): Record<string, string> =>
  Object.fromEntries(shownIn(FIELD_VIEW_EDIT, fields).map(({ name, content }) => [name, content ?? '']));

const List = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: '10px',
  marginTop: '0.75rem',
  overflowWrap: 'anywhere',
  // The usual grey select would be hard to see on the section's grey background.
  '&& select': { backgroundColor: theme.white, border: '1px solid #C3C3C3', borderRadius: '4px' },
});

const EditField = ({
  field: { name, label, options, clean, inputMode, autoComplete },
}: {
  field: FieldDescriptor;
}) => {
  const common = { name, label: formatMessage(label), displayMargin: false, autoComplete };
  return options ? (
    <SelectField {...common} options={options} />
  ) : (
    <TextField {...common} clean={clean} inputMode={inputMode} />
  );
};

/** Shows a record as labelled values, or with `edit` as the fields of the form around it. */
export const EditableFieldList = ({
  edit,
  fields,
}: {
  edit?: boolean;
  fields: readonly FieldDescriptor[];
}) => (
  <List>
    {shownIn(edit ? FIELD_VIEW_EDIT : FIELD_VIEW_DISPLAY, fields).map(field =>
      edit ? (
        <EditField key={field.name} field={field} />
      ) : (
        <LabelValue
          key={field.name}
          bold
          label={formatMessage(field.label)}
          value={field.displayName ?? field.content}
        />
      ),
    )}
  </List>
);
