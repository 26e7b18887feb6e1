/*
 * Keeps free objects in a list used as a stack: Acquire takes the last one, or calls Allocate when
 * none is left, and Release appends. Count and Capacity speak of the free objects only, not of
 * those on loan.
 */
namespace vusk.MiniGameBase;

/// <summary>A stack of free objects. It checks nothing: what is given back twice is lent twice.</summary>
public abstract class BaseObjectPool<T> where T : class
{
    protected readonly List<T> Items = new();

    public virtual int Count
    {
        get => Items.Count;
        set
        {
            // Raising the count fills the pool ahead of need; lowering it drops the surplus from
            // the top of the stack.
            Items.EnsureCapacity(value);
            while (Items.Count < value) Items.Add(Allocate());
            DropFrom(value);
        }
    }

    public virtual void SetMinCount(int count)
    {
        if (Count < count) Count = count;
    }

    public virtual int Capacity
    {
        get => Items.Capacity;
        set
        {
            // A list refuses a capacity below its count, so the surplus must go first.
            DropFrom(value);
            Items.Capacity = value;
        }
    }

    void DropFrom(int place)
    {
        if (Items.Count > place) Items.RemoveRange(place, Items.Count - place);
    }

    public virtual T Acquire()
    {
        if (Items.Count == 0) return Allocate();
        T item = Items[^1];
        Items.RemoveAt(Items.Count - 1);
        return item;
    }

    protected abstract T Allocate();

    public virtual void Release(T item) => Items.Add(item);

    public virtual string GetDetails() => typeof(T).Name + " (Count = " + Count + ", Capacity = " + Capacity + ")";
}
