const lines = [
  '上传书面委托协议成为委托人，上传钥匙委托协议成为钥匙人。',
  '上传房产证/身份证明成为拿证人。',
  '上传VIP服务委托协议成为VIP服务人。',
];

/** Which part one plays for a house by filing its papers; there are no VIP agreements for rentals. */
export const paperRoles = (isSale: boolean) => (isSale ? lines : lines.slice(0, 2)).join('\n');
