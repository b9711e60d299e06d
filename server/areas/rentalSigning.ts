/*
 * Serves the signing of sale and rental contracts by their parties: who has to sign, sending for
 * signature, progress and completion. Each handler is built once per kind and registered under two
 * paths, so both kinds run through the same code and differ in the right they need and in the
 * titles of the parties. The state lies in the contract's `signing`, which is absent until there
 * is something to report on.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { lineSignStatus } from '@/core/partyCodes';
import type { ContractSignatory, SignatureRequest, SignProgress } from '@/services/onlineSignRecords';
import type { Area, Call } from '../area';
import { dateTime } from '../dateTime';
import { need } from '../rights';
import {
  codedParties,
  completeSigning,
  hasConsumerAccount,
  isSignedByAll,
  type SignedKind,
  sendContract,
} from '../world/contractSigning';
import type { Contract, ContractParty } from '../world/contracts';
import { contractNamed, ownContract } from './contract';

/**
 * The right that a user needs to send a contract of each kind; `send` is the only handler here
 * that asks for it.
 */
const rightOf = { sale: 'preOwnedOnlineSign', rent: 'rentOnlineSign' } as const;

/** What a party is called in the contract, and the group that it belongs to. */
const roleNames: Record<SignedKind, Record<ContractParty['side'], Record<'main' | 'joint' | 'agent', string>>> = {
  sale: {
    owner: { main: '房屋出卖人', joint: '共有人', agent: '出卖方代理人' },
    customer: { main: '房屋买受人', joint: '共同买受人', agent: '买受方代理人' },
  },
  rent: {
    owner: { main: '出租方', joint: '共同出租方', agent: '出租方代理人' },
    customer: { main: '承租方', joint: '共同承租方', agent: '承租方代理人' },
  },
};

/**
 * Any kind but 'rent' takes the titles of a sale, and a party without a role counts as the main
 * one: an owner in a rental contract without a role is "出租方".
 */
const roleName = ({ kind }: Contract, { side, role }: ContractParty) =>
  roleNames[kind === 'rent' ? 'rent' : 'sale'][side][role ?? 'main'];

const signatoriesOf = (contract: Contract): ContractSignatory[] =>
  codedParties(contract).map(({ code, party }) => ({
    cusType: code,
    cusName: party.name,
    cusTel: party.phone,
    cusTypeDesc: roleName(contract, party),
    cusGroup: roleName(contract, party),
    exist: hasConsumerAccount(party.phone) ? 1 : 0,
  }));

function progressOf(contract: Contract): SignProgress {
  const { signing } = contract;
  // Without a signing the answer is an unfinished, empty progress and not an error.
  if (!signing) return { contractSignStatus: false, signInfoVOS: [] };
  const isComplete = isSignedByAll(signing);
  // Who has not signed may have no time. The default of 0 keeps `Math.max` from giving NaN, and
  // the result is used only when everybody has signed.
  const newest = Math.max(...signing.signatures.map(({ at = 0 }) => at));
  return {
    contractSignStatus: isComplete,
    signInfoVOS: signing.signatures.map(({ party, code, status, at }) => ({
      cusType: code,
      cusTypeDesc: roleName(contract, party),
      cusName: party.name,
      onLineSignStatus: status,
      onLineSignTime: status === lineSignStatus.signed ? dateTime(at) : undefined,
    })),
    signCompleteTime: isComplete ? dateTime(newest) : undefined,
    userName: signing.by.name,
    signatureSendTime: dateTime(signing.at),
  };
}

/** Contracts that are signed on the phones of their parties. */
export const rentalSigningArea: Area = ({ get, post, world }) => {
  // Fixes the kind first and returns the handler, which passes the kind on to the lookup of the
  // contract.
  const parties = (kind: SignedKind) => (call: Call) => signatoriesOf(ownContract(call, call.id, kind));
  get(DEFAULT_API.GET_VERIFY_CUSTOM_INFO, parties('sale'));
  get(BFF_API.GET_RENT_SIGNED_CONTRACT_SIGNATORY, parties('rent'));

  const send = (kind: SignedKind) => (call: Call<Partial<SignatureRequest>>) => {
    need(call.user, rightOf[kind]);
    const { contractId, revision, customerInfos = [] } = call.body;
    // The form names the chosen parties by their codes, which are turned into numbers here.
    // Without `customerInfos` the choice is an empty list.
    const chosen = customerInfos.map(({ cusType }) => Number(cusType));
    sendContract(world, ownContract(call, contractId, kind), chosen, call.user, call.origin, Number(revision));
  };
  post(DEFAULT_API.POST_PREOWENED_ONLINE_SIGN_SEND, send('sale'));
  post(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, send('rent'));

  // Progress finds its contract through `contractNamed`, while the other handlers go through
  // `ownContract`.
  const progress = (kind: SignedKind) => (call: Call) => progressOf(contractNamed(call, call.id, kind));
  get(DEFAULT_API.GET_PREOWNED_SIGN_PROGRESS, progress('sale'));
  get(BFF_API.GET_RENT_CONTRACT_SIGN_PROGRESS, progress('rent'));

  const complete = (kind: SignedKind) => (call: Call) => completeSigning(world, ownContract(call, call.id, kind));
  get(DEFAULT_API.GET_CONFIRM_PREOWNED_ONLINE_COMPLETE, complete('sale'));
  get(BFF_API.CONFIRM_RENT_CONTRACT_SIGN_COMPLETE, complete('rent'));
};
