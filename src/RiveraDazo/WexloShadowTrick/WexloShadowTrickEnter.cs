using Ostrel.Script;
using TinyStaticData;
using vusk;

namespace WexloShadowTrick;

/// <summary>Shadows: turn a heap of junk in the lamplight until its shadow is a cat.</summary>
public class WexloShadowTrickEnter : GandryEntry<WexloShadowTrickEnter>
{
    /// <summary>Of music and effects.</summary>
    public static float bgmVolume = 1, effectVolume = 1;

    public LevelEnter levelEnter;

    /// <summary>Nothing here reads these two.</summary>
    public string originData;
    public float beforVolume;

    public WexloShadowTrickEnter() => gameType = "303";

    protected override string[] bundles { get; } = [.. Enumerable.Range(1, 7).Select(i => $"riveradazo/wexloshadowtrick/prefab/ab/loaddata{i}.prefab")];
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

    protected override void TellManager(bool won) => GameManager.Instance.OnGameOver?.Invoke(won);

    public override void Close()
    {
        Quality.antiAliasing = 0;
        base.Close();
        SetHostMusic(1);
    }
}
