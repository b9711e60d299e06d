/*
 * Draws the two house cards from one sample house, the first with a status.
 */
import { ApprovalHouseCard } from '@/component/shared/houseCards/ApprovalHouseCard';
import { HouseStatusCard } from '@/component/shared/houseCards/HouseStatusCard';

const house = {
  photo: 'room-3',
  name: '湖滨四季花园',
  code: 'SZ1204817',
  rooms: [3, 2, 1, 1],
  area: 118.6,
  price: 428,
  priceUnit: '万',
};

/**
 * The undefined price comes after the spread and so replaces 428; the second card gets no price,
 * though the unit is still passed.
 */
export const HouseCardsDemo = () => (
  <>
    <HouseStatusCard house={house} status={{ text: '已通过', color: '#3CB298', isStamped: true }} />
    <ApprovalHouseCard house={{ ...house, price: undefined }} houseId="1" isForRent={false} isInvalid />
  </>
);
