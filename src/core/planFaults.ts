/** What can be wrong with a floor plan, by the code that is sent. */
export const planFaults = ['户型图与实际不符', '户型图朝向有误', '户型图不清晰', '缺少户型图', '其他问题'];
