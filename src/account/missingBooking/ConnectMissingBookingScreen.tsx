/*
 * Shows the result of a booking search and links the booking to the guest who is picked. The
 * results and the likely guest come from the store, where the search has put them before it opens
 * this page. Depending on them the screen goes back to the search, says that nothing was found, or
 * asks for a confirmation. Confirming dispatches connectMissingBookingAction with the whole party
 * member, and the epics do the rest.
 */
import { useDispatch, useSelector } from 'react-redux';
import { connectMissingBookingAction } from '~/core/actions/bookings';
import { FORM_NAMES } from '~/core/constants/forms';
import { plainName } from '~/core/helpers/text';
import { Redirect } from '~/frame/routes/Redirect';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { missingBookingsLikelyUser, missingBookingsResults } from '~/state/app';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { RadioField } from '~/widgets/fields/RadioField';
import { Form } from '~/widgets/forms/Form';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { H3 } from '~/widgets/typography/Typography';
import { CenteredButtons } from '../FormButtons';
import { noBookingFound } from './epics';
import { MissingBookingPage } from './MissingBookingPage';

/** Lets the guest say which of the people on the found booking they are. */
export const ConnectMissingBookingScreen = () => {
  const dispatch = useDispatch();
  const results = useSelector(missingBookingsResults);
  const likelyUser = useSelector(missingBookingsLikelyUser);
  const notFound = useSelector(noBookingFound);
  usePageTitle(messages.connectMyBooking, messages.myAccount);

  // Missing results and an empty list are different cases. Without results there is nothing to
  // confirm and the guest returns to the search, while an empty list is an answered search that
  // matched nobody. Both checks must stay below the hooks, which have to run on every render.
  if (!results) return <Redirect to="/account/bookings/missing" />;
  const [first] = results;
  if (!first) return <MissingBookingPage title={messages.noBookingIdMatch} text={formatMessage(notFound)} />;

  const isOnlyOne = results.length === 1;
  // The form holds the id as text, so ids are compared as text: a userID of 1001 matches '1001'.
  // With a single guest no radio field is drawn, and the initial value alone names that guest. An
  // id that matches nobody falls back to the first guest.
  const connect = ({ user }: { user: string }) =>
    dispatch(connectMissingBookingAction(results.find(({ userID }) => String(userID) === user) ?? first));

  return (
    <MissingBookingPage
      title={messages.pleaseVerify}
      text={formatMessage(
        isOnlyOne ? messages.singleBookingOptionFound : messages.multipleBookingOptionsFound,
      )}
    >
      <Form
        form={FORM_NAMES.CONNECT_BOOKING}
        initialValues={{ user: String(likelyUser ?? first.userID) }}
        isSubmittingAction={connectMissingBookingAction}
        onSubmit={connect}
      >
        {isOnlyOne ? (
          <H3 component="p" align="center">
            {plainName(first)}
          </H3>
        ) : (
          <RadioField
            name="user"
            label={formatMessage(messages.selectGuest)}
            choices={results.map(guest => ({ value: guest.userID, label: plainName(guest) }))}
          />
        )}
        <CenteredButtons>
          <SubmitButton>
            <Text message={messages.thisIsMe} />
          </SubmitButton>
        </CenteredButtons>
      </Form>
    </MissingBookingPage>
  );
};
