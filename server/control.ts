import type { IncomingMessage, ServerResponse } from 'node:http';
import { weekOfYear } from '@/core/utils/weekOfYear';
import { isFromHere } from './addresses';
import type { createBareReplies, LeftOut } from './bareReplies';
import { readBody } from './body';
import type { createFaults, Fault } from './faults';
import type { createBroker } from './im/broker';
import { send } from './platform';
import type { Sessions } from './sessions';
import { waitingStep } from './world/approvals';
import { storesOfCompanies } from './world/companyApplications';
import { finishNextStep } from './world/companyReviews';
import { reviewAnew } from './world/contractReviews';
import { giveUp } from './world/contracts';
import { decideAppeal } from './world/customerFeedback';
import { reviewProof } from './world/identityProofs';
import { signOnPaper } from './world/leasePrint';
import { follow } from './world/links';
import { addVisit } from './world/luckyCharm';
import { newHomeOffice } from './world/newHomeOffice';
import { groupOf, postIn } from './world/organization';
import { type Account, takePost, type User } from './world/people';
import { matchLicence } from './world/qualifications';
import { regionOf } from './world/regions';
import { drawUpSale } from './world/saleDrafting';
import { brandOf, storeOf } from './world/stores';
import type { World } from './world/world';

/**
 * What tests ask of the platform itself, on its own machine:
 * POST /control/reset      everything begins anew, with a fresh world
 * POST /control/fault      a refused, late or cut answer of a path
 * POST /control/bare       { leftOut } leaves out of every reply what the services do not count on
 * POST /control/right      { loginName, flag, value } changes a right
 * POST /control/account    { loginName, ...fields } changes an account, e.g. passwordVersion to end its sessions
 * POST /control/approval   { loginName, type, pass, reason } ends what that person asked for last and still waits
 * POST /control/appeal     { loginName, pass, reason } decides what that anchor has last appealed against
 * POST /control/survey     { loginName } makes photos or tour of what that photographer shot
 * POST /control/interview  { loginName } completes what that agent has begun with an owner, as the owner's app does
 * POST /control/identity   { loginName, pass } decides on the papers with which somebody proves who he is
 * POST /control/licence    { loginName, pass } finds the certificate to the practice number that waits, or finds none
 * POST /control/merge      merges the houses that were recorded in advance
 * POST /control/payment    { contractNo } pays the newest payment code of that contract
 * POST /control/review     { contractNo } asks anew for the review of what was refused about that contract
 * POST /control/end        { contractNo } ends that contract, which nobody has signed, or that deposit
 * POST /control/sale       { loginName, house, customer, price } draws up that agent's sale of the house with that code
 * POST /control/lease      { contractNo } has that lease signed, which the office has drawn up on paper
 * POST /control/new-home/WHAT { reportNo, pass, reason } does to that report what WHAT of newHomeOffice names
 * POST /control/session    { loginName } gives what a signed-in app has stored
 * POST /control/visitor  { loginName, ...visit } lets somebody come through that agent's lucky charm
 * POST /control/cut        { loginName } cuts the account's chat connection, as a lost network does
 * POST /control/opening    { store } confirms the next step before the store of that name opens
 * POST /control/release    { version, memo, force, mandatoryLogin } puts out another version of the app
 * GET  /control/sinks/NAME what the app reported
 */
