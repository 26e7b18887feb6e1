using Ostrel.Script;
using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace WexloShadowTrick;

/// <summary>Shadows: turn a heap of junk in the lamplight until its shadow is a cat.</summary>
public class WexloShadowTrickEnter : GameEntry<WexloShadowTrickEnter>, IFTinyNet
{
    const int Bundles = 7;

    /// <summary>Of music and effects.</summary>
    public static float bgmVolume = 1, effectVolume = 1;

    /// <summary>Of this opening, by name.</summary>
    public static PrefabsTool allPrefabs;

    public LevelEnter levelEnter;

    /// <summary>Nothing here reads these two.</summary>
    public string originData;
    public float beforVolume;

    /// <summary>Templates' files that have not come yet.</summary>
    int waitLoaderNumber;

    public int WaitLoaderNumber
    {
        get => waitLoaderNumber;
        set
        {
            waitLoaderNumber = value;
            if (value == 0) StartInstateGame();
        }
    }

    public WexloShadowTrickEnter() => gameType = "303";

    protected override string template => "WexloShadowTrickRoot";

    /// <summary>The root that managers hang on.</summary>
    public GameObject root => gameObj;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Quality.antiAliasing = 8;
        // The whole game is one; where a processor draws they are off otherwise.
        Quality.shadows = true;
        SetHostMusic(0);
        // Or a fade raises it again.
        MusicController.musicState = eMusicState.isPlaying;
        base.Open(levelId, loader, messager);
    }

    static void SetHostMusic(float volume)
    {
        if (MusicController.AS != null) MusicController.AS.volume = volume;
    }

    protected override void Load() => LoadAllPrefab();

    public void LoadAllPrefab()
    {
        allPrefabs = new PrefabsTool();
        waitLoaderNumber = Bundles;
        for (int i = 1; i <= Bundles; i++) loader($"riveradazo/wexloshadowtrick/prefab/ab/loaddata{i}.prefab", Loaded);
    }

    protected override void Loaded(EngineObject asset)
    {
        PrefabsToolMono bundle = asset is GameObject loaded && loaded != null ? loaded.GetComponent<PrefabsToolMono>() : null;
        if (bundle == null) Log.Error("没有找到PrefabsToolMono脚本");
        else foreach (GameObject one in bundle.prefabs) allPrefabs.AddPrefab(one);
        WaitLoaderNumber--;
    }

    public void StartInstateGame() => base.Loaded(allPrefabs.GetPrefab(template));

    protected override void Begin()
    {
        Persist(gameObj);
        levelEnter = gameObj.GetComponent<LevelEnter>();
        GameObject level = allPrefabs.GetPrefab("Level" + levelId);
        if (level == null)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        levelEnter.Init(levelId, new(Commands()) { ["Success"] = Success }, level);
        state = GAME_STATE.PLAYING;
    }

    public void InitLevel(TextAsset langtext)
    {
        TinyLang.Init();
        TinyLang.ParserLangText(langtext.text);
    }

    /// <summary>A text of the game's table; "\n" in it begins a new line.</summary>
    public string GetLang(int id)
    {
        string text = System.Text.RegularExpressions.Regex.Unescape(TinyLang.Get(id));
        Log.Info(text);
        return text;
    }

    protected override void Restart()
    {
        base.Restart();
        // Until the files have come again.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        End(true);
        TellManager(true);
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Fail();
        TellManager(false);
    }

    void TellManager(bool won)
    {
        if (gameObj != null) GameManager.Instance.OnGameOver?.Invoke(won);
    }

    /// <summary>Kept: the client hears of a win.</summary>
    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(Result(true));
    }

    public override void Close()
    {
        Quality.antiAliasing = 0;
        base.Close();
        SetHostMusic(1);
    }
}
