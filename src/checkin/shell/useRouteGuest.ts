import { useSelector } from 'react-redux';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import type { RootState } from '~/state/types/root';
import { guestAt } from '../data/selectors';
import { isDigitsOnly } from '../validators';

/** The guest whom the route names. Every step shows and saves this guest, whoever was selected before. */
export const useRouteGuest = () => {
  const segment = useScreenRoute().params?.guestIndex ?? '';
  const guestIndex = isDigitsOnly(segment) ? Number(segment) : -1;
  const guest = useSelector((state: RootState) => guestAt(state, guestIndex));
  return { guestIndex, guest };
};
