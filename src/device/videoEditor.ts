import { NativeModules } from 'react-native';

interface VideoEditor {
  /** Hands a house over by its share id; settles once the app has it. */
  publish(house: { shareId: string }): Promise<unknown>;
}

const installed = NativeModules.ZoziManager as VideoEditor | undefined;

/** The companion app that makes films of houses. */
export const videoEditor: VideoEditor = {
  async publish(house) {
    if (!installed) throw { errorMsg: '请先安装视频剪辑应用' };
    return installed.publish(house);
  },
};
