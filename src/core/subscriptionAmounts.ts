const PASSED = 2;

/** What the network earns of a sale is for those who settle with the developer. */
export const seesIncome = (role: string) => ['BD', 'SJL', 'D', 'XF'].includes(role);

/** The stores learn their commission once the subscription has passed. */
export const seesCommission = (role: string, status: number) =>
  seesIncome(role) || (status === PASSED && ['A', 'M', 'CAD', 'S'].includes(role));
