import { randomUUID } from 'node:crypto';
import type { UploadedFile } from '../area';
import { Chat } from '../im/chat';
import { type Announcement, createAnnouncements } from './announcements';
import { Applications } from './applications';
import { seedApprovals } from './approvalSeed';
import { Approvals } from './approvals';
import { type CommissionStatement, createCommissionStatements } from './commissionStatements';
import { type Community, createCommunities, type School } from './communities';
import { CommunityExperts, seedCommunityExperts } from './communityExperts';
import { createContracts, seedContractReviews, seedSignatures, seedSplitReviews } from './contractSeed';
import type { Contract } from './contracts';
import { createCustomers, createInvitations, createLeads, createPool, createTakeLooks } from './customerSeed';
import type { Customer, Invitation, Lead, PoolEntry, TakeLook } from './customers';
import { type BankedHouse, isBanked, seedBank } from './dataBank';
import { createMessages } from './earlierMessages';
import { createFollows, type Follows } from './follows';
import { FollowUps } from './followUps';
import { seedHouseAudits } from './houseAuditSeed';
import { seedHousePapers } from './housePaperSeed';
import { HousePapers } from './housePapers';
import { seedPriceChanges } from './housePrices';
import { seedHouseProofs } from './houseProofSeed';
import { createHouseStock } from './houseSeed';
import { createHouseSwitches } from './houseSwitches';
import type { House, HouseKind } from './houses';
import { Interviews, seedInterviews } from './interviews';
import { Keys, seedKeys } from './keys';
import { joinProgramme } from './linkagePartners';
import { Links } from './links';
import { MaintainApplications } from './maintainApplications';
import { createNewHomeOrders, type NewHomeOrder } from './newHomeOrders';
import { OwnerLooks, seedOwnerCalls } from './ownerLooks';
import { type Account, createNewcomer, createPeople, worksHere } from './people';
import { createPrivateLetters, type StoredLetter } from './privateLetters';
import { createProjectDetails, type ProjectDetails } from './projectDetails';
import { createProjects, type Project } from './projects';
import { type CustomerPush, createPushedCustomers } from './pushedCustomers';
import { seedRecordedHouses } from './recordedHouseSeed';
import { RecordedHouses } from './recordedHouses';
import { seedRegionalAudits } from './regionalAuditSeed';
import { regions } from './regions';
import { newestRelease } from './releases';
import { SmsCodes } from './smsCodes';
import { seedStaffChanges } from './staffChanges';
import { StoreTargets } from './storeTargets';
import { seedSurveys } from './surveySeed';
import { Surveys } from './surveys';
import { seedBonuses } from './takeLookBonuses';
import type { StoredMessage } from './tell';
import { seedTransactionOrders } from './transactionOrderSeed';
import { TransactionOrders } from './transactionOrders';
import { createViewingOrders, type ViewingOrder } from './viewingOrders';
import { createWebShop, type WebShop } from './webShops';

const byId = <T extends { id: string }>(records: T[]) => new Map(records.map((record) => [record.id, record]));

/** Everything the platform knows; kept in memory and made anew, the same, at every start. */
export class World {
  readonly today = new Date().setHours(0, 0, 0, 0);
  /** All that was before today is on record. */
  hasBegun = false;
  readonly people: Account[] = createPeople();
  readonly communities: Map<string, Community>;
  readonly schools: School[];
  /** Houses for sale and for rent, in every region, on the market and off it. */
  readonly houses: Map<string, House>;
  readonly projects: Map<string, Project>;
  readonly approvals = new Approvals(this);
  readonly privateLetters: StoredLetter[];
  readonly keys = new Keys(this);
  readonly followUps = new FollowUps(this);
  readonly ownerLooks = new OwnerLooks();
  readonly housePapers = new HousePapers(this);
  readonly surveys = new Surveys(this);
  readonly interviews = new Interviews();
  readonly maintainApplications = new MaintainApplications(this);
  readonly communityExperts = new CommunityExperts();
  readonly recordedHouses = new RecordedHouses(this);
  readonly customers: Customer[];
  /** Hints at customers, from people outside the network. */
  readonly leads: Lead[];
  /** The customers whom each store hands to its agents. */
  readonly customerPool: PoolEntry[];
  readonly takeLooks: TakeLook[];
  readonly customerInvitations: Invitation[];
  /** From live streams, each agent's newest first. */
  readonly pushedCustomers: CustomerPush[];
  /** Of the outside shop, the newest first. */
  readonly viewingOrders: ViewingOrder[];
  readonly newHomeOrders: NewHomeOrder[];
  readonly storeTargets = new StoreTargets();
  readonly commissionStatements: CommissionStatement[];
  readonly contracts: Contract[];
  /** How sold houses are transferred. */
  readonly transactionOrders = new TransactionOrders(this);
  readonly houseSwitches = createHouseSwitches();
  private readonly followsOfUser = new Map<string, Follows>();
  private readonly webShopOfUser = new Map<string, WebShop>();
  private readonly detailsOfProject = new Map<string, ProjectDetails>();
  readonly announcements: Announcement[];
  private readonly messagesOfUser = new Map<string, StoredMessage[]>();
  /** The names of the applications that somebody has put first on the home page, by the person's id. */
  readonly pinnedApplications = new Map<string, string[]>();

