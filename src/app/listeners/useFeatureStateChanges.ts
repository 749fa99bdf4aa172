import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { precruiseToOnShipNoMatch, updateFeatureState } from '~/core/actions/app';
import { refreshShip } from '~/core/actions/ship';
import type { FeatureState } from '~/core/constants/states';
import { logFeatureState } from '~/core/log';
import { userFeatureState } from '~/state/featureState';

type Change = `${FeatureState | ''} to ${FeatureState}`;

const WITHOUT_SHIP: readonly FeatureState[] = ['UNAUTHENTICATED', 'NO_NETWORK_AUTH'];
/** A guest who goes ashore is still on the same voyage. */
const ASHORE: Change = 'ON_SHIP_AUTH to OFF_SHIP_AUTH';
const BOARDED_UNKNOWN: Change = 'AUTHENTICATED to ON_SHIP_NO_MATCH';

/**
 * Dispatches each change of the feature state (signing in or out, boarding, going ashore), and refreshes the
 * ship.
 */
export const useFeatureStateChanges = () => {
  const dispatch = useDispatch();
  const featureState = useSelector(userFeatureState);
  const previous = useRef<FeatureState | ''>('');

  useEffect(() => {
    const change: Change = `${previous.current} to ${featureState}`;
    previous.current = featureState;
    logFeatureState(`Feature state is changing from ${change}`);
    dispatch(updateFeatureState(featureState));
    if (WITHOUT_SHIP.includes(featureState)) return;
    if (change !== ASHORE) {
      logFeatureState('Calling refresh ship action');
      dispatch(refreshShip());
    }
    if (change === BOARDED_UNKNOWN) dispatch(precruiseToOnShipNoMatch());
  }, [featureState, dispatch]);
};
