/*
 * Answers the calls that show and file the papers of a house: keys, agreements, deed tax,
 * contracts, certificates and survey photos. A typical read finds the house and lets paperFor
 * check that the paper exists and may be shown. A filing puts the sent fields through an entry
 * check first and hands the result to file, which asks for a refusal before it stores anything.
 * Several handlers also translate between the field names of the calls and those kept in the
 * world. Property and identity share one stored paper, so filing one half has to take care of the
 * other.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  CertificateAndIdentity,
  DeedTax,
  Filed,
  HouseContract,
  Identification,
  IdentityInput,
  KeyEntrust,
  KeyStore,
  PropertyCertificate,
  RoomInput,
  SurveyInfo,
  SurveyInfoDetail,
  SurveyInfoTask,
  VIPEntrust,
  WrittenEntrust,
} from '@/services/entrustRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fieldsEntered, picturesEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { type HousePaper, type PaperKind, type PropertyFacts, paperReviews } from '../world/housePapers';
import { PROOF_WAY, proveByPaper } from '../world/houseProofs';
import type { House, HouseKind } from '../world/houses';
import { storeIn } from '../world/organization';
import { storeOf, stores } from '../world/stores';
import { detailHead } from './approvalRows';
import { certificatesOf, surveyInfoState } from './housePaperRows';
import { houseNamed } from './houseRecord';
import { keepMarkLogs } from './markLogs';
import {
  deedTaxFacts,
  identityFacts,
  keyVoucher,
  paperEntered,
  pledgesEntered,
  propertyFacts,
  surveyFacts,
  vipAgreement,
} from './paperInput';
import { payeeOf, starsFor, writtenPaper } from './reviewedPapers';

/** Certificates, entrust agreements and vouchers of a house. */
export const housePapersArea: Area = (tools) => {
  const { get, post, world } = tools;
  const { housePapers, approvals } = world;

  get(DEFAULT_API.HOUSE_PAPERS, (call) => certificatesOf(houseNamed(call), call));
  get(DEFAULT_API.HOUSE_PAPERS_SURVEY_INFO, (call) => surveyInfoState(houseNamed(call), call));

  // Looks the house up by id alone, for calls whose address carries no kind. The id may come from
  // a body in any type, so it is turned into text to match the keys of the map.
  const houseById = (id: unknown) => world.houses.get(String(id)) ?? fail('房源不存在');

  // Keeps two failures apart: nothing filed yet, and a paper that exists but is withheld from this
  // user. The check for existence has to come first, or a paper nobody has filed would be reported
  // as a lack of permission.
  const paperFor = <Kind extends PaperKind>(house: House, kind: Kind, { user }: Pick<Call, 'user'>) => {
    if (!housePapers.of(house, kind)) fail('该证件尚未上传');
    return housePapers.shownTo(user, house, kind) ?? fail('暂无权限查看该证件');
  };
  const read = <Kind extends PaperKind>(house: House, kind: Kind, call: Pick<Call, 'user'>) =>
    paperFor(house, kind, call).content;
  // The store named is the holder's store in the region of the house, whatever region the reader
  // works in. It stays undefined when he has none there.
  const filing = ({ holder, house, filedAt }: Pick<HousePaper, 'holder' | 'house' | 'filedAt'>) => ({
    createBy: holder.name,
    createTime: dateTime(filedAt),
    uploadShopSpace: storeIn(holder, house.community.area.region)?.name,
  });
  // Callers work out the content before this runs, so a wrong field is reported ahead of a refusal
  // to file, and neither leaves anything stored.
  const file = <Kind extends PaperKind>(
    house: House,
    kind: Kind,
    { user }: Pick<Call, 'user'>,
    content: HousePaper<Kind>['content'],
  ) => {
    const refusal = housePapers.refusal(house, kind, user);
    if (refusal) fail(refusal);
    const paper = housePapers.file(house, kind, user, content, { storeId: user.storeId });
    // Of the papers filed here, the certificate alone also serves as a proof for the house. This
    // comes after filing because the proof is built on the stored paper.
    if (kind === 'certificate') proveByPaper(house, paper, PROOF_WAY.certificate);
  };

  get(DEFAULT_API.KEY_ENTRUST_UPLOADER, ({ id, region }) => {
    const uploader = world.accountById(id) ?? fail('用户不存在');
    return { ogzStoreName: storeIn(uploader, region)?.name };
  });
  get(DEFAULT_API.KEY_ENTRUST, (call): Filed<KeyEntrust> => {
    const paper = paperFor(houseById(call.id), 'key', call);
    // The password is taken out of the voucher so that the spread below cannot carry it along. It
    // goes back in as filed for the user who keeps the paper, and as stars for others.
    const { keyPassword, ...voucher } = paper.content;
    const isOwn = housePapers.keeps(paper as HousePaper, call.user);
    return { ...voucher, keyPassword: isOwn ? keyPassword : starsFor(keyPassword), ...filing(paper) };
  });

  /** The store that looks after the community, and its neighbours. */
  const storesNear = (estateId: unknown) => {
    // Nearness goes by company, not by distance: if the community's own store belongs to company
    // 7, the other stores of company 7 qualify too, wherever they are.
    const community = world.communities.get(String(estateId));
    const home = storeOf(community?.storeId ?? '');
    return stores.filter(({ id, companyId }) => id === home?.id || companyId === home?.companyId);
  };
  post<KeyEntrust & { houseId: string; delegateType: number }>(DEFAULT_API.KEY_ENTRUST, (call) => {
    // The house id and delegateType are split off so that only the fields of the voucher itself
    // reach the entry check.
    const { houseId, delegateType: _kind, ...sent } = call.body;
    const house = houseById(houseId);
    const voucher = paperEntered(call, keyVoucher, sent, housePapers.of(house, 'key')?.content);
    // The store has to be one of those near the community only while the house_key_store switch is
    // on. The test stands before file, so a refused store leaves the earlier voucher as it was.
    const isKnown = storesNear(house.community.id).some(({ id }) => id === voucher.storeId);
    if (world.houseSwitches.house_key_store && !isKnown) fail('请选择该小区可存放钥匙的门店');
    file(house, 'key', call, voucher);
  });
  post<Paged & { estateId: string; storeName?: string }>(DEFAULT_API.KEY_ENTRUST_ESTATE_STORES, ({ body }) => {
    const found = storesNear(body.estateId).filter(({ name }) => name.includes(body.storeName ?? ''));
    return pageOf(found, body, ({ id, name }): KeyStore => ({ storeId: id, storeName: name }));
  });
  // Searches the whole region of the call instead of the stores near one community. Its rows use
  // id and name, where the list above uses storeId and storeName, so the two cannot share a
  // mapping.
  post<Paged & { name?: string }>(DEFAULT_API.KEY_ENTRUST_STORES, ({ body, region }) => {
    const found = stores.filter((store) => store.region === region && store.name.includes(body.name ?? ''));
    return pageOf(found, body, ({ id, name }): KeyStore => ({ id, name }));
  });

  get(DEFAULT_API.VIP_ENTRUST, (call): Filed<VIPEntrust> => {
    const paper = paperFor(houseById(call.id), 'vip', call);
    // The payee is worked out at each reading and placed after the stored fields, so it wins over
    // a callObject that might be among them.
    return { ...paper.content, callObject: payeeOf(paper.content), ...filing(paper) };
  });
  post<Omit<VIPEntrust, 'exchangeMoney'> & { houseId: string; exChangeMoney?: string }>(
    DEFAULT_API.VIP_ENTRUST,
    (call) => {
      // The call spells the amount exChangeMoney while the stored agreement spells it
      // exchangeMoney, hence the renaming below. The pledges leave the other fields here because
      // they have an entry check of their own.
      const { houseId, exChangeMoney, pledgeList, ...sent } = call.body;
      // The address names no kind, so 'trade' is put in its place: an agreement of this sort can
      // be filed for a house for sale, and a rented one fails as if it did not exist.
      const house = houseNamed({ world, ids: ['trade', houseId] });
      if (!call.user.authenticate.isPreOwnedHouseVipDelegation) fail('暂无权限');
      const agreement = paperEntered(
        call,
        vipAgreement,
        { ...sent, exchangeMoney: exChangeMoney },
        housePapers.of(house, 'vip')?.content,
      );
      file(house, 'vip', call, { ...agreement, pledgeList: pledgesEntered(pledgeList) });
    },
  );

  get(DEFAULT_API.WRITTEN_ENTRUST, (call): Filed<WrittenEntrust> => {
    const paper = paperFor(houseNamed(call), 'entrust', call);
    const { certificateType, perSignStatus, delegatePdfUrl } = writtenPaper(paper, call);
    const { createTime, ...filed } = filing(paper);
    // An agreement signed online has just its start and end in the record. The empty object keeps
    // this line from failing when there is no online record, and the paper form, if present, takes
    // precedence below.
    const { startTime, endTime } = paper.content.online?.record ?? {};
    const agreement = paper.content.paper ?? { startTime, endTime };
    // Inside this handler the name hides the filing function file, so nothing can be filed from
    // here without renaming one of them.
    const file = { certificateType, perSignStatus, delegatePdfUrl };
    return { ...agreement, ...file, ...filed, createTime, createTimeText: createTime };
  });

  get(DEFAULT_API.DEED_TAX, (call): Filed<DeedTax> => {
    const paper = paperFor(houseNamed(call), 'deedTax', call);
    return { ...paper.content, ...filing(paper) };
  });
  post<DeedTax & { houseId: string }>(DEFAULT_API.DEED_TAX, (call) => {
    const { houseId, ...tax } = call.body;
    const house = houseNamed(call, houseId);
    file(house, 'deedTax', call, paperEntered(call, deedTaxFacts, tax, housePapers.of(house, 'deedTax')?.content));
  });

  // A value that was not entered counts as 否, the same as false.
  const yesOrNo = ({ isShared }: PropertyFacts) => (isShared ? '是' : '否');
  get(DEFAULT_API.HOUSE_CONTRACT, (call): Filed<HouseContract> => {
    const paper = paperFor(houseNamed(call), 'contract', call);
    // The names differ between storage and call: date becomes contractTime, buildingArea becomes
    // bulidingArea, and the flag becomes 是 or 否. The spelling bulidingArea belongs to the call, so
    // correcting it on one side alone would lose the area.
    const { date, buildingArea, isShared, ...contract } = paper.content;
    const facts = { ...contract, contractTime: date, bulidingArea: buildingArea, isShare: yesOrNo({ isShared }) };
    return { ...facts, ...filing(paper) };
  });
  post<HouseContract & { houseId: string }>(DEFAULT_API.HOUSE_CONTRACT, (call) => {
    const { houseId, contractTime, bulidingArea, isShare, ...contract } = call.body;
    const house = houseNamed(call, houseId);
    // Exactly 是 gives true; other texts, and no text, give false. A flag read as 是 and sent back
    // unchanged is therefore stored as true again.
    const facts = { ...contract, date: contractTime, buildingArea: bulidingArea, isShared: isShare === '是' };
    file(house, 'contract', call, paperEntered(call, propertyFacts, facts, housePapers.of(house, 'contract')?.content));
  });

  /** Certificate and identity are one paper: whoever files one half keeps the other that he has filed before. */
  const fileHalf = (call: Pick<Call, 'user'>, house: House, half: HousePaper<'certificate'>['content']) => {
    // If he filed the property earlier and now sends an identity, the stored paper ends up with
    // both. When the paper is somebody else's, or there is none, the spread adds nothing and the
    // new half stands alone. The new half comes last so that it replaces his older version.
    const stored = housePapers.of(house, 'certificate');
    file(house, 'certificate', call, { ...(stored?.holder === call.user && stored.content), ...half });
  };
  const halvesOf = (house: House) => housePapers.of(house, 'certificate')?.content;
  get(DEFAULT_API.PROPERTY_CERTIFICATE, (call): PropertyCertificate => {
    // The paper may hold an identity and no property yet. The default then gives an answer with 否
    // and no other values, where destructuring undefined would throw.
    const { property = {} } = read(houseNamed(call), 'certificate', call);
    const { date, buildingArea, isShared, ...certificate } = property;
    return { ...certificate, startTime: date, bulidingArea: buildingArea, isShare: yesOrNo({ isShared }) };
  });
  post<PropertyCertificate & { houseId: string }>(DEFAULT_API.PROPERTY_CERTIFICATE, (call) => {
    const { houseId, startTime, isShare, ...certificate } = call.body;
    const house = houseNamed(call, houseId);
    const facts = { ...certificate, date: startTime, isShared: isShare === '是' };
    fileHalf(call, house, { property: paperEntered(call, propertyFacts, facts, halvesOf(house)?.property) });
  });
  get(DEFAULT_API.IDENTIFICATION, (call): Identification => read(houseNamed(call), 'certificate', call).identity ?? {});
  post<Identification & { houseId: string }>(DEFAULT_API.IDENTIFICATION, (call) => {
    const { houseId, ...identity } = call.body;
    const house = houseNamed(call, houseId);
    const entered = paperEntered(call, identityFacts, identity, halvesOf(house)?.identity);
    // Set after the entered fields, so an identity filed on its own carries this dateType whatever
    // was sent.
    fileHalf(call, house, { identity: { ...entered, dateType: 1 } });
  });

  get(
    DEFAULT_API.CERTIFICATE_AND_IDENTITY,
    (call): { noShow: number; roomInputVO?: RoomInput; identityInfoInputVO?: IdentityInput } => {
      const house = houseNamed(call);
      // A refusal is turned into a flag here instead of a failure, so a user who may not file can
      // still read what he is allowed to see.
      const noShow = housePapers.refusal(house, 'certificate', call.user) ? 1 : 0;
      const paper = housePapers.shownTo(call.user, house, 'certificate');
      // Unlike paperFor, this answers with the flag alone when there is nothing to show, whether
      // the paper was not filed or is withheld.
      if (!paper) return { noShow };
      const { property: { date, isShared, ...property } = {}, identity } = paper.content;
      // In this pair of calls '2' means shared and '1' not shared, where the single property call
      // uses 是 and 否. The two codings must not be mixed.
      const roomInputVO = { ...property, startTime: date, isShare: isShared ? '2' : '1' };
      return { noShow, roomInputVO, identityInfoInputVO: identity };
    },
  );
  post<CertificateAndIdentity>(DEFAULT_API.CERTIFICATE_AND_IDENTITY, (call) => {
    const { roomInputVO, identityInfoInputVO } = call.body;
    const { houseId, startTime, isShare, ...property } = roomInputVO;
    // The identity brings a house id of its own, which is dropped: the one in roomInputVO decides
    // which house is meant.
    const { houseId: _house, ...identity } = identityInfoInputVO;
    const house = houseNamed(call, houseId);
    // Going through text lets both the number 2 and the text '2' count as shared.
    const facts = { ...property, date: startTime, isShared: String(isShare) === '2' };
    // Both halves arrive together, so they replace the stored paper as a whole and need no merging
    // by fileHalf.
    file(house, 'certificate', call, {
      property: paperEntered(call, propertyFacts, facts, halvesOf(house)?.property),
      identity: paperEntered(call, identityFacts, identity, halvesOf(house)?.identity, 2),
    });
  });

  // Pictures are stored as ids joined by commas: 'a,b' gives two addresses. The filter drops the
  // blank piece that splitting leaves when no picture was filed.
  const surveyInfo = (content: SurveyInfo, call: Pick<Call, 'origin'>): SurveyInfoDetail => ({
    ...content,
    imgList: content.attachment
      .split(',')
      .filter(Boolean)
      .map((id) => fileAt(call, id)),
  });
  get(DEFAULT_API.SURVEY_INFO, (call) => surveyInfo(read(houseNamed(call), 'survey', call), call));
  post<SurveyInfo>(DEFAULT_API.SURVEY_INFO, (call) => {
    const { houseId, attachment, ...sent } = call.body;
    const house = houseNamed(call, houseId);
    const facts = fieldsEntered(surveyFacts, sent);
    const { propertyNature, accessWay, propertyNum, negotiate } = facts;
    // These four facts have to be filled in, and the first one lacking stops the filing with the
    // same message.
    for (const fact of [propertyNature, accessWay, propertyNum, negotiate]) textRequired(fact, '请填写产权信息');
    const before = housePapers.of(house, 'survey')?.content.attachment;
    const pictures = picturesEntered(world, attachment, { before });
    // The id stored is that of the house just found, not the value sent, and the commas are what
    // surveyInfo splits by.
    file(house, 'survey', call, { ...facts, houseId: house.id, attachment: pictures.join(',') });
  });

  // Takes the kind first so that one body serves both addresses. A task about another sort of
  // paper, or about a house of the other kind, is answered as if it did not exist.
  const surveyTask = (kind: HouseKind) => (call: Call) => {
    const task = approvals.readOf(paperReviews, call.id, call.user);
    const { paper } = task.about;
    if (paper.kind !== 'survey' || paper.house.kind !== kind) fail('审批不存在');
    const audit = { id: paper.id };
    // Only the field of the matching kind is filled: 'trade' gives [audit] and leaves rent
    // undefined, while 'rent' gives [undefined, audit].
    const [trade, rent] = kind === 'trade' ? [audit] : [undefined, audit];
    const head: SurveyInfoTask = detailHead(task, call.user);
    return { ...head, tradeHousePictureSurveyAuditVO: trade, rentHousePictureSurveyAuditVO: rent };
  };
  get(DEFAULT_API.PREOWNED_TRADE_HOUSE_SURVEY_INFO_EXAMINE, surveyTask('trade'));
  get(DEFAULT_API.RENT_HOUSE_SURVEY_INFO_EXAMINE, surveyTask('rent'));

  /** What was asked about stays readable once something newer was filed. */
  const surveyOfTask = (kind: HouseKind) => (call: Call) => {
    // The id is that of the paper, the one surveyTask hands out, and not that of the approval or
    // the house. Going through the approvals reaches the very paper asked about.
    const task = approvals.ofKind(paperReviews).find(({ about }) => about.paper.id === call.id);
    const paper = task?.about.paper;
    if (paper?.kind !== 'survey' || paper.house.kind !== kind) return fail('实勘信息不存在');
    if (!housePapers.mayRead(paper, call.user)) fail('暂无权限查看该证件');
    return surveyInfo(paper.content as SurveyInfo, call);
  };
  get(DEFAULT_API.PREOWNED_HOUSE_SURVEY_INFO_EXAMINE_DETAIL, surveyOfTask('trade'));
  get(DEFAULT_API.RENT_HOUSE_SURVEY_INFO_EXAMINE_DETAIL, surveyOfTask('rent'));

  keepMarkLogs(tools, [
    DEFAULT_API.KEY_ENTRUST_MARK_LOG,
    DEFAULT_API.VIP_ENTRUST_MARK_LOG,
    DEFAULT_API.DEED_TAX_MARK_LOG,
    DEFAULT_API.IDENTIFICATION_MARK_LOG,
    DEFAULT_API.HOUSE_CONTRACT_MARK_LOG,
    DEFAULT_API.PROPERTY_CERTIFICATE_MARK_LOG,
  ]);
};
