using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;
using vusk.MiniGameBase;

namespace RiveraDazo.ZadeDud;

/// <summary>The referee of a level: sets it up, and decides how it ends. Each game derives its own.</summary>
public class ZadeDudGameMgr : VorqMonoSingleton<ZadeDudGameMgr>
{
    /// <summary>Seconds in which a level shows how it ended.</summary>
    const float Feast = 4, Sorrow = 2;

    [NotStored] public UIMgr uiMgr;
    [NotStored] public GameSetting GameSetting;

    /// <summary>The level is decided.</summary>
    [NotStored] public bool isProgressFinish;

    /// <summary>For what is made while the level is played.</summary>
    [NotStored] public Transform unitParent;
    [NotStored] public bool isStart, isTutProgress;

    /// <summary>By which the numbers of fish are multiplied.</summary>
    [NotStored] public float fightMg;

    public virtual void PauseGame() { }
    public virtual void ResumeGame() { }

    /// <summary>Sets the level up; it exists already.</summary>
    public virtual void Init()
    {
        isProgressFinish = false;
        Transform level = Managers.levels.curLevel.transform;
        level.gameObject.SetActive(true);
        Managers.messages.RegisterListener(GameMessageType.StartBattle, StartGame);
        Managers.messages.RegisterListener(GameMessageType.UnitDie, CheckGame);
        fightMg = 2;
        GameSetting = Managers.config.GameSetting;
        unitParent = new GameObject("UnitParent").transform;
        unitParent.SetParent(level);
        uiMgr = Managers.ui;
        uiMgr.Init();
        _ = Managers.cameras;
        UpdateUI();
    }

    public virtual void StartGame(Message message) => isStart = true;
    public virtual void UpdateUI() { }

    /// <summary>Somebody was eaten who matters.</summary>
    public virtual void CheckGame(Message message) { }

    /// <summary>How this game begins its level.</summary>
    public virtual void StartLevel() => Init();

    /// <summary>Ends all that still goes on in this run, before the level is built anew.</summary>
    public virtual void ForgetRun() => StopTasks();

    public virtual void Win()
    {
        if (isProgressFinish) return;
        isProgressFinish = true;
        VorqGame.Instance.onCelebrate?.Invoke();
        CameraMgr cameras = Managers.cameras;
        Vector3 place = cameras.mainCam.ViewportToWorldPoint(new Vector3(0.1f, 0.4f, 0));
        place.z = 1;
        Managers.effects.PlayVfxForAWhile("Vfx_Confetti", 3, place, Rotation.identity, Vector3.one * (Managers.levels.GameType == ZadeDudGameType.PullRope ? 1 : 2));
        Managers.Play("Bubble_Game_Win");
        MiniVibration.PlayPreset(MiniVibration.PresetType.Success);
        cameras.SetPlayerFollow(null);
        End(Feast, () => Managers.progress.FireWinRun());
    }

    public virtual void Fail()
    {
        if (isProgressFinish) return;
        isProgressFinish = true;
        var game = VorqGame.Instance;
        // Beaten by an equal, or by another one than the boss: a full bar would look like a win.
        if (game.reached >= game.goal) (game.goal, game.reason) = (0, VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate("larger"));
        MiniVibration.PlayPreset(MiniVibration.PresetType.Failure);
        Managers.Play("Bubble_Game_Fail");
        End(Sorrow, () => Managers.progress.FireFailRun());
    }

    /// <summary>Unless the level's state changes before.</summary>
    void End(float seconds, Action tell)
    {
        Managers.progress.endCore = StartTask(Later());
        IEnumerator Later()
        {
            yield return Wait.Seconds(seconds);
            tell();
        }
    }
}
