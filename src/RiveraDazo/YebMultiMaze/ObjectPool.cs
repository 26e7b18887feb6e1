using RiveraDazo.Kits.Vorrik;

namespace YebMultiMaze;

public class ObjectPool<T>(Func<T> factoryFunc, int initialSize) : VorqObjectPool<T>(factoryFunc, initialSize)
{
    protected override void OnStranger(T item) => Log.Warning("This object pool does not contain the item provided: " + item);

    /// <summary>Forgets what is out, which can't come back then.</summary>
    public void Clear() => lookup.Clear();
}
