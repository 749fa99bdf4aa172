/*
 * Shows the ship's time and, when a temperature is in the store, the local weather beside it. Both
 * values come straight from selectors, so the row needs no props.
 */
import { useSelector } from 'react-redux';
import { shipTemperature } from '~/state/ship';
import { styled } from '~/theme/styled';
import { circle } from '~/widgets/icons/drawings/drawing';
import { drawn } from '~/widgets/icons/Icons';
import { Temperature } from '~/widgets/info/Temperature';
import { Body2, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { shipTimeText } from '../shipConditions';

const SunIcon = drawn({
  line: `${circle(12, 12, 4)}M12 3v2M12 19v2M3 12h2M19 12h2M5.6 5.6L7 7M17 17l1.4 1.4M5.6 18.4L7 17M17 7l1.4-1.4`,
});

const Row = styled(Body2)({ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between' });

const Weather = styled('span')({ display: 'flex', alignItems: 'center', gap: '0.375rem' });

export const ShipTimeWeatherRow = () => {
  const time = useSelector(shipTimeText);
  const temperature = useSelector(shipTemperature);
  // The weather is rendered twice: the icon and figures are hidden from screen readers, which get
  // a full sentence instead. A change to one has to be matched in the other. Without a temperature
  // both vanish and the time stays at the start of the row.
  return (
    <Row color="white" margin="0.5rem 0 0">
      <span>{time}</span>
      {temperature && (
        <>
          <Weather aria-hidden>
            <SunIcon width={20} height={20} />
            <Temperature {...temperature} />
          </Weather>
          <ScreenReaderOnly component="span">{`local weather ${temperature.celsius}° Celsius ${temperature.fahrenheit}° Fahrenheit`}</ScreenReaderOnly>
        </>
      )}
    </Row>
  );
};
