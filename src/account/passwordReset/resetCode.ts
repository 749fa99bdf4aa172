/** The code that permits a new password: sent by the server after a correct answer, or typed by the guest. */
export interface ResetPermission {
  data?: { confirmationResetCode?: string };
  confirmationResetCode?: { code?: string };
  /** The code comes from Guest Services. */
  fromResetCode?: boolean;
}

export const resetCodeOf = ({ data, confirmationResetCode }: ResetPermission): string =>
  data?.confirmationResetCode ?? confirmationResetCode?.code ?? '';
