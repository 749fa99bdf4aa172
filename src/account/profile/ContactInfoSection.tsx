/*
 * Shows the contact details and lets the guest edit them once `verifyMyCruise` has called back. A
 * submit with the same e-mail address is saved at once, while a new address waits in `unconfirmed`
 * until the guest answers the dialog. The editor closes when the save succeeds, when verification
 * is required again, or when the guest gives up.
 */
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { editContactInfo, refreshContactInfo } from '~/core/actions/account';
import { initializeForm } from '~/core/actions/forms';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userContactInfo, userInfoDetails } from '~/state/account/account';
import type { ContactFormValues } from '~/state/types/account';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { useFormSucceeded } from '~/widgets/forms/formState';
import type { MyCruiseVerification } from '../tokenRenewal/useMyCruiseVerification';
import { withMyCruiseVerification } from '../tokenRenewal/withMyCruiseVerification';
import { contactFields } from './contactFields';
import { editValues } from './EditableFieldList';
import { EditableSection } from './EditableSection';
import { isSameEmail } from './isSameEmail';
import { validateContactInfo } from './validateContactInfo';

const FORM = FORM_NAMES.EDIT_CONTACT_INFO;

const ContactInfo = ({ verificationRequired, verifyMyCruise }: MyCruiseVerification) => {
  const dispatch = useDispatch();
  const contact = useSelector(userContactInfo);
  const details = useSelector(userInfoDetails);
  // Memoized because an effect below depends on it: a new value on each render would initialize
  // the form again each time while the guest is typing.
  const fields = useMemo(() => contactFields(contact, details), [contact, details]);
  const isSaved = useFormSucceeded(FORM);
  const [isEditing, setIsEditing] = useState(false);
  /** What the guest has submitted with a new e-mail address. */
  const [unconfirmed, setUnconfirmed] = useState<Parameters<typeof editContactInfo>>();

  // Waits for success, so a failed save leaves the editor open.
  useEffect(() => {
    if (isSaved || verificationRequired) setIsEditing(false);
  }, [isSaved, verificationRequired]);

  // Another device may have changed the record. It is read again when the editing begins, but the guest does not wait.
  useEffect(() => {
    // Runs as the editing begins, and again whenever a refreshed record changes `fields` during
    // it.
    if (isEditing) dispatch(initializeForm(FORM, editValues(fields), true));
  }, [dispatch, isEditing, fields]);

  const startEditing = () => {
    // Filled from the record at hand before the refresh is requested, so the editor has values to
    // show however long the reply takes.
    dispatch(initializeForm(FORM, editValues(fields)));
    dispatch(refreshContactInfo());
    setIsEditing(true);
  };

  const save = (values: ContactFormValues, earlier: readonly ContactFormValues[]) => {
    // Compares with the address in the first of the earlier values. A different one is only set
    // aside here, and nothing is sent yet.
    if (isSameEmail(values.email, earlier[0]?.email)) dispatch(editContactInfo(values, { earlier }));
    else setUnconfirmed([values, { earlier, logout: true }]);
  };

  const answerEmailChange = (answer: number) => {
    // Spreads the stored arguments, so the save sends exactly what was submitted, with `logout`
    // set. Any answer but OK drops the change and ends the editing.
    if (answer === DIALOG_ANSWERS.OK && unconfirmed) dispatch(editContactInfo(...unconfirmed));
    else setIsEditing(false);
    // Needed after either answer, because the dialog stays open as long as `unconfirmed` has a
    // value.
    setUnconfirmed(undefined);
  };

  return (
    <>
      <EditableSection<ContactFormValues>
        title={messages.contactInfo}
        form={FORM}
        fields={fields}
        isEditing={isEditing}
        onStartEditing={() =>
          verifyMyCruise({ message: messages.enterPasswordToUpdateInfo, callback: startEditing })
        }
        onStopEditing={() => setIsEditing(false)}
        validate={validateContactInfo}
        onSubmit={save}
      />
      <AppDialog
        type={DIALOG_CONFIRM}
        isOpen={unconfirmed !== undefined}
        title={formatMessage(messages.confirm)}
        message={formatMessage(messages.changeEmailWarning)}
        buttons={{ ok: { label: formatMessage(messages.submit) } }}
        onButtonPress={answerEmailChange}
      />
    </>
  );
};

/**
 * The wrapper supplies the two verification props that `ContactInfo` expects.
 */
export const ContactInfoSection = withMyCruiseVerification(ContactInfo);
