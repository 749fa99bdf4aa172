/*
 * Sets a link into a translated sentence and, while the store reports the ship's network, adds the
 * reset code form below a divider. The two ways are independent of each other: the link goes
 * through `openExternalUrl`, while `ResetCodeForm` navigates within the app.
 */
import { useSelector } from 'react-redux';
import { openExternalUrl } from '~/core/phone/browser';
import { messages } from '~/messages/messages';
import { isOnShipNetwork } from '~/state/app';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { TextDivider } from '~/widgets/typography/TextDivider';
import { Body1 } from '~/widgets/typography/Typography';
import { FormPage } from '../FormPage';
import { ResetCodeForm } from './ResetCodeForm';

/** Links to the web page for forgotten passwords. On board, it also offers the code from Guest Services. */
export const ResetByEmailInstructions = ({ address }: { address: string }) => {
  // Comes from a selector, so the code form appears or disappears when the network state changes
  // while the page is open.
  const isAboard = useSelector(isOnShipNetwork);
  // Passed to the message as a value, so each translation can place the link where its sentence
  // needs it.
  const resetPasswordLink = (
    <AccessibleLink href={address} callback={() => openExternalUrl(address)}>
      <Text message={messages.resetPasswordText} />
    </AccessibleLink>
  );
  return (
    <FormPage title={messages.forgotPasswordTitle}>
      <Body1 align="center">
        <Text message={messages.resetPasswordEmail} values={{ resetPasswordLink }} />
      </Body1>
      {isAboard && (
        <>
          <TextDivider text={<Text message={messages.resetPasswordDividerMessage} />} />
          <PageHeading
            title={<Text message={messages.resetCode} />}
            subtitle={<Text message={messages.getCodeFromGuestServices} />}
          />
          <ResetCodeForm />
        </>
      )}
    </FormPage>
  );
};
