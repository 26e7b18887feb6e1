using System.Collections;

namespace StackLadderEnter;

/// <summary>Starts the managers, lets them have their steps and ends them. It stands on the root of the game's template.</summary>
public class Launch : RiveraDazo.Kits.Launch.Launch<Launch, LaunchCopy>
{
    public bool isInit => isStart;

    protected override void ShowLoading() => GameStateMgr.Instance.SwitchState(GameState.Loading);

    protected override IEnumerator LoadTables() => RefDataMgr.Instance.Init();

    /// <summary>Later managers look for what earlier ones have made.</summary>
    protected override void InitLogic()
    {
        // The rider moves in steps of physics: as many as there are pictures, or the road stutters.
        Clock.fixedDeltaTime = 1 / 60f;
        ObjectPool.Instance.Init();
        BattleMgr.Instance.Init();
        GradeMgr.Instance.Init();
        CurrencyMgr.Instance.Init();
        SettingsMgr.Instance.Init();
        SkinMgr.Instance.Init();
        LevelRewardMgr.Instance.Init();
        StackRollerMgr.Instance.Init();
        BattleCtrl.Instance.Init();
        BattleCtrl.Instance.SetGameType(GameType.StackRoller);
    }

    protected override void ClearLogic()
    {
        BattleMgr.Instance.Clear();
        GradeMgr.Instance.Clear();
        CurrencyMgr.Instance.Clear();
        SettingsMgr.Instance.Clear();
        SkinMgr.Instance.Clear();
        LevelRewardMgr.Instance.Clear();
        StackRollerMgr.Instance.Clear();
        BattleCtrl.Instance.Clear();
        RoadCtrl.Instance.Clear();
        PlayerCtrl.Instance.Clear();
        GainCoinCtrl.Instance.Clear();
        ObjectPool.Instance.Clear();
        WindowMgr.Instance.Clear();
        GameStateMgr.Instance.Clear();
    }

    public override void FixedUpdate()
    {
        if (isStart) BattleCtrl.Instance.m_Update();
    }

    public override void Update()
    {
        if (isStart) ObjectPool.Instance.Update();
    }
}
