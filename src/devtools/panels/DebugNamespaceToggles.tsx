/*
 * Edits the comma-separated list of log channels in localStorage under `debug`. The rows are the
 * built-in channels plus `defaults`; `changes` holds only the boxes touched since, and overrides
 * the defaults. Nothing is stored until "Apply & Reload" is confirmed.
 */
import { useState } from 'react';
import { DEBUG_NAMESPACES } from '~/core/constants/debug';
import { readDebugChannels } from '~/core/log';
import { styled } from '~/theme/styled';
import { Checkbox } from '~/widgets/fields/Checkbox';
import { ControlLabel } from '~/widgets/fields/ControlLabel';
import { Divider } from '~/widgets/layout/Divider';
import { PlainList } from '~/widgets/lists/PlainList';
import { Body3 } from '~/widgets/typography/Typography';
import { ToolButton } from '../ToolButton';
import { WrappingRow } from './layout';
import { TextEntryForm } from './TextEntryForm';

/**
 * These always have a row and no remove button.
 */
const BUILT_IN: readonly string[] = Object.values(DEBUG_NAMESPACES);

const Entry = styled('li')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: '44px',
});

/** Chooses the log channels that print. The app reads them while it loads, so a change takes a reload. */
export const DebugNamespaceToggles = () => {
  // The stored channels and those added since. "Reset" checks exactly these.
  const [defaults, setDefaults] = useState(readDebugChannels);
  // Replaced by a new Map at each change, since React would not notice a change inside the old
  // one.
  const [changes, setChanges] = useState<ReadonlyMap<string, boolean>>(new Map());
  // The Set merges a channel that is both built in and stored, so each key in the list is unique.
  const channels = [...new Set([...BUILT_IN, ...defaults])].sort();

  // `??` lets an explicit false win: a stored channel that was unchecked stays unchecked, where
  // `||` would fall back to the default.
  const isChecked = (channel: string) => changes.get(channel) ?? defaults.includes(channel);
  const check = (channel: string, checked: boolean) => setChanges(new Map(changes).set(channel, checked));

  const add = (channel: string) => {
    setDefaults([...defaults, channel]);
    // Needed besides the new default, because an earlier uncheck of the same channel may still be
    // in `changes`.
    check(channel, true);
  };

  const apply = () => {
    // Removed channels are no longer in `channels` and so drop out here. With nothing checked the
    // list is '' and is stored as such.
    const list = channels.filter(isChecked).join(',');
    if (!window.confirm(`Update Debug Logger Flags?\n${list || 'No flags'}`)) return;
    localStorage.setItem('debug', list);
    window.location.reload();
  };

  return (
    <>
      <PlainList>
        {channels.map(channel => (
          <Entry key={channel}>
            <ControlLabel
              label={<Body3 component="span">{channel}</Body3>}
              control={
                <Checkbox
                  name={channel}
                  checked={isChecked(channel)}
                  onChange={(_event, checked) => check(channel, checked)}
                />
              }
            />
            {!BUILT_IN.includes(channel) && (
              <ToolButton
                aria-label={`Remove ${channel}`}
                onClick={() => setDefaults(defaults.filter(other => other !== channel))}
              >
                -
              </ToolButton>
            )}
          </Entry>
        ))}
      </PlainList>
      <TextEntryForm
        id="addNewDebugFlagForm"
        name="newFlag"
        placeholder="New debug flag"
        submitLabel="+"
        resetLabel="x"
        onAdd={add}
      />
      <Divider />
      <WrappingRow>
        <ToolButton onClick={apply}>Apply & Reload</ToolButton>
        <ToolButton onClick={() => setChanges(new Map())}>Reset</ToolButton>
      </WrappingRow>
    </>
  );
};
