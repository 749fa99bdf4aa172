/*
 * Renders one collapsible part of the profile, as plain values or, while isEditing is set, as a
 * form over the same field descriptors. Whether the section is open is kept here, but whether it
 * is being edited belongs to the parent, which hears of the pencil and the cross through
 * onStartEditing and onStopEditing. A submit goes through EditForm, which adds the earlier values
 * before it calls the parent's onSubmit. Nothing here ends the editing after a submit, so a parent
 * that wants the form to close must clear isEditing itself.
 */
import { useState } from 'react';
import { editContactInfo } from '~/core/actions/account';
import type { FormName } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { CollapsibleListItem } from '~/widgets/collapsibles/CollapsibleListItem';
import { Form } from '~/widgets/forms/Form';
import type { FormErrors } from '~/widgets/forms/fieldErrors';
import { useEarlierValues } from '~/widgets/forms/useEarlierValues';
import { Icons } from '~/widgets/icons/Icons';
import { keepFocusNearby } from '~/widgets/page/keepFocusNearby';
import { Text } from '~/widgets/Text';
import { CenteredButtons } from '../FormButtons';
import { EditableFieldList, type FieldDescriptor } from './EditableFieldList';

interface EditFormProps<Values> {
  form: FormName;
  fields: readonly FieldDescriptor[];
  validate?(values: Partial<Values>): FormErrors<Values>;
  /** `earlier` are the values that the form began with, and those that were submitted before. */
  onSubmit(values: Values, earlier: readonly Values[]): void;
}

/**
 * Only fields and onSubmit are taken out of the props. The form name stays in formProps because
 * both the hook and Form need it, and the two must agree for the earlier values to belong to this
 * form.
 */
function EditForm<Values extends object>({ fields, onSubmit, ...formProps }: EditFormProps<Values>) {
  const earlierValues = useEarlierValues<Values>(formProps.form);
  return (
    <Form<Values>
      {...formProps}
      isSubmittingAction={[editContactInfo, WAITING_KEYS.UPDATE_CONTACT_INFO]}
      submitAsSideEffect
      onSubmit={values => onSubmit(values, earlierValues(values))}
    >
      <EditableFieldList edit fields={fields} />
      <CenteredButtons>
        <SubmitButton ref={keepFocusNearby}>
          <Text message={messages.saveChanges} />
        </SubmitButton>
      </CenteredButtons>
    </Form>
  );
}

interface EditableSectionProps<Values> extends EditFormProps<Values> {
  title: Message;
  isEditing: boolean;
  onStartEditing(): void;
  /** The guest has closed the form or the whole section. */
  onStopEditing(): void;
}

/** A section of the profile whose pencil turns its values into a form. */
export function EditableSection<Values extends object>({
  title,
  isEditing,
  onStartEditing,
  onStopEditing,
  ...formProps
}: EditableSectionProps<Values>) {
  const [isOpen, setIsOpen] = useState(false);
  // Runs on opening as well as on closing, so onStopEditing must do no harm when no editing is
  // under way.
  const toggle = () => {
    setIsOpen(!isOpen);
    onStopEditing();
  };
  // The section has one icon slot, so the pencil and the cross take turns in it. The cross ends
  // the editing but leaves isOpen alone, and the guest is back at the values.
  const editToggle = isEditing
    ? {
        IconComponent: <Icons.Close />,
        label: formatMessage(messages.cancelEditTextIcon),
        onClick: onStopEditing,
      }
    : {
        IconComponent: <Icons.Pencil />,
        label: formatMessage(messages.editTextIcon),
        onClick: onStartEditing,
      };

  return (
    <CollapsibleListItem
      title={<Text message={title} />}
      open={isOpen}
      onClick={toggle}
      iconClose={editToggle}
    >
      {isEditing ? <EditForm<Values> {...formProps} /> : <EditableFieldList fields={formProps.fields} />}
    </CollapsibleListItem>
  );
}
