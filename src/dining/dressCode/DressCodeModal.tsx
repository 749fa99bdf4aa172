import type { ComponentProps } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { type IconDrawing, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, H1, H2 } from '~/widgets/typography/Typography';

interface DressCodeSectionProps {
  icon: IconDrawing;
  title: Message;
  description: Message;
}

const DRESS_CODE_SECTIONS: readonly DressCodeSectionProps[] = [
  { icon: Icons.SmartCasual, title: messages.dressCodeCasual, description: messages.dressCodeCasualText },
  { icon: Icons.GalaAttire, title: messages.dressCodeFormal, description: messages.dressCodeFormalText },
];

const Column = styled('div')({
  display: 'grid',
  gap: '2.5rem',
  textAlign: 'center',
  '& svg': { color: theme.dressCodeIconFill },
});

const DressCodeSection = ({ icon: Drawing, title, description }: DressCodeSectionProps) => (
  <section>
    <Drawing width={60} height={60} />
    <H2 textTransform="uppercase">
      <Text message={title} />
    </H2>
    <Body2>
      <Text message={description} />
    </Body2>
  </section>
);

/** Explains the two usual dress codes. */
export const DressCodeModal = (
  props: Pick<ComponentProps<typeof ResponsiveModal>, 'isOpen' | 'onButtonPress'>,
) => (
  <ResponsiveModal
    className="dresscode_modal"
    contentLabel={formatMessage(messages.dressCodeTitle)}
    {...props}
  >
    <Column>
      <div>
        <H1>
          <Text message={messages.dressCodeTitle} />
        </H1>
        <Body2>
          <Text message={messages.dressCodeText} />
        </Body2>
      </div>
      {DRESS_CODE_SECTIONS.map(section => (
        <DressCodeSection key={section.title.id} {...section} />
      ))}
    </Column>
  </ResponsiveModal>
);
