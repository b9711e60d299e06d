/*
 * Draws the fields of the company draft and holds no values itself: every row shows what is in
 * info and reports just the field it changes through onChange. Brand, district and trade area are
 * chosen rather than typed. The brand list is loaded here and passed to a selection screen, which
 * answers through a callback. The persons are entered on a screen of their own, and only their
 * number appears here.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { AnswerRow, ChoiceRow, InputRow, LETTERS } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { baseApi } from '@/services/baseService';
import type { CompanyInfoDraft } from '@/store/slices/companyReducer';
import { usePlaceChoice } from '../parts/usePlaceChoice';

interface Props {
  info: CompanyInfoDraft;
  /** How many stand for the company beside its legal person. */
  personCount: number;
  /**
   * Gets only the changed fields; the parent must merge them into the draft, or the others would
   * be lost.
   */
  onChange: (change: Partial<CompanyInfoDraft>) => void;
}

const BRAND = '品牌';

/** Who the company is, and where it works. */
export function CompanyInformation({ info, personCount, onChange }: Props) {
  const brands = useLoad(baseApi.getBrandList, [], { isOnce: true });
  // Works on the same info and onChange as the typed fields, so the chosen place is kept in the
  // draft and nowhere else.
  const { pickDistrict, pickTradeArea } = usePlaceChoice({ place: info, onChange, askForDistrict: '请先选择区域' });

  const pickBrand = () => {
    const data = brands.data ?? [];
    // Covers a list still loading, one that failed and one that came back empty. The press starts
    // a new load but does not wait for it, so the user has to press again to get to the selection.
    if (!data.length) {
      void brands.reload();
      return void Toast.fail('获取数据失败');
    }
    NavigationService.goPage(
      {
        title: BRAND,
        data,
        selected: data.find(({ id }) => isSameId(id, info.brandId)),
        // Id and name are written in one change, so the name on the row cannot differ from the
        // stored brand. The id is turned into a string for the draft, which is why the selected
        // entry is looked up with isSameId.
        morecallBack: ({ id, name }) => onChange({ brandId: String(id), brandName: name }),
      },
      'CanPullSelectView',
    );
  };

  // Fields not yet entered are undefined in the draft, hence the ?? '' on the inputs. The limit of
  // 18 on the identity number goes with the check in AddCompanyInfo, which refuses fewer; change
  // both together. A personCount of 0 gives an empty value, leaving room for the placeholder,
  // while 2 gives "2人".
  return (
    <>
      <FormCard>
        <InputRow
          title="公司名称"
          required
          value={info.name ?? ''}
          maxLength={50}
          accepts={LETTERS.plain}
          onChangeText={(name) => onChange({ name })}
        />
        <InputRow
          title="统一社会信用代码"
          required
          value={info.uccCode ?? ''}
          maxLength={18}
          accepts={LETTERS.code}
          onChangeText={(uccCode) => onChange({ uccCode })}
        />
        <InputRow
          title="公司法人"
          required
          value={info.legalPerson ?? ''}
          maxLength={20}
          accepts={LETTERS.plain}
          onChangeText={(legalPerson) => onChange({ legalPerson })}
        />
        <InputRow
          title="联系电话"
          required
          value={info.legalPersonPhone ?? ''}
          maxLength={11}
          keyboardType="number-pad"
          accepts={LETTERS.digits}
          onChangeText={(legalPersonPhone) => onChange({ legalPersonPhone })}
        />
        <InputRow
          title="身份证号"
          required
          value={info.certificateCode ?? ''}
          maxLength={18}
          accepts={LETTERS.code}
          onChangeText={(certificateCode) => onChange({ certificateCode })}
        />
      </FormCard>
      <FormCard>
        <ChoiceRow title={BRAND} required value={info.brandName} onPress={pickBrand} />
        <ChoiceRow title="区域" required value={info.countryName} onPress={pickDistrict} />
        <ChoiceRow title="商圈" required value={info.tradeName} onPress={pickTradeArea} />
        <InputRow
          title="具体地址"
          required
          value={info.address ?? ''}
          maxLength={100}
          accepts={LETTERS.plain}
          onChangeText={(address) => onChange({ address })}
        />
        <AnswerRow title="是否云店" value={info.isCloud} onChange={(isCloud) => onChange({ isCloud })} />
      </FormCard>
      <FormCard>
        <ChoiceRow
          title="相关人员"
          value={personCount ? `${personCount}人` : ''}
          placeholder="选填"
          onPress={() => NavigationService.goPage({}, 'AddCompanyRelevant')}
        />
      </FormCard>
    </>
  );
}
