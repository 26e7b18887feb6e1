using System.Threading;

namespace Engine;

/// <summary>
/// Anything the engine owns and can destroy: scene objects, components, pictures, materials. A destroyed one equals null
/// with <c>==</c>; its hash and <see cref="instanceId"/> stay valid, so it still works as a key.
/// </summary>
public abstract class EngineObject
{
    static int lastId;

    string _name = "";
    internal bool destroyed;

    /// <summary>While a tree is copied: what stands for this one in the copy.</summary>
    internal EngineObject twin;

    /// <summary>The game during whose play this was made, or null for the host's own objects.</summary>
    internal PlayScope owner = PlayScope.current;

    public int instanceId { get; } = Interlocked.Increment(ref lastId);

    public virtual string name
    {
        get => _name;
        set => _name = value ?? "";
    }

    /// <summary>Frees what a destroyed asset holds. Components use <see cref="Component.OnDestroy"/>.</summary>
    protected internal virtual void Release() { }

    /// <summary>A copy of an asset: materials, meshes, data assets. Scene objects are copied by the engine.</summary>
    protected internal virtual EngineObject CopyAsset() =>
        throw new NotSupportedException(GetType().Name + " '" + name + "' cannot be copied");

    public static bool operator ==(EngineObject a, EngineObject b)
    {
        if ((object)a == b) return true;
        bool noA = a is null || a.destroyed, noB = b is null || b.destroyed;
        return noA && noB;
    }

    public static bool operator !=(EngineObject a, EngineObject b) => !(a == b);

    public static implicit operator bool(EngineObject o) => o is not null && !o.destroyed;

    public sealed override bool Equals(object other) => other is EngineObject o ? this == o : other is null && destroyed;
    public sealed override int GetHashCode() => instanceId;
    public override string ToString() => destroyed ? "null" : name + " (" + GetType().Name + ")";
}
