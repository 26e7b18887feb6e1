namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

/// <summary>Connects a service centre with one service of the platform.</summary>
public abstract class ISDK
{
    /// <summary>Free for the service.</summary>
    protected Dictionary<string, string> mOtherInfo = new();

    bool mIsDefault;

    /// <summary>Whether its centre asks this service where only one can answer.</summary>
    public bool IsDefault { get => mIsDefault; set => mIsDefault = value; }

    public abstract void Clear();
    public virtual void OnEnter() { }
    public virtual void OnApplicationPause(bool pause) { }
    public virtual void OnApplicationFocus(bool focus) { }
    public virtual void OnApplicationQuit() { }
}
