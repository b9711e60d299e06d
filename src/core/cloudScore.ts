/** What an agent's work is rated by, each with its most, in the order of the axes. */
export const cloudScoreDimensions = {
  基础素质: 105,
  服务质量: 100,
  平台合作: 215,
  平台参与: 120,
  行业影响: 116,
} as const;

export type CloudScoreDimension = keyof typeof cloudScoreDimensions;
