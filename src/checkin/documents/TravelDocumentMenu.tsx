/*
 * Provides a menu page that shows either the document on file or the kinds the guest may use, and
 * a second screen that opens the entry form of the chosen kind. The choice travels in the
 * navigation state as a document code, not in the URL, so the second screen looks the kind up
 * again in DOCUMENT_KINDS. Editing is a local flag that switches the menu from card to list
 * without a change of route.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { olciCheckin } from '~/state/checkin/checkin';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { Text } from '~/widgets/Text';
import { isLoadingDocument } from '../data/selectors';
import { stepPath } from '../paths';
import { CheckinFormPadding, CheckinPlainPage, PinnedSubmitButton } from '../shell/CheckinPlainPage';
import { CheckinStepsLabel } from '../shell/headings';
import { useRouteGuest } from '../shell/useRouteGuest';
import { DocumentEntryScreen } from './DocumentEntryScreen';
import { DocumentKindList } from './DocumentKindList';
import { DocumentOnFileCard } from './DocumentOnFileCard';
import { DOCUMENT_KINDS, documentOnFile, offeredTravelDocuments } from './kinds';

const MenuContent = ({ isEditing, onEdit }: { isEditing: boolean; onEdit(): void }) => {
  const dispatch = useDispatch();
  const { guestIndex, guest } = useRouteGuest();
  // The selector hook is called here, above the early return, because React needs the same hooks
  // in the same order on each render.
  const offered = offeredTravelDocuments(guest, useSelector(olciCheckin));

  // Kinds the guest may not use are left out, not disabled. The filter keeps the order of
  // DOCUMENT_KINDS whatever the order of the offered codes: a Canadian adult on an 'L' voyage
  // without allowEU sees P, D, N, S, F.
  if (isEditing || !guest || !documentOnFile(guest)) {
    const pathname = `/checkin/${guestIndex}/travelDocumentMenu/selectedDocument` as const;
    return (
      <DocumentKindList
        kinds={DOCUMENT_KINDS.filter(({ code }) => offered.includes(code))}
        onChoose={({ code }) => dispatch(navigatePush({ pathname, state: { form: code } }))}
      />
    );
  }
  return (
    <>
      <DocumentOnFileCard guest={guest} dateFormat={DateTime.DATE_SHORT} onEdit={onEdit} />
      <PinnedSubmitButton
        type="button"
        onClick={() => dispatch(navigatePush(stepPath(guestIndex, 'flightDetails')))}
      >
        <ShowAtBreakpoint breakpoint="TABLET">
          <Text message={messages.nextFlightDetails} />
        </ShowAtBreakpoint>
        <ShowAtBreakpoint breakpoint="TABLET" invert>
          <Text message={messages.saveAndContinue} />
        </ShowAtBreakpoint>
      </PinnedSubmitButton>
    </>
  );
};

/** The document on file and the offered kinds on one plain page. No screen links to it. */
export const TravelDocumentMenu = () => {
  const isLoading = useSelector(isLoadingDocument);
  // Held above the loading check, so that a reload, which unmounts MenuContent, does not lose it.
  // Nothing sets it back to false while the page stays mounted.
  const [isEditing, setIsEditing] = useState(false);
  return (
    <CheckinPlainPage>
      {!isLoading && (
        <ContentWidth>
          <CheckinFormPadding>
            <CheckinStepsLabel current={3} title={messages.travelDocument} />
            <MenuContent isEditing={isEditing} onEdit={() => setIsEditing(true)} />
          </CheckinFormPadding>
        </ContentWidth>
      )}
    </CheckinPlainPage>
  );
};

/** Without a form it redirects by replacing the history entry, because a push would trap Back. */
export const SelectedTravelDocument = () => {
  const { guestIndex } = useRouteGuest();
  // This pattern has to fit the pathname that the menu pushes, because the code is read from the
  // state of that route.
  const chosen = useRouteState('/checkin/:guestIndex/travelDocumentMenu/selectedDocument')?.form;
  // Missing state, an unknown code and a kind without an entry, such as 'C', all leave this
  // undefined and lead back to the menu.
  const entry = DOCUMENT_KINDS.find(({ code }) => code === chosen)?.entry;
  return entry ? (
    <DocumentEntryScreen entry={entry} />
  ) : (
    <Redirect to={stepPath(guestIndex, 'travelDocumentMenu')} />
  );
};
