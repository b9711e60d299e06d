import { AppStorage } from './AppStorage';
import { setPointParams } from './analytics';
import { path } from './api/path';
import { config } from './config';
import { events } from './events';
import { NavigationService } from './NavigationService';
import { surroundings } from './surroundings';

/** An application as the server configures it for the user: what a tap on its icon opens. */
export interface LinkItem {
  /** The label, and what the user's pinned applications are remembered by. */
  appName: string;
  /** A route name, a web address or a mini-program's name, by `linkType`. */
  path?: string;
  /** JSON text of an object. */
  params?: string;
  /** 1 a screen of the app, 2 a web page, 3 a mini-program. */
  linkType: number | string;
  /** Reported on every tap. */
  buriedPoint?: string;
  /** Of the icon: a picture's address, or the name of one that the app draws itself. */
  oneLevelIcon?: string;
  twoLevelIcon?: string;
  appType?: number | string;
}

type Params = Record<string, unknown>;

/** The city as the mini-programs want it. */
export function cityOfMiniProgram() {
  const cityCode = AppStorage.get('regionCode') ?? 320500;
  return { cityCode, cityData: { cityCode } };
}

/** Turns the links that the server hands out into navigation. */
export const AppLinkRouter = {
  isObject: (value: unknown): value is Params => Object.prototype.toString.call(value) === '[object Object]',

  /** Blank text and JSON that is no object count as an empty one; text that is no JSON gives nothing. */
  analysisJsonObj(text = ''): Params | undefined {
    if (!text.trim()) return {};
    try {
      const value: unknown = JSON.parse(text);
      return AppLinkRouter.isObject(value) ? value : {};
    } catch {
      return undefined;
    }
  },

  goPage(item: LinkItem) {
    const params = AppLinkRouter.analysisJsonObj(item.params);
    if (!params) {
      surroundings.showMessage('该应用配置有误，请联系管理员');
      return;
    }
    if (item.buriedPoint) setPointParams({ action: item.buriedPoint });
    const linkType = Number(item.linkType);
    if (linkType === 1) AppLinkRouter.openPage(item);
    else if (linkType === 2) AppLinkRouter.openHtml5(item);
    else if (linkType === 3) AppLinkRouter.openUniApp(item.path ?? '', params);
  },

  openPage({ appName, path: name, params }: LinkItem) {
    const { isNavigation, ...rest } = AppLinkRouter.analysisJsonObj(params) ?? {};
    if (isNavigation) {
      const tabIndex = Number(rest.tabIndex) || 0;
      events.emit('moreButtonSwitch', { page: name, params: { tabIndex } });
      if (name === 'HousePage') events.emit('switchHouseTab', { tabIndex });
    } else if (appName === '新房报备') {
      NavigationService.goPage(AppStorage.get('Role') === 'QD' ? { isOperating: false } : {}, 'ReportTab');
    } else if (name) {
      NavigationService.goPage(rest, name);
    }
  },

  openHtml5({ appName, path: address }: LinkItem) {
    const domain = config.getDomain();
    if (appName === '年度账单') {
      const user = { userId: AppStorage.get('Id'), region: AppStorage.get('region') };
      NavigationService.goPage(
        { url: path(`${config.staticHost}/yearbill/web-mobile/index.html`, user) },
        'PQNWebView',
      );
    } else if (appName === '房贷计算') {
      NavigationService.goPage({ title: '房贷计算器', url: domain?.calculator }, 'WebViewH5');
    } else if (address) {
      NavigationService.goPage({ url: address, title: appName }, 'WebViewH5');
    }
  },

  openUniApp(name: string, params: Params) {
    if (name === 'oa-mini') {
      NavigationService.openUniApp(name, { params, extraPros: { userId: AppStorage.get('publicId') } });
    } else if (name === 'quotation-mini') {
      NavigationService.openUniApp(name, { params, extraPros: cityOfMiniProgram() });
    } else if (name === 'tools-mini') {
      const brokerId = AppStorage.get('Id');
      NavigationService.openUniApp(name, { params: { path: path('pages/questionnaire/questionnaire', { brokerId }) } });
    } else {
      NavigationService.openUniApp(name, { params });
    }
  },
};
