import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BottomSheetModal, type BottomSheetModalProps } from './BottomSheetModal';
import { ofHeight, ofWidth } from './sizes';
import { profileBtn, profileIcon, profiletext, setTestIdPlatform } from './testIds';

/** `title` is the key, too: no two options of a list share one. */
export type MoreMenuOption = { title: string; icon: ReactNode; testID: string };

type MoreMenuModalProps = Omit<BottomSheetModalProps, 'children'> & {
  options: readonly MoreMenuOption[];
  onPressOption?: (option: MoreMenuOption) => void;
};

/** It stays open after a press: whoever shows it closes it. */
export function MoreMenuModal({ options, onPressOption, ...sheet }: MoreMenuModalProps) {
  return (
    <BottomSheetModal {...sheet}>
      {options.map((option, at) => {
        const { title, icon, testID } = option;
        return (
          <TouchableOpacity
            key={title}
            {...setTestIdPlatform(profileBtn(testID), title)}
            role="button"
            onPress={() => onPressOption?.(option)}
            style={styles.row}
          >
            <View {...setTestIdPlatform(profileIcon(testID))} style={styles.holder}>
              {icon}
            </View>
            <View style={[styles.cell, at < options.length - 1 && styles.divided]}>
              <Text {...setTestIdPlatform(profiletext(testID), title)} style={styles.title}>
                {title}
              </Text>
            </View>
          </TouchableOpacity>
        );
      })}
    </BottomSheetModal>
  );
}

const HOLDER = ofWidth(0.1333);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  holder: {
    width: HOLDER,
    height: HOLDER,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: ofWidth(0.0416),
    marginVertical: ofHeight(0.0234),
    borderRadius: HOLDER / 2,
    backgroundColor: '#2b2b33',
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.3)',
  },
  cell: { width: ofWidth(0.4166), minHeight: HOLDER, justifyContent: 'center' },
  divided: { borderBottomWidth: 1, borderBottomColor: '#dcdcdc' },
  title: { fontSize: ofWidth(0.0388), color: '#3a3a3a' },
});
