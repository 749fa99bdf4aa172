/*
 * Renders one dress code as a centred section with an optional picture, a title with badges, and
 * text. The text comes either from a list of body items or, when that list is empty, from the
 * single description. Both go through the same block renderer, so a description looks like an
 * ordinary text item.
 */
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import type { IconDrawing } from '~/widgets/icons/Icons';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { Body2, H2, H3 } from '~/widgets/typography/Typography';

/**
 * The `type` decides the shape of `content`: a bullet item holds a list of messages, the others
 * hold one. An item without a type counts as text, which is how the description is passed on.
 */
type BodyItem =
  { type: 'bullet'; content: readonly Message[] } | { type?: 'subtitle' | 'text'; content: Message };

export interface DressCodeSectionProps {
  icon?: IconDrawing;
  title: Message;
  description?: Message;
  /** Badges after the title: `marker` is the picture's address and `key` its text for screen readers. */
  adornments?: readonly { key: string; marker: string }[];
  /** Shown in place of the description. */
  body?: readonly BodyItem[];
  /**
   * Adds a divider below the text, for callers that stack several sections.
   */
  includeHr?: boolean;
}

/**
 * Text is centred except in lists, which are aligned left so that the bullets line up. Badge
 * images are scaled to the height of the title's letters.
 */
const Section = styled('section')({
  textAlign: 'center',
  '& svg, & li::marker': { color: theme.dressCodeIconFill },
  '& ul': { listStyle: 'disc', textAlign: 'left' },
  '& h3': { fontWeight: 500 },
  '& img': { height: '1em', marginLeft: '0.5rem' },
});

const BodyBlock = ({ item }: { item: BodyItem }) => {
  // The test also narrows the type: past this branch `content` is a single message.
  if (item.type === 'bullet') {
    return (
      <ul>
        {item.content.map(message => (
          <li key={message.id}>
            <Body2 component="span">
              <Text message={message} />
            </Body2>
          </li>
        ))}
      </ul>
    );
  }
  const text = <Text message={item.content} />;
  return item.type === 'subtitle' ? <H3>{text}</H3> : <Body2>{text}</Body2>;
};

/**
 * A bullet item is identified by its first message, so items of one body should begin with
 * different messages to keep their keys apart.
 */
const keyOf = (item: BodyItem) => (item.type === 'bullet' ? item.content[0]?.id : item.content.id);

/** Explains one dress code. */
export const DressCodeSection = ({
  icon: Drawing,
  title,
  description,
  adornments = [],
  body = [],
  includeHr,
}: DressCodeSectionProps) => (
  <Section>
    {Drawing && <Drawing width={60} height={60} />}
    <H2 textTransform="uppercase">
      <Text message={title} />
      {adornments.map(({ key, marker }) => (
        <img key={key} src={marker} alt={key} />
      ))}
    </H2>
    {body.map(item => (
      <BodyBlock key={keyOf(item)} item={item} />
    ))}
    {body.length === 0 && description && <BodyBlock item={{ content: description }} />}
    {includeHr && <Divider />}
  </Section>
);
