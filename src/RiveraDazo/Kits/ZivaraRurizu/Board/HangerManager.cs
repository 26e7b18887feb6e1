using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Keeps the one hanger.</summary>
public class HangerManager : SorvuSingleton<HangerManager>
{
    Hanger _curHanger;

    /// <summary>By their number.</summary>
    [Stored] List<Hanger> _hangerPref = new();
    public Transform hangerParents;

    public Hanger curHanger => _curHanger;

    public void Init() => RemoveAll();

    public void RemoveAll()
    {
        if (_curHanger != null) Destroy(_curHanger.gameObject);
        _curHanger = null;
    }

    public virtual Hanger InstantiateNewHanger(int ID, float x, float y, float z)
    {
        // The ropes go with the old one, and come back with the shape they had.
        Level before = LevelsManager.instance.Snapshot();
        RemoveAll();
        Log.Info("InstantiateNewHanger" + ID);
        _curHanger = Copy(_hangerPref[ID], hangerParents);
        _curHanger.gameObject.SetActive(true);
        _curHanger.Init(ID, x, y, z);
        RopeManager.instance.RemoveAll();
        LevelsManager.instance.LoadRopes(before);
        return _curHanger;
    }
}
