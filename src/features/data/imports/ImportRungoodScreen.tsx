import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { sources } from '@/domain/sources';
import { t } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { pickFile } from '@/platform/files';
import { request } from '@/platform/http';
import { log } from '@/platform/log';
import { importService } from '@/platform/settings';
import { Button, hapticSuccess, Touchable } from '@/ui/buttons';
import { CheckIcon, Spinner } from '@/ui/icons';
import { ScreenWithHeader } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';

const untilUploaded = 120_000;

/** Sends a file of that app to the service that reads it. The service tells nothing back here. */
export function ImportRungoodScreen() {
  const styles = useStyles();
  const { general } = useTheme();
  // Ties a mail and an upload together.
  const [connectionId] = useState(sources.newId);

  const upload = () =>
    pickFile(['*/*'], async (file) => {
      const form = new FormData();
      form.append('connectionId', connectionId);
      form.append('source', 'rungood');
      file.addTo(form, 'file');
      const url = `${importService.url}/upload`;
      const { status } = await request(url, { method: 'POST', body: form, timeout: untilUploaded });
      log.info('The import service answered', status);
    }).catch((error) => log.warn('There has been a problem with your fetch operation: ', error));

  return (
    <ScreenWithHeader
      title="Import data"
      subtitle="from Rungood."
      style={styles.content}
      testID="ImportRungoodScreen"
    >
      <Address text={`${connectionId}@${importService.mailDomain}`} />
      <View style={styles.waiting}>
        <Spinner color={general.iconColor} />
        <Text small color="general.textColorLight">
          {t('ImportRunGoodScreen.waitingForData')}
        </Text>
      </View>
      <Button text={t('ImportRunGoodScreen.pickFile')} onPress={upload} />
    </ScreenWithHeader>
  );
}

function Address({ text }: { text: string }) {
  const styles = useStyles();
  const { successColor } = useTheme();
  const [isCopied, setCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), 2500);
    return () => clearTimeout(timer);
  }, [isCopied]);

  const copy = async () => {
    await copyText(text);
    hapticSuccess();
    setCopied(true);
  };
  return (
    <Touchable accessibilityRole="button" style={styles.address} onPress={copy}>
      <Text small medium style={styles.text}>
        {text}
      </Text>
      {isCopied ? (
        <CheckIcon size={20} color={successColor} />
      ) : (
        <View style={styles.label}>
          <Text small>{t('Common.copy')}</Text>
        </View>
      )}
    </Touchable>
  );
}

const useStyles = makeStyles((theme) => ({
  content: { gap: 32 },
  address: { width: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Else a browser would keep the address on one line.
  text: { flex: 1, minWidth: 0 },
  label: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.card.border,
  },
  waiting: { alignItems: 'center', gap: 8 },
}));
