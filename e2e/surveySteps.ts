import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { button, expect, tab } from './app';

/** On the page that books a survey: the first hour of tomorrow at which 白鹿鸣 is free. */
export async function bookTomorrow(agent: Page) {
  await agent.getByText('请选择摄影师').first().click();
  await expect(agent.getByText('白鹿鸣 - 实勘部')).toBeVisible();
  await agent.getByText('确定', { exact: true }).last().click();
  await agent.getByRole('tab', { name: /^明日/ }).click();
  await agent
    .getByRole('radio', { name: /^\d\d:00-\d\d:00$/, disabled: false })
    .first()
    .click();
  await button(agent, '立即预约').click();
  await expect(agent.getByText('预约成功')).toBeVisible();
}

/** The photographer takes the pictures of a house for which he is booked tomorrow. */
export async function shoot(photographer: Page, kind: '普通实勘' | 'VR实勘', houseCode: string) {
  await tab(photographer, '实勘').click();
  await tab(photographer, kind).click();
  await button(photographer, dayjs().add(1, 'day').format('YYYY-MM-DD')).click();
  await photographer.getByText(new RegExp(houseCode)).locator('visible=true').click();
  await button(photographer, '开始拍摄').click();
  await expect(photographer.getByText('请开始拍摄')).toBeVisible();
  await button(photographer, '结束拍摄').click();
  await expect(photographer.getByText('已结束拍摄')).toBeVisible();
}
