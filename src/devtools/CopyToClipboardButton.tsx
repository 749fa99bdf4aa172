/*
 * Joins the copying widget to a tool button: a click starts the copy and a success brings up an
 * alert. A failure goes to the app log only, so the user sees no message.
 */
import { logApp } from '~/core/log';
import { CopyToClipboard } from '~/widgets/CopyToClipboard';
import { ToolButton } from './ToolButton';

interface CopyToClipboardButtonProps {
  text: string;
  /** The alert that follows a successful copy. */
  confirmation?: string;
}

export const CopyToClipboardButton = ({
  text,
  confirmation = 'Copied to clipboard',
}: CopyToClipboardButtonProps) => (
  <CopyToClipboard
    text={text}
    onCopy={() => window.alert(confirmation)}
    render={({ copyText }) => (
      <ToolButton onClick={() => copyText().catch(error => logApp('Copying failed', error))}>
        Copy to Clipboard
      </ToolButton>
    )}
  />
);
