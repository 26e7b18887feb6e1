/*
 * Runs one level as a state machine. InitBattle builds the island and fills the boats,
 * UpdateByState switches cameras, managers and interface, and a battle ends in OnSuccess, OnFail
 * or OnQuit. CurGameState guards the flow: success and failure count only during Battle, so the
 * first of them decides. ResetBattle clears up and leads back to Ready, with the island built anew
 * if a battle had begun.
 */
using System.Text.Json.Nodes;
using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Leads from filling the boats to the battle and its end, and back.</summary>
public class WorldManager : LevelPart<WorldManager>, IBattle
{
    /// <summary>Seconds in which everybody cheers, or mourns.</summary>
    const float EndingTime = 2;

    /// <summary>Of it, until confetti flies: first one sees the last building fall.</summary>
    const float FallTime = 1;

    public ReadyManager mReadyMgr;
    public BattleManager mBattleMgr;
    public SoundSource mBgmSource;

    /// <summary>Confetti over the island.</summary>
    public ParticleSystem mFeast;

    LevelBehaviour mLevel;
    int mLevelId;
    bool mIsNeedResetTips;
    TextAsset mLevelAsset;

    public EGameState CurGameState { get; private set; }
    public bool isOver => CurGameState == EGameState.Over;
    public int LevelID => mLevelId;
    public ReadyManager ReadyMgr => mReadyMgr;
    public BattleManager BattleMgr => mBattleMgr;
    public LevelBehaviour Level => mLevel;
    public IslandNavMeshBuilder NavMesh { get; private set; }

    public override void Awake()
    {
        base.Awake();
        NavMesh = GetComponentInChildren<IslandNavMeshBuilder>(true);
    }

    public override void Start()
    {
        if (mBgmSource != null) mBgmSource.volume = IslandVazEnter.bgmVolume;
    }

    public void InitBattle(int levelId, TextAsset levelAsset)
    {
        (mLevelId, mLevelAsset, mIsNeedResetTips) = (levelId, levelAsset, true);
        mLevel = CreateLevelObj(levelAsset);
        // Must come before FillBoats, which reads the boats from this interface's record.
        // TakeFormation also forgets what it returns, so it is asked only once.
        InGameUI.Instance.InitUI(levelId, LostBattle.TakeFormation(levelId));
        mReadyMgr.SetBoatNum(StaticPool.Get<LevelStatic>().GetByKey(levelId).ShipNum);
        FillBoats();
        UpdateByState(EGameState.Ready);
    }

    public LevelBehaviour CreateLevelObj(TextAsset levelAsset)
    {
        var level = new GameObject("Level").AddComponent<LevelBehaviour>();
        level.InitLevel(mLevelId, (JsonObject)JsonNode.Parse(levelAsset.text));
        level.transform.SetParent(transform);
        return level;
    }

    public void UpdateByState(EGameState state)
    {
        CurGameState = state;
        // Over leaves both managers as they stand. Otherwise just one is active: the battle
        // manager in Battle, the ready manager in Ready, Embattle and Reset.
        if (state != EGameState.Over)
        {
            mReadyMgr.gameObject.SetActive(state != EGameState.Battle);
            mBattleMgr.gameObject.SetActive(state == EGameState.Battle);
        }
        InGameUI.Instance.UpdateByState(state);
        switch (state)
        {
            case EGameState.Ready: mReadyMgr.SwitchReadyCamera(); break;
            case EGameState.Embattle: mReadyMgr.SwitchEmbattleCamera(); break;
            case EGameState.Battle:
                mReadyMgr.ClearAllSlot();
                mBattleMgr.ToStart();
                // Whoever enters the battle needs ground below his feet.
                NavMesh.UpdateNavMesh(false);
                // Comes last: the build above has finished within its call, so soldiers released
                // here find the new mesh in place.
                mLevel.OnBattleStart();
                break;
        }
    }

