namespace GoodMiner;

/// <summary>Keeps what all filters for items accept, and gives that to the filters for lists in turn.</summary>
public class GroupFilter<T> : IGroupFilter<T>
{
    readonly List<IFilter<T>> filter1 = new();
    readonly List<ICollectionFilter<List<T>>> filter2 = new();

    public void AddFilter(IFilter<T> filter) => filter1.Add(filter);

    /// <summary>(The name is fixed.)</summary>
    public void AddColletionFilter(ICollectionFilter<List<T>> filter) => filter2.Add(filter);

    public List<T> Get(List<T> list)
    {
        List<T> kept = list.FindAll(item => filter1.TrueForAll(filter => filter.Accept(item)));
        foreach (ICollectionFilter<List<T>> filter in filter2)
        {
            if (kept.Count == 0) break;
            kept = filter.Get(kept);
        }
        return kept;
    }
}
