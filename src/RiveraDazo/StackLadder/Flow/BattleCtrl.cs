using System.Collections;

namespace StackLadderEnter;

/// <summary>A run from its start to its result, and the coins on the way.</summary>
public class BattleCtrl : Singleton<BattleCtrl>
{
    /// <summary>Seconds between the end of a run and its report.</summary>
    const float EndDelay = 1;

    /// <summary>Each so many levels a win brings a key for the chest.</summary>
    const int KeyLevels = 5;

    public GameType curGameType;

    /// <summary>The rider is driven while this is true.</summary>
    public bool battleStart;

    /// <summary>How the last run ended.</summary>
    public bool battleSuccess;

    /// <summary>What the last run's coins were multiplied by.</summary>
    public float rewardMul = 1;

    /// <summary>Picked up in this run.</summary>
    public int getCoin;

    public RunningTask CoDelay;
    public bool adEnable;

    public void Init()
    {
        InitCtrl();
        InitMsg();
    }

    public void InitCtrl()
    {
        RoadCtrl.Instance.Init();
        PlayerCtrl.Instance.Init();
        GainCoinCtrl.Instance.Init();
    }

    public void InitMsg() => Send.RegisterMsg(SendType.ResetBattle, ResetBattle);
    public void ClearMsg() => Send.UnregisterMsg(SendType.ResetBattle, ResetBattle);

    public void Clear()
    {
        StopDelay();
        battleStart = battleSuccess = false;
        ClearMsg();
    }

    void StopDelay()
    {
        if (CoDelay is not null) CoDelegator.StopCoroutineEx(CoDelay);
        CoDelay = null;
    }

    public void ResetBattle(object[] _) => Reset();

    public void Reset()
    {
        // The end of the old run would be told for the new one.
        StopDelay();
        battleStart = false;
        Send.SendMsg(SendType.TotalReset);
    }

    public void SetGameType(GameType type)
    {
        curGameType = type;
        try { RoadCtrl.Instance.InitRoad(); }
        catch (InvalidOperationException e)
        {
            Log.Error(e.Message);
            StackLadderEnter.Instance.Refuse();
            return;
        }
        Send.SendMsg(SendType.SelectGame);
        PlayerCtrl.Instance.InitPlayer();
        GameStateMgr.Instance.SwitchState(type != GameType.None ? GameState.Main : GameState.Select);
        WindowMgr.Instance.OpenWindow<TopWindow>();
    }

    public void StartBattle()
    {
        battleStart = true;
        rewardMul = 1;
        getCoin = 0;
        Send.SendMsg(SendType.StartBattle);
    }

    /// <summary>Once a step of physics.</summary>
    public void m_Update()
    {
        if (battleStart) PlayerCtrl.Instance.m_Update();
        SettingsMgr.Instance.Update();
    }

    /// <param name="mul">What the run's coins count.</param>
    public void GameOver(bool success, float mul)
    {
        rewardMul = MathF.Max(1, mul);
        CurrencyMgr.Instance.AddCoin(curGameType, (int)((rewardMul - 1) * getCoin));
        battleSuccess = success;
        int level = GradeMgr.Instance.GetLv(curGameType);
        if (success)
        {
            if (level % KeyLevels == 0) Send.SendMsg(SendType.AddChestKey, false);
            LevelUp();
        }
        CoDelay = CoDelegator.Coroutine(DelayEnd(success));
    }

    public void LevelUp() => GradeMgr.Instance.AddLv(curGameType, 1);

    public IEnumerator DelayEnd(bool isSuccess)
    {
        yield return Wait.Seconds(EndDelay);
        CoDelay = null;
        GameStateMgr.Instance.SwitchState(GameState.GameOver);
        if (isSuccess) StackLadderEnter.Instance.Finish();
        else StackLadderEnter.Instance.Lose();
    }

    public void Restart()
    {
        Reset();
        SetGameType(curGameType);
        // Without a road the run has been told as lost.
        if (StackLadderEnter.Instance.State() != vusk.GAME_STATE.FINISH) GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    public void BackToSelect()
    {
        Reset();
        GameStateMgr.Instance.SwitchState(GameState.Select);
    }

    public void GetCoin()
    {
        getCoin++;
        CurrencyMgr.Instance.AddCoin(curGameType, 1);
    }

    public void ShowEffect(Vector3 pos, string path, float time, Transform parent = null)
    {
        GameObject effect = ObjectPool.Instance.GetObjAuto(path);
        if (effect == null) return;
        effect.transform.position = pos;
        if (parent != null) effect.transform.SetParent(parent, true);
        effect.SetActive(true);
        ObjectPool.Instance.AddDelay(effect, time);
    }
}
