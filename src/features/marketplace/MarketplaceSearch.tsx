/*
 * Searches the products as the user types and switches between three views: suggestions for a
 * blank query, a message when nothing matches, and a sorted grid. Typing filters at once, whereas
 * submitting the field or tapping a trending term also records the search.
 */
import { useState } from 'react';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { SearchBar } from '@/core/ui/SearchBar';
import { Discovery } from './components/Discovery';
import { ProductGrid } from './components/ProductGrid';
import { ResultsBar, SORT_OPTIONS } from './components/ResultsBar';
import { inOrder, productsWith, withSearch } from './productRules';

export function MarketplaceSearch() {
  const [query, setQuery] = useState('');
  const [recent, setRecent] = useState(['Smart Watch', 'Running Shoes']);
  // An index into SORT_OPTIONS, not the option itself. It is kept when the query changes.
  const [sorting, setSorting] = useState(0);
  const [isSorting, setIsSorting] = useState(false);
  const results = inOrder(productsWith(query), SORT_OPTIONS[sorting].order);

  // The updater form works on the latest list, so searches committed in quick succession do not
  // overwrite each other.
  const commitSearch = (term: string) => setRecent((searches) => withSearch(searches, term));

  function renderContent() {
    // Trimmed, so a query of spaces alone still shows the suggestions.
    if (!query.trim()) {
      return (
        <Discovery
          recent={recent}
          onRecentChange={setRecent}
          onSearch={setQuery}
          onTrendingSearch={(term) => {
            setQuery(term);
            commitSearch(term);
          }}
        />
      );
    }
    if (results.length === 0) {
      return (
        <EmptyState
          picture="magnify-close"
          title="No results found"
          text="Try different keywords"
          button={{ label: 'Clear Search', onPress: () => setQuery('') }}
        />
      );
    }
    return (
      <ProductGrid
        products={results}
        header={
          <ResultsBar
            count={results.length}
            sorting={sorting}
            isOpen={isSorting}
            onToggle={() => setIsSorting(!isSorting)}
            onSort={(choice) => {
              // Choosing an order also closes the menu.
              setSorting(choice);
              setIsSorting(false);
            }}
          />
        }
      />
    );
  }

  return (
    <Container>
      <Header heading="Search" />
      <SearchBar
        isRound
        placeholder="Search products, brands..."
        value={query}
        onChangeText={setQuery}
        onSubmitEditing={() => commitSearch(query)}
      />
      {renderContent()}
    </Container>
  );
}
