/** What leads to the new password: the server's code for a right answer, or the code that the guest has typed. */
export interface ResetPermission {
  data?: { confirmationResetCode?: string };
  confirmationResetCode?: { code?: string };
  /** The code comes from Guest Services. */
  fromResetCode?: boolean;
}

export const resetCodeOf = ({ data, confirmationResetCode }: ResetPermission): string =>
  data?.confirmationResetCode ?? confirmationResetCode?.code ?? '';
