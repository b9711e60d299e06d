// Writes, for the local platform of this machine, settings.json (the keys and addresses of a build)
// and settings.platform.json (what only the platform knows).
import { generateKeyPairSync, randomBytes } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const APP_FILE = new URL('../settings.json', import.meta.url);
const PLATFORM_FILE = new URL('../settings.platform.json', import.meta.url);
const secret = (bytes) => randomBytes(bytes).toString('hex');

const region = {
  API: '/gateway',
  BFF_API: '/aggregation',
  commonApi: '/configuration',
  C_API: '/consumer',
  imDomain: '/im',
  mqttDomian: '/mqtt',
  IMG: '/img/',
  IMG_WATERMARK: '/watermark',
  H5_C: '/h5',
  SHARE_NOTICE_INFO: '/h5/notice',
  calculator: '/h5/calculator',
};

/** A file that an older version made gets what it lacks; one of somebody else's making stays as it is. */
function ensure(file, make) {
  const made = make();
  const held = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { madeFor: made.madeFor };
  if (held.madeFor !== made.madeFor || Object.keys(made).every((name) => name in held)) return held;
  const settings = { ...made, ...held };
  writeFileSync(file, `${JSON.stringify(settings, null, 2)}\n`, { mode: 0o600 });
  return settings;
}

export function appSettings() {
  const { privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 1024,
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
    publicKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });
  return {
    madeFor: 'the local platform of this machine',
    APP_ENV: 'test',
    origin: 'http://127.0.0.1:8080',
    regions: { sz: region, wx: region },
    commonDomain: '/common',
    // A path stands for the host that it belongs to.
    PLATFORM_HOSTS: ['/'],
    scanLogin: '/common/oauth/code/scan',
    staticHost: '/h5',
    chatRobot: { domain: '/chat-robot', token: secret(16), testToken: secret(16) },
    mapStyle: '/gateway/map/style',
    MapKey: { ios: secret(8), android: secret(8) },
    noticeThumbnail: '/img/banner-2?x-oss-process=style/xsmall',
    tourCover: '/img/room-1-0',
    houseThumbnail: '/img/banner-1?x-oss-process=style/xsmall',
    ownerGuide: '/img/ownerGuide',
    networkLogo: '/img/logo-0',
    miniPrograms: { main: `gh_${secret(6)}`, webShop: `gh_${secret(6)}` },
    downloadPage: '/h5/release',
    servicePhone: '4000000320',
    feeCompany: '苏州朴邻房产经纪有限公司',
    operator: '苏州朴邻房产经纪有限公司',
    LOGIN_KEY: secret(4),
    SIGN_KEY: { PRIVATEKEY: privateKey },
  };
}

export const ensureLocalSettings = () => ({
  ...ensure(APP_FILE, appSettings),
  ...ensure(PLATFORM_FILE, () => ({ sessionKey: secret(32) })),
});

if (process.argv[1] && import.meta.url.endsWith(process.argv[1].split('/').pop())) ensureLocalSettings();
