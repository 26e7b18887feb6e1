namespace vusk.MiniGameBase;

/// <summary>A record that <see cref="ObjectPool"/> lends.</summary>
public interface IPoolable
{
    /// <summary>It leaves the pool.</summary>
    void Init();

    /// <summary>It comes back.</summary>
    void Reset();
}
