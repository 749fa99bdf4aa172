/*
 * Lets a guest pick a crew contribution and finalize it. On mount the exported component clears
 * the old error, starts two loads and then renders a redirect to the confirmation, the error
 * dialog or the form. The form derives one contribution object from its values, the daily rate and
 * the days on ship, shows it in the summary and dispatches it on submit. Two flags in the store
 * steer the error path: one swaps the form for the dialog, the other opens the dialog.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { crewAppreciationSubmitActions } from '~/core/actions/crewAppreciation';
import { homepageActions } from '~/core/actions/home';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { navigatePush } from '~/core/actions/navigation';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { FORM_NAMES } from '~/core/constants/forms';
import { Redirect } from '~/frame/routes/Redirect';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { crewAppreciationError } from '~/state/account/account';
import { crewAppreciationSelection, modalCrewAppreciation } from '~/state/modals';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useZoomDetected } from '~/widgets/hooks/useZoomDetected';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Body3, H2 } from '~/widgets/typography/Typography';
import { ContributionAmounts } from './ContributionAmounts';
import { ContributionOptions } from './ContributionOptions';
import {
  type ContributionValues,
  dailyRate,
  daysOnShip,
  toContribution,
  validateContribution,
} from './contribution';

const { getAppreciationSelection, setModalState } = crewAppreciationModalActions;
const { finalizeContribution, submitContribution, submitContributionFailure } = crewAppreciationSubmitActions;
const { getHomePageV2Content } = homepageActions;

const FORM = FORM_NAMES.CREW_APPRECIATION;
/**
 * The same option is the fallback in `toContribution` when the form has no value yet.
 */
const INITIAL_VALUES: ContributionValues = { crewAppreciation: 'standard' };

/**
 * The submission counts as busy from the moment the choice is finalized, because `submitOnceRead`
 * starts waiting under that name before any request goes out. While one of the three waits runs,
 * the form is covered and the redirect is held back.
 */
const isBusy = (state: RootState) =>
  appWaitingV2(state, [submitContribution.type, getHomePageV2Content.type, getAppreciationSelection.type]);

/**
 * Both flags have to change together. With the error alone, the form would give way to a dialog
 * that stays closed, which leaves an empty page.
 */
const useSetError = () => {
  const dispatch = useDispatch();
  return (hasError: boolean) => {
    dispatch(submitContributionFailure(hasError));
    dispatch(setModalState(hasError));
  };
};

const Column = styled('div')({
  width: '100%',
  maxWidth: '480px',
  margin: '0 auto',
  padding: '1.25rem 1.25rem 0',
  [`@media ${theme.devices.tablet}`]: { maxWidth: '600px' },
});

/** A zoomed or low page, as on a phone held sideways or above an open keyboard, has no room for a sticky summary. */
const Summary = styled('div')<{ $isSticky: boolean }>(({ $isSticky }) => ({
  display: 'grid',
  gap: '0.75rem',
  margin: '0 -1.25rem',
  padding: `0.75rem 1.25rem ${PAGE_END}`,
  borderTop: `1px solid ${theme.dividerColor}`,
  background: theme.white,
  ...($isSticky && { '@media (min-height: 600px)': { position: 'sticky', bottom: 0, zIndex: 2 } }),
}));

/**
 * During a wait the column is hidden but stays mounted, so its fields keep their local state when
 * a load runs over a form that is already filled in.
 */
const ContributionForm = () => {
  const dispatch = useDispatch();
  const setError = useSetError();
  // Both are 0 as long as their data is missing, which makes the total 0 as well.
  const [rate, days] = [useSelector(dailyRate), useSelector(daysOnShip)];
  const contribution = toContribution(useFormValues<ContributionValues>(FORM), rate, days);
  const isZoomed = useZoomDetected();
  const isWaiting = useSelector(isBusy);

  // `validateContribution` looks at the custom amount alone, so a standard choice without a rate
  // raises no field error: 0 times 7 days is 0, `optingIn` is false and the dialog opens. A custom
  // 10.1 with 0 days ends the same way. With "none" a total of 0 is intended, so it is dispatched.
  const submit = () => {
    // Without rates or days the total is 0, which the server would take for "Adjust Out".
    if (contribution.selectedOption !== 'none' && !contribution.optingIn) setError(true);
    else dispatch(finalizeContribution(contribution));
  };

  return (
    <PageBody>
      <LoadingOverlay display={isWaiting} />
      <Column hidden={isWaiting}>
        <H2 component="h1">
          <Text message={messages.crewAppreciation} />
        </H2>
        <Body3 margin="0.75rem 0">
          <Text message={messages.crewAppreciationDescription} />
        </Body3>
        <Body3>
          <Text message={messages.crewAppreciationSelection} />
        </Body3>
        <Form<ContributionValues>
          form={FORM}
          initialValues={INITIAL_VALUES}
          enableReinitialize
          validate={validateContribution}
          onSubmit={submit}
        >
          <ContributionOptions selected={contribution.selectedOption} rate={rate} days={days} />
          <Summary $isSticky={!isZoomed}>
            <ContributionAmounts contribution={contribution} gap="0.25rem" />
            <SubmitButton buttonWidth="100%">
              <Text message={messages.crewAppreciationFinalizeSelection} />
            </SubmitButton>
          </Summary>
        </Form>
      </Column>
    </PageBody>
  );
};

const SorryAlert = () => {
  const dispatch = useDispatch();
  const setError = useSetError();
  return (
    <AppDialog
      type={DIALOG_ALERT}
      isOpen={useSelector(modalCrewAppreciation) ?? false}
      title={formatMessage(messages.sorry)}
      message={formatMessage(messages.somethingWentWrongOnOurEnd)}
      onButtonPress={() => {
        // The flags are lowered before leaving, because an error that stays in the store also
        // stops `submitOnceRead` from sending a choice.
        setError(false);
        dispatch(navigatePush('/'));
      }}
    />
  );
};

/** Each opening forgets an old error and asks the server whether the guest has chosen already. */
export const CrewAppreciationForm = () => {
  usePageTitle(messages.crewAppreciation);
  const dispatch = useDispatch();
  // Holds what the opener has passed, such as `fromModal: true` from the reminder, and hands it on
  // to the confirmation.
  const routeState = useRouteState('/crewAppreciation');
  const hasError = useSelector(crewAppreciationError);
  const hasChosen = useSelector(crewAppreciationSelection)?.selectionMade;
  const isLoading = useSelector(isBusy);
  // False during the first render, when the store may still hold the error and the selection of an
  // earlier visit.
  const [hasAsked, setHasAsked] = useState(false);

  // A layout effect runs before the browser paints, so the empty first render is never visible.
  // The error is cleared before the loads start, because a failing load sets it again. `hasAsked`
  // comes last, so the next render already finds the loads under way.
  useLayoutEffect(() => {
    dispatch(submitContributionFailure(false));
    dispatch(setModalState(false));
    dispatch(getAppreciationSelection());
    dispatch(getHomePageV2Content());
    setHasAsked(true);
  }, [dispatch]);

  if (!hasAsked) return null;
  // An old selection does not redirect while a load is running. This check precedes the one for
  // errors, so a guest who is known to have chosen reaches the confirmation even when the load has
  // failed.
  if (hasChosen && !isLoading) {
    return <Redirect to={{ pathname: '/crewAppreciation/confirmation', state: { ...routeState } }} />;
  }
  return hasError ? <SorryAlert /> : <ContributionForm />;
};
