/*
 * Drives the creation tab through publishing a film, keeping a draft and binding accounts. Picking
 * a film starts its upload at once, so holdUploads has to set its route, and a test has to plant
 * an upload fault, before pickFilm runs. While the upload is held, the tests press publish or save
 * and look at what the sheet says; calling the returned function lets the action finish by itself.
 * Other faults are planted right before the click whose request they are to hit.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

/**
 * Playwright applies exact to strings only; with a regular expression the anchors alone decide how
 * much of the name must match.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const title = (page: Page) => page.getByRole('textbox', { name: '标题' });

/** Picks a film on the page of the tab, which opens the sheet that publishes it. */
async function pickFilm(page: Page) {
  // The wait begins before the click, because a chooser that opens earlier than the listener would
  // be missed.
  const choosing = page.waitForEvent('filechooser');
  await button(page, '一键成片').click();
  await (await choosing).setFiles('server/pictures/clips/1.mp4');
  await expect(title(page)).toBeVisible();
}

/** No film reaches the cloud before the returned function is called. */
async function holdUploads(page: Page) {
  // The executor of the promise runs synchronously, so release already is the resolver when the
  // function returns; the empty function just gives the variable a value until then.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The route stays for the rest of the test. After the release the promise is settled, so later
  // uploads pass without waiting.
  await page.route(`**${DEFAULT_API.CLOUD_VIDEO_UPLOAD}`, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

async function choosePlace(page: Page, keyword: string) {
  // The name of this button changes with the choice, from 位置 to 位置，湖滨 and so on, which is why it
  // is matched by its beginning here and used as proof below.
  await button(page, /^位置/).click();
  const search = page.getByPlaceholder('请输入关键词搜索');
  await search.fill(keyword);
  await search.press('Enter');
  await button(page, new RegExp(`^${keyword}`))
    .first()
    .click();
  await expect(button(page, new RegExp(`^位置，${keyword}`))).toBeVisible();
}

test('a film is published on all platforms at once, everybody in the city finds it, and it can be taken back', async ({
  openAs,
  openPhone,
}) => {
  const { page: other } = await openPhone('chenjingyi');
  const page = await openAs('luyuan');
  await openTab(page, '创作');
  const release = await holdUploads(page);
  await pickFilm(page);
  // The title ends in a space and the topic button puts its tag behind it, so the work is looked
  // up below as 湖边的家今天开放 #实地看房.
  await title(page).fill('湖边的家今天开放 ');
  await button(page, '#实地看房').click();
  await choosePlace(page, '湖滨');
  await page.getByRole('checkbox', { name: '抖音' }).click();
  await page.getByRole('checkbox', { name: 'Pelqo找房' }).click();
  await button(page, '立即发布').click();
  await expect(page.getByText('视频上传中，请勿离开，完成后自动发布')).toBeVisible();
  release();
  await expect(page.getByText('提交成功')).toBeVisible();
  await button(page, '确定').click();

  const work = button(page, /湖边的家今天开放 #实地看房/);
  await expect(work).toBeVisible();

  const shown = other.getByRole('button', { name: '湖边的家今天开放', exact: true });
  // The list may not have the film yet, so each attempt clicks the tab again. The timeout of 1000
  // ms lets an attempt fail soon and makes room for the next one.
  await expect(async () => {
    await other.getByRole('tab', { name: '实地看房' }).click();
    await expect(shown).toBeVisible({ timeout: 1000 });
  }).toPass();
  // From the heading the locator climbs two levels to the block that also holds the works, which
  // keeps delete buttons elsewhere on the page out of reach.
  await page.getByText('视频作品').locator('../..').getByRole('button', { name: '删除' }).first().click();
  await button(page, '确定').click();
  await expect(work).toHaveCount(0);
  // This page got its list while the film was still published, so the tab is clicked again before
  // the film may be expected to be gone.
  await other.getByRole('tab', { name: '实地看房' }).click();
  await expect(shown).toHaveCount(0);
});

test('what was written outlives a failed upload, publishing uploads once more, and a draft waits for its film', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openTab(page, '创作');
  const release = await holdUploads(page);
  await pickFilm(page);
  // Three topics are in the title already. Of a fourth one, typed as #cd, the bare # stays while c
  // and d are turned away.
  await title(page).fill('等视频传完 #好房介绍 #a #b ');
  await title(page).press('End');
  await page.keyboard.type('#cd');
  await expect(page.getByText('最多添加3个话题')).toBeVisible();
  await expect(title(page)).toHaveValue('等视频传完 #好房介绍 #a #b #');
  // The same limit at the front of the title: # followed by 请 would begin a fourth topic, so the #
  // is dropped and 请 remains as plain text. The delay of 100 ms gives the field time to settle
  // between the two keys.
  await title(page).press('Home');
  await page.keyboard.type('#请', { delay: 100 });
  await expect(title(page)).toHaveValue('请等视频传完 #好房介绍 #a #b #');
  await button(page, '保存草稿').click();
  await expect(page.getByText('视频上传中，请勿离开，完成后自动保存草稿')).toBeVisible();
  await expect(button(page, '立即发布')).toBeDisabled();
  release();
  const draft = button(page, /^请等视频传完/);
  await draft.click();
  await expect(button(page, '暂停')).toBeVisible();
  await button(page, '返回').last().click();

  // A fault is used up by the request it hits: this one refuses the upload that picking starts,
  // and the upload made on publishing succeeds.
  await platform.fault({ path: DEFAULT_API.CLOUD_VIDEO_UPLOAD, how: 'refuse' });
  await pickFilm(page);
  await title(page).fill('第二次才传上去');
  await expect(page.getByText('视频未上传，发布时会重新上传')).toBeVisible();
  await expect(title(page)).toHaveValue('第二次才传上去');
  await choosePlace(page, '湖滨');
  await page.getByRole('checkbox', { name: '抖音' }).click();
  const gone = '视频不存在，请重新上传';
  // Being told that the film does not exist has to make the next publishing upload it again, which
  // uploadedAnew observes.
  await platform.fault({ path: DEFAULT_API.POST_USER_VIDEO_PUBLISH, how: 'refuse', message: gone });
  await button(page, '立即发布').click();
  await page.getByText(gone).click();
  await platform.fault({ path: DEFAULT_API.POST_USER_VIDEO_PUBLISH, how: 'lose' });
  const uploadedAnew = page.waitForRequest(`**${DEFAULT_API.CLOUD_VIDEO_UPLOAD}`);
  await button(page, '立即发布').click();
  await uploadedAnew;
  await page.getByRole('alert').filter({ hasText: '服务器异常' }).click();
  // This is the second sending of a publication whose first attempt ended in an error. The count
  // of 1 at the end demands that both together leave a single work.
  await button(page, '立即发布').click();
  await expect(page.getByText('提交成功')).toBeVisible();
  await button(page, '返回').last().click();
  await expect(button(page, /第二次才传上去/)).toHaveCount(1);
});

test('accounts are bound, shown in turn and let go', async ({ openAs }) => {
  const page = await openAs('xujianing');
  await openTab(page, '创作');
  await button(page, '一键授权').click();
  await button(page, '一键授权抖音').click();
  await button(page, '同意授权').click();
  await expect(page.getByText('授权成功')).toBeVisible();
  const first = page.getByText('园区看房日记', { exact: true });
  await expect(first).toBeVisible();
  // The click removes the notice, so that the same words further down can only belong to the
  // second account.
  await page.getByText('授权成功').click();

  await button(page, '切换账号').click();
  await button(page, '添加新账号').click();
  await button(page, '一键授权快手').click();
  await button(page, '暂不授权').click();
  await expect(page.getByText('您已取消授权')).toBeVisible();
  await expect(page.getByText('您已取消授权')).toHaveCount(0);
  await button(page, '切换账号').click();
  await button(page, '添加新账号').click();
  await button(page, '一键授权快手').click();
  await button(page, '同意授权').click();
  await page.getByText('授权成功').click();

  await button(page, '切换账号').click();
  await page.getByRole('radio', { name: /快手/ }).click();
  await expect(page.getByText('关注', { exact: true })).toBeVisible();
  // Removing the account in view brings up the remaining one, recognised by 获粉比. Once that is
  // removed too, the invitation to authorise returns.
  await button(page, '移除').click();
  await expect(page.getByText('获粉比')).toBeVisible();
  await page.getByText('操作成功').click();
  await button(page, '移除').click();
  await expect(page.getByText('— 授权专享特权 —')).toBeVisible();
});
