/*
 * Checks the screens that deal with photos, pictures, embedded web pages and video, using a
 * simulated camera. collectPhotos opens the upload screen from inside the page with a callback
 * that keeps the result on window, and handedPhotos reads it back, so a test can tell whether
 * anything was handed over. The other tests open their screens through openScreen and look at the
 * video element, the download or the iframe. Waits for a file chooser, a response or a download
 * are started before the action that sets them off.
 */
import type { Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

// The flags make Chromium deliver a synthetic video stream and answer the camera prompt itself, so
// no hardware is needed. launchOptions belongs to the whole worker and has to stay at the top
// level; Playwright does not accept it inside a describe group.
test.use({
  permissions: ['camera'],
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const LOGO = 'src/images/logo.png';

/**
 * app is what the page itself puts on window; handed is added by collectPhotos and stays unset
 * until the callback runs.
 */
type Opener = Window & {
  app: { NavigationService: { navigation?: object; goPage(params: object, name: string): void } };
  handed?: object[];
};

/** Opens the photo screen as a form does, which waits for the photos. */
async function collectPhotos(page: Page, params: object) {
  // goPage can do nothing useful before the navigation object is there, which is some time after
  // the page has loaded.
  await page.waitForFunction(() => (window as unknown as Opener).app?.NavigationService.navigation);
  // The argument is serialised on its way into the browser and cannot carry a function. That is
  // why goBack is made inside the page and joined to the given parameters there.
  await page.evaluate((given) => {
    const opener = window as unknown as Opener;
    const goBack = (photos: object[]) => {
      opener.handed = photos;
    };
    opener.app.NavigationService.goPage({ ...given, goBack }, 'CommonUploadImage');
  }, params);
  // readyState 4 means the video has enough data to play, so a photo can be taken at once.
  await expect(page.locator('video')).toHaveJSProperty('readyState', 4);
}

const handedPhotos = (page: Page) => page.evaluate(() => (window as unknown as Opener).handed);

test('photos from camera and album are uploaded in order and handed to the form, a failed batch can be sent again', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await collectPhotos(page, { pageTitle: '上传照片', maxLength: 3 });

  await button(page, '拍照').click();
  await expect(button(page, '确定(1/3)')).toBeVisible();
  // The promise has to exist before the click, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  // One photo from the camera and three files make four, one more than maxLength. The button shows
  // 4/3 and can still be pressed, but answers with the limit; deleting the fourth leads to 3/3.
  await (await chooser).setFiles([LOGO, LOGO, LOGO]);
  await button(page, '确定(4/3)').click();
  await expect(page.getByText('最多上传3张图片')).toBeVisible();
  await button(page, '删除第4张').click();

  // One refused upload fails the batch. The photos stay on the screen for another try and the form
  // gets nothing.
  await platform.fault({ path: '/file/upload', how: 'refuse' });
  await button(page, '确定(3/3)').click();
  await expect(page.getByText('上传失败')).toBeVisible();
  expect(await handedPhotos(page)).toBeUndefined();

  await button(page, '确定(3/3)').click();
  await expect(page.getByText('上传成功')).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
  const photos = (await handedPhotos(page)) as { id: string; httpPath: string; width: number }[];
  // The camera's photo is 1920 wide and must come first. The two others come from the same file
  // and so share one width.
  expect(photos.map(({ width }) => width)).toEqual([1920, photos[1].width, photos[1].width]);
  expect((await page.request.get(photos[0].httpPath)).ok()).toBe(true);
});

test('leaving while photos are uploaded hands nothing over and closes nothing else', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  // This screen lies beneath the upload screen. If the late answer closed one screen too many, its
  // text would be gone at the end.
  await openScreen(page, 'PqUIMain');
  await expect(page.getByText('相册选择器')).toBeVisible();
  await collectPhotos(page, { maxLength: 1 });
  await button(page, '拍照').click();

  // The delay leaves time to go back while the upload is still under way.
  await platform.fault({ path: '/file/upload', how: 'delay', ms: 1500 });
  const uploaded = page.waitForResponse(/file\/upload/);
  await button(page, '确定(1/1)').click();
  await expect(page.getByText('上传第1张')).toBeVisible();
  await page.goBack();
  // The checks have to follow the late answer; before it they would prove nothing.
  await uploaded;
  await expect(page.getByText('上传第1张')).toHaveCount(0);
  await expect(page.getByText('相册选择器')).toBeVisible();
  expect(await handedPhotos(page)).toBeUndefined();
});

test.describe('in a browser that refuses the camera', () => {
  // This list replaces the one for the whole file, so the camera is not granted here.
  test.use({ permissions: ['geolocation'] });

  test('the album still gives photos', async ({ openAs }) => {
    const page = await openAs('luyuan');
    await openScreen(page, 'CommonUploadImage', { maxLength: 1 });
    await expect(page.getByText('未打开相机权限')).toBeVisible();
    const chooser = page.waitForEvent('filechooser');
    await button(page, '相册').click();
    await (await chooser).setFiles([LOGO]);
    await expect(button(page, '确定(1/1)')).toBeVisible();
  });
});

test('the picture in sight is the one that is saved', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PqUIMain');
  await page.getByText('旧图片预览组件').click();
  await expect(page.getByText('1/6')).toBeVisible();
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const middle = { x: width / 2, y: height / 2 };
  // The first picture must have loaded before the drag begins.
  await page.waitForFunction(() =>
    Array.from(document.images).some(({ src, complete }) => /room-1$/.test(src) && complete),
  );

  // More than half the width: a shorter way turns the page only when it is quick.
  await page.mouse.move(middle.x + 150, middle.y);
  await page.mouse.down();
  // The way is 300 pixels, from 150 right of the middle to 150 left of it, which is over half of a
  // viewport narrower than 600.
  await page.mouse.move(middle.x - 150, middle.y, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByText('2/6')).toBeVisible();

  // The pointer still rests on the picture where the drag ended. Holding it there without moving
  // is a long press, and the menu has to appear before the release.
  await page.mouse.down();
  await expect(page.getByText('保存图片到相册')).toBeVisible();
  await page.mouse.up();
  const download = page.waitForEvent('download');
  await page.getByText('保存图片到相册').click();
  // The file name must be that of the second picture; the first one was loaded from room-1.
  expect((await download).suggestedFilename()).toBe('room-7.jpg');
  await expect(page.getByText('保存成功')).toBeVisible();
});

