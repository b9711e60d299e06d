import { recordsOf } from './recordsOf';

interface Recommendation {
  id: string;
  agentId: string;
  houseIds: string[];
}

/** Houses that an agent has recommended together, by the id that the code on his poster carries. */
export const recommendations = recordsOf((): Recommendation[] => []);
