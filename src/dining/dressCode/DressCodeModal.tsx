/*
 * Shows a dialog with an introduction and one section for each entry of a fixed list. The parent
 * owns the open state: it passes `isOpen` and closes the dialog through `onButtonPress`. The prop
 * type admits only these two, so callers cannot replace the class name or the label.
 */
import type { ComponentProps } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { ScrollingContent } from '~/widgets/dialogs/ScrollingContent';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { DressCodeSection, type DressCodeSectionProps } from './DressCodeSection';

/**
 * Sections appear in this order. The id of each title is the React key, so an added entry needs a
 * title message that no other entry uses.
 */
const DRESS_CODE_SECTIONS: readonly DressCodeSectionProps[] = [
  { icon: Icons.SmartCasual, title: messages.dressCodeCasual, description: messages.dressCodeCasualText },
  { icon: Icons.GalaAttire, title: messages.dressCodeFormal, description: messages.dressCodeFormalText },
];

/**
 * The gap separates the direct children, which are the introduction block and each section, so the
 * sections need no outer margins.
 */
const Column = styled(ScrollingContent)({
  display: 'grid',
  gap: '2.5rem',
  textAlign: 'center',
});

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
