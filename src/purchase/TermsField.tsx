import { type ReactNode, useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import type { FormName } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import type { FieldName } from '~/widgets/fields/formField';

const TermsLink = styled('button')({
  ...bareButton,
  // This lifts the link above the label's touch target.
  position: 'relative',
  font: 'inherit',
  color: theme.textLink,
  textDecoration: 'underline',
});

interface TermsFieldProps<Values> {
  form: FormName;
  name: FieldName<Values>;
  /** Builds the checkbox's label around the link that opens the terms. */
  label(link: ReactNode): ReactNode;
  /** The terms. */
  children: ReactNode;
}

/** A checkbox with a drawer that shows the terms. "Accept" there checks it; closing leaves it as it was. */
export function TermsField<Values extends object>({ form, name, label, children }: TermsFieldProps<Values>) {
  const dispatch = useDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const title = formatMessage(messages.termsAndConditions);

  const close = (answer: number) => {
    if (answer === DIALOG_ANSWERS.OK) dispatch(changeFormField(form, name, true));
    setIsOpen(false);
  };
  const link = (
    <TermsLink type="button" onClick={() => setIsOpen(true)}>
      {title}
    </TermsLink>
  );

  return (
    <>
      <CheckboxField<Values> name={name} label={label(link)} />
      <ModalDrawer
        open={isOpen}
        position={DRAWER_POSITIONS.BOTTOM}
        title={title}
        buttons={[{ label: formatMessage(messages.accept) }]}
        onButtonPress={close}
      >
        {children}
      </ModalDrawer>
    </>
  );
}
