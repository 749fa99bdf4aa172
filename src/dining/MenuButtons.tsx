/*
 * Offers a menu document in two forms that look alike: a button that opens it from a click
 * handler, and a link that carries its address. Both take the same props and turn the path into a
 * target through menuDocuments.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { buttonRadius } from '~/widgets/button/BaseButton';
import { Button } from '~/widgets/button/Button';
import { buttonLook } from '~/widgets/button/buttonLooks';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { FileLink } from '~/widgets/links/FileLink';
import { accessibleMenuHref, openMenuDocument } from './menuDocuments';

interface MenuProps {
  /** The document's path on the content server. */
  path: string;
  title?: string;
  /**
   * Required although it may be undefined, so a caller cannot forget the label but may pass a text
   * that is missing.
   */
  children: string | undefined;
}

/**
 * The path is taken out before the spread, so it does not reach the button as a prop.
 */
export const MenuButton = ({ path, ...props }: MenuProps) => (
  <Button type="button" kind={BUTTON_KINDS.SECONDARY_CTA} onClick={() => openMenuDocument(path)} {...props} />
);

/** A link that looks like a button, because a real button inside a link is invalid HTML. */
const ButtonLink = styled(FileLink)({
  ...buttonLook(BUTTON_KINDS.SECONDARY_CTA, {}),
  justifyContent: 'center',
  borderStyle: 'solid',
  borderWidth: '1px',
  borderRadius: buttonRadius,
  fontFamily: theme.typography.buttonFontFamily,
  fontSize: theme.typography.mobile.body2.size,
  textAlign: 'center',
  textTransform: theme.button.textTransform,
});

export const AccessibleMenuButton = ({ path, ...props }: MenuProps) => (
  <ButtonLink icon={false} fileName={accessibleMenuHref(path)} {...props} />
);
