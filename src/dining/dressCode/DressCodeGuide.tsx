/*
 * Lays out the text of the dress-code guide: a title, an introduction, the casual and dressy
 * attire between two dividers, and a closing disclaimer. It has no state and no handlers, so
 * whatever shows it must bring the frame and the way to close it.
 */
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { Divider } from '~/widgets/layout/Divider';
import { Flex } from '~/widgets/layout/Flex';
import { Text } from '~/widgets/Text';
import { Body2, H1, H2 } from '~/widgets/typography/Typography';

/**
 * Takes a message and not a string, so that `Text` does the formatting. The introduction, both
 * attire descriptions and the disclaimer share its secondary colour.
 */
const Paragraph = ({ message }: { message: Message }) => (
  <Body2 color="secondary">
    <Text message={message} />
  </Body2>
);

/**
 * The title is capitalized by style, so the message itself stays unchanged. Its `H2` sits below
 * the guide's single `H1`.
 */
const Attire = ({ title, description }: { title: Message; description: Message }) => (
  <section>
    <H2 textTransform="capitalize" margin="0 0 0.5rem">
      <Text message={title} />
    </H2>
    <Paragraph message={description} />
  </section>
);

/** The content of the dress-code dialog that the planner's day card opens. */
export const DressCodeGuide = () => (
  <Flex flexDirection="column" gap="1.5rem">
    <H1 align="center" textTransform="capitalize" margin="0">
      <Text message={messages.dressCodeV2Title} />
    </H1>
    <Paragraph message={messages.dressCodeV2Description} />
    <Divider />
    <Attire title={messages.dressCodeV2CasualTitle} description={messages.dressCodeV2CasualDescription} />
    <Attire title={messages.dressCodeV2DressyTitle} description={messages.dressCodeV2DressyDescription} />
    <Divider />
    <Paragraph message={messages.dressCodeV2Disclaimer} />
  </Flex>
);
