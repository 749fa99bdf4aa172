/*
 * Lets a developer set the screen brightness and keep the screen on through the phone's plugin.
 * The slider's position in React state drives an effect that writes the matching level, while
 * another effect reads the level at mount and puts both settings back at unmount. Positions run
 * from 0 to 10 and levels from 0 to 1, with -1 for the system default in both.
 */
import { useEffect, useState } from 'react';
import { logApp } from '~/core/log';
import { getBrightness, setBrightness, setKeepScreenOn } from '~/core/phone/brightness';
import { devicePlatform } from '~/core/phone/device';
import { styled } from '~/theme/styled';
import { Slider } from '~/widgets/fields/Slider';
import { box, circle } from '~/widgets/icons/drawings/drawing';
import { Icon } from '~/widgets/icons/Icon';
import { drawn, type IconDrawing } from '~/widgets/icons/Icons';
import { Body3 } from '~/widgets/typography/Typography';
import { LabeledControl } from '../LabeledControl';
import { Heading } from '../layout';

/** The plugin's level and the slider's position that both stand for the phone's own setting. */
const SYSTEM_DEFAULT = -1;
/** The slider's position at the plugin's highest level, which is 1. */
const FULL = 10;

const Phone = drawn({ line: `${box(7, 3, 10, 18)}M11 18h2` });
const Dim = drawn({ line: circle(12, 12, 4) });
const Bright = drawn({
  line: `${circle(12, 12, 4)}M12 3v2M12 19v2M3 12h2M19 12h2M5.5 5.5l1.5 1.5M17 17l1.5 1.5M5.5 18.5l1.5-1.5M17 7l1.5-1.5`,
});

const icon = (Drawing: IconDrawing, label: string) => (
  <Icon IconComponent={<Drawing />} width={20} height={20} label={label} srOnly />
);

const brightnessValueText = (position: number) =>
  position < 0 ? 'System Default' : `${Math.round((position / FULL) * 100)}%`;

const ICON_MARKS = new Map([
  [SYSTEM_DEFAULT, Phone],
  [0, Dim],
  [FULL, Bright],
]);

/**
 * The positions -1, 0 and 10 get a drawing that has the text as its label, while 2.5, 5 and 7.5
 * show `25%`, `50%` and `75%`.
 */
const MARKS = [SYSTEM_DEFAULT, 0, 2.5, 5, 7.5, FULL].map(value => {
  const Drawing = ICON_MARKS.get(value);
  const text = brightnessValueText(value);
  return { value, label: Drawing ? icon(Drawing, text) : text };
});

const Track = styled('div')({ padding: '0 1rem 0 2.25rem', overflowWrap: 'normal' });

const logFailure = (error: unknown) => logApp('Brightness plugin failed', error);

/** Reads the phone's brightness when the screen opens, and restores it when the screen closes. */
const useBrightness = () => {
  const [position, setPosition] = useState(SYSTEM_DEFAULT);

  // Effects run in the order of their declaration, so this read is requested before the effect
  // below makes its first write.
  useEffect(() => {
    // The cleanup reads this variable through the closure. If the screen closes before the plugin
    // has answered, it still holds the system default.
    let levelAtOpening = SYSTEM_DEFAULT;
    getBrightness().then(level => {
      logApp('System brightness', level);
      levelAtOpening = level;
      // A level of 0.5 becomes position 5. Negative levels are not scaled, as -1 would become -10
      // and fall outside the slider's range.
      setPosition(level < 0 ? SYSTEM_DEFAULT : level * FULL);
    }, logFailure);

    return () => {
      // Android gets the system default back, and other platforms get the level that was read at
      // opening.
      const level = devicePlatform() === 'Android' ? SYSTEM_DEFAULT : levelAtOpening;
      logApp('Restoring system brightness', level);
      setBrightness(level).catch(logFailure);
      // The switch's own effect has no cleanup, so the setting is turned off here.
      setKeepScreenOn(false).catch(logFailure);
    };
  }, []);

  useEffect(() => {
    logApp('Brightness', position);
    // Reverses the scaling, so position 5 writes 0.5. This also runs at mount and after the
    // opening level has been read.
    setBrightness(position < 0 ? SYSTEM_DEFAULT : position / FULL).catch(logFailure);
  }, [position]);

  return [position, setPosition] as const;
};

export const HardwareTestHooks = () => {
  const [position, setPosition] = useBrightness();
  const [keepsScreenOn, setKeepsScreenOn] = useState(false);

  // This runs at mount as well and then writes `false`, which matches the switch's first state.
  useEffect(() => {
    setKeepScreenOn(keepsScreenOn).catch(logFailure);
  }, [keepsScreenOn]);

  // With a step of 0.1 the slider also yields values such as -0.4, which are no level. `onChange`
  // moves any negative value to -1, so the thumb jumps between 0 and the system default.
  return (
    <>
      <Heading>Hardware</Heading>
      <Body3>Screen Brightness</Body3>
      <Track>
        <Slider
          aria-label="Screen Brightness"
          min={SYSTEM_DEFAULT}
          max={FULL}
          step={0.1}
          marks={MARKS}
          value={position}
          valueLabelDisplay="auto"
          valueLabelFormat={brightnessValueText}
          getAriaValueText={brightnessValueText}
          onChange={(_event, value) => setPosition(Number(value) < 0 ? SYSTEM_DEFAULT : Number(value))}
        />
      </Track>
      <LabeledControl
        label="Keep Screen On"
        checked={keepsScreenOn}
        status={keepsScreenOn ? icon(Bright, 'On') : icon(Dim, 'Off')}
        onChange={setKeepsScreenOn}
      />
    </>
  );
};
