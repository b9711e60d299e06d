/*
 * Lays out one sample of each kind of form row in titled cards, from text inputs and pickers to
 * stars, ranges and photo blocks. State is held here for the stars, the price, the decider and the
 * faces; the other input rows are given no handler. Saving sends nothing: it shows the stars and
 * the price in a toast.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextArea, Toast } from '@/component/PQComponent';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormChooseRow } from '@/component/shared/forms/FormChooseRow';
import { FormInputRow } from '@/component/shared/forms/FormInputRow';
import { FormPickerRow } from '@/component/shared/forms/FormPickerRow';
import { FormRangeInputRow } from '@/component/shared/forms/FormRangeInputRow';
import { FormRangePickerRow } from '@/component/shared/forms/FormRangePickerRow';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { FormStarRow } from '@/component/shared/forms/FormStarRow';
import { Page } from '@/component/shared/page/Page';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { usePhotos } from '@/component/shared/photos/usePhotos';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';

/** The rows that forms are made of. */
export default function FormDemo() {
  // Zero-based, with -1 for no star yet, hence the + 1 in the toast: 3 reads as 4星 and -1 as 0星.
  const [wishes, setWishes] = useState(-1);
  // Holds the finished text, not two numbers: limits of 300 and 500 become 300—500万. It stays
  // empty until the range row reports a change.
  const [price, setPrice] = useState('');
  // Starts undefined so that neither 是 nor 否 is given as selected; 0 would already be an index
  // into the choices.
  const [isDecider, setDecider] = useState<number>();

  // Both halves are needed: the keys tell the selection page what is already chosen, and the
  // values, joined by commas, are what the row shows.
  const [faces, setFaces] = useState<readonly { key: string | number; value: string }[]>([]);
  // This and the next call keep separate photo sets, one starting from three stored names and the
  // other limited to five.
  const photos = usePhotos({ stored: ['room-1', 'room-7', 'room-3'] });
  const attachments = usePhotos({ limit: 5, pageTitle: '上传附件' });
  // Opens the selection page with the faces of the current render, so a second visit starts from
  // the earlier choice. The callback replaces the whole list rather than adding to it, and the
  // limit passed along is two.
  const pickFaces = () =>
    NavigationService.goPage(
      {
        title: '朝向',
        Type: 'face',
        data: MULSELECTLIST.face,
        selectLimit: 2,
        defaultValue: faces.map(({ key }) => key),
        morecallBack: setFaces,
      },
      'SelectMoreView',
    );

  return (
    <Page title="表单演示" scroll mainButton={{ text: '保存', onPress: () => Toast.show(`${wishes + 1}星 ${price}`) }}>
      <NoticeBar text="请确认委托人接受签约手机号" />
      <FormCard title="客户">
        <FormInputRow Title="姓名" Require placeholder="请输入姓名" />
        <FormPickerRow Title="性别" Require Type="sex" showRightIcon />
        <FormStarRow Title="客户意愿" Require value={wishes} onChange={setWishes} />
        <FormRangePickerRow Title="居室" Require Type="rooms" showRightIcon />
        <FormRangeInputRow
          Title="心理价位"
          Require
          unit="万"
          placeholderLeft="最低"
          placeholderRight="最高"
          defaultValueLeft="500"
          defaultValueRight="300"
          onChange={(from, to) => setPrice(`${from}—${to}万`)}
        />
        <FormSelectRow
          Title="朝向"
          defultValue={faces.map(({ value }) => value).join()}
          Click={pickFaces}
          showRightIcon
        />
      </FormCard>
      <FormCard title="公司">
        <FormChooseRow lable="公司名称" inputText="和风置业" />
        <FormChooseRow lable="所属品牌" type={1} placeholder="请选择" iconResource={ChevronRight} />
        <FormChooseRow
          lable="决策人"
          type={2}
          chooseArr={['是', '否']}
          currentSeletedIndex={isDecider}
          chooseItemClickFunc={setDecider}
        />
      </FormCard>
      <FormCard title="照片">
        <PhotoBlock {...photos.block} style={styles.photos} />
      </FormCard>
      <FormCard title="附件">
        <PhotoBlock {...attachments.block} style={styles.photos} />
      </FormCard>
      <FormCard title="备注">
        <TextArea placeholder="请输入备注" maxLength={200} border={false} />
      </FormCard>
    </Page>
  );
}

const styles = StyleSheet.create({ photos: { paddingVertical: scaleSize(20) } });
