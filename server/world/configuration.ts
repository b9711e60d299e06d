import type { Configurations } from '@/services/baseService';
import type { UserConfig } from '@/services/systemService';

export const portals = [
  { code: 1, name: '安居通', open: true },
  { code: 2, name: '房讯网', open: true },
  { code: 3, name: '同城好房', open: false },
];

/** What the network has set up by key; pictures need the address the platform is reached at. */
export const configuration: { [Key in keyof Configurations]: (origin: string) => Configurations[Key] } = {
  app_user_info: () => ({ phone: false, name: false, certificate: true, avatar: true, available: true }),
  house_show_address: () => ({ available: true }),
  third_platform_select: (origin) => ({
    configThirdPlatformSelectList: portals.map((portal) => ({
      ...portal,
      logo: `${origin}/img/portal-${portal.code}`,
    })),
  }),
  certificate_other_role_upload_certificate: () => ({ otherRoleUploadCertificateTime: 90 }),
  certificate_delegate_type: () => ({ available: true }),
  new_house_picture_download: () => ({ available: true, maxDownloadNum: 20, isWatermark: true }),
};

/** How a city works. */
export const cityConfiguration = (region: string): UserConfig => {
  const isLarge = region !== 'wx';
  return {
    configHouseInformationDto: { rentAvailable: isLarge },
    configRentContractSimpleModeDto: { available: isLarge },
    configContractSignModeDto: { available: isLarge },
    configWarrantAllocationDto: { available: true },
  };
};

/** In mode 2 a rental is drafted for an agent who signs it. */
export const signModeOf = (region: string) =>
  cityConfiguration(region).configContractSignModeDto?.available === false ? 2 : 1;
