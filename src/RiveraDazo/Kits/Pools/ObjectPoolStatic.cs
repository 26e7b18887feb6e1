namespace RiveraDazo.Kits;

/// <summary>One pool for each class. Objects come back as they were left.</summary>
public class ObjectPoolStatic<T> where T : new()
{
    static readonly ObjectPool<T> _Pool = new(() => new T(), 0);

    public static T Get() => _Pool.Alloc();
    public static void Recycle(T element) => _Pool.Recycle(element);
}
