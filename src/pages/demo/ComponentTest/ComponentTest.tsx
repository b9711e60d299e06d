/*
 * Lists demo routes as rows that open them with empty parameters. The list is worked out from
 * demoRoutes, so a newly added route turns up by itself.
 */
import { MenuRow } from '@/component/shared/menus/MenuRow';
import { NavigationService } from '@/core/NavigationService';
import { DemoPage } from '../DemoPage';
import { demos } from '../PqUIMain/demos';
import { demoRoutes } from '../routes';

/** The demo pages that the kit's own list does not lead to. */
export default function ComponentTest() {
  // Leaves out this page, PqUIMain and the routes that demos names.
  const others = Object.keys(demoRoutes).filter(
    (name) => !['ComponentTest', 'PqUIMain'].includes(name) && !demos.some(({ route }) => route === name),
  );
  return (
    <DemoPage title="组件测试页面">
      {others.map((name) => (
        <MenuRow key={name} title={name} onPress={() => NavigationService.goPage({}, name)} />
      ))}
    </DemoPage>
  );
}
