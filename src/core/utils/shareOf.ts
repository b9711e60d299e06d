/** The part that something has in a sum: nothing where there is no sum, or nothing known. */
export const shareOf = (part = 0, sum = 0) => (sum > 0 ? part / sum : 0);
