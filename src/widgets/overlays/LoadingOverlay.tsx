import Backdrop from '@mui/material/Backdrop';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { ScreenReaderOnly } from '../typography/Typography';
import { AboveContent } from './Layer';
import { InlineSpinner, Spinner } from './Spinner';

/** While it fades out, the screen below already gets the touches. */
const Veil = styled(Backdrop)(({ open }) => ({
  backgroundColor: theme.backdrop,
  pointerEvents: open ? undefined : 'none',
  zIndex: 100,
}));

interface LoadingOverlayProps {
  display?: boolean;
  /** What screen readers announce. */
  title?: string;
  /** Centres the spinner on the screen. Otherwise it stays in the page's flow. */
  isFixedPosition?: boolean;
}

/** Dims the screen and blocks touches while something is loading. */
export const LoadingOverlay = ({
  display = false,
  title = formatMessage(messages.loading),
  isFixedPosition = true,
}: LoadingOverlayProps) => (
  <>
    <AboveContent>
      <div aria-live="assertive">
        <Veil open={display} />
        {display && <ScreenReaderOnly role="alert">{title}</ScreenReaderOnly>}
        {display && isFixedPosition && <Spinner />}
      </div>
    </AboveContent>
    {display && !isFixedPosition && <InlineSpinner />}
  </>
);
