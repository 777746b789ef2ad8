import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, View } from '@/components';
import {
  clearDeveloperLog,
  type DeveloperLogEntry,
  getDeveloperLog,
  subscribeToDeveloperLog,
} from '@/core/developer-log';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { recordTraffic } from './record-traffic';
import type { bugBubbleConfig } from './use-bug-bubble';

type DeveloperOverlayProps = PropsWithChildren<{ config: typeof bugBubbleConfig }>;
type Page = DeveloperLogEntry['kind'] | 'tools';

/** A bubble over every screen. Opened, it shows what the application did lately, and the tools given as children. */
export default function DeveloperOverlay({ config, children }: DeveloperOverlayProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => recordTraffic(config), [config]);

  if (!isOpen) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Developer tools"
        onPress={() => setIsOpen(true)}
        style={[styles.bubble, { top: top + normalizedSizes.size20 }]}
      >
        <Text color={colorTokens.base.white}>{'{ }'}</Text>
      </Pressable>
    );
  }
  return (
    <View style={[styles.panel, { paddingTop: top, paddingBottom: bottom }]}>
      <Panel config={config} onClose={() => setIsOpen(false)}>
        {children}
      </Panel>
    </View>
  );
}

function Panel({ config, onClose, children }: DeveloperOverlayProps & { onClose: () => void }) {
  const recorded = (['network', 'console', 'analytics'] as const).filter((kind) => config[kind]);
  const [page, setPage] = useState<Page>('analytics');
  return (
    <>
      <View row p={normalizedSizes.size2} space={normalizedSizes.size3}>
        {[...recorded, 'tools' as const].map((name) => (
          <Tab key={name} title={name} isActive={name === page} onPress={() => setPage(name)} />
        ))}
        <View flex={1} />
        <Tab title="clear" onPress={clearDeveloperLog} />
        <Tab title="close" onPress={onClose} />
      </View>
      {page === 'tools' ? children : <Log kind={page} />}
    </>
  );
}

function Tab({ title, isActive, onPress }: { title: string; isActive?: boolean; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} hitSlop={8}>
      <Text variant="footnote" weight={isActive ? 'bold' : 'regular'}>
        {title}
      </Text>
    </Pressable>
  );
}

function Log({ kind }: { kind: DeveloperLogEntry['kind'] }) {
  const log = useSyncExternalStore(subscribeToDeveloperLog, getDeveloperLog);
  return (
    <FlatList
      data={log.filter((entry) => entry.kind === kind).reverse()}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Entry entry={item} />}
    />
  );
}

function Entry({ entry }: { entry: DeveloperLogEntry }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Pressable onPress={() => setIsOpen(!isOpen)} style={styles.entry}>
      <Text variant="footnote" weight="medium">
        {new Date(entry.at).toLocaleTimeString()} {entry.name}
      </Text>
      {isOpen && <Text variant="caption">{JSON.stringify(entry.details, null, 2) ?? ''}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 0,
    padding: normalizedSizes.size3,
    borderTopLeftRadius: normalizedSizes.size4,
    borderBottomLeftRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.primary.default,
    zIndex: 1000,
  },
  panel: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colorTokens.surface.backgroundSecondary,
    zIndex: 1000,
  },
  entry: {
    padding: normalizedSizes.size2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colorTokens.borders.default,
  },
});
