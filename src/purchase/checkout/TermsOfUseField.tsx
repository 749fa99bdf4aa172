import { Fragment, useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { DIALOG_ANSWERS } from '~/core/constants/dialogs';
import type { FormName } from '~/core/constants/forms';
import { purchaseTerms } from '~/data/purchaseTerms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { Text } from '~/widgets/Text';
import { Body1, Body2 } from '~/widgets/typography/Typography';

const TermsLink = styled('button')({
  ...bareButton,
  // It lies above the label's own touch target.
  position: 'relative',
  font: 'inherit',
  color: theme.textLink,
  textDecoration: 'underline',
});

const Heading = ({ text }: { text: string }) => (
  <Body1 component="h2" bold margin="0">
    {text}
  </Body1>
);

const Terms = () =>
  purchaseTerms.map(({ heading, paragraphs }) => (
    <Fragment key={heading ?? ''}>
      {heading && <Heading text={heading} />}
      {paragraphs.map(paragraph => (
        <Body2 key={paragraph} margin="0">
          {paragraph}
        </Body2>
      ))}
    </Fragment>
  ));

/** The checkbox `termsOfUse` of the named form, with the drawer that shows the terms. */
export function TermsOfUseField({ form }: { form: FormName }) {
  const dispatch = useDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const title = formatMessage(messages.termsAndConditions);

  const close = (answer: number) => {
    if (answer === DIALOG_ANSWERS.OK) dispatch(changeFormField(form, 'termsOfUse', true));
    setIsOpen(false);
  };
  const termsOfUseLink = (
    <TermsLink type="button" onClick={() => setIsOpen(true)}>
      {title}
    </TermsLink>
  );

  return (
    <>
      <CheckboxField
        name="termsOfUse"
        label={<Text message={messages.agreeToTOU} values={{ termsOfUseLink }} />}
      />
      <ModalDrawer
        open={isOpen}
        position={DRAWER_POSITIONS.BOTTOM}
        title={title}
        buttons={[{ label: formatMessage(messages.accept) }]}
        onButtonPress={close}
      >
        <Body2 italic margin="0">
          <Text message={messages.reviewTerms} />
        </Body2>
        <Body1 margin="0">
          <Text message={messages.brand} />
        </Body1>
        {purchaseTerms.length > 0 && <Heading text={title} />}
        <Terms />
      </ModalDrawer>
    </>
  );
}
