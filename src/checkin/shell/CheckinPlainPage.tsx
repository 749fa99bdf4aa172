import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { isLoadingDocument } from '../data/selectors';
import { CheckinErrorModal } from './CheckinDialogs';
import { RequireRecord } from './RequireRecord';

/** A check-in page inside the app's frame, without `CheckinAppBar`. */
export const CheckinPlainPage = ({ children }: { children: ReactNode }) => (
  <PageBody>
    <LoadingOverlay display={useSelector(isLoadingDocument)} />
    <RequireRecord>{children}</RequireRecord>
    <CheckinErrorModal />
  </PageBody>
);

const ON_PHONES = `@media not all and ${theme.devices.tablet}`;

/** Leaves room for a `PinnedSubmitButton`. */
export const CheckinFormPadding = styled(PagePadding)({
  paddingBottom: '2rem',
  [ON_PHONES]: { paddingBottom: `calc(4.5rem + ${SAFE_AREA.bottom})` },
});

/** At the lower edge of a phone's screen; on wider screens in the flow of the page. */
export const PinnedSubmitButton = styled(SubmitButton)({
  display: 'block',
  margin: '1.5rem auto 0',
  [ON_PHONES]: {
    position: 'fixed',
    bottom: 0,
    left: 0,
    zIndex: 1,
    minHeight: `calc(3.5rem + ${SAFE_AREA.bottom})`,
    paddingBottom: SAFE_AREA.bottom,
    borderRadius: 0,
  },
});
