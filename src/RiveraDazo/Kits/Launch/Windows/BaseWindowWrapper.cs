namespace RiveraDazo.Kits.Launch;

/// <summary>A window that can be reached by its class.</summary>
public abstract class BaseWindowWrapper<T, TCopy> : BaseWindow<TCopy> where T : BaseWindow<TCopy> where TCopy : ILaunchCopy
{
    static T instance_;

    /// <summary>Null when the game has no such window.</summary>
    public static T Instance
    {
        get
        {
            if (instance_ == null) instance_ = WindowMgr<TCopy>.Instance.GetWindow(typeof(T).Name) as T;
            return instance_;
        }
    }
}
