/*
 * Evaluates the raw flags of the store for each listed ship, as a user with the role `GUEST`, and
 * shows the results with a row for a ship and a column for a flag. The header and the rows run
 * over the same `featureFlags` array, which keeps the cells under the right name.
 */
import { useSelector } from 'react-redux';
import { evaluateFeatureFlags } from '~/core/flags/evaluateFeatureFlags';
import { SHIPS_BY_FLEET } from '~/data/ships';
import { rawFeatureFlags } from '~/state/app';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Divider } from '~/widgets/layout/Divider';
import { BorderedTable } from '~/widgets/table/BorderedTable';
import { Body3, H5 } from '~/widgets/typography/Typography';
import { HorizontalScrollBox } from '../layout';

/**
 * The outer keys are handed to the evaluation as `fleetID`, so they are more than labels.
 */
const FLEET_SHIP_CODES = {
  QEL: Object.keys(SHIPS_BY_FLEET.QEL),
  VOQ: Object.keys(SHIPS_BY_FLEET.VOQ).slice(0, 5),
  JEX: Object.keys(SHIPS_BY_FLEET.JEX),
};

/**
 * The limited height makes the box scroll by itself and keeps the sticky header cells at its top.
 * They need a background, or the rows passing beneath would show through.
 */
const ScrollBox = styled(HorizontalScrollBox)({
  minHeight: '300px',
  maxHeight: '50vh',
  overflowY: 'auto',
  '& thead th': { position: 'sticky', top: 0, background: theme.white },
});

export const FeatureFlagsByShipTable = () => {
  // Without flags in the store the ships are still listed, just with no flag columns.
  const featureFlags = useSelector(rawFeatureFlags) ?? [];

  const shipRow = (fleetID: string, shipCode: string) => {
    // One evaluation serves the whole row. A key that is absent from the result shows as `OFF`.
    const values = evaluateFeatureFlags({ featureFlags, fleetID, shipCode, roles: ['GUEST'] });
    return (
      <tr key={shipCode}>
        <th scope="row">{shipCode}</th>
        {featureFlags.map(({ key }) => (
          <td key={key} style={{ color: values[key] ? 'green' : 'firebrick' }}>
            {values[key] ? 'ON' : 'OFF'}
          </td>
        ))}
      </tr>
    );
  };

  return (
    <>
      <Divider />
      <H5 component="h2">Feature Flags By Ship</H5>
      <Body3>Status of flags for a GUEST on each ship</Body3>
      <ScrollBox tabIndex={0}>
        <BorderedTable aria-label="Feature Flags By Ship">
          <thead>
            <tr>
              <th>Ship</th>
              {featureFlags.map(({ key, name }) => (
                <th key={key}>{String(name ?? key)}</th>
              ))}
            </tr>
          </thead>
          {Object.entries(FLEET_SHIP_CODES).map(([fleetID, shipCodes]) => (
            <tbody key={fleetID}>{shipCodes.map(shipCode => shipRow(fleetID, shipCode))}</tbody>
          ))}
        </BorderedTable>
      </ScrollBox>
    </>
  );
};
