/*
 * Maps the screen names of rental signing to functions that import their modules, so that a screen
 * is asked for when its function is called and not when this map is loaded. `satisfies` checks the
 * map against Routes and still keeps the inferred type of the entries.
 */
import type { Routes } from '@/core/routes';

/**
 * The paths are written out as literals because the bundler has to find them at build time; a path
 * put together from the key could not be resolved.
 */
export const rentalSigningRoutes = {
  EditRentOnlineSignContractCustomerInfo: () =>
    import('./EditRentOnlineSignContractCustomerInfo/EditRentOnlineSignContractCustomerInfo'),
  EditRentOnlineSignContractLeaseInfo: () =>
    import('./EditRentOnlineSignContractLeaseInfo/EditRentOnlineSignContractLeaseInfo'),
  PreOwnedOnlineSignContractPreviewPdf: () =>
    import('./PreOwnedOnlineSignContractPreviewPdf/PreOwnedOnlineSignContractPreviewPdf'),
  RentNotSignedContractList: () => import('./RentNotSignedContractList/RentNotSignedContractList'),
  RentOnlineSignContractPreviewPdf: () => import('./RentOnlineSignContractPreviewPdf/RentOnlineSignContractPreviewPdf'),
  RentOnlineSignContractVerify: () => import('./RentOnlineSignContractVerify/RentOnlineSignContractVerify'),
  SelectExpenseBearingItems: () => import('./SelectExpenseBearingItems/SelectExpenseBearingItems'),
  SelectPreOwnedOnlineSignContractSignatory: () =>
    import('./SelectPreOwnedOnlineSignContractSignatory/SelectPreOwnedOnlineSignContractSignatory'),
  SelectRentOnlineSignContractSignatory: () =>
    import('./SelectRentOnlineSignContractSignatory/SelectRentOnlineSignContractSignatory'),
  SelectRentSignAgent: () => import('./SelectRentSignAgent/SelectRentSignAgent'),
  SelectTouristSource: () => import('./SelectTouristSource/SelectTouristSource'),
} satisfies Routes;
