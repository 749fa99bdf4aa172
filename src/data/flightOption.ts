/** One row of a select of the flight details: the guest reads the label, the server gets the value. */
export interface FlightOption {
  value: string;
  label: string;
  /** Set on the first row, which only names the field. */
  disabled?: boolean;
}
