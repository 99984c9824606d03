/** What the plan step hands to the address step, and that one hands on. */
export interface PlanChoice {
  terminalId?: string;
  phoneNumber?: string;
  rentalPlan?: string;
  planSuggestionId?: string;
  vendor?: string;
}

/** Where the machine will stand, in the words of its vendor's directory. */
export interface MappingLocation {
  pinCode: string;
  state: string;
  /** Empty in a state without districts. */
  district: string;
  city: string;
  locality: string;
}
