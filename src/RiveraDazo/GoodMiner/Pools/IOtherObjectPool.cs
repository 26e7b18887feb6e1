namespace Quenmoor;

/// <summary>The second name of <see cref="IObjectPool{T}"/>.</summary>
public interface IOtherObjectPool<T> : IObjectPool<T>;
