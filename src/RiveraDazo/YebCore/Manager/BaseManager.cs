using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>
/// A manager of the framework. All of them are components of one object, which outlives scenes; who destroys it ends them all, and
/// the next use begins anew.
/// </summary>
/// <typeparam name="T">The manager's own class.</typeparam>
public abstract class BaseManager<T> : Component where T : BaseManager<T>
{
    static GameObject _managerGO;
    static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance != null) return _instance;
            if (_managerGO == null) _managerGO = GameObject.Find("GameManager");
            if (_managerGO == null)
            {
                _managerGO = new GameObject("GameManager") { layer = Layers.Number("L12") };
                Persist(_managerGO);
            }
            return _instance = _managerGO.AddCompIfNull<T>();
        }
        set => _instance = value;
    }

    /// <summary>Null when nobody has used it yet; asking makes none.</summary>
    protected static T Existing => _instance != null ? _instance : null;
}
