/*
 * Draws one company of the list with its state, legal person and address, and opens its details on
 * a press. A company that has passed can carry buttons to see its stores or to add one. A refused
 * one is struck through and pale, and tells the reason below.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CompanyRow, expansionApi } from '@/services/expansionService';
import { CardFooter } from '../parts/CardFooter';
import { RecordCard } from '../parts/RecordCard';
import { companyStateEnum, PASSED, REFUSED, stateIn } from '../parts/states';

/**
 * Asks the same as the two buttons inside the footer, so that no empty footer is drawn. Passed
 * with 0 stores, a specialist gets only the upload button and others get no footer; with 2 stores
 * he gets both. Change it together with those conditions.
 */
const hasActions = ({ auditStatus, storeNum }: CompanyRow, isSpecialist: boolean) =>
  auditStatus === PASSED && (storeNum > 0 || isSpecialist);

interface Props {
  company: CompanyRow;
  isSpecialist: boolean;
  onShowStores: () => void;
}

export function CompanyCard({ company, isSpecialist, onShowStores }: Props) {
  const { id, name, legalPerson, auditStatus, reason, storeNum } = company;
  const isRefused = auditStatus === REFUSED;
  const [, run] = useBusy();
  // The server is asked first whether this company may have another store, and the form opens only
  // on a yes. The second handler of then turns a failure into false, so no error reaches run.
  const addStore = () =>
    run(async () => {
      // A refusal has told why.
      const mayAdd = await expansionApi.isCreateStore({ companyId: id }, true).then(
        () => true,
        () => false,
      );
      if (mayAdd) NavigationService.goPage({ companyId: id }, 'EditStore');
    });

  // The parts of the address are joined without a separator and the missing ones are left out;
  // only when nothing remains does "-" stand there.
  return (
    <RecordCard
      icon={Building2}
      name={name}
      isStruck={isRefused}
      isPale={isRefused}
      state={stateIn(companyStateEnum, auditStatus)}
      facts={[
        ['法人代表：', legalPerson || '-'],
        [
          '公司地址：',
          [company.provinceName, company.cityName, company.countryName, company.address].filter(Boolean).join('') ||
            '-',
        ],
      ]}
      onPress={() => NavigationService.goPage({ details: company }, 'CompanyDetails')}
    >
      {hasActions(company, isSpecialist) && (
        <CardFooter>
          {storeNum > 0 && (
            <Button type="primary" line size="small" text="查看门店信息" onPress={onShowStores} style={styles.button} />
          )}
          {isSpecialist && (
            <Button type="primary" size="small" text="上传门店信息" onPress={addStore} style={styles.button} />
          )}
        </CardFooter>
      )}
      {isRefused && <Text style={styles.reason}>驳回原因：{reason}</Text>}
    </RecordCard>
  );
}

/**
 * Both buttons have a fixed width, so they look alike whichever of them is shown.
 */
const styles = StyleSheet.create({
  button: { width: scaleSize(208) },
  reason: {
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_E64340_COLOR,
  },
});
