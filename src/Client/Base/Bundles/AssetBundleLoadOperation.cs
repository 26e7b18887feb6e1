using System.Collections;

namespace Ostrel.Base;

/// <summary>Something that tasks wait on while the manager polls it once a frame.</summary>
[ScriptSlots]
public abstract class AssetBundleLoadOperation : IEnumerator
{
    public bool MoveNext() => !IsDone();
    public object Current => null;
    public void Reset() { }
    public virtual float progress => 0;

    /// <summary>Whether it wants to be polled again.</summary>
    public abstract bool Update();
    public abstract bool IsDone();
}
