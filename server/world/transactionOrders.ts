// The transfer of a sold house: one order for every signed sale, from its signature on; `core/warrantSteps` numbers its steps.
// The transfer (9) and the closing (99) are steps of the contract. `stateOfOrder` tells whether it is led on, final or closed.

import { WARRANT_STEP } from '@/core/warrantSteps';
import { type Contract, hasFailed, timeOfStep } from './contracts';
import { hasRole } from './organization';
import type { Account } from './people';
import { tell } from './tell';
import type { World } from './world';

/** What the parties must bring for a step. */
export interface StepMaterial {
  buyer: string;
  seller: string;
}

/** The transfer of a sold house. House, parties, prices and fee are those of its contract. */
export interface TransactionOrder {
  id: string;
  /** What people quote, such as JY2026120417. */
  number: string;
  contract: Contract;
  hasLoan: boolean;
  officer?: Account;
  /** Of the house, in cents; 0 before anybody has appraised it. */
  appraisal: number;
  /** When each step was done; the transfer and the closing are steps of the contract. */
  doneAt: Map<number, number>;
  materials: Map<number, StepMaterial>;
}

const { transfer, closing } = WARRANT_STEP;

const ROAD = [1, 2, 3, 4, 5, 6, 7, 8, transfer, 10, 11, closing];
const OF_LOANS = [6, 7, 8];

export const roadOf = ({ hasLoan }: Pick<TransactionOrder, 'hasLoan'>) =>
  hasLoan ? ROAD : ROAD.filter((step) => !OF_LOANS.includes(step));

export function timeOfOrderStep({ contract, doneAt }: TransactionOrder, step: number) {
  if (step === transfer) return timeOfStep(contract, 'transferred');
  if (step === closing) return timeOfStep(contract, 'completed');
  return doneAt.get(step);
}

const isDone = (order: TransactionOrder) => (step: number) => timeOfOrderStep(order, step) !== undefined;

/** Those done and the one that waits; a closed order has none that waits. */
export function stepsSoFar(order: TransactionOrder) {
  const road = roadOf(order);
  const waiting = road.findIndex((step) => !isDone(order)(step));
  return waiting < 0 ? road : road.slice(0, waiting + 1);
}

/** 99 once it is closed, 0 before the first. */
export const lastStepDone = (order: TransactionOrder) => stepsSoFar(order).filter(isDone(order)).at(-1) ?? 0;

/** `closed` when its contract has come to nothing. */
export function stateOfOrder(order: TransactionOrder) {
  if (hasFailed(order.contract)) return 'closed';
  return lastStepDone(order) === closing ? 'final' : 'inProgress';
}

/** Every signed sale has one, from its signature on. */
export class TransactionOrders {
  private readonly orderOf = new Map<Contract, TransactionOrder>();

  constructor(private readonly world: World) {}

  get all() {
    return this.world.contracts
      .filter((contract) => contract.kind === 'sale' && timeOfStep(contract, 'signed') !== undefined)
      .map((contract) => this.of(contract));
  }

  get officers() {
    return this.world.staff.filter((person) => hasRole(person, 'QZ'));
  }

  /** A sale has been signed: its order waits for an officer, whom one of them names. */
  begin(contract: Contract) {
    const { house, number } = contract;
    const content = `合同${number}（房源${house.code}）已签约，请为交易单${this.of(contract).number}分派权证专员，入口：权证。`;
    tell(this.world, this.officers, '签约', { title: '权证单待分派', content, house });
  }

  /** What an officer has led on waits for another one when he leaves. */
  giveBackFrom(officer: Account) {
    const open = this.all.filter((order) => order.officer === officer && stateOfOrder(order) === 'inProgress');
    if (!open.length) return;
    for (const order of open) order.officer = undefined;
    const content = `${officer.name}已离职，${open.length}个交易单待重新分派权证专员，入口：权证。`;
    tell(this.world, this.officers, '签约', { title: '权证专员离职', content });
  }

  private of(contract: Contract) {
    const order = this.orderOf.get(contract) ?? createOrder(contract);
    this.orderOf.set(contract, order);
    return order;
  }
}

const createOrder = (contract: Contract): TransactionOrder => ({
  id: `8${contract.id}`,
  number: `JY${contract.number.slice(2)}`,
  contract,
  hasLoan: Number(contract.house.id) % 3 > 0,
  appraisal: 0,
  doneAt: new Map(),
  materials: new Map(),
});
