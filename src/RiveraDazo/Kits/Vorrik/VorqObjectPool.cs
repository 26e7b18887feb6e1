namespace RiveraDazo.Kits.Vorrik;

/// <summary>Hands its items out in turn and makes more when all are out.</summary>
public class VorqObjectPool<T>
{
    readonly Func<T> factoryFunc;
    readonly List<VorqObjectPoolContainer<T>> list;

    /// <summary>The items that are out.</summary>
    protected readonly Dictionary<T, VorqObjectPoolContainer<T>> lookup;
    int lastIndex;

    public int Count => list.Count;
    public int CountUsedItems => lookup.Count;

    public VorqObjectPool(Func<T> factoryFunc, int initialSize)
    {
        this.factoryFunc = factoryFunc;
        list = new(initialSize);
        lookup = new(initialSize);
        Warm(initialSize);
    }

    public void Warm(int capacity) { for (int i = 0; i < capacity; i++) CreateContainer(); }

    public VorqObjectPoolContainer<T> CreateContainer()
    {
        var made = new VorqObjectPoolContainer<T> { Item = factoryFunc() };
        list.Add(made);
        return made;
    }

    // Kept: the search begins behind the place looked at last, so a fresh pool hands out its second item first.
    public T GetItem()
    {
        VorqObjectPoolContainer<T> free = null;
        for (int i = 0; i < list.Count && free is null; i++)
        {
            lastIndex = (lastIndex + 1) % list.Count;
            if (!list[lastIndex].Used) free = list[lastIndex];
        }
        free ??= CreateContainer();
        free.Consume();
        lookup[free.Item] = free;
        return free.Item;
    }

    public void ReleaseItem(T item)
    {
        if (lookup.Remove(item, out VorqObjectPoolContainer<T> place)) place.Release();
        else OnStranger(item);
    }

    /// <summary>An item came back that was not out.</summary>
    protected virtual void OnStranger(T item) { }

    public void ReleaseItem(object item) => ReleaseItem((T)item);

    /// <summary>Everything counts as given back; the items stay.</summary>
    public void Dispose() { foreach (VorqObjectPoolContainer<T> place in list) ReleaseItem(place.Item); }

    internal IEnumerable<T> Items { get { foreach (VorqObjectPoolContainer<T> place in list) yield return place.Item; } }
}
