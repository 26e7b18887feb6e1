using RiveraDazo.Kits;
using ZAZIzeves.Scripts;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Boosts;

namespace PimzoZazIzeveEnter;

/// <summary>Colour groups: tap touching blocks of one colour; big groups leave rockets and bombs.</summary>
public class PimzoZazIzeveEnter : GameEntry<PimzoZazIzeveEnter>
{
    /// <summary>In the table of texts.</summary>
    const int BoostNames = 34100011, BoostTexts = 34100021;

    /// <summary>Shown while the game is put aside; nothing sets it.</summary>
    public GameObject goCamera;

    /// <summary>Before the pause.</summary>
    public GameState oldGameState;

    /// <summary>The result, as the level told it.</summary>
    public object[] finishArgs;
    public GameObject goAsset;

    protected override string template => "riveradazo/pimzozazizeve/prefab/gameroot.prefab";
    protected override bool pauseStopsTime => true;
    protected override object[] Result(bool won) => finishArgs ?? [false, false, 0];

    LevelManager level => gameObj == null ? null : gameObj.GetComponentInChildren<LevelManager>(inactiveToo: true);

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        finishArgs = null;
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject asset) => base.Loaded(goAsset = asset as GameObject);

    protected override void Begin()
    {
        if (levelId < 1 || levelId > gameObj.GetComponentInChildren<ResourceAssets>().levels.Count)
        {
            gameObj.SetActive(false);
            RefuseLevel();
            return;
        }
        LoadTexts("pimzozazizeve", TranslateBoosts);
        level.SetMessageAction(OnMessage, Reset);
        level.SetLevelNumber(levelId);
        level.Begin();
        state = vusk.GAME_STATE.PLAYING;
    }

    /// <summary>The shop shows the settings' own texts.</summary>
    static void TranslateBoosts()
    {
        foreach (BoostParameters boost in ResourceAssets.Instance.boostSettings.boosts.Where(boost => boost.boostType is >= BoostType.Hammer and <= BoostType.Random))
        {
            int number = boost.boostType - BoostType.Hammer;
            (boost.name, boost.description) = (TinyStaticData.TinyLang.Get(BoostNames + number), TinyStaticData.TinyLang.Get(BoostTexts + number));
        }
    }

    protected override void Restart()
    {
        finishArgs = null;
        if (goAsset == null) return;
        base.Loaded(goAsset);
        if (gameObj.GetComponentInChildren<CameraHandler>(inactiveToo: true).Exists(out CameraHandler view)) view.glideTime = CameraHandler.NextGlide;
    }

    public override void Pause()
    {
        if (level.Exists(out LevelManager running))
        {
            if (running.GameState != GameState.Pause) oldGameState = running.GameState;
            running.GameState = GameState.Pause;
        }
        base.Pause();
    }

    public override void Resume()
    {
        if (level.Exists(out LevelManager paused))
        {
            // A level that does not exist stays away.
            if (paused.levelLoaded && !gameObj.activeSelf) paused.Return();
            if (paused.GameState == GameState.Pause) paused.GameState = oldGameState;
        }
        if (goCamera != null) goCamera.SetActive(false);
        base.Resume();
        Clock.timeScale = 1;
    }

    public override void Suspend()
    {
        if (gameObj != null) gameObj.SetActive(false);
        if (goCamera != null) goCamera.SetActive(true);
        // What glides would arrive while nobody is there to hear of it.
        Clock.timeScale = 0;
        base.Suspend();
    }

    /// <summary>Lost by the client's will. A result that the level has told is told again. That is no error, so none is logged.</summary>
    public override void Fail()
    {
        if (state == vusk.GAME_STATE.FINISH && finishArgs is not null) messager("Finish", finishArgs);
        else base.Fail();
    }

    void OnMessage(object[] args)
    {
        if (finishArgs is not null || state == vusk.GAME_STATE.FINISH) return;
        finishArgs = args;
        goal = level.targetObjects.Sum(target => target.TargetBind.count);
        reached = goal - level.targetObjects.Sum(target => target.Count);
        moves = level.movesMade;
        End((bool)args[0]);
    }

    public override void Close()
    {
        goAsset = null;
        base.Close();
    }

    /// <summary>From the client's own package.</summary>
    public EngineObject ResourceLoad(string path) => Resources.Load<EngineObject>(path);
    public EngineObject[] ResourceLoadAll(string path) => ResourceLoad(path).Exists(out EngineObject found) ? [found] : [];
}
