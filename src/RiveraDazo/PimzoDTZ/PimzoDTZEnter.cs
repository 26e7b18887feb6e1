using RiveraDazo.Kits;
using vusk;

namespace vuskPimzoDTZEnter;

/// <summary>Fortress defence: monsters trudge towards the wall; aim the crossbow, hire archers, throw fire across the field.</summary>
public class PimzoDTZEnter : GameEntry<PimzoDTZEnter>
{
    /// <summary>Texts that the client gives. {0} is a level's number.</summary>
    public string levelText = "Level {0}", lockedText = "{0}级解锁", criticalText = "打破!", poorText = "金币不够!", badThrowText = "不要把它扔在这里!", lightningText = "闪电箭!", poisonText = "毒箭!", freezeText = "冰冻箭!";

    /// <summary>For the card after a win: how much of the wall is left.</summary>
    public int stars, allStars;

    public int levelID => levelId;

    /// <summary>What the level makes while it runs hangs below it, and ends with it.</summary>
    public Transform root => gameObj.transform;

    public static T Make<T>(T template, Vector3 at) where T : EngineObject => Copy(template, at, Rotation.identity, Instance.root);

    protected override string template => "riveradazo/pimzodtz/prefab/minigame.prefab";

    protected override object[] Result(bool won) => [won, 0];

    protected override void Load()
    {
        GlobalValue.levelPlaying = levelId;
        (stars, allStars) = (0, 0);
        base.Load();
    }

    protected override void Begin()
    {
        GameLevelSetup levels = GameLevelSetup.Instance;
        if (levels.GetLevelWave() is null)
        {
            RefuseLevel();
            return;
        }
        state = GAME_STATE.PLAYING;
        GlobalValue.SavedCoins = levels.getDefaultCoin();
    }

    // Kept: each call turns the menu's pause over, so a second one lets the game run again.
    public override void Pause()
    {
        base.Pause();
        TurnPause(GAME_STATE.PAUSE);
    }

    public override void Resume()
    {
        base.Resume();
        TurnPause(GAME_STATE.PLAYING);
    }

    /// <summary>Once the result is told, nothing pauses any more.</summary>
    void TurnPause(GAME_STATE entered)
    {
        if (state == entered && MenuManager.Instance.Exists(out MenuManager menu)) menu.showPause();
    }

    public override void Fail()
    {
        // What a win shows stays.
        if (state != GAME_STATE.FINISH && GameObject.Find("MenuManager").Exists(out GameObject menu)) menu.SetActive(false);
        base.Fail();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }
}
