using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>The referee of the hunt: sets the level up, and leads the player and the boss into their duel.</summary>
public partial class EatFishGameMgr : DuelGameMgr
{
    const int WarmBubbles = 2000;

    [NotStored] public sEatFishLevelConfig LevelConfig;
    [NotStored] public CEatFishFish boss, player;

    /// <summary>To the side, between player and boss, when their duel begins.</summary>
    public float CheckDistance = 7;

    /// <summary>What the winner of the duel grows to.</summary>
    public Vector3 ScaleOutSize = new(2, 2, 2);

    /// <summary>Its pool is filled at the start, unless it has one.</summary>
    public GameObject bubbleGo;
    public GameObject backgroundGo;

    public override void StartLevel() => ((EatFishVorqLevel)Managers.levels.curLevel).Init();

    public override void Init()
    {
        base.Init();
        LevelConfig = ((EatFishConfigMgr)Managers.config).GetLevelConfigByLevelID(Managers.levels.currentLevelIndex);
        if (bubbleGo != null) VorqGame.WarmPool(bubbleGo.name, bubbleGo, WarmBubbles);
        GameObject background = Copy(backgroundGo, Managers.levels.curLevel.transform);
        background.transform.localScale = Vector3.one;
        background.transform.SetPose(new Vector3(28, -22, 0), Rotation.identity);
        uiMgr.ShowLevel();
    }

    public void InitProgress()
    {
        ShowBossProgress();
        UpdateProgress(0);
    }

    /// <summary>The boss tells its number once it has started.</summary>
    public void ShowBossProgress() => Managers.ui.ShowProgress(boss.fishValue * LevelConfig.MG);

    public void UpdateProgress(int current) => Managers.ui.UpdateProgress(current * LevelConfig.MG);

    public override void PauseGame()
    {
        base.PauseGame();
        player.Stay();
    }

    /// <summary>The boss was eaten, or the player.</summary>
    public void CheckGame(bool isWin)
    {
        if (isWin && !isProgressFinish) player.Feast();
        if (isWin) Win();
        else Fail();
    }

    public override void ForgetRun()
    {
        base.ForgetRun();
        SetFalse();
    }

    public void SetFalse() => isBossArv = isPlayerAvr = isEnterBoss = false;
}
