/*
 * Shows the departure times of the excursion named by the route in a form, with the excursion's
 * own departure preselected. Confirming shows the chosen values in an alert and sends nothing. An
 * excursion that the store doesn't hold gives an error text instead of the form.
 */
import { useSelector } from 'react-redux';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { cruiseGetExcursion } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { SelectField } from '~/widgets/fields/SelectField';
import { Form } from '~/widgets/forms/Form';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { CenteredButtons } from '../FormButtons';

/** The crew does not book in this app: the form only shows what was chosen. */
export const CrewBookShorexScreen = () => {
  const route = useScreenRoute();
  const excursion = useSelector((state: RootState) => cruiseGetExcursion(state, route));
  // Stands before the early return because hooks must run in the same order on every render; the
  // title is therefore undefined while there is no excursion.
  usePageTitle(excursion?.nameExcursion);

  if (!excursion) {
    return (
      <AccountPage>
        <Body1 align="center" color="error">
          <Text message={messages.unableToLoadContent} />
        </Body1>
      </AccountPage>
    );
  }
  // The field stores a position in this array, not a time. Both sides of the search below are
  // formatted alike, so texts are compared with texts: if the departure is the second of three
  // times, indexOf gives 1 and that option is selected. If it isn't among them, indexOf gives -1
  // and Math.max turns this into 0, the first option.
  const times = excursion.excursionDepartures.map(formatUiTextTime);
  return (
    <AccountPage>
      <Form
        form={FORM_NAMES.CREW_BOOK_NOW}
        initialValues={{
          departureTimeIndex: Math.max(0, times.indexOf(formatUiTextTime(excursion.departure))),
        }}
        onSubmit={values => window.alert(JSON.stringify(values, null, 2))}
      >
        <SelectField
          name="departureTimeIndex"
          label={formatMessage(messages.departureTime, { number: times.length })}
          options={times.map((label, value) => ({ label, value }))}
        />
        <CenteredButtons>
          <SubmitButton kind={BUTTON_KINDS.TERTIARY_CTA}>
            <Text message={messages.confirm} />
          </SubmitButton>
        </CenteredButtons>
      </Form>
    </AccountPage>
  );
};
