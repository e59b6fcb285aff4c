/*
 * Shows the toast themes twice from one list: first as Toast components placed in the layout, then
 * as buttons that send a real toast through ToasterService.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { ToasterService } from '@/core/toasterService';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { Toast, ToastText, type ToastTheme } from '@/kit/toaster/Toast';

/**
 * The type checks the entries but not that the list is complete, so a theme added to ToastTheme
 * has to be added here by hand.
 */
const themes: ToastTheme[] = ['dark', 'light', 'green', 'error'];

export function ToastSamples() {
  return (
    <View style={styles.column}>
      {themes.map(theme => (
        <Toast key={theme} theme={theme}>
          <LumoraIcon name="invalid" />
          <ToastText text={`The ${theme} toast`} />
        </Toast>
      ))}
      {themes.map(theme => (
        <ButtonCTA
          key={theme}
          text={`Show ${theme}`}
          size="small"
          onPress={() => ToasterService.toast({ text: `A toast in ${theme}`, theme, icon: 'check' })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 8, alignItems: 'flex-start' } });
