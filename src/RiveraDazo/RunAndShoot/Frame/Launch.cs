using System.Collections;

namespace RunAndShootEnter;

/// <summary>Loads what is kept and all tables, a step a frame, then switches the game on; tells the client how a run ended.</summary>
public class Launch : Component
{
    public static Launch Instance;

    /// <summary>The client's number says which level is played; otherwise the highest one that was reached.</summary>
    public bool isOpen;

    /// <summary>The client's number of the level, from 1.</summary>
    public int index;

    /// <summary>For each level, how many times as much hit points and power its monsters have as their table says.</summary>
    public List<float> levelBloodDiffList = new(), levelAttackDiffList = new();

    /// <summary>The template of <see cref="ScriptableObjectAssetsCtr"/>.</summary>
    public GameObject ScriptableObjectAssetsCtrGo;

    ScriptableObjectAssetsCtr _ScriptableObjectAssetsCtr;

    /// <summary>All that reads tables lies below it. It is off until they have come.</summary>
    public GameObject sceneStart;

    public Action closeCb, failCb, winCb, resetCb;

    /// <summary>Shown where a run has come to its end.</summary>
    public GameObject ef;

    /// <summary>Of all bodies of the hero.</summary>
    public Clip[] aniClips;

    public ScriptableObjectAssetsCtr ScriptableObjectAssetsCtr => _ScriptableObjectAssetsCtr;

    public override void Awake() => Instance = this;

    public override void Start() => StartTask(Begin());

    IEnumerator Begin()
    {
        yield return LoadingData();
        sceneStart.SetActive(true);
    }

    public IEnumerator LoadingData()
    {
        CreatScriptableObjectAssets();
        yield return null;
        ScriptableObjectAssetsCtr tables = _ScriptableObjectAssetsCtr;
        Action[] steps =
        [
            TaskMgr.Instance.LoadingData,
            PowMgr.Instance.Init,
            GiftMgr.Instance.Init,
            GoldEarningMgr.Instance.LoadData,
            GuideMgr.Instance.LoadData,
            BoxMgr.Instance.LoadData,
            BuffStartMgr.Instance.LoadData,
            PlayerDataMgr.Instance.LoadPlayerData,
            tables.roadListConfig.Deserialize,
            tables._playerModeListConfig.Deserialize,
            tables._gunListConfig.Deserialize,
            tables._trailListConfig.Deserialize,
            tables._trailIconListConfig.Deserialize,
            tables._enemyListConfig.Deserialize,
            tables._gunIconListConfig.Deserialize,
            SkinMgr.Instance.LoadSkinStatus,
            CurrencyMgr.Instance.LoadingData,
        ];
        foreach (Action step in steps)
        {
            step();
            yield return null;
        }
        GameMgr.Instance.LoadingDta(index, isOpen);
        FirstEnterGame();
    }

    public void CreatScriptableObjectAssets() =>
        _ScriptableObjectAssetsCtr = Copy(ScriptableObjectAssetsCtrGo, transform).GetComponent<ScriptableObjectAssetsCtr>();

    public void FirstEnterGame()
    {
        if (GameNodeMgr.Instance.FirstEnterGame != 0) return;
        GameNodeMgr.Instance.FirstEnterGame = 1;
        GameNodeMgr.Instance.LastSignInTime = KeptTime.now;
    }

    /// <summary>The tables know this level, and how strong its monsters are.</summary>
    public bool HasLevel(int level) => level > 0 && level <= levelBloodDiffList.Count && level <= levelAttackDiffList.Count
        && ScriptableObjectAssetsCtrGo.GetComponent<ScriptableObjectAssetsCtr>().stageConfig.GetInfo(level) is not null;

    public void OnWin() => winCb?.Invoke();
    public void OnFail() => failCb?.Invoke();
    public void OnReset() => resetCb?.Invoke();
    public void OnClose() => closeCb?.Invoke();
}
