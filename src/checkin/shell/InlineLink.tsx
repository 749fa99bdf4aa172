/*
 * Supplies parts for running text in check-in: a button that reads as a link, and an empty line
 * between paragraphs.
 */
import type { ComponentProps } from 'react';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';

/**
 * The doubled `&&` raises the specificity, so that these rules win over the button's own font and
 * letter case.
 */
const LinkButton = styled(Button)({ '&&': { font: 'inherit', textTransform: 'none' } });

/** A link within a sentence. */
export const InlineLink = ({ message, ...buttonProps }: { message: Message } & ComponentProps<'button'>) => (
  <LinkButton type="button" role="link" kind={BUTTON_KINDS.TEXT_LINK} {...buttonProps}>
    <Text message={message} />
  </LinkButton>
);

export const PARAGRAPH_BREAK = (
  <>
    <br />
    <br />
  </>
);
