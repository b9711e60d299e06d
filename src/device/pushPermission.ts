/** Whether the phone lets the app show notifications. */
export async function isPushAllowed() {
  const { getPermissionsAsync } = await import('expo-notifications');
  return (await getPermissionsAsync()).granted;
}
