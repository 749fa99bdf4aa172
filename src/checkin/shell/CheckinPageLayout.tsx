import { type ReactNode, use } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import type { FormName } from '~/core/constants/forms';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { BaseModal } from '~/widgets/dialogs/BaseModal';
import { useIsFormPristine, useIsFormValid } from '~/widgets/forms/formState';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { hasCheckinRecord, isLoadingDocument } from '../data/selectors';
import { GUEST_LIST_PATH } from '../paths';
import { CheckinAppBar } from './CheckinAppBar';
import { CheckinErrorModal } from './CheckinDialogs';
import { ExitCheckinContext } from './exitCheckin';
import { CheckinStepHeading, stepText } from './headings';
import { RequireRecord } from './RequireRecord';
import { WhenLoaded } from './WhenLoaded';

const CONTENT_WIDTH = '720px';

/** Each page is a modal of its own. A fade-in would show the app between two of them. */
const Page = styled(BaseModal)({
  '&&': { animation: 'none' },
  '& > .Modal': {
    position: 'absolute',
    inset: 0,
    display: 'flex',
    flexDirection: 'column',
    overflow: 'hidden',
    paddingBottom: 'env(safe-area-inset-bottom, 20px)',
  },
});

const ScrollingBody = styled('div')({
  position: 'relative',
  flex: 1,
  minHeight: 0,
  overflow: 'hidden auto',
  padding: '20px',
  maskImage: 'linear-gradient(transparent, black 20px, black calc(100% - 20px), transparent)',
});

const Content = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  gap: '20px',
  maxWidth: CONTENT_WIDTH,
  margin: '0 auto',
  [`@media ${theme.devices.tablet}`]: { gap: '40px' },
});

const Footer = styled('div')({
  width: '100%',
  maxWidth: CONTENT_WIDTH,
  marginInline: 'auto',
  ...theme.olci.appButton,
  // The longest label then fits on one line of a small phone.
  '& button': { paddingInline: '1rem' },
});

interface CheckinAction {
  label: string;
  /** The form that the button submits. The button is grey while that form is invalid; a tap then shows what is wrong. */
  form?: FormName;
  /** The button is never grey. */
  staysEnabled?: boolean;
  onClick?(): void;
}

const CheckinActionButton = ({ label, form, staysEnabled, onClick }: CheckinAction) => (
  <Button
    kind={BUTTON_KINDS.PRIMARY_CTA}
    buttonWidth="100%"
    type={form ? 'submit' : 'button'}
    form={form}
    aria-disabled={!useIsFormValid(form) && !staysEnabled}
    onClick={onClick}
  >
    {label}
  </Button>
);

interface CheckinPageLayoutProps {
  /** The page's name for screen readers, which read it as the page opens. */
  name?: string;
  onBack?(): void;
  action?: CheckinAction;
  /** The guest has made a choice that isn't sent yet and that the values of the action's form don't show. */
  hasUnsentChoice?: boolean;
  isLoading?: boolean;
  children?: ReactNode;
}

/** A full-screen check-in page. It lays its children out in a column. */
export const CheckinPageLayout = ({
  name = titleCase(formatMessage(messages.onlineCheckin)),
  onBack,
  action,
  hasUnsentChoice = false,
  isLoading,
  children,
}: CheckinPageLayoutProps) => (
  <Page isOpen contentLabel={name}>
    <LoadingOverlay display={useSelector(isLoadingDocument) || isLoading} />
    <CheckinAppBar
      onBack={onBack}
      onClose={use(ExitCheckinContext)}
      hasUnsentEntries={!useIsFormPristine(action?.form) || hasUnsentChoice}
    />
    <ScrollingBody>
      <Content>
        <RequireRecord>{children}</RequireRecord>
      </Content>
    </ScrollingBody>
    {useSelector(hasCheckinRecord) && action && (
      <Footer>
        <CheckinActionButton {...action} />
      </Footer>
    )}
    <CheckinErrorModal />
  </Page>
);

/** The bottom action that submits a step's form and names what follows. */
export const nextStepAction = (form: FormName, next: Message): CheckinAction => ({
  form,
  label: formatMessage(messages.OlciNextStep, { next: formatMessage(next) }),
});

interface CheckinStepLayoutProps extends Omit<CheckinPageLayoutProps, 'name' | 'onBack'> {
  /** The step's number, counted from 1. */
  current: number;
  title: Message;
}

/** The page of one guest's step. Its content waits for the document, which the forms fill themselves from. */
export const CheckinStepLayout = ({ current, title, children, ...pageProps }: CheckinStepLayoutProps) => {
  const dispatch = useDispatch();
  const stepTitle = titleCase(formatMessage(title));
  return (
    <CheckinPageLayout
      name={`${stepText(current)}, ${stepTitle}`}
      onBack={() => dispatch(navigateReplace(GUEST_LIST_PATH))}
      {...pageProps}
    >
      <CheckinStepHeading current={current} title={stepTitle} />
      <WhenLoaded>{children}</WhenLoaded>
    </CheckinPageLayout>
  );
};
