/*
 * Maps each screen's name to an import that runs only when its function is called.
 */
import type { Routes } from '@/core/routes';

export const webShopRoutes = {
  AddHouse: () => import('./AddHouse/AddHouse'),
  BusinessCardShare: () => import('./BusinessCardShare/BusinessCardShare'),
  OnlineShop: () => import('./OnlineShop/OnlineShop'),
  ShopQRcode: () => import('./ShopQRcode/ShopQRcode'),
  VisitorDetail: () => import('./VisitorDetail/VisitorDetail'),
} satisfies Routes;