export function createControl(
  world: World,
  sessions: Sessions,
  faults: ReturnType<typeof createFaults>,
  broker: ReturnType<typeof createBroker>,
  bareReplies: ReturnType<typeof createBareReplies>,
) {
  return async (request: IncomingMessage, response: ServerResponse, url: URL) => {
    const [, , what, name] = url.pathname.split('/');
    // A browser names the website behind every POST, but not behind a picture's address.
    const isMeant = request.method === (what === 'sinks' ? 'GET' : 'POST');
    if (!isMeant || !isFromHere(request)) return void response.writeHead(403).end();
    const { body } = await readBody(request);
    const account = world.account(String(body.loginName));

    if (what === 'reset') return send(response, {});
    if (what === 'fault') faults.add(body as unknown as Fault);
    else if (what === 'bare') await bareReplies.begin(body.leftOut as LeftOut);
    else if (what === 'right' && account) {
      for (const post of account.posts)
        post.authenticate = { ...post.authenticate, [String(body.flag)]: Boolean(body.value) };
    } else if (what === 'account' && account) Object.assign(account, body);
    else if (what === 'city' && account) account.chosenPost = postIn(account, String(body.region));
    else if (what === 'approval' && account) endApproval(world, account, body);
    else if (what === 'appeal' && account) {
      decideAppeal(world, account, body.pass !== false, String(body.reason ?? ''));
    } else if (what === 'survey' && account) world.surveys.finishFor(account);
    else if (what === 'interview' && account) world.interviews.complete(account);
    else if (what === 'licence' && account) matchLicence(world, account, body.pass !== false);
    else if (what === 'identity' && account) reviewProof(world, account, body.pass !== false);
    else if (what === 'payment') payFee(world, String(body.contractNo));
    else if (what === 'review') reviewAnew(world, contractNumbered(world, body.contractNo));
    else if (what === 'end') giveUp(world, contractNumbered(world, body.contractNo));
    else if (what === 'sale' && account) sell(world, account, body);
    else if (what === 'lease') signOnPaper(world, contractNumbered(world, body.contractNo));
    else if (what === 'new-home') goOnWithNewHome(world, name, body);
    else if (what === 'merge') {
      world.recordedHouses.beginMerge();
      world.recordedHouses.endMerge();
    } else if (what === 'session' && account)
      return send(response, storedSession(takePost(account), sessions.open(account)));
    else if (what === 'visitor' && account) {
      const { loginName: _agent, ...visit } = body;
      addVisit(world, account, visit);
    } else if (what === 'cut' && account) broker.cut(account.publicId);
    else if (what === 'opening') finishNextStep(world, storeNamed(world, body.store));
    else if (what === 'release') Object.assign(world.newestRelease, body);
    else if (what === 'sinks') return send(response, world.sinks[name as keyof World['sinks']]);
    else return void response.writeHead(404).end();
    send(response, {});
  };
}

/** In the name of whoever holds the waiting step, until none waits. */
function endApproval({ approvals }: World, applicant: Account, { type, pass = true, reason }: Record<string, unknown>) {
  const task = approvals.all.find(
    (one) => one.applicant === applicant && waitingStep(one) && (!type || one.type === type),
  );
  if (!task) throw new Error(`${applicant.name} waits for no approval`);
  for (let step = waitingStep(task); step; step = waitingStep(task)) {
    const decision = { passed: Boolean(pass), reason: reason ? String(reason) : undefined };
    approvals.finishStep(task, decision, approvals.usersOf(task, step)[0]);
  }
}

function contractNumbered({ contracts }: World, contractNo: unknown) {
  const contract = contracts.find(({ number }) => number === contractNo);
  if (!contract) throw new Error(`there is no contract ${contractNo}`);
  return contract;
}

function storeNamed(world: World, name: unknown) {
  const store = storesOfCompanies(world).find((one) => one.name === name);
  if (!store) throw new Error(`there is no store ${name}`);
  return store;
}

/** House and customer are named by their codes, the price is in 万. */
function sell(world: World, agent: Account, { house: code, customer: no, price }: Record<string, unknown>) {
  const house = world.housesOf('trade').find((each) => each.code === code);
  const customer = world.customers.find((each) => each.no === no);
  if (!house || !customer) throw new Error(`there is no house ${code}, or no customer ${no}`);
  drawUpSale(world, { house, customer, agent, price: Number(price) });
}

function payFee(world: World, contractNo: string) {
  const { links } = world;
  const { paymentCode } = contractNumbered(world, contractNo);
  const page = paymentCode && links.at(paymentCode.link);
  if (!page || page.isUsed) throw new Error(`${contractNo} has no payment code that can be paid`);
  follow(page);
}

function goOnWithNewHome(world: World, what: string, { reportNo, ...verdict }: Record<string, unknown>) {
  const order = world.newHomeOrders.find(({ no }) => no === reportNo);
  const goOn = newHomeOffice[what as keyof typeof newHomeOffice];
  if (!order || !goOn) throw new Error(`${reportNo} knows no ${what}`);
  goOn(world, order, verdict);
}

function storedSession(account: User, token: string) {
  const { region, cityCode, cityName } = regionOf(account.region);
  const store = storeOf(account.storeId);
  return {
    Token: token,
    UserToken: token,
    Agree: true,
    loginName: account.loginName,
    isFirst: 'N',
    Id: account.id,
    publicId: account.publicId,
    Name: account.name,
    CellPhone: account.phone,
    Role: account.role,
    RoleNum: account.roleNum,
    userCode: account.userCode,
    PhotoId: account.photoId,
    GroupId: account.groupId,
    GroupName: groupOf(account, account.post).name,
    CompanyId: store?.companyId ?? '',
    StoreId: account.storeId,
    StoreName: store?.name ?? '',
    brandId: account.brandId,
    brandWatermark: brandOf(account.brandId)?.watermark ?? '',
    region,
    regionCode: cityCode,
    regionString: cityName,
    Authenticate: account.authenticate,
    // Has read this month's honours already.
    ModalShow7Days: { weeks: String(weekOfYear()), show: false },
  };
}
