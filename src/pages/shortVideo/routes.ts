/*
 * Maps the screen names of the short video pages to functions that import them. A page's module is
 * loaded when its function is called, not when this map is read.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names that `NavigationService.goPage` is given, such as 'ReleaseSheet' or
 * 'VideoStatisticsData', so renaming one means changing its callers too. `satisfies` checks the
 * map against `Routes` and still keeps the exact keys in its type.
 */
export const shortVideoRoutes = {
  HouseShortVideo: () => import('./HouseShortVideo/HouseShortVideo'),
  ShortVideo: () => import('./ShortVideo/ShortVideo'),
  ShortVideoListPlayer: () => import('./ShortVideoListPlayer/ShortVideoListPlayer'),
  ShortVideoSearch: () => import('./ShortVideoSearch/ShortVideoSearch'),
  ShortVideoSearchResult: () => import('./ShortVideoSearchResult/ShortVideoSearchResult'),
  ContrabandDetection: () => import('./ContrabandDetection/ContrabandDetection'),
  DyOrKsVideoList: () => import('./DyOrKsVideoList/DyOrKsVideoList'),
  MaterialLibrary: () => import('./MaterialLibrary/MaterialLibrary'),
  MaterialLibraryDetail: () => import('./MaterialLibraryDetail/MaterialLibraryDetail'),
  MyAccountInfo: () => import('./MyAccountInfo/MyAccountInfo'),
  MyAgentSearch: () => import('./MyAgentSearch/MyAgentSearch'),
  MyAgentVideoData: () => import('./MyAgentVideoData/MyAgentVideoData'),
  MyDrafts: () => import('./MyDrafts/MyDrafts'),
  MyWorks: () => import('./MyWorks/MyWorks'),
  ReleaseSheet: () => import('./ReleaseSheet/ReleaseSheet'),
  SelectLocation: () => import('./SelectLocation/SelectLocation'),
  UnderRelease: () => import('./UnderRelease/UnderRelease'),
  VideoStatisticsData: () => import('./VideoStatisticsData/VideoStatisticsData'),
  VideoCopyExtraction: () => import('./VideoCopyExtraction/VideoCopyExtraction'),
} satisfies Routes;
