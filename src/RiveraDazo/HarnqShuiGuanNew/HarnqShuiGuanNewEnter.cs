using RiveraDazo.Kits;
using vusk;

namespace HarnqShuiGuanNew;

/// <summary>Turn pipes until the water of each spring reaches the trees of its colour, and they blossom.</summary>
public class HarnqShuiGuanNewEnter : GameEntry<HarnqShuiGuanNewEnter>
{
    const float Sunshine = 1.1f;

    /// <summary>The level of the last opening.</summary>
    public static int levelNum;

    /// <summary>The template of the open level, from which a reset copies it again.</summary>
    public GameObject NowLevelGameobj;

    public int NowId => levelId;

    /// <summary>Holds the copy of the level, and is named by its number.</summary>
    GameObject _levelObject { get => gameObj; set => gameObj = value; }

    protected override string template => "riveradazo/harnqshuiguannew/prefab/level/" + NowId + ".prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        levelNum = levelId;
        NowLevelGameobj = null;
        DestroyLevel();
        _levelObject = new GameObject(levelId.ToString());
        Persist(_levelObject);
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject asset)
    {
        NowLevelGameobj = asset as GameObject;
        if (NowLevelGameobj == null) RefuseLevel();
        else Begin();
    }

    protected override void Begin()
    {
        GameObject level = Copy(NowLevelGameobj, _levelObject.transform);
        Light sun = level.GetComponentInChildren<Light>();
        if (sun != null) sun.intensity = Sunshine;
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (NowLevelGameobj == null)
        {
            base.Restart();
            return;
        }
        // At once: what the old level leaves behind ends before the new one begins.
        while (_levelObject.transform.childCount > 0) DestroyNow(_levelObject.transform.GetChild(0).gameObject);
        Begin();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public void DestroyLevel()
    {
        if (_levelObject != null) DestroyNow(_levelObject);
    }
}
