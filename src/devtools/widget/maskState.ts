import { ROLE_KEYCARD_GUEST } from '~/core/constants/roles';
import { MASK, maskSecrets } from '~/core/mask';
import { userInfoDetails, userInfoRoles } from '~/state/account/account';
import type { RootState } from '~/state/types/root';

/** A keycard's number signs a guest in, together with the stateroom and the birth date that the state holds too. */
const KEYCARD_FIELDS = ['resBoardCC', 'onBoardCC'];

/** A shorter value, such as a half-typed number, would also match texts that have nothing to do with a keycard. */
const MIN_KEYCARD_LENGTH = 6;

/** A guest who signed in by keycard has its number as the user name. */
export const isUserNameSecret = (state: RootState) => userInfoRoles(state).includes(ROLE_KEYCARD_GUEST);

/** Returns the state as plain JSON data, without secrets and without keycard numbers, wherever they occur. */
export const maskState = (state: RootState): RootState => {
  const keycards = new Set<string | undefined>();
  if (isUserNameSecret(state)) keycards.add(userInfoDetails(state)?.userName);

  const json = JSON.stringify(state, (name, value) => {
    if (value instanceof Error) return { ...value, message: value.message };
    if (!KEYCARD_FIELDS.includes(name) || value == null) return value;
    if (typeof value !== 'object') keycards.add(String(value));
    return MASK;
  });

  const numbers = [...keycards].flatMap(number =>
    number && number.length >= MIN_KEYCARD_LENGTH ? number : [],
  );
  const maskKeycards = (text: string) =>
    numbers.reduce((masked, number) => masked.replaceAll(number, MASK), text);
  return maskSecrets(
    JSON.parse(json, (_name, value) => (typeof value === 'string' ? maskKeycards(value) : value)),
  );
};

/** The text that support copies. It leaves out the message catalogue and the route. */
export const stateAsText = ({ intl: _intl, router: _router, ...slices }: RootState) => JSON.stringify(slices);
