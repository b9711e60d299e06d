/*
 * Shows a house's maintenance record as rows of title and text, and leads on to the page that
 * edits it. The record is loaded by house id and kind of house; once there, it fills the rows and,
 * together with the params, decides through mayEdit whether the edit button appears. A
 * 'refreshWeihuDetailEdit' event for the same house loads it again, so that saved changes show
 * here.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { saleInformation } from '@/component/shared/houseCards/saleInformation';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { houseApi } from '@/services/houseService';
import { mayEdit, type Relation } from './mayEdit';

interface Params extends Relation {
  id: string;
  /** Why the user, who works in another city, changes nothing. */
  cityRefusal?: string;
}

/** All that must be known to sell a house. */
export default function WeihuDetail({ params }: ScreenProps<Params>) {
  const { id, type, cityRefusal } = params;
  const isForSale = type === 'preOwned';
  const weihu = useLoad(
    async (isQuiet) => {
      try {
        return await houseApi.getStressMaintainInfo(id, isForSale);
      } catch (reason) {
        // A quiet load fails without a toast, but in both cases the error is thrown on, so that
        // useLoad learns of the failure.
        if (!isQuiet) Toast.show('请求失败,请稍后重试');
        throw reason;
      }
    },
    [id, isForSale],
  );
  // The event carries the id of the saved house; one for another house leaves this page as it is.
  useEvent('refreshWeihuDetailEdit', (changed) => void (isSameId(changed.id, id) && weihu.reload()));

  const weihuData = weihu.data;
  // Falsy until the record is loaded, and then spreading it into Page adds no button at all.
  const hasEdit = weihuData && mayEdit(params, weihuData, AppStorage.get('Id') ?? '');

  return (
    <Page
      title="重点维护信息"
      {...(hasEdit && {
        rightIcon: SquarePen,
        rightIconLabel: '编辑',
        // A user with a cityRefusal still sees the button, but pressing it only tells the reason.
        // Otherwise the loaded record travels along, so the edit form can open filled in.
        rightClick: () =>
          cityRefusal
            ? Toast.show(cityRefusal)
            : NavigationService.goPage({ id, houseType: isForSale, weihuData }, 'WeihuEdit'),
      })}
    >
      <LoadedRecord load={weihu} skeleton="noImgdetails">
        {(record) => (
          <ScrollView>
            <View style={styles.card}>
              {saleInformation(record).map(([title, content]) => (
                <InfoRow key={title} title={[title]} content={[content || '暂无数据']} numberofLine={100} />
              ))}
            </View>
          </ScrollView>
        )}
      </LoadedRecord>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(20),
    paddingBottom: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
