using RiveraDazo.Kits;
using vusk;

namespace ProtectSheeps;

/// <summary>Put up stakes so that no wolf finds a way to the sheep. With the last stake the wolves set out.</summary>
public class ProtectSheepsEnter : GameEntry<ProtectSheepsEnter>, IFTinyNet
{
    /// <summary>What a level is called, with {0} for its number. The client writes it in the player's language.</summary>
    public string levelCaption = "关卡 {0}";

    /// <summary>Names of all that was ever asked for, in order, and the next of them.</summary>
    readonly List<string> mLoadManifeset = new();
    int mLoadIndex;
    LoadStep mLoadStep;

    /// <summary>The other two hang on the first.</summary>
    public GameObject mGameRootObj { get; private set; }
    public GameObject mLvUIObj { get; private set; }
    public GameObject mLvGameObj { get; private set; }

    protected override string template => BundleLoader.FullPath(mLoadManifeset[mLoadIndex]);

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        ExitGame();
        // An opening that was left while it loaded has not come this far.
        (mLoadStep, mLoadIndex) = (LoadStep.Static, mLoadManifeset.Count);
        foreach (string name in new[] { "GameRoot", "UI", Const.O_Wood }) mLoadManifeset.Add(BundleLoader.PrefabPath(name));
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject asset)
    {
        BundleLoader.AddLoadedObject(mLoadManifeset[mLoadIndex], asset);
        mLoadIndex++;
        if (mLoadIndex == mLoadManifeset.Count && mLoadStep == LoadStep.Static && !PrepareLevel()) return;
        if (mLoadIndex < mLoadManifeset.Count) loader(template, Loaded);
        else Begin();
    }

    /// <returns>Whether there is a level to load.</returns>
    bool PrepareLevel()
    {
        mGameRootObj = BundleLoader.LoadPrefab("GameRoot");
        mLvUIObj = BundleLoader.LoadPrefab("UI");
        if (mGameRootObj == null || mLvUIObj == null) return false;
        mLvUIObj.transform.SetParent(mGameRootObj.transform, false);
        mLoadStep = LoadStep.Dynamic;
        LevelMgr.Instance.Init(levelId);
        if (LevelMgr.Instance.levelItem is null)
        {
            ExitGame();
            RefuseLevel();
            return false;
        }
        mLoadManifeset.Add(LevelMgr.Instance.GetLvPrefebPath());
        return true;
    }

    protected override void Begin()
    {
        mLoadStep = LoadStep.Static;
        mLvGameObj = BundleLoader.LoadPrefab(LevelMgr.Instance.GetLvPrefebPath(), needParentPath: false);
        if (mLvGameObj == null) return;
        mLvGameObj.transform.SetParent(mGameRootObj.transform, false);
        state = GAME_STATE.PLAYING;
        GameMgr.Instance.Init();
    }

    /// <summary>The sheep are safe.</summary>
    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public override void Close()
    {
        base.Close();
        ExitGame();
    }

    void ExitGame()
    {
        BundleLoader.Clear();
        GameMgr.Instance.CleanGameObj();
        foreach (GameObject part in new[] { mLvUIObj, mLvGameObj, mGameRootObj })
            if (part != null) DestroyNow(part);
    }
}
