namespace Engine;

/// <summary>A record of data in a file of its own. One object is shared by all who refer to it, until it is unloaded.</summary>
public abstract class DataAsset : EngineObject
{
    /// <summary>Called once when it was loaded and its fields are filled.</summary>
    public virtual void OnEnable() { }
}
