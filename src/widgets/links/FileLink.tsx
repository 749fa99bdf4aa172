/*
 * Renders an anchor to a document, with an icon in front unless icon is false. documentLink turns
 * fileName into the href and the click handler. The other anchor props are spread after these two
 * and would replace them, which is why the props type leaves out href and onClick.
 */
import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { documentLink } from './documentLink';

const FileAnchor = styled('a')({
  display: 'flex',
  alignItems: 'center',
  minHeight: '44px',
  color: theme.primary,
  fontFamily: theme.typography.mediumFontFamily,
  fontSize: theme.typography.mobile.body1.size,
  textDecoration: 'none',
  textTransform: theme.titleUppercaseTransform,
});

interface FileLinkProps extends Omit<ComponentProps<'a'>, 'href' | 'onClick'> {
  /** The document's address, on the web or relative to the app. */
  fileName: string;
  icon?: boolean;
}

export const FileLink = ({ fileName, icon = true, children, ...anchorProps }: FileLinkProps) => (
  <FileAnchor {...documentLink(fileName)} {...anchorProps}>
    {icon && <Icon IconComponent={<Icons.Account />} width="1rem" height="1rem" square mr="0.5rem" />}
    {children}
  </FileAnchor>
);
