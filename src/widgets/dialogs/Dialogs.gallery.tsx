/*
 * Renders three sets of buttons, where each button opens one dialog or drawer with sample content.
 * `Opener` holds the open state of a single button and hands it, together with a closing function,
 * to the render function inside it, which passes both on under the prop names that the widget
 * expects. Closing goes round the same way: the widget calls back, the state turns false, and the
 * widget receives the new value as a prop.
 */
import { type ReactNode, useState } from 'react';
import { DIALOG_ALERT, DIALOG_CONFIRM, DIALOG_PASSWORD, DIALOG_PROMPT } from '~/core/constants/dialogs';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Flex } from '../layout/Flex';
import { Body1, Body2, H3 } from '../typography/Typography';
import { AppDialog } from './AppDialog';
import { BottomDrawer } from './BottomDrawer';
import { BottomSheetModal } from './BottomSheetModal';
import { DialogModal } from './DialogModal';
import { DRAWER_POSITIONS } from './drawerPositions';
import { FullScreenDialog } from './FullScreenDialog';
import { ModalDrawer } from './ModalDrawer';

interface OpenerProps {
  label: string;
  /**
   * Called on every render, also while closed, so that the dialog stays mounted and sees `isOpen`
   * change in both directions.
   */
  children(isOpen: boolean, close: () => void): ReactNode;
}

/**
 * Each instance has its own state, so opening one dialog leaves the others closed.
 */
const Opener = ({ label, children }: OpenerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button kind={BUTTON_KINDS.SELECTABLE} buttonWidth="auto" onClick={() => setIsOpen(true)}>
        {label}
      </Button>
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
};

/**
 * The sentence pair ends with a space, which keeps the twelve copies from running together.
 */
const LONG_TEXT =
  'Tours leave from the pier next to the ship. Please be there ten minutes earlier and bring your keycard, a bottle of water and comfortable shoes. '.repeat(
    12,
  );

/**
 * The four types differ only in `type`, so their looks can be compared with the same title and
 * message. `close` ignores the button number it is called with, so every answer closes the dialog,
 * a dismissal included. The last one has no title and shows how a long message is laid out.
 */
export const AppDialogs = () => (
  <Flex flexWrap="wrap" gap="0.5rem">
    {([DIALOG_ALERT, DIALOG_CONFIRM, DIALOG_PROMPT, DIALOG_PASSWORD] as const).map(type => (
      <Opener key={type} label={type.toLowerCase()}>
        {(isOpen, close) => (
          <AppDialog
            type={type}
            isOpen={isOpen}
            title="Cancel the tour?"
            message="The fjord cruise on Tuesday will be taken off your plan. You get your money back."
            onButtonPress={close}
          />
        )}
      </Opener>
    ))}
    <Opener label="long text">
      {(isOpen, close) => (
        <AppDialog type={DIALOG_CONFIRM} isOpen={isOpen} message={LONG_TEXT} onButtonPress={close} />
      )}
    </Opener>
  </Flex>
);

/**
 * These take their content as children instead of a message. The closing callback has another name
 * in `BottomSheetModal` than in the other two, and `contentLabel` names the dialog for screen
 * readers.
 */
export const OtherModals = () => (
  <Flex flexWrap="wrap" gap="0.5rem">
    <Opener label="dialog modal">
      {(isOpen, close) => (
        <DialogModal open={isOpen} onClose={close} contentLabel="Fleet map">
          <Body1>Corvel Star is on her way to Bergen.</Body1>
        </DialogModal>
      )}
    </Opener>
    <Opener label="full screen">
      {(isOpen, close) => (
        <FullScreenDialog open={isOpen} onClose={close} contentLabel="Bergen">
          <H3>Bergen</H3>
          <Body2>{LONG_TEXT}</Body2>
        </FullScreenDialog>
      )}
    </Opener>
    <Opener label="bottom sheet">
      {(isOpen, close) => (
        <BottomSheetModal isOpen={isOpen} closeHandler={close} contentLabel="Connect to Wi-Fi">
          <H3>Connect to Wi-Fi</H3>
          <Body2>{LONG_TEXT}</Body2>
        </BottomSheetModal>
      )}
    </Opener>
  </Flex>
);

/**
 * The first openers come from the values of `DRAWER_POSITIONS`, so a new position appears here by
 * itself: 'top' gives the label "from the top". Their second button sets its kind, because
 * `DrawerButtons` would make it secondary by its index. The sticky button needs `close` of its
 * own, since `ModalDrawer` doesn't report it through `onButtonPress`.
 */
export const Drawers = () => (
  <Flex flexWrap="wrap" gap="0.5rem">
    {Object.values(DRAWER_POSITIONS).map(position => (
      <Opener key={position} label={`from the ${position}`}>
        {(isOpen, close) => (
          <ModalDrawer
            open={isOpen}
            position={position}
            title="Add Security Photo"
            message="A photo helps the crew to recognise you at the gangway."
            buttons={[{ label: 'Take Photo' }, { label: 'Choose Photo', kind: BUTTON_KINDS.PRIMARY_CTA }]}
            onButtonPress={close}
          />
        )}
      </Opener>
    ))}
    <Opener label="with a sticky button">
      {(isOpen, close) => (
        <ModalDrawer
          open={isOpen}
          position={DRAWER_POSITIONS.BOTTOM}
          title="Terms and Conditions"
          message={LONG_TEXT}
          stickyButton={{ label: 'Accept', onClick: close }}
          onButtonPress={close}
        />
      )}
    </Opener>
    <Opener label="bottom drawer">
      {(isOpen, close) => (
        <BottomDrawer drawerTitle="Digital ID" isOpen={isOpen} onCloseHandler={close}>
          <Body1>Show this at the gangway.</Body1>
        </BottomDrawer>
      )}
    </Opener>
  </Flex>
);
