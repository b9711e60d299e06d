/*
 * Checks that the people shown for a house agree with its papers, and that a house from the data
 * bank can be claimed just once. Both tests ask through the areas' own handlers and share one
 * world. The second changes that world by claiming a house, so a test added after it starts from
 * the changed state.
 */
import { DEFAULT_API } from '@/core/api';
import type { HouseCertificateData } from '@/services/entrustRecords';
import type { HouseRoleData } from '@/services/houseRecords';
import { answersOf } from '../answersOf';
import { takePost } from '../world/people';
import { World } from '../world/world';
import { dataBankArea } from './dataBank';
import { certificatesOf } from './housePaperRows';
import { housePeopleArea } from './housePeople';

const world = new World();
const [luyuan, colleague] = ['luyuan', 'jiangxin'].map((name) => world.account(name)!);
const answer = answersOf(world, housePeopleArea, dataBankArea);
const ask = <T>(path: string, { ids = [] as string[], body = {}, user = luyuan }) =>
  answer<T>(path, { user, ids, body });

test('whoever holds a paper plays its part, and the other way round', () => {
  const parts = { keyOwner: 'keyDelegate', delegater: 'delegate', vipDelegater: 'vipDelegate' } as const;
  for (const house of world.housesOf('trade', 'sz').slice(0, 400)) {
    const people = ask<HouseRoleData>(DEFAULT_API.HOUSE_PERSONS, { ids: ['trade', house.id] });
    const papers: HouseCertificateData = certificatesOf(house, { world, user: takePost(luyuan), origin: '' });
    for (const [part, paper] of Object.entries(parts)) {
      // A paper gives its delegateUserId the part when the status is 0 or the result is 1. In
      // other cases, and without a paper, the part has to be empty.
      const { examinationStatus, examinationResult, delegateUserId } = papers[paper] ?? {};
      const counts = examinationStatus === 0 || examinationResult === 1;
      // House and part stand on both sides only so that a failed comparison tells which house and
      // part it was.
      expect([house.id, part, people[part as keyof typeof parts]?.userId]).toEqual([
        house.id,
        part,
        counts ? delegateUserId : undefined,
      ]);
    }
  }
});

test('a house of the data bank is claimed once, and is then on the market with a proof to give', () => {
  const house = world.dataBank.find(({ kind }) => kind === 'trade')!;
  const claim = (user: typeof luyuan) => ask(DEFAULT_API.DATAPLATE_DDETAIL_KNOW, { body: { houseId: house.id }, user });
  claim(luyuan);
  expect(world.dataBank).not.toContain(house);
  expect(house).toMatchObject({ status: 0, roles: { maintainer: luyuan.id } });
  expect(house.proofEndsAt).toBeGreaterThan(Date.now());
  // The second claim must fail without side effects, which is why the maintainer is looked at
  // again afterwards.
  expect(() => claim(colleague)).toThrow('该房源已被认领');
  expect(house.roles.maintainer).toBe(luyuan.id);
});
