/*
 * Draws the form for one person without keeping any value: each edit is merged into the given
 * record and handed up whole, with the parent putting it back at its position. Deletion reports
 * the position alone.
 */
import { ChoiceRow, InputRow, LETTERS } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import type { CompanyRelatedPerson } from '@/store/slices/companyReducer';
import { EntryHeading } from '../parts/FurtherEntries';
import { PhotoUploadGrid } from '../parts/PhotoUploadGrid';

interface Props {
  personnelInfo: CompanyRelatedPerson;
  /**
   * Position in the list and also the number in the heading: the first added person, at index 1,
   * is titled 人员1. Removing one moves those behind it up by a number.
   */
  currentIndex: number;
  isShowDelete?: boolean;
  contentListArrFunc: (person: CompanyRelatedPerson) => void;
  deleteItemFunc: (position: number) => void;
}

/** Somebody who stands for the company beside its legal person. */
export function CompanyPersonItem({
  personnelInfo,
  currentIndex,
  isShowDelete = false,
  contentListArrFunc,
  deleteItemFunc,
}: Props) {
  const { userName, userMobile, idCardSn, idCardImg } = personnelInfo;
  const change = (part: Partial<CompanyRelatedPerson>) => contentListArrFunc({ ...personnelInfo, ...part });
  // The document kind is a fixed text without a press handler. Of the picture only the path is
  // stored, so the grid gets it back with an empty id; removing it sets the path to ''.
  return (
    <FormCard>
      {isShowDelete && <EntryHeading title={`人员${currentIndex}`} onRemove={() => deleteItemFunc(currentIndex)} />}
      <InputRow
        title="姓名"
        value={userName}
        maxLength={10}
        accepts={LETTERS.plain}
        onChangeText={(text) => change({ userName: text })}
      />
      <InputRow
        title="联系电话"
        value={userMobile}
        maxLength={11}
        keyboardType="number-pad"
        accepts={LETTERS.digits}
        onChangeText={(text) => change({ userMobile: text })}
      />
      <ChoiceRow title="证件类型" value="身份证" />
      <InputRow
        title="身份证号"
        value={idCardSn}
        maxLength={18}
        accepts={LETTERS.code}
        onChangeText={(text) => change({ idCardSn: text })}
      />
      <PhotoUploadGrid
        title="身份证上传"
        tipStr="身份证正反面复印件加盖公章"
        isRequire={false}
        limitCount={1}
        pictures={idCardImg ? [{ path: idCardImg, id: '' }] : []}
        onChange={([picture]) => change({ idCardImg: picture?.path ?? '' })}
      />
    </FormCard>
  );
}
