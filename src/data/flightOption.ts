/** One row of a select of the flight details: the guest reads the label, the server gets the value. */
export interface FlightOption {
  value: string;
  label: string;
  /** Set on the first option, which is a placeholder. */
  disabled?: boolean;
}
