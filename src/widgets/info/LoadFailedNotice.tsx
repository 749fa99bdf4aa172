import { focusPageTitle } from '~/core/helpers/page';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Text } from '../Text';
import { Body2 } from '../typography/Typography';

const Notice = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: '1rem',
  maxWidth: '24rem',
  margin: '0 auto',
  padding: '2.5rem 1.5rem',
});

/**
 * The notice disappears while a retry runs. If it has the focus then, the dialog around it takes the focus over, or
 * the page title.
 */
const passFocusOn = (notice: HTMLElement | null) => () => {
  if (!notice?.contains(document.activeElement)) return;
  const dialog = notice.closest<HTMLElement>('[role=dialog]');
  if (dialog) dialog.focus({ preventScroll: true });
  else focusPageTitle();
};

/** The "could not load" notice, shown in place of content whose request failed while nothing is stored. */
export const LoadFailedNotice = ({
  message = messages.unableToLoadContent,
  onRetry,
}: {
  message?: Message;
  onRetry(): void;
}) => (
  <Notice ref={passFocusOn}>
    <Icon IconComponent={<Icons.Warning />} color="gray" square />
    <Body2 role="alert" align="center">
      <Text message={message} />
    </Body2>
    <Button
      type="button"
      kind={BUTTON_KINDS.SECONDARY_CTA}
      buttonWidth="200px"
      onClick={({ currentTarget }) => {
        // Safari does not focus a button that is tapped.
        currentTarget.focus({ preventScroll: true });
        onRetry();
      }}
    >
      <Text message={messages.tryAgain} />
    </Button>
  </Notice>
);