    public void ResetBattle()
    {
        // Reset is set below and left again before the method ends, so this stops a reset called
        // from within another.
        if (CurGameState == EGameState.Reset) return;
        EGameState before = CurGameState;
        UpdateByState(EGameState.Reset);
        // After Battle or Over the record of boats is kept, and FillBoats restores them. Before a
        // battle the island stays and the record is cleared instead. So the first reset after a
        // defeat brings the boats back filled, and a second one, now from Ready, empties them.
        if (before is EGameState.Battle or EGameState.Over)
        {
            mBattleMgr.ClearAll();
            mLevel.OnBattleRecycle();
            mLevel = CreateLevelObj(mLevelAsset);
        }
        else InGameUI.Instance.ClearRecordSoliderDict();
        StopTasks();
        mFeast.Clear();
        SoundManager.Instance.StopAllSound();
        SoliderInfoUI.Instance.CloseUI();
        mReadyMgr.ClearAllSlot();
        InGameUI.Instance.ResetAndInit();
        FillBoats();
        UpdateByState(EGameState.Ready);
        // The hint about resetting again appears once for each InitBattle, after the first reset.
        if (!mIsNeedResetTips) return;
        mIsNeedResetTips = false;
        ToastUI.Instance.Toast(TinyStaticData.TinyLang.Get(27110408));
    }

    /// <summary>As they sailed last.</summary>
    void FillBoats()
    {
        // A -1 marks an empty slot: [101, -1, 603] fills slots 0 and 2 and skips 1.
        foreach ((int boat, int[] soldiers) in InGameUI.Instance.GetRecordSoliderDict())
            for (int slot = 0; slot < soldiers.Length; slot++)
                if (soldiers[slot] != -1) mReadyMgr.AddSolider2Slot(boat, slot, soldiers[slot]);
    }

    public void OnSuccess()
    {
        if (CurGameState != EGameState.Battle) return;
        // Set directly, not through UpdateByState, so the interface is not told of a new state
        // here. A later OnFail finds Over and returns.
        CurGameState = EGameState.Over;
        IslandVazEnter.Instance.Celebrate();
        SoundManager.Instance.PlayWin();
        this.StartDelayCall(FallTime, () => mFeast.Play());
        this.StartDelayCall(EndingTime, IslandVazEnter.Instance.Success);
    }

    public void OnFail()
    {
        if (CurGameState != EGameState.Battle) return;
        CurGameState = EGameState.Over;
        SoundManager.Instance.PlayFail();
        // Count and formation are taken before the pause, while the battle's lists still stand as
        // they did at the defeat.
        CountBroken();
        LostBattle.Keep(mLevelId, InGameUI.Instance.GetRecordSoliderDict());
        // The client hears of it after a pause.
        this.StartDelayCall(EndingTime, IslandVazEnter.Instance.Lose);
    }

    /// <summary>For the client's card.</summary>
    void CountBroken()
    {
        // Buildings still in the enemy's list count as standing; without a list the number is 0.
        int left = mBattleMgr.GetCampList(ECampType.Enemy)?.Count(u => u is BuildingBehaviour) ?? 0;
        IslandVazEnter game = IslandVazEnter.Instance;
        // What helps is another beach, or, with boats enough, a lure.
        string advice = Words.Of(StaticPool.Get<LevelStatic>().GetByKey(mLevelId).ShipNum > 1 ? 27110008 : 27110006);
        // Nothing was broken, so the card gets words. With 5 buildings and 3 left, the lines below
        // give reached 2 and goal 5 instead.
        if (left == mLevel.BuildingNum)
        {
            game.reason = advice;
            return;
        }
        // The card then counts buildings, and has no place for words.
        (game.reached, game.goal) = (mLevel.BuildingNum - left, mLevel.BuildingNum);
        ToastUI.Instance.Toast(advice);
    }

    /// <summary>The player gives up.</summary>
    public void OnQuit()
    {
        // Asked before the state becomes Over. Ahead of a battle there is nothing to count, and
        // after OnFail it has been done.
        if (CurGameState == EGameState.Battle) CountBroken();
        CurGameState = EGameState.Over;
        StopTasks();
        IslandVazEnter.Instance.Fail();
    }

    public void PlayFx(string fxKey, float duration, Vector3 position, Transform parent = null)
    {
        GameObject fx = PrefabPoolManager.Instance.Get(fxKey);
        fx.transform.SetParent(parent != null ? parent : transform);
        // The world position is set after the parent, so the parent's own place does not shift the
        // effect.
        fx.transform.position = position;
        if (fx.TryGetComponent(out ParticleSystem particles)) particles.Play();
        PrefabPoolManager.Instance.Recycle(fx, duration);
    }
}
