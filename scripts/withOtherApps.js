// An Android app learns only of those that it names whether they are there: WeChat, and whoever dials.
const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => ({ $: { 'android:name': name } });
const WECHAT = 'com.tencent.mm';
const others = {
  package: [named(WECHAT)],
  intent: [{ action: [named('android.intent.action.VIEW')], data: [{ $: { 'android:scheme': 'tel' } }] }],
};
const isOurs = ({ package: apps = [] }) => apps.some(({ $ }) => $['android:name'] === WECHAT);

module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    manifest.queries = [...(manifest.queries ?? []).filter((queries) => !isOurs(queries)), others];
    return android;
  });
