/*
 * Shows a list of IAATO documents and, for a link to one of them, opens its file outside the app.
 * Two route tables are nested: the outer one chooses between the document section and the
 * programme's name, the inner one between the list and the opener. The screen requests the
 * documents, and the components inside it read them from the store, so a direct link to a document
 * works once they have arrived.
 */
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { iaatoActions } from '~/core/actions/help';
import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { hrefOf } from '~/core/helpers/links';
import { titleCase } from '~/core/helpers/text';
import { openExternalUrl } from '~/core/phone/browser';
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { useLowerCasePath } from '~/frame/routes/useLowerCasePath';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appIaato } from '~/state/app';
import { isWaitingFor } from '~/state/waiting';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useStepBackOnce } from '~/widgets/hooks/useStepBackOnce';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { BulletList } from '~/widgets/lists/BulletList';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1, H1, H2 } from '~/widgets/typography/Typography';
import { IaatoHeader } from './IaatoHeader';

/**
 * Shared by both route tables, the links and the step back, which have to agree on it.
 */
const LIST_PATH = '/trekora/iaato';

const { fetchIaatoDocs } = iaatoActions;

const IaatoDocumentList = () => {
  const dispatch = useDispatch();
  const openLink = useLinkHandler();
  const documents = Object.entries(useSelector(appIaato) ?? {});
  const isLoading = useSelector(isWaitingFor(fetchIaatoDocs.type));
  // The overlay and the notice both require an empty list, so stored documents stay on screen
  // during a refresh. An empty list with no request running counts as a failed load.
  const isEmpty = documents.length === 0;

  return (
    <>
      <H2>
        <Text message={messages.regularatoryDocs} />
      </H2>
      <LoadingOverlay display={isEmpty && isLoading} />
      {isEmpty && !isLoading && (
        <LoadFailedNotice onRetry={() => dispatch(fetchIaatoDocs({ force: true }))} />
      )}
      <BulletList>
        {documents.map(([name, file]) => {
          // The link carries file.name, by which the opener finds the document, and not the name
          // on display. Encoding keeps it within one path segment: "Deck plan.pdf" becomes
          // "Deck%20plan.pdf".
          const link = `${LIST_PATH}/${encodeURIComponent(file.name ?? '')}`;
          return (
            <Body1 key={name} component="li" margin="1rem 0">
              <AccessibleLink href={hrefOf(link)} callback={() => openLink(link)}>
                <Body1 component="span" color="link" textDecoration="underline">
                  {name}
                </Body1>
              </AccessibleLink>
            </Body1>
          );
        })}
      </BulletList>
    </>
  );
};

/** Opens the document outside the app and steps back. For an unknown document it shows the list. */
const IaatoDocumentOpener = () => {
  const { id } = useScreenRoute().params ?? {};
  // The comparison is exact, including case. Without a match, or before the documents have loaded,
  // both values are undefined.
  const [name, file] = Object.entries(useSelector(appIaato) ?? {}).find(([, one]) => one.name === id) ?? [];
  // On a direct link the path is undefined at first, and the hook gets it in a later render.
  useStepBackOnce(file?.path, path => openExternalUrl(getAnchorFileUrl(path)), LIST_PATH);
  return file ? <H2>{name}</H2> : <IaatoDocumentList />;
};

const DOCUMENT_ROUTES: readonly RouteEntry[] = [
  { path: `${LIST_PATH}/:id`, screen: IaatoDocumentOpener },
  { path: LIST_PATH, screen: IaatoDocumentList },
];

/**
 * The header stands outside the inner table, so it stays in place for the list and the opener
 * alike.
 */
const IaatoSection = () => (
  <>
    <IaatoHeader />
    <RouteTable routes={DOCUMENT_ROUTES} />
  </>
);

/**
 * titleCase needs a string, so the message is formatted here and not rendered through Text.
 */
const ProgrammeName = () => <H1>{titleCase(formatMessage(messages.trekora))}</H1>;

const EXPEDITION_ROUTES: readonly RouteEntry[] = [
  { path: LIST_PATH, screen: IaatoSection },
  { path: '/trekora', screen: ProgrammeName },
];

export const ExpeditionScreen = () => {
  const dispatch = useDispatch();
  const path = useLowerCasePath();
  usePageTitle(messages.iaato, messages.trekora);

  // A layout effect runs before the browser paints, so the request can start before an empty list
  // shows its failure notice. It repeats on each change of path, for which the epic sets a
  // throttle of an hour.
  useLayoutEffect(() => {
    if (path.startsWith('/trekora')) dispatch(fetchIaatoDocs());
  }, [dispatch, path]);

  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <RouteTable routes={EXPEDITION_ROUTES} />
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
