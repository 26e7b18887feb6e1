namespace Engine;

/// <summary>A record of data in a file of its own. One object is shared by all who refer to it, until it is unloaded.</summary>
public abstract class DataAsset : EngineObject
{
    protected internal override EngineObject CopyAsset()
    {
        var copy = (DataAsset)Copier.CopyValue(this);
        copy.name = name;
        Guard.Run(copy.OnEnable, copy);
        return copy;
    }

    /// <summary>Called once when it was loaded and its fields are filled.</summary>
    public virtual void OnEnable() { }
}
