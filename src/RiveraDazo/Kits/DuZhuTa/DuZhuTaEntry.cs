using RiveraDazo.Kits.Pursuit;
using TinyStaticData;
using vusk;

namespace DuZhuTa;

/// <summary>What both ways into the game share: they differ in their folder, and in what they load first.</summary>
public abstract class DuZhuTaEntry<T> : PursuitEntry<T> where T : class, new()
{
    /// <summary>Of the sounds. Those of both games ask <see cref="DuZhuTaEnter"/>.</summary>
    public static float effectVolume = 1;

    string level = "Level: ", _strTitle = "Help the police catch the theif！", _strfail = "【小偷到达出口，游戏失败】";

    /// <summary>A function of the client's scripts that wants to see each level.</summary>
    System.Action<GameObject> loadedCallback;

    /// <summary>Names the game's folder, in lower case, and its texts.</summary>
    protected abstract string key { get; }

    protected override string template => "riveradazo/" + key.ToLowerInvariant() + "/prefab/levelcomponents/level" + levelId + ".prefab";

    // Empty texts change nothing.
    public string strLevel { get => level; set => level = string.IsNullOrEmpty(value) ? level : value; }
    public string strTitle { get => _strTitle; set => _strTitle = string.IsNullOrEmpty(value) ? _strTitle : value; }
    public string strFail { get => _strfail; set => _strfail = string.IsNullOrEmpty(value) ? _strfail : value; }

    public void RegisterLevelLoadedCallback(System.Action<GameObject> callback) => loadedCallback = callback;

    public override void Open(int levelId, System.Action<string, System.Action<EngineObject>> loader, System.Action<string, object[]> messager)
    {
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        BeginRun();
        state = GAME_STATE.LOADING;
        btnLable = null;
        (GameManager.gameResKey, GameManager.strEixt) = (key, "");
        TinyLang.Init();
        loader(TinyLang.GetAbPath(key.ToLowerInvariant()), TextsArrived);
    }

    protected void LoadLevel() => base.Open(levelId, loader, messager);

    protected virtual void TextsArrived(EngineObject asset)
    {
        if (asset is not TextAsset table) return;
        TinyLang.ParserLangText(table.text);
        strTitle = TinyLang.Get(26410001);
        strFail = TinyLang.Get(26410002);
    }

    /// <summary>Each level is a template of its own.</summary>
    protected override void Missing() => RefuseLevel();

    protected override void Begin()
    {
        GameManager.isGameOver = false;
        GameManager.instance.countMove = CountMove;
        loadedCallback?.Invoke(gameObj);
        btnLable = new(Commands()) { ["Reset"] = Restart, ["Success"] = Success };
        gameObj.GetComponent<LevelEnter>().Init(levelId, btnLable);
        state = GAME_STATE.PLAYING;
    }

    static bool isFail => GameManager.instance != null && GameManager.instance.isFail;

    public override void Reset()
    {
        if (isFail || btnLable is null) return;
        base.Reset();
        state = GAME_STATE.PLAYING;
    }

    public override void Fail()
    {
        if (!isFail) base.Fail();
    }
}
