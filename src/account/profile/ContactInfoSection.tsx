import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { editContactInfo } from '~/core/actions/account';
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
  const fields = useMemo(() => contactFields(contact, details), [contact, details]);
  const isSaved = useFormSucceeded(FORM);
  /** The values that the form opened with, for as long as the guest is editing. */
  const [openedWith, setOpenedWith] = useState<ContactFormValues>();
  const [unconfirmed, setUnconfirmed] = useState<ContactFormValues>();

  useEffect(() => {
    if (isSaved || verificationRequired) setOpenedWith(undefined);
  }, [isSaved, verificationRequired]);

  const startEditing = () => {
    const values = editValues(fields);
    dispatch(initializeForm(FORM, values));
    setOpenedWith(values);
  };

  const save = (values: ContactFormValues) => {
    if (isSameEmail(values.email, openedWith?.email)) dispatch(editContactInfo(values));
    else setUnconfirmed(values);
  };

  const answerEmailChange = (answer: number) => {
    if (answer === DIALOG_ANSWERS.OK && unconfirmed) dispatch(editContactInfo(unconfirmed, { logout: true }));
    else setOpenedWith(undefined);
    setUnconfirmed(undefined);
  };

  return (
    <>
      <EditableSection<ContactFormValues>
        title={messages.contactInfo}
        form={FORM}
        fields={fields}
        isEditing={openedWith !== undefined}
        onStartEditing={() =>
          verifyMyCruise({ message: messages.enterPasswordToUpdateInfo, callback: startEditing })
        }
        onStopEditing={() => setOpenedWith(undefined)}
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

export const ContactInfoSection = withMyCruiseVerification(ContactInfo);
