/*
 * Lists the devices of the signed-in user from the registrations recorded in the world. Those of
 * the user are put in reverse order of recording, turned into rows and cut down to one row per
 * device id.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { SignedInDevice } from '@/services/deviceService';
import type { Area } from '../area';
import { textEntered } from '../entered';
import type { World } from '../world/world';

interface Registration {
  userId: string;
  at: number;
  deviceInfo?: Partial<
    Record<'userRandomSign' | 'manufactor' | 'brand' | 'model' | 'systemName' | 'systemVersion', string>
  >;
}

const registrations = ({ sinks }: World) => sinks.devices as Registration[];

function deviceOf({ deviceInfo = {}, at }: Registration): SignedInDevice {
  const { userRandomSign, manufactor, brand, model, systemName, systemVersion } = deviceInfo;
  return {
    uniqueId: textEntered(userRandomSign),
    name: [brand || manufactor, model].filter(Boolean).join(' '),
    system: systemName === 'Web' ? '浏览器' : [systemName, systemVersion].filter(Boolean).join(' '),
    seenAt: dayjs(at).format('YYYY-MM-DD HH:mm'),
  };
}

/** Every phone that has registered for an account, the newest first. */
export const devicesArea: Area = ({ get, world }) => {
  get(DEFAULT_API.GET_DEVICE_LIST, ({ user }) => {
    // The filter returns a new array, so reversing it leaves the recorded order untouched.
    const newest = registrations(world)
      .filter(({ userId }) => userId === user.id)
      .reverse()
      .map(deviceOf);
    // Keeps the first row of each id, which is the latest: from A, B, A the second A goes, as
    // findIndex answers 0 for it.
    return newest.filter(({ uniqueId }, index) => newest.findIndex((one) => one.uniqueId === uniqueId) === index);
  });
};
