import { SearchLayer } from '@/component/shared/lists/SearchLayer';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  text: string;
  onSearch: (text: string) => void;
  /** Left without a search: the text counts from the next load on. */
  onKeep: (text: string) => void;
}

/** The search for a photographer's orders. */
export const OrderSearch = ({ isOpen, onClose, text, onSearch, onKeep }: Props) => (
  <SearchLayer
    isOpen={isOpen}
    placeholder="订单编号、房源编号、楼盘名称、预约人、实勘人"
    text={text}
    onSearch={(typed) => {
      onClose();
      onSearch(typed);
    }}
    onCancel={(typed) => {
      onClose();
      onKeep(typed);
    }}
  />
);
