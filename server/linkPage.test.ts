import type { ServerResponse } from 'node:http';
import { serveWebPage } from './webPages';
import { World } from './world/world';

const world = new World();

function ask(path: string, method = 'GET') {
  const sent: string[] = [];
  const response = {
    req: { method },
    // Returns the response, as Node does, so that calls can be chained. A status other than 200
    // goes in front of the body, which lets one string show both.
    writeHead(status: number) {
      if (status !== 200) sent.push(`${status}`);
      return response;
    },
    end: (body: string) => sent.push(body),
  };
  serveWebPage(world, new URL(path, 'http://platform'), response as unknown as ServerResponse);
  return sent.join(' ');
}

test('a link does once what it is for: when it is opened, or when its button is pressed', () => {
  const act = jest.fn();
  const page = { title: '委托<协议>', lines: [], done: '已签署', act };
  const signing = world.links.create(page);
  expect(ask(signing)).toContain('已签署');
  expect(ask(signing)).toContain('委托&lt;协议&gt;');
  expect(act).toHaveBeenCalledTimes(1);

  const payment = world.links.create({ ...page, button: '支付' });
  expect(ask(payment)).not.toContain('已签署');
  expect(act).toHaveBeenCalledTimes(1);
  expect(ask(payment, 'POST')).toContain('已签署');
  expect(ask(payment, 'POST')).toContain('已签署');
  // The second press shows the same result but adds no call: one from the signing, one from the
  // payment.
  expect(act).toHaveBeenCalledTimes(2);
  expect(ask('/h5/link/1')).toBe('404 页面不存在');
});

test('a payment at a page that was withdrawn does nothing, and is not taken for one', () => {
  const act = jest.fn();
  const payment = world.links.create({ title: '付款', lines: [], button: '支付', done: '已支付', act });
  world.links.withdraw(payment, '订单已关闭');
  // The page has several lines, so the dot must match line breaks too.
  expect(ask(payment, 'POST')).toMatch(/^410 .*订单已关闭/s);
  expect(act).not.toHaveBeenCalled();
});
