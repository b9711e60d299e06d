/*
 * Opens what a banner points to: a page of the app, a web page or a mini program, depending on its
 * link type. A banner without a link or with another type does nothing.
 */
import { AppLinkRouter, cityOfMiniProgram } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { path } from '@/core/api/path';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { isTrustedSource } from '@/core/trustedSource';
import type { BannerItem } from '@/services/homeService';

export function onPressBanner({ link, params, ...banner }: BannerItem) {
  if (!link) return;
  // Comes as text or number; a missing type becomes NaN and matches no branch.
  const linkType = Number(banner.linkType);
  if (linkType === 1) NavigationService.goPage(AppLinkRouter.isObject(params) ? params : {}, link);
  else if (linkType === 2) openWeb(link);
  else if (linkType === 3) openMiniProgram(link, params);
}

function openWeb(link: string) {
  // The name of a page, not an address, so it must be caught before the source check.
  if (link === 'LuckyCharm') {
    if (AppStorage.get('Authenticate')?.luckyCharmActivity) NavigationService.goPage({}, 'LuckyCharm');
  } else if (!isTrustedSource(link)) {
    return;
  } else if (link.includes('bill')) {
    if (AppStorage.get('Role') !== 'A') return;
    const user = { userId: AppStorage.get('Id'), region: AppStorage.get('region') };
    NavigationService.goPage({ title: '年度账单', url: path(link, user) }, 'AnnualBillWebView');
  } else {
    NavigationService.goPage({ url: link }, 'WebViewH5');
  }
}

function openMiniProgram(name: string, text: BannerItem['params']) {
  const params = AppLinkRouter.analysisJsonObj(typeof text === 'string' ? text : '');
  // Text that can't be parsed, such as "{", ends in the message.
  if (params) NavigationService.openUniApp(name, { params, extraPros: cityOfMiniProgram() });
  else surroundings.showMessage('该活动暂时无法打开');
}
