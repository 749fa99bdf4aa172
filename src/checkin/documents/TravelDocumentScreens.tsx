/*
 * Runs the travel document step as two screens: one confirms the document on file, the other lists
 * the kinds to choose from. A guest without a document is redirected from the first to the second,
 * and the edit button leads there too. Choosing a kind opens the route named by the segment of its
 * entry. The buttons replace the history entry, so Back does not walk through these screens again.
 */
import { DateTime } from 'luxon';
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { Redirect } from '~/frame/routes/Redirect';
import { messages } from '~/messages/messages';
import { olciCheckin } from '~/state/checkin/checkin';
import { Form } from '~/widgets/forms/Form';
import { stepPath } from '../paths';
import { CheckinStepLayout, nextStepAction } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';
import { DocumentKindList } from './DocumentKindList';
import { DocumentOnFileCard } from './DocumentOnFileCard';
import { DOCUMENT_KINDS, documentOnFile, offeredTravelDocuments } from './kinds';

/**
 * The form and the layout's action are given the same name, which lets the action refer to a form
 * that it is not part of.
 */
const FORM = FORM_NAMES.OLCI_TRAVEL_DOCUMENT;

export const TravelDocumentOnFile = () => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  const selectPath = stepPath(guestIndex, 'travelDocument/select');

  if (!guest || !documentOnFile(guest)) {
    return (
      <CheckinStepLayout current={3} title={messages.travelDocument}>
        <Redirect to={selectPath} />
      </CheckinStepLayout>
    );
  }
  return (
    <CheckinStepLayout
      current={3}
      title={messages.travelDocument}
      action={nextStepAction(FORM, messages.verifyFlightDetails)}
    >
      <Form form={FORM} onSubmit={() => dispatch(navigateReplace(stepPath(guestIndex, 'flightDetails')))}>
        <DocumentOnFileCard
          guest={guest}
          dateFormat={DateTime.DATE_MED}
          onEdit={() => dispatch(navigateReplace(selectPath))}
        />
      </Form>
    </CheckinStepLayout>
  );
};

export const TravelDocumentSelect = () => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  // The list below stays complete, and kinds out of reach are disabled. A US child of 12 on an 'O'
  // voyage without allowEU is offered P and B, so the other buttons are disabled. Disabling kinds
  // without an entry also keeps onChoose from building a path that ends in 'undefined'.
  const offered = offeredTravelDocuments(guest, useSelector(olciCheckin));
  return (
    <CheckinStepLayout current={3} title={messages.travelDocument}>
      <DocumentKindList
        kinds={DOCUMENT_KINDS}
        isDisabled={({ code, entry }) => !entry || !offered.includes(code)}
        onChoose={({ entry }) =>
          dispatch(navigateReplace(stepPath(guestIndex, `travelDocument/${entry?.segment}`)))
        }
      />
    </CheckinStepLayout>
  );
};
