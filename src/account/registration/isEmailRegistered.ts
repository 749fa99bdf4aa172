import { getNetworkApi } from '~/core/api/networkApi';
import { logApp } from '~/core/log';
import { REGISTRATION_PATH } from '../servicePaths';

/** Whether the address has an account. A failed request counts as no, because the registration checks again. */
export const isEmailRegistered = async (email: string): Promise<boolean> => {
  try {
    const reply = await getNetworkApi().getJson<{ verified?: boolean }>(
      `${REGISTRATION_PATH}/mycruise/verify`,
      { searchParams: { email } },
    );
    return reply.verified === true;
  } catch (error) {
    logApp('The e-mail address could not be checked', error);
    return false;
  }
};
