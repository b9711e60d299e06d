import type { Routes } from '@/core/routes';

export const postersRoutes = {
  HouseShareText: () => import('./HouseShareText/HouseShareText'),
  HousePoster: () => import('./HousePoster/HousePoster'),
  NewHousePoster: () => import('./NewHousePoster/NewHousePoster'),
  AddPosterPushHouse: () => import('./AddPosterPushHouse/AddPosterPushHouse'),
  SharePosterPush: () => import('./SharePosterPush/SharePosterPush'),
  CreatePosters: () => import('./CreatePosters/CreatePosters'),
} satisfies Routes;