test('a web page may ask for a screen of the app, and gets nothing else', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const message = JSON.stringify({ routeName: 'PqAction', para: { title: '活动', actionType: 'Toast' } });
  // The address is answered by the test itself, so no network is needed. The message is already
  // JSON and is stringified once more to become a string literal in the script; its double quotes
  // fit into the single-quoted onclick attribute.
  await page.route('https://activity.example/**', (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<button onclick='parent.postMessage(${JSON.stringify(message)}, "*")'>看房源</button>`,
    }),
  );
  await openScreen(page, 'WebViewH5', { url: 'https://activity.example/spring?from=app', title: '春季活动' });
  await expect(page.getByText('春季活动')).toBeVisible();

  // A window that is not the page shown is not listened to.
  await page.evaluate((text) => postMessage(text, '*'), message);
  await page.frameLocator('iframe').getByText('看房源').click();
  await expect(page.getByText('Dialog.alert')).toBeVisible();
  await expect(page.getByText('Toast.show')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText('活动', { exact: true })).toBeVisible();

  // A script address must be turned down, and the unchanged title shows that it did not run
  // either.
  await openScreen(page, 'WebViewH5', { url: 'javascript:document.title="taken"' });
  await expect(page.getByText('这个网页无法打开')).toBeVisible();
  await expect(page).not.toHaveTitle('taken');
});

test('the packaged web app knows the session but not the storage, and can ask for a new sign-in', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'LocalWebApp');
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText('已登录')).toBeVisible();
  await expect(frame.getByText('320500')).toBeVisible();
  // Reading localStorage throws in a frame that is denied storage, so "closed" stands for the
  // throw, while a number would mean that the frame can reach it.
  const storage = await frame.locator('body').evaluate(() => {
    try {
      return localStorage.length;
    } catch {
      return 'closed';
    }
  });
  expect(storage).toBe('closed');
  await frame.getByRole('button', { name: '重新登录' }).click();
  await expect(page.getByPlaceholder('请输入登录账号')).toBeVisible();
});

test('a video plays over the whole screen until it is left', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  // The button must be seen before the video opens, or its absence during playback would say
  // nothing.
  await expect(button(page, '联系客服')).toBeVisible();
  const video = { url: `${platform.origin}/img/video-1`, thumb: `${platform.origin}/img/room-21` };
  await openScreen(page, 'VideoWatch', { video });
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
  await expect(button(page, '联系客服')).toHaveCount(0);

  await button(page, '暂停').click();
  await expect(page.locator('video')).toHaveJSProperty('paused', true);
  await button(page, '播放').click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);

  await button(page, '返回').click();
  await expect(page.locator('video')).toHaveCount(0);
  await expect(button(page, '联系客服')).toBeVisible();
});
