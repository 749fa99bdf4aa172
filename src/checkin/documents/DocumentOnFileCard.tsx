/*
 * Shows the guest's name, stored travel document and confirmation status on a card, with an edit
 * button below it. The document comes from documentOnFile, and its raw codes are turned into names
 * before display, with empty text for a type or country that cannot be named. The caller supplies
 * the date format and decides what editing means through onEdit.
 */
import { getCountryName } from '~/core/helpers/countries';
import { formatDate } from '~/core/helpers/dates';
import { formatFullName, titleCase } from '~/core/helpers/text';
import { lookupTable } from '~/data/lookupTable';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { CheckInGuest } from '~/state/types/checkIn';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, H3 } from '~/widgets/typography/Typography';
import { Detail, DetailsCard } from '../shell/DetailsCard';
import { TRAVEL_DOCUMENT_CODES } from './codes';
import { documentOnFile } from './kinds';

const NameLine = styled(H3)({ gridColumn: '1 / -1' });

/**
 * The doubled '&&' raises the specificity of the selector, so these rules win over single-class
 * styles of Button whatever order the styles are injected in.
 */
const EditButton = styled(Button)({
  '&&': { display: 'flex', alignItems: 'center', gap: '0.5rem', margin: '1.25rem auto 0' },
});

const DOCUMENT_NAMES = lookupTable(TRAVEL_DOCUMENT_CODES.DOC_CODE_TO_NAME);

interface DocumentOnFileCardProps {
  guest: CheckInGuest;
  dateFormat: Intl.DateTimeFormatOptions;
  onEdit(): void;
}

export const DocumentOnFileCard = ({ guest, dateFormat, onEdit }: DocumentOnFileCardProps) => {
  // With nothing on file the empty object keeps the destructuring from throwing, and the type
  // defaults to '' so that toUpperCase can run. That call is needed because the kinds write their
  // documentType in mixed case, 'P' but 'd': 'd' becomes 'D', which the table turns into
  // ENHANCED_DRIVERS_LICENSE. The country shown is the name found by its code, else the stored
  // name, else ''.
  const {
    documentType = '',
    issueCountryCode,
    issueCountryName,
    expirationDate,
  } = documentOnFile(guest) ?? {};
  return (
    <div>
      <Body2 align="center" margin="0 0 1.25rem">
        <Text message={messages.documentOnFile} />
      </Body2>
      <DetailsCard>
        <NameLine component="h2" margin="0">
          {formatFullName({ firstName: guest.firstName, lastName: guest.lastName })}
        </NameLine>
        <Detail label={messages.documentType}>
          {titleCase(DOCUMENT_NAMES[documentType.toUpperCase()] ?? '')}
        </Detail>
        <Detail label={messages.issueCountryCode} align="right">
          {titleCase(getCountryName(issueCountryCode) ?? issueCountryName ?? '')}
        </Detail>
        <Detail label={messages.expirationDate}>{formatDate(expirationDate, dateFormat)}</Detail>
        <Detail label={messages.documentStatus} align="right">
          {titleCase(
            formatMessage(guest.passportConfirmed ? messages.documentVerified : messages.NotVerified),
          )}
        </Detail>
      </DetailsCard>
      <EditButton type="button" kind={BUTTON_KINDS.TEXT} onClick={onEdit}>
        <Text message={messages.editDocument} />
        <Icons.Edit width={18} />
      </EditButton>
    </div>
  );
};
