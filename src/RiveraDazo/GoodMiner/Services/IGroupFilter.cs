/*
 * Combines tests for single items with filters for the whole remaining list.
 */
namespace GoodMiner;

public interface IGroupFilter<T>
{
    void AddFilter(IFilter<T> filter);
    void AddColletionFilter(ICollectionFilter<List<T>> filter);
    List<T> Get(List<T> list);
}
