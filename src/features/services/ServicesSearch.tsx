/*
 * Searches services by text and shows the results as a list that loads page by page. The body has
 * three states: suggestions while the field is empty, nothing while the text is too short, and
 * then the results. The search state is shared with the page around it, which holds the field.
 */
import type { ReactNode } from 'react';
import emptyServiceSearch from '@/assets/visuals/emptyServiceSearch.webp';
import searchServices from '@/assets/visuals/searchServices.webp';
import { EmptySearch } from '@/core/ui/EmptySearch';
import { PagedList } from '@/core/ui/PagedList';
import { PopularSearches } from '@/core/ui/PopularSearches';
import { SearchPage } from '@/core/ui/SearchPage';
import { SearchPlaceholder } from '@/core/ui/SearchPlaceholder';
import { useSearchText } from '@/core/utils/useSearchText';
import { isSearchable } from '@/core/utils/words';
import { SearchServiceCard, SearchServiceCardSkeleton } from './components/cards/SearchServiceCard';
import { useGetServicesAlgoliaQuery } from './servicesApi';
import type { ServiceSummary } from './types';

/**
 * A chosen suggestion goes to changeText and so takes the same way as typed text. Each must be
 * long enough to be searchable, or choosing it would lead to a blank body.
 */
const popularSearches = [
  'Plumbing',
  'Electrical',
  'Cleaning',
  'Carpentry',
  'Painting',
  'AC Repair',
  'Appliance',
  'Handyman',
];

/** Finds services of all categories. */
export function ServicesSearch() {
  const search = useSearchText();
  const { text, searchText, changeText } = search;
  const isLongEnough = isSearchable(searchText);
  // Hooks must run on each render, so the query can't be skipped with a condition. A text that is
  // too short is replaced by an empty one instead.
  const results = useGetServicesAlgoliaQuery(isLongEnough ? searchText : '');

  function renderBody(): ReactNode {
    // Tests the text of the field and not searchText, from which the query is made, so the
    // suggestions depend only on what the field holds.
    if (text === '') {
      return (
        <PopularSearches texts={popularSearches} onSearch={changeText}>
          <SearchPlaceholder
            title="Search for Services"
            subtitle="Find service providers and services. Start typing to see results."
            defaultImage={searchServices}
          />
        </PopularSearches>
      );
    }
    // A text that is too short gives false, which React renders as nothing. An empty result would
    // wrongly tell the customer that no service matches.
    return (
      isLongEnough && (
        <PagedList
          // Another search starts at its top.
          key={searchText}
          query={results}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderResult}
          skeleton={<SearchServiceCardSkeleton />}
          firstSkeletons={8}
          empty={nothing}
          failed={nothing}
          errorText="Failed to load services"
          keyboardDismissMode="on-drag"
        />
      )
    );
  }

  return (
    <SearchPage search={search} placeholder="Search for services" cancelLabel="Cancel">
      {renderBody()}
    </SearchPage>
  );
}

/**
 * Stays the same function while the customer types, although the screen renders with each change.
 */
const renderResult = ({ item }: { item: ServiceSummary }) => <SearchServiceCard service={item} />;

/**
 * Serves for a search without matches and for a failed one.
 */
const nothing = (
  <EmptySearch
    picture={emptyServiceSearch}
    title="No Services Found"
    text="We couldn't find any services matching your search. Please try a different keyword."
  />
);
