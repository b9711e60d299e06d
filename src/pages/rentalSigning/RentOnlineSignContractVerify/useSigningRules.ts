/*
 * Loads what the city's configuration says about signing rentals and turns it into plain values
 * for screens, and separately loads the contract templates of the stored region code. Both hooks
 * hand back the state of useLoad, so callers deal with waiting and failure themselves.
 */
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { baseApi } from '@/services/baseService';
import { systemApi } from '@/services/systemService';
import type { ContractMode } from '../parts/rentDraft';

interface Mode {
  key: ContractMode;
  name: string;
}

const customMade: Mode = { key: 1, name: '定制合同模式' };
const simple: Mode = { key: 2, name: '简约合同模式' };

async function loadRules() {
  // Without a stored region the configuration of 'sz' is asked for.
  const config = await systemApi.getUserConfigList(AppStorage.get('region') ?? 'sz');
  const { configHouseInformationDto, configRentContractSimpleModeDto, configContractSignModeDto } = config ?? {};
  // A section left undefined keeps mode 1; one that is there but not available gives mode 2.
  const needsAgent = configContractSignModeDto !== undefined && !configContractSignModeDto.available;
  return {
    isVerification: Boolean(configHouseInformationDto?.rentAvailable),
    contractMode: configRentContractSimpleModeDto?.available ? [customMade, simple] : [customMade],
    contractSignMode: needsAgent ? (2 as const) : (1 as const),
  };
}

export type SigningRules = Awaited<ReturnType<typeof loadRules>>;

/** How rentals are signed in the user's city. */
export const useSigningRules = () => useLoad(loadRules, []);

/** What they are written on there. */
export const useContractTemplates = () =>
  useLoad(async () => {
    const templates = await baseApi.getSystemEnum({ type: 'contractTemplate' });
    // A region code without templates yields an empty list, not undefined.
    return templates?.[AppStorage.get('regionCode') ?? ''] ?? [];
  }, []);
