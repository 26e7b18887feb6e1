namespace RiveraDazo.Kits.Vorrik.Pool;

/// <summary>Objects come back as their users left them.</summary>
public abstract class ManualPool<C, T> where C : ICopy where T : class
{
    static readonly LentPool<T> pool = new(_ => { }, "item", "item");

    public static T New(Func<T> constructor) => pool.New(constructor);
    public static void Free(T item) => pool.Free(item);
}
