import { pendingRequests } from '@/core/http/PendingRequests';
import { accountService } from '@/services/accountService';
import { baseApi } from '@/services/baseService';
import { type EstateUnit, estateApi } from '@/services/estateService';

export interface BuildingChoice {
  id: string;
  name: string;
  /** Its units; none until they have been loaded. */
  children: EstateUnit[];
}

export interface Choices {
  /** The user's own. */
  brandId?: string | null;
  /** For those who may see the figures of any brand. */
  firstBrand?: { id: string; name: string };
  blockData: BuildingChoice[];
}

export const loadUnits = async (blockId: string) => (await estateApi.searchEstateBlockDoor(blockId, true)) ?? [];

/** What a chart can be asked for. The units of a building come when it is chosen, but for the first. */
export async function loadChoices(estateId: string): Promise<Choices> {
  const step = pendingRequests.steps();
  const brands = await baseApi
    .getBrandListPage(undefined, { isValid: true, size: 20, name: '' })
    .catch(() => undefined);
  const { brandId } = (await step(() => accountService.getUserInfo())) ?? {};
  const buildings = (await step(() => estateApi.getEstateBlock(estateId, true))) ?? [];
  const blockData = buildings.map(({ id, index }): BuildingChoice => ({ id, name: index, children: [] }));
  const [first] = blockData;
  if (first) first.children = await step(() => loadUnits(first.id));
  return { brandId, firstBrand: brands?.data?.[0], blockData };
}