  readonly chat = new Chat();
  readonly uploads = new Map<string, UploadedFile>();
  readonly sms = new SmsCodes();
  readonly links = new Links();
  readonly applications = new Applications(this.sms, this.people);
  readonly newestRelease = newestRelease();
  /** What the app reports and nobody answers, for tests to read. */
  readonly sinks: Record<'analytics' | 'devices' | 'errors' | 'sms', unknown[]> = {
    analytics: [],
    devices: [],
    errors: [],
    sms: this.sms.sent,
  };

  constructor() {
    const { communities, schools } = createCommunities();
    this.communities = byId(communities);
    this.schools = schools;
    const stock = createHouseStock({ communities, staff: this.staff, today: this.today });
    seedBank(stock.banked, this.today);
    this.houses = byId([...stock.houses, ...stock.banked]);
    const [suzhou, wuxi] = regions;
    this.projects = byId([
      ...createProjects(suzhou, 210, 3001, this.today),
      ...createProjects(wuxi, 24, 4001, this.today),
    ]);
    this.announcements = createAnnouncements(this);
    this.privateLetters = createPrivateLetters(this);
    seedHousePapers(this);
    seedPriceChanges(this.houses.values(), this.people, this.today);
    seedInterviews(this.interviews, [...this.houses.values()], this.people, this.today);
    seedSurveys(this);
    this.customers = createCustomers(this);
    this.leads = createLeads(this, this.customers);
    this.customerPool = createPool(this, this.customers);
    this.takeLooks = createTakeLooks(this, this.customers);
    this.customerInvitations = createInvitations(this, this.customers);
    this.pushedCustomers = createPushedCustomers(this);
    this.viewingOrders = createViewingOrders(this.housesOf('trade'));
    this.newHomeOrders = createNewHomeOrders(this);
    seedBonuses(this);
    this.commissionStatements = createCommissionStatements(this.newHomeOrders);
    this.contracts = createContracts(this);
    joinProgramme(this);
    seedApprovals(this);
    seedContractReviews(this);
    seedSignatures(this);
    seedTransactionOrders(this);
    seedStaffChanges(this);
    seedKeys(this);
    seedRecordedHouses(this);
    seedSplitReviews(this);
    seedHouseAudits(this);
    seedRegionalAudits(this);
    seedCommunityExperts(this);
    seedHouseProofs(this);
    seedOwnerCalls(this);
    this.people.push(createNewcomer(this.people.length));
    this.hasBegun = true;
  }

  /** Everybody who works here at present. */
  get staff() {
    return this.people.filter(worksHere);
  }

  /** Whoever has the number now comes before somebody who left with it. */
  account(loginName: string) {
    const named = this.people.filter((person) => person.loginName === loginName || person.phone === loginName);
    return named.find(({ employment }) => employment !== 'gone') ?? named[0];
  }

  accountById(id: string) {
    return this.people.find((person) => person.id === id || person.publicId === id);
  }

  /** Keeps a file and gives the id it is shown under, which nobody can guess: papers of people are among them. */
  upload(file: UploadedFile) {
    const id = `upload-${randomUUID()}`;
    this.uploads.set(id, file);
    return id;
  }

  /** Houses that are off the market. */
  get dataBank(): BankedHouse[] {
    return [...this.houses.values()].filter(isBanked);
  }

  /** What the lists hold. */
  housesOf(kind: HouseKind, region?: string) {
    return [...this.houses.values()].filter(
      (house) => house.kind === kind && !house.bank && (!region || house.community.area.region === region),
    );
  }

  /** How many houses the lists hold of each community, by its id. */
  houseCounts(kind: HouseKind) {
    const counts = new Map<string, number>();
    for (const { community } of this.housesOf(kind)) counts.set(community.id, (counts.get(community.id) ?? 0) + 1);
    return counts;
  }

  follows(userId: string): Follows {
    const follows = this.followsOfUser.get(userId) ?? createFollows(this, userId);
    this.followsOfUser.set(userId, follows);
    return follows;
  }

  webShop(user: Account): WebShop {
    const shop = this.webShopOfUser.get(user.id) ?? createWebShop(this, user);
    this.webShopOfUser.set(user.id, shop);
    return shop;
  }

  projectDetails(project: Project): ProjectDetails {
    const details = this.detailsOfProject.get(project.id) ?? createProjectDetails(this, project);
    this.detailsOfProject.set(project.id, details);
    return details;
  }

  /** The system messages of a person, the newest first. */
  messages(userId: string): StoredMessage[] {
    const known = this.messagesOfUser.get(userId);
    if (known) return known;
    const messages: StoredMessage[] = [];
    // First of all, for what is only noticed while the records are read is told, too.
    this.messagesOfUser.set(userId, messages);
    messages.push(...createMessages(this, userId));
    return messages;
  }
}
