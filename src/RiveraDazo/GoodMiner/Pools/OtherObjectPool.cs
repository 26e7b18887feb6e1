namespace Quenmoor;

/// <summary>The second name of <see cref="ObjectPool{T}"/>.</summary>
public class OtherObjectPool<T>(int maxCacheSize) : ObjectPool<T>(maxCacheSize), IOtherObjectPool<T> where T : class, IDisposable, new();
