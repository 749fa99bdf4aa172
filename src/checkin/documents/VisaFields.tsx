/*
 * Renders the visa disclaimer and a required checkbox whose label contains a link to a fuller
 * notice. The link opens a drawer at the bottom, and the text there links to outside pages on
 * passports, visas and vaccinations. Whether the drawer is open is local state, while the checkbox
 * belongs to the surrounding form under the name visaRequirement, which validateTravelDocument
 * checks.
 */
import { useState } from 'react';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { InlineLink, PARAGRAPH_BREAK } from '../shell/InlineLink';
import type { DocumentValues } from './values';

/**
 * The address is itself a message. It is formatted when the link is clicked, although the link
 * element is created at module load.
 */
const pageLink = (label: Message, address: Message) => (
  <InlineLink message={label} onClick={() => openExternalUrl(formatMessage(address))} />
);

/**
 * The keys have to match the placeholders in visaDrawerParagraph. Nothing here depends on props or
 * state, so one object serves each render.
 */
const NOTICE_VALUES = {
  lineBreak: PARAGRAPH_BREAK,
  passportsLink: pageLink(messages.passportLinkText, messages.passportsLinkTarget),
  visasLink: pageLink(messages.visaLinkText, messages.visasLinkTarget),
  vaccinationsLink: pageLink(messages.vaccinationsLinkText, messages.vaccinationsLinkTarget),
};

const VisaNoticeDrawer = ({ open, onClose }: { open: boolean; onClose(): void }) => (
  <ModalDrawer
    open={open}
    position={DRAWER_POSITIONS.BOTTOM}
    title={formatMessage(messages.visaDrawerHeading)}
    onButtonPress={onClose}
  >
    <Body2 color="primary">
      <Text message={messages.visaDrawerParagraph} values={NOTICE_VALUES} />
    </Body2>
  </ModalDrawer>
);

/** The acknowledgement that ends every document form. */
export const VisaFields = () => {
  // The handlers for opening and closing the notice change this flag and set no form value; the
  // acknowledgement has its own field.
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  const label = (
    <Text
      message={messages.visaAcknowledge}
      values={{
        visaRequirementButton: (
          <InlineLink message={messages.visaRequirement} onClick={() => setIsNoticeOpen(true)} />
        ),
      }}
    />
  );
  return (
    <>
      <Body2 margin="1rem 0 0">
        <Text message={messages.visaRequirementDisclaimer} />
      </Body2>
      <CheckboxField<DocumentValues> name="visaRequirement" required label={label} />
      <VisaNoticeDrawer open={isNoticeOpen} onClose={() => setIsNoticeOpen(false)} />
    </>
  );
};
