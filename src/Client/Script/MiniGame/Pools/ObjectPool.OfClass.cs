/*
 * Holds one static pool for each class T and passes calls on to it. Items go through as they are;
 * Init, Reset and emptying are done by the non-generic ObjectPool.
 */
namespace vusk.MiniGameBase;

/// <summary>The pool of a class.</summary>
public static class ObjectPool<T> where T : class, new()
{
    public static readonly SimpleObjectPool<T> Pool = new();

    public static int Count { get => Pool.Count; set => Pool.Count = value; }
    public static int Capacity { get => Pool.Capacity; set => Pool.Capacity = value; }
    public static void SetMinCount(int count) => Pool.SetMinCount(count);
    public static T Acquire() => Pool.Acquire();
    public static void Release(T item) => Pool.Release(item);
    public static string GetDetails() => Pool.GetDetails();
}
