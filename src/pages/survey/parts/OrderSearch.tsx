import { SearchLayer } from '@/component/shared/lists/SearchLayer';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  text: string;
  /** Left without a search, too: then the text counts from the next load on. */
  onType: (text: string) => void;
}

/** The search for a photographer's orders. */
export function OrderSearch({ isOpen, onClose, text, onType }: Props) {
  const close = (typed: string) => {
    onClose();
    onType(typed);
  };
  return (
    <SearchLayer
      isOpen={isOpen}
      placeholder="订单编号、房源编号、楼盘名称、预约人、实勘人"
      text={text}
      onSearch={close}
      onCancel={close}
    />
  );
}
