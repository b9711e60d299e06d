/*
 * Lists the certificates of a house with their state and holder, followed by its promotional
 * films. Two requests feed it: the certificates, which the card itself waits for, and the survey,
 * which is merged into the rows when it arrives. certificateRows turns both into rows, and
 * filmsState sums up the films. Events sent from elsewhere in the app reload either request on its
 * own, so a change to one does not fetch the other again.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Tooltip } from '@/component/shared/overlays/Tooltip';
import { EntrustBadge } from '@/component/shared/papers/EntrustBadge';
import { paperRoles } from '@/component/shared/papers/paperRoles';
import { filmsState } from '@/component/shared/papers/uploadRules';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseVideoInfo } from '@/services/entrustRecords';
import { entrustApi } from '@/services/entrustService';
import { certificateRows, type Note, videoNotes } from './certificateRows';

interface Props {
  houseId: string;
  isForSale: boolean;
  /** To the screen where papers are filed. */
  onMore?: () => void;
}

/**
 * The text behind the tooltip of the films: responsibility goes by the order of upload, so an
 * approved film may still have to wait for the outcome of an earlier one.
 */
const VIDEO_RULE =
  '系统将按照视频上传先后顺序分配房源负责人，若您上传的视频已审核通过但未成为视频人，请耐心等待第一上传人审核结果';

/** Which papers and films of a house are there, and who holds them. */
export function CertificatesSection({ houseId, isForSale, onMore }: Props) {
  // The sale flag goes with both requests, and it also chooses the role text and takes part in the
  // VIP check below.
  const certificates = useLoad(() => entrustApi.getHouseCertificates(houseId, isForSale), []);
  const survey = useLoad(() => entrustApi.getSurveyInfoState(houseId, isForSale), []);
  // Each handler discards the promise of its reload with void, so the event gets nothing back to
  // wait for.
  useEvent('refreshCertificateDetail', () => void certificates.reload());
  useEvent('refreshCertificateSurveyInfo', () => void survey.reload());
  // Both conditions have to hold: a house for sale, and the flag in the stored Authenticate
  // record. If nothing is stored the optional chain gives undefined, which Boolean turns into
  // false.
  const showsVip = isForSale && Boolean(AppStorage.get('Authenticate')?.isPreOwnedHouseVipDelegation);

  // The survey is passed on as it stands, so certificateRows has to cope with undefined until that
  // request is done. The entrust badge goes by place and not by title: the first row is taken to
  // be the one papers.delegate belongs to, so reordering the rows would put the badge on another
  // certificate. Titles are the React keys and have to be distinct.
  return (
    <LoadedCard title="证件" load={certificates} onMore={onMore}>
      {(papers) => (
        <View>
          <Text style={styles.note}>7天内只有录入人、维护人才能上传相关证书</Text>
          <Explained text={paperRoles(isForSale)} style={styles.roles}>
            <Text style={styles.rolesText}>上传成为角色</Text>
          </Explained>
          {certificateRows(papers, survey.data, showsVip).map(({ title, isUploaded, holder }, index) => (
            <View key={title} style={styles.row}>
              <View style={styles.line}>
                <Text style={styles.title}>{title}</Text>
                {index === 0 && <EntrustBadge entrust={papers.delegate} />}
                <Text style={[styles.state, isUploaded && styles.there]}>{isUploaded ? '已上传' : '未上传'}</Text>
              </View>
              {holder && <Holder {...holder} />}
            </View>
          ))}
          <Videos videos={papers.houseDetailVideoInfoVO} />
        </View>
      )}
    </LoadedCard>
  );
}

/**
 * An empty name is replaced by a "no data" text, whereas a missing note simply leaves the right
 * side of the line blank. The holder takes the free width and is cut to one line, so a long name
 * cannot push the note out.
 */
const Holder = ({ caption, name, note }: { caption: string; name?: string; note?: Note }) => (
  <View style={styles.line}>
    <Text style={styles.holder} numberOfLines={1}>
      {caption}
      <Text style={styles.there}>{name || '暂无数据'}</Text>
    </Text>
    {note && <Text style={[styles.fact, { color: note.color }]}>{note.text}</Text>}
  </View>
);

function Videos({ videos }: { videos: HouseVideoInfo[] }) {
  const { isUploaded, text } = filmsState(videos);
  // The note is looked up by the film's status, and a status without an entry shows none. The time
  // is cut at its first dot, so "09:00:00.0" is shown as "09:00:00"; a missing or empty time gives
  // the fallback text. With no films, the heading and the overall state remain.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Explained text={VIDEO_RULE}>
          <Text style={styles.title}>房源推广视频</Text>
        </Explained>
        <Text style={[styles.state, isUploaded && styles.there]}>{text}</Text>
      </View>
      {videos.map(({ status, userName, createTime }, index) => (
        <View key={index} style={styles.video}>
          <Holder caption="视频上传人：" name={userName} note={videoNotes[status]} />
          <Text style={styles.fact}>{`上传时间：${createTime?.split('.')[0] || '暂无数据'}`}</Text>
        </View>
      ))}
    </View>
  );
}

interface ExplainedProps {
  text: string;
  style?: object;
  children: ReactNode;
}

/**
 * Wraps a label so that the information icon sits right behind it. The icon is the tooltip's child
 * and the label is outside it; the optional style comes last, so it can override the row's own.
 */
const Explained = ({ text, style, children }: ExplainedProps) => (
  <View style={[styles.explained, style]}>
    {children}
    <Tooltip text={text} width={scaleSize(690)}>
      <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.THEME} />
    </Tooltip>
  </View>
);

/**
 * The automatic left margin of state pushes it to the far right of its line, whatever stands
 * before it, including the badge.
 */
const styles = StyleSheet.create({
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_45_IV_COLOR },
  explained: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  roles: { paddingTop: scaleSize(12), paddingBottom: scaleSize(24) },
  rolesText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  row: {
    gap: scaleSize(14),
    paddingVertical: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  state: { marginLeft: 'auto', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_45_IV_COLOR },
  there: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  holder: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  video: { gap: scaleSize(8) },
});
