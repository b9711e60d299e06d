/*
 * Puts a column of script types beside the paged scripts of the chosen type. Choosing a type
 * changes the id that the list depends on, and a press on a script opens its details by id. The
 * types and the scripts load apart from each other, so the column can stand while the scripts are
 * still coming.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { shortVideoApi } from '@/services/shortVideoService';
import type { ScriptType } from '@/services/videoToolRecords';
import { ScriptCard, scriptRowHeight } from './ScriptCard';
import { TypeColumn } from './TypeColumn';

/**
 * Not from the server: it is put before the loaded types and is the choice at the start, so the
 * column has an entry even when the types have failed.
 */
const newest: ScriptType = { scriptTypeId: '', scriptTypeName: '最新' };

/** Scripts for whoever has no idea what to film. */
export default function MaterialLibrary() {
  const [selectedMaterialId, setSelectedMaterialId] = useState(newest.scriptTypeId);
  const types = useLoad(() => shortVideoApi.postScriptTypeList(), []);
  const list = usePagedList(
    (page) => shortVideoApi.getScriptPage({ scriptTypeId: selectedMaterialId, page, size: 10 }),
    [selectedMaterialId],
  );
  useNewLook(list.renew);
  // Pulling the list asks for the types again only if they have failed. This refresh takes the
  // place of the list's own, which it calls itself.
  const refresh = () => {
    if (types.status === 'failed') types.reload();
    list.refresh();
  };

  return (
    <Page title="脚本素材库">
      <View style={styles.columns}>
        <TypeColumn
          types={[newest, ...(types.data ?? [])]}
          value={selectedMaterialId}
          onChange={setSelectedMaterialId}
        />
        <PagedList
          list={{ ...list, refresh }}
          skeleton="singleLine"
          keyExtractor={({ scriptId }, place) => String(scriptId ?? place)}
          rowHeight={scriptRowHeight}
          onEndReachedThreshold={0.2}
          renderItem={(script) => (
            <ScriptCard
              script={script}
              onPress={() => NavigationService.goPage({ scriptId: script.scriptId ?? '' }, 'MaterialLibraryDetail')}
            />
          )}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ columns: { flex: 1, flexDirection: 'row' } });
