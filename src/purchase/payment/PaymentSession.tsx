import { type ComponentType, createContext, type ReactNode, use, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { CvvHelpModal } from './CvvHelpModal';
import { NO_SESSION, type SessionState } from './sessionState';
import { useGatewaySession } from './useGatewaySession';

export interface PaymentSessionProps extends SessionState {
  /** True until the gateway has taken the card fields over, or has failed to load. */
  isStarting: boolean;
  toggleCVVModal(): void;
}

const PaymentSessionContext = createContext<PaymentSessionProps>({
  ...NO_SESSION,
  isStarting: false,
  toggleCVVModal: () => {},
});

export const usePaymentSession = () => use(PaymentSessionContext);

/** Starts a gateway session for the `HostedCardFields` among its children, which must stay mounted. */
export function PaymentSessionProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const { session, cannotLoad } = useGatewaySession();
  const [isCvvHelpOpen, setIsCvvHelpOpen] = useState(false);
  const toggleCVVModal = () => setIsCvvHelpOpen(isOpen => !isOpen);
  const isStarting = !session.showCountdown && !cannotLoad;

  return (
    <PaymentSessionContext value={{ ...session, isStarting, toggleCVVModal }}>
      {children}
      {/* A second press on the phone's Back button must not open the help again. */}
      <CvvHelpModal isOpen={isCvvHelpOpen} onButtonPress={() => setIsCvvHelpOpen(false)} />
      <AppDialog
        type={DIALOG_ALERT}
        isOpen={cannotLoad}
        message={formatMessage(messages.cannotLoadSessionJS)}
        onButtonPress={() => dispatch(navigateBack())}
      />
    </PaymentSessionContext>
  );
}

/** Gives a card form a session as props. */
export function withPaymentSession<Props extends object>(
  CardForm: ComponentType<Props & PaymentSessionProps>,
) {
  const FormInSession = (props: Props) => <CardForm {...props} {...usePaymentSession()} />;
  return (props: Props) => (
    <PaymentSessionProvider>
      <FormInSession {...props} />
    </PaymentSessionProvider>
  );
}
