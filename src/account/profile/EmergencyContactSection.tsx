/*
 * Shows the emergency contact as a section that is blank whenever editing starts, and keeps the
 * editing flag itself. A submit only dispatches editEmergencyContactInfo and leaves the flag set,
 * so the form stays open after it.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { editEmergencyContactInfo } from '~/core/actions/account';
import { initializeForm } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { emergencyContactFields } from './contactFields';
import { editValues } from './EditableFieldList';
import { EditableSection } from './EditableSection';

/** No server holds this contact, so the section is always empty. */
const FIELDS = emergencyContactFields({});

export const EmergencyContactSection = () => {
  const dispatch = useDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const startEditing = () => {
    // Comes before the flag is set, so the store holds the starting values when the form first
    // renders. FIELDS has no contents, so editValues gives '' for each editable field.
    dispatch(initializeForm(FORM_NAMES.EMERGENCY_CONTACT, editValues(FIELDS)));
    setIsEditing(true);
  };
  return (
    <EditableSection
      title={messages.emergencyContact}
      form={FORM_NAMES.EMERGENCY_CONTACT}
      fields={FIELDS}
      isEditing={isEditing}
      onStartEditing={startEditing}
      onStopEditing={() => setIsEditing(false)}
      onSubmit={values => void dispatch(editEmergencyContactInfo(values))}
    />
  );
};
