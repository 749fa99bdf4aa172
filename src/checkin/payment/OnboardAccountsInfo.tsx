/*
 * Explains onboard accounts in a fixed list of paragraphs and leads back to the payment step. The
 * guest's index comes from the route, so the way back ends at the same guest the page was opened
 * for.
 */
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body2, Body2Bold, H1 } from '~/widgets/typography/Typography';
import { stepPath } from '../paths';
import { CheckinPlainPage } from '../shell/CheckinPlainPage';
import { useRouteGuest } from '../shell/useRouteGuest';

/**
 * Pairs of heading and body, shown in this order. The heading's id is the React key, so a heading
 * can stand in the list just once.
 */
const PARAGRAPHS = [
  [messages.onboardAccountsCashFree, messages.onboardAccountsCashFreeBody],
  [messages.onboardAccountsFinalOnboardStatement, messages.onboardAccountsFinalOnboardStatementBody],
  [messages.onboardAccountsPaymentOptions, messages.onboardAccountsPaymentOptionsBody],
  [messages.onboardAccountsPrepaid, messages.onboardAccountsPrepaidBody],
  [messages.onboardAccountsRefunds, messages.onboardAccountsRefundsBody],
] as const;

export const OnboardAccountsInfo = () => {
  const dispatch = useDispatch();
  const { guestIndex } = useRouteGuest();
  // The button goes to a route instead of one step back in the history, so it works however the
  // guest got here. Index 1 leads to /checkin/1/paymentMethod. Its role is link because it
  // navigates.
  return (
    <CheckinPlainPage>
      <ContentWidth>
        <PagePadding>
          <H1>
            <Text message={messages.onboardAccounts} />
          </H1>
          {PARAGRAPHS.map(([heading, text]) => (
            <Body2 key={heading.id} component="div" margin="0 0 1.25rem">
              <Body2Bold component="h2" color="secondary" display="inline">
                <Text message={heading} />
              </Body2Bold>{' '}
              <Text message={text} />
            </Body2>
          ))}
          <Button
            type="button"
            role="link"
            kind={BUTTON_KINDS.PRIMARY_CTA}
            onClick={() => dispatch(navigatePush(stepPath(guestIndex, 'paymentMethod')))}
          >
            <Text message={messages.backToPaymentMethod} />
          </Button>
        </PagePadding>
      </ContentWidth>
    </CheckinPlainPage>
  );
};
