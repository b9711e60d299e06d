/*
 * Shows the papers of one house and leads to the screens where they are filed, viewed or reported.
 * One load fetches the certificates and the survey; paperRows turns them into rows, PaperLine
 * draws these, and openPaper and reportPaper answer the presses. The promotion videos follow below
 * the rows. A refusal for the city stops the user from adding something, but not from opening what
 * is there.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { EntrustBadge } from '@/component/shared/papers/EntrustBadge';
import { paperRoles } from '@/component/shared/papers/paperRoles';
import { filmRefusal } from '@/component/shared/papers/uploadRules';
import { AppStorage } from '@/core/AppStorage';
import { CERTIFICATE_KIND } from '@/core/entrustDictionaries';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { entrustApi } from '@/services/entrustService';
import { openPaper, reportPaper } from './openPaper';
import { PaperLine } from './PaperLine';
import { PromotionVideos } from './PromotionVideos';
import { type HubParams, paperRows } from './paperRows';

/** All papers of a house: who holds each, and the way to file what is missing. */
export default function CertificateDetail({ params }: ScreenProps<HubParams>) {
  const { id, type, cityRefusal } = params;
  // The requests and the role text take this flag, whereas the other screens are given the type
  // itself.
  const isSale = type === 'preOwned';
  const load = useLoad(async () => {
    // Both requests run side by side. The survey has undefined to fall back on, so the page can do
    // without it, but a rejected request for the certificates fails the whole load.
    const [papers, survey] = await Promise.all([
      entrustApi.getHouseCertificates(id, isSale),
      orElse(entrustApi.getSurveyInfoState(id, isSale), undefined),
    ]);
    return { papers, survey };
  }, [id, isSale]);
  // Either event fetches both answers again, as they belong to the same load.
  useEvent('refreshCertificateDetail', () => void load.reload());
  useEvent('refreshCertificateSurveyInfo', () => void load.reload());
  // owners sign and managers decide meanwhile
  useNewLook(load.reload);

  // Without stored rights the VIP flag passed to paperRows is false, and without a stored id the
  // user id is empty.
  const rights = AppStorage.get('Authenticate') ?? {};
  const userId = AppStorage.get('Id') ?? '';
  // Runs the action only when there is no refusal; otherwise the text of the refusal is shown and
  // nothing opens.
  const inCity = (go: () => unknown) => (cityRefusal ? Toast.show(cityRefusal) : go());
  // Handed to PromotionVideos only while filmRefusal gives exactly cityRefusal. With the same text
  // in both, the tile for adding stays and a press shows that text; with both undefined, a press
  // opens the upload screen; any other result hides the tile.
  const addVideo = () =>
    inCity(() => NavigationService.goPage({ houseId: id, houseType: type }, 'UploadHousePopularizeVideo'));

  return (
    <Page title="上传证件" scroll>
      <LoadedRecord load={load} skeleton="certificateDetail">
        {({ papers, survey }) => (
          <TitledCard title="证件信息" style={styles.card}>
            <View>
              <Text style={styles.note}>7天内只有录入人、维护人才能上传相关证书</Text>
              <RoleNote text={paperRoles(isSale)} />
              {paperRows({
                params,
                userId,
                papers,
                survey,
                showsVip: Boolean(rights.isPreOwnedHouseVipDelegation),
              }).map((row) => (
                <PaperLine
                  key={row.kind}
                  row={row}
                  badge={row.kind === CERTIFICATE_KIND.entrust && <EntrustBadge entrust={papers.delegate} />}
                  onOpen={() => {
                    // Wrapped in a function so that the refusal can be looked at first: a row with
                    // add set goes through inCity, any other opens at once.
                    const open = () => openPaper(row, { params, delegate: papers.delegate, survey });
                    // what is stored can be read from everywhere
                    return row.add ? inCity(open) : open();
                  }}
                  onReport={() => reportPaper(row, params)}
                />
              ))}
              <PromotionVideos
                videos={papers.houseDetailVideoInfoVO}
                onAdd={filmRefusal(params, papers.houseDetailVideoInfoVO) === cityRefusal ? addVideo : undefined}
              />
            </View>
          </TitledCard>
        )}
      </LoadedRecord>
    </Page>
  );
}

const RoleNote = ({ text }: { text: string }) => (
  <View style={styles.roles}>
    <Text style={styles.rolesText}>上传成为角色</Text>
    <Tooltip text={text} width={scaleSize(660)}>
      <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.THEME} />
    </Tooltip>
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: scaleSize(20), marginHorizontal: scaleSize(24), borderRadius: scaleSize(20) },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  roles: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingTop: scaleSize(12),
    paddingBottom: scaleSize(24),
  },
  rolesText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
