/** What the network has set up by key; a key that is not here counts as an empty record. */
export const configuration: Record<string, object | undefined> = {
  app_user_info: { phone: false, name: false, certificate: true, avatar: true, available: true },
  house_show_address: { available: true },
  third_platform_select: {
    configThirdPlatformSelectList: [
      { code: 1, name: '安居通', logo: 'portal-1', open: true },
      { code: 2, name: '房讯网', logo: 'portal-2', open: true },
      { code: 3, name: '同城好房', logo: 'portal-3', open: false },
    ],
  },
  certificate_other_role_upload_certificate: { otherRoleUploadCertificateTime: 90 },
  certificate_delegate_type: { available: true },
};
