/*
 * Shows the final statement of one past cruise, or explains why there is none. The parent owns the
 * request: it passes in the reply and the callback that leads back to the list. Until a reply
 * exists only the loader is drawn, and after that the heading and the disclaimers frame one of
 * three bodies: an error notice, a table, or the reasons for having no charges. The download
 * button appears only beside a table, and makes its PDF from the same statement.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { formatFullName } from '~/core/helpers/text';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import type { Invoice, Statement } from '~/state/types/account';
import type { CruiseBooking } from '~/state/types/booking';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Icons } from '~/widgets/icons/Icons';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { BulletList } from '~/widgets/lists/BulletList';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H1 } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { CenteredButtons } from '../FormButtons';
import { StatementTable } from './StatementTable';
import { StatementDisclaimers, StatementError, StatementLoader } from './statementNotices';
import { cruiseHeading } from './statementText';
import { useStatementPdf } from './useStatementPdf';

/**
 * The doubled selector raises the specificity, so that these rules win over the styles that Button
 * brings itself.
 */
const BackButton = styled(Button)({
  '&&': { display: 'flex', alignItems: 'center', gap: '0.5rem', margin: '0 0 1rem' },
});

const NO_STATEMENT_REASONS = [
  messages.postCruiseNoStatementReason1,
  messages.postCruiseNoStatementReason2,
  messages.postCruiseNoStatementReason3,
];

const NoCharges = () => (
  <>
    <Body2 margin="0 0 0.5rem">
      <Text message={messages.postCruiseNoStatement} />
    </Body2>
    <BulletList>
      {NO_STATEMENT_REASONS.map(reason => (
        <Body2 key={reason.id} component="li">
          <Text message={reason} />
        </Body2>
      ))}
    </BulletList>
  </>
);

/**
 * The button is disabled from the tap until the promise from sharePdf resolves, so a second tap
 * cannot start the same PDF again meanwhile.
 */
const DownloadButton = ({ booking, statement }: { booking: CruiseBooking; statement: Statement }) => {
  const sharePdf = useStatementPdf();
  const [isSharing, setIsSharing] = useState(false);
  const share = () => {
    setIsSharing(true);
    sharePdf(booking, statement).then(() => setIsSharing(false));
  };
  return (
    <ShowAtBreakpoint breakpoint="TABLET" invert>
      <CenteredButtons>
        <Button kind={BUTTON_KINDS.PRIMARY_CTA} type="button" disabled={isSharing} onClick={share}>
          <Text message={messages.downloadPDF} />
        </Button>
      </CenteredButtons>
    </ShowAtBreakpoint>
  );
};

interface FinalStatementProps {
  booking: CruiseBooking;
  /** Undefined until the request for this booking has ended. */
  reply: Invoice | undefined;
  onBack(): void;
}

export const FinalStatement = ({ booking, reply, onBack }: FinalStatementProps) => {
  // The details may be missing, in which case the name below is formatted from an empty object.
  const guest = useSelector(userInfoDetails);
  if (!reply) {
    return (
      <AccountPage>
        <StatementLoader />
      </AccountPage>
    );
  }
  // A statement counts only if it has at least one transaction. A reply of { invoice: {
  // transactions: [] } } gives undefined here, so NoCharges is shown and there is no download
  // button. A failed reply has no invoice and also gives undefined, which is why the error is
  // tested before the choice between table and NoCharges.
  const statement = reply.invoice?.transactions?.length ? reply.invoice : undefined;
  return (
    <AccountPage>
      <BackButton kind={BUTTON_KINDS.TEXT} type="button" onClick={onBack}>
        <Icons.BackArrow width={18} />
        <Text message={messages.backToStatements} />
      </BackButton>
      <H1>
        <Text message={messages.finalOnboardStatement} />
      </H1>
      <Body3 textTransform="uppercase">{cruiseHeading(booking)}</Body3>
      <Body2 bold margin="0.25rem 0 1.5rem">
        {formatFullName(guest ?? {})}
      </Body2>
      {reply.error && <StatementError />}
      {!reply.error && (statement ? <StatementTable statement={statement} /> : <NoCharges />)}
      <StatementDisclaimers />
      {statement && <DownloadButton booking={booking} statement={statement} />}
    </AccountPage>
  );
};
