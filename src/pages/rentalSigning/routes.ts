import type { Routes } from '@/core/routes';

export const rentalSigningRoutes = {
  PreOwnedOnlineSignContractPreviewPdf: () =>
    import('./PreOwnedOnlineSignContractPreviewPdf/PreOwnedOnlineSignContractPreviewPdf'),
  RentOnlineSignContractPreviewPdf: () => import('./RentOnlineSignContractPreviewPdf/RentOnlineSignContractPreviewPdf'),
  SelectPreOwnedOnlineSignContractSignatory: () =>
    import('./SelectPreOwnedOnlineSignContractSignatory/SelectPreOwnedOnlineSignContractSignatory'),
  SelectRentOnlineSignContractSignatory: () =>
    import('./SelectRentOnlineSignContractSignatory/SelectRentOnlineSignContractSignatory'),
} satisfies Routes;
