/*
 * Keeps the name of the chosen tab in state and mounts only that tab's content above a shared bar.
 * The learning tab is handed a callback that sets the same state, so its empty lists can lead back
 * to the courses.
 */
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import House from 'lucide-react-native/icons/house';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { TabBar } from '@/component/shared/tabs/TabBar';
import { CollegeHomeTab } from './CollegeHomeTab';
import { MyLearningTab } from './MyLearningTab';

const tabs = [
  { name: 'home', label: '首页', icon: House },
  { name: 'mine', label: '我的', icon: CircleUser },
] as const;

/** The college: what it teaches, and what the user has learned. Each tab begins anew when it is chosen. */
export default function CollegeTabs() {
  // Any name but 'home' shows the learning tab, so a third entry in tabs would need a branch of
  // its own.
  const [chosen, setChosen] = useState<string>('home');
  return (
    <View style={styles.page}>
      {chosen === 'home' ? (
        <>
          <StatusBarSpacer />
          <CollegeHomeTab />
        </>
      ) : (
        <MyLearningTab goStudyBtn={() => setChosen('home')} />
      )}
      <TabBar tabs={tabs} chosen={chosen} onPress={({ name }) => setChosen(name)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F5F6F8' } });
