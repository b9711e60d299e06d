import { Text } from 'react-native';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { EmptyStates } from './EmptyStates';

interface Props {
  keyword: string;
  /** So many letters of it are named; `Infinity` for as many as the line holds. */
  most?: number;
  /** After them, where there are more. */
  ellipsis?: string;
}

/** An empty list; after a search it names what was searched for. */
export function NothingFound({ keyword, most = 5, ellipsis = '...' }: Props) {
  if (!keyword) return <EmptyStates key="all" Type="emptyData" _Flex />;
  const shown = keyword.length > most ? `${keyword.slice(0, most)}${ellipsis}` : keyword;
  return (
    <EmptyStates
      key="hits"
      Type="searchEmptyData"
      _Flex
      numberOfLines={1}
      StatesText={
        <Text>
          抱歉，没有找到“<Text style={{ color: TEXT_COLOR.THEME }}>{shown}</Text>”相关信息
        </Text>
      }
    />
  );
}
