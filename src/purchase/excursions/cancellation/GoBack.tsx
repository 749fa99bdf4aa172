import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';

/** Leaves a screen that was opened without what it needs. */
export function GoBack() {
  const dispatch = useDispatch();
  useOnOpen(() => dispatch(navigateBack()));
  return null;
}
