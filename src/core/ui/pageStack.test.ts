import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { pageStack } from './pageStack';

const getId = ({ params }: { params?: { id?: number } }) => params?.id?.toString();
const options = {
  routeNames: ['Main', 'Service', 'Provider'],
  routeParamList: {},
  routeGetIdList: { Main: undefined, Service: getId, Provider: getId },
};
const original = StackRouter({});
const router = { ...original, ...pageStack.UNSTABLE_router(original) };

const page = (name: string, id: number) => ({ key: `${name} ${id}`, name, params: { id } });
const routes = [{ key: 'Main', name: 'Main' }, page('Service', 1), page('Provider', 2), page('Service', 3)];
const stack = original.getRehydratedState({ routes }, options);

test.each([
  ['a covered page', 'Service', 1, ['Main', 'Provider 2', 'Service 3', 'new']],
  ['the front page', 'Service', 3, ['Main', 'Service 1', 'Provider 2', 'Service 3']],
  ['another page', 'Service', 4, ['Main', 'Service 1', 'Provider 2', 'Service 3', 'new']],
])('opening %s never moves a page that stays', (_, name, id, expected) => {
  for (const action of [CommonActions.navigate(name, { id }), StackActions.push(name, { id })]) {
    const next = router.getStateForAction(stack, action, options);
    const keys = next?.routes.map(({ key }) => (routes.some((route) => route.key === key) ? key : 'new'));
    expect(keys).toEqual(expected);
    expect(next).toMatchObject({ index: expected.length - 1 });
    expect(next?.routes.at(-1)).toMatchObject({ name, params: { id } });
  }
});
