/** How many characters a group's name has, without blanks around it. */
export const SHORTEST_GROUP_NAME = 4;
export const LONGEST_GROUP_NAME = 20;
