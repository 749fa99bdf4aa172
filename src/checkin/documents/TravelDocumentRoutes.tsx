/*
 * Maps the travel document step and the document menu to their screens, adding a route for each
 * kind that has an entry form, such as 'travelDocument/nexusCard'.
 */
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { DocumentEntryScreen } from './DocumentEntryScreen';
import { DOCUMENT_KINDS } from './kinds';
import { SelectedTravelDocument, TravelDocumentMenu } from './TravelDocumentMenu';
import { TravelDocumentOnFile, TravelDocumentSelect } from './TravelDocumentScreens';

const STEP = '/checkin/:guestIndex/travelDocument';
const MENU = '/checkin/:guestIndex/travelDocumentMenu';

/**
 * Built once at module load, so the inline screens keep their identity between renders. A new
 * function on each render would make React remount the form and lose its local state.
 */
const ROUTES: readonly RouteEntry[] = [
  { path: `${STEP}/select`, screen: TravelDocumentSelect },
  ...DOCUMENT_KINDS.flatMap(({ entry }) =>
    entry ? [{ path: `${STEP}/${entry.segment}`, screen: () => <DocumentEntryScreen entry={entry} /> }] : [],
  ),
  { path: STEP, screen: TravelDocumentOnFile },
  { path: `${MENU}/selectedDocument`, screen: SelectedTravelDocument },
  { path: MENU, screen: TravelDocumentMenu },
];

export const TravelDocumentRoutes = () => <RouteTable routes={ROUTES} />;
