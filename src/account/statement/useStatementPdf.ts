import { useDispatch, useSelector } from 'react-redux';
import { openErrorToast } from '~/core/actions/toasts';
import { PDF_UNAVAILABLE_ERROR, sharePdf } from '~/core/phone/pdf';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import type { Statement } from '~/state/types/account';
import type { CruiseBooking } from '~/state/types/booking';
import { finalStatementHtml } from './finalStatementHtml';

/** Shares a final statement as a PDF. A failure shows a toast; without the phone's plugin nothing happens. */
export const useStatementPdf = () => {
  const dispatch = useDispatch();
  const guest = useSelector(userInfoDetails);
  return (booking: CruiseBooking, statement: Statement) =>
    sharePdf(finalStatementHtml(booking, statement, guest), 'final-statement-pdf.pdf').catch(error => {
      if (error !== PDF_UNAVAILABLE_ERROR) dispatch(openErrorToast(messages.unknownError));
    });
};
