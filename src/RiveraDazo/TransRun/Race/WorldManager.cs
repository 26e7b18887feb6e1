/*
 * Owns the course of a race, from building the level to reporting the result. InitBattle sets up
 * interface, roads and racers; a press starts the battle; each physics step then moves the camera,
 * lets the rivals think and looks for a winner. A racer is a key in mPlayerDict whose ride object
 * is replaced on every change, so other code should ask RideOf or Player anew and not hold on to a
 * ride. StopAll ends the race on all ways out, and ResetBattle returns the rides to the pool and
 * runs InitBattle again.
 */
using RiveraDazo.Kits;
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Runs a race: builds it, starts it, lets racers change, and says who was first.</summary>
/// <remarks>After the rides in each step: who arrives is asked for before a change could take him away.</remarks>
[ClassOrder(10)]
public class WorldManager : LevelPart<WorldManager>, IBattle
{
    /// <summary>A share a second by which the camera comes nearer to its place.</summary>
    const float CameraPace = 10;

    int mLevelID;
    bool mIsSuccess;
    CameraManager mCameraMgr;
    RoadManager mRoadMgr;
    /// <summary>
    /// Sorted by key, so the player precedes the rivals in each loop; First depends on that.
    /// </summary>
    readonly SortedList<EControlType, PlayerControl> mPlayerDict = new();
    readonly SortedList<EControlType, AIControl> mAIDict = new();
    PointerEvent mPointerEvent;
    List<PointerHit> mHitList;

    public EGameState CurGameState { get; private set; }
    public bool isOver => CurGameState == EGameState.Over;
    public CameraManager CameraMgr => mCameraMgr;
    public RoadManager RoadMgr => mRoadMgr;

    /// <summary>What the player rides.</summary>
    public PlayerControl Player => RideOf(EControlType.Player);

    /// <summary>Who has reached the end; null while nobody has. The player is asked first: who arrives together with a rival wins.</summary>
    public EControlType? First
    {
        get
        {
            foreach ((EControlType type, PlayerControl ride) in mPlayerDict)
                if (ride.IsComplete) return type;
            return null;
        }
    }

    /// <summary>
    /// Gives null for a racer without a ride, as before the level is built.
    /// </summary>
    public PlayerControl RideOf(EControlType type) => mPlayerDict.GetValueOrDefault(type);

    public override void Awake()
    {
        base.Awake();
        mCameraMgr = GetComponentInChildren<CameraManager>();
        mRoadMgr = GetComponentInChildren<RoadManager>();
        // Water carries no wheels. It is solid for rays alone, which tell gliders and rivals how high they are.
        Physics.SetLayersTouch(LAYER_PLAYER_CONTROL, LayerMask.NameToLayer("Water"), false);
    }

    /// <summary>
    /// The order counts: the level number is needed to read the rivals' kinds, and the roads must
    /// stand before racers can be given places on them.
    /// </summary>
    public void InitBattle(int levelID)
    {
        mIsSuccess = false;
        CurGameState = EGameState.Ready;
        mLevelID = levelID;
        InGameUI.Instance.InitUI(levelID);
        mRoadMgr.CreateRoadByLevelData(StaticPool.Get<LevelStatic>().GetByKey(levelID));
        InitAllPlayers();
    }

    public void InitAllPlayers()
    {
        // One number for each rival, parted by commas: "1,2,3" makes AI_1 Bad, AI_2 Normal and
        // AI_3 Good. Fewer than three entries, or one that is no number, throws here or below.
        string[] kinds = StaticPool.Get<LevelStatic>().GetByKey(mLevelID).AiInfo.Split(',');
        for (EControlType type = EControlType.Player; type <= EControlType.AI_3; type++)
        {
            CreatePlayer(type, EPlayerType.Run, mRoadMgr.GetPlayerPos((int)type));
            if (type != EControlType.Player) mAIDict[type] = new AIControl((EAIType)int.Parse(kinds[(int)type - 1]));
        }
        // Measures the camera's distance from the player as it stands now, so the camera has to be
        // in its starting pose by this time.
        mCameraMgr.CalcuOffsetVec(Player);
        UpdateAllPlayerProgress();
    }

    public PlayerControl CreatePlayer(EControlType controlType, EPlayerType playerType, Vector3 position)
    {
        GameObject ride = PrefabPoolManager.Instance.Get(PLAYER_DICT[playerType]);
        ride.transform.SetParent(transform);
        ride.transform.SetPose(position, Rotation.identity);
        var control = ride.GetComponent<PlayerControl>();
        control.Init(controlType);
        // Takes over the racer's entry without recycling a ride that was there; that is up to the
        // caller.
        mPlayerDict[controlType] = control;
        return control;
    }

    public void ChangePlayerToOtherType(EControlType controlType, EPlayerType playerType)
    {
        // Nothing changes after the end, and asking for the ride one already has costs neither
        // sound nor animation.
        if (CurGameState == EGameState.Over || !mPlayerDict.TryGetValue(controlType, out PlayerControl ride) || ride.CurPlayerType == playerType) return;
        if (controlType == EControlType.Player)
        {
            InGameUI.Instance.UpdateCurSelected(playerType);
            SoundManager.Instance.PlayChange();
        }
        // The old ride remains the racer's entry until the animation reports back; only then is it
        // replaced.
        ride.PlayChangeHideAni(OnChangeHideAniComplete, playerType);
    }

    public void OnChangeHideAniComplete(EControlType controlType, EPlayerType targetType)
    {
        // The old ride is taken out but kept at hand, because its place, speed and state go over
        // to the new one.
        if (!mPlayerDict.Remove(controlType, out PlayerControl old)) return;
        PlayerControl ride = CreatePlayer(controlType, targetType, old.GetChangePos(targetType));
        ride.PlayChangeShowAni();
        // The new ride goes on at the old one's speed, or stands still if that one did.
        if (old.IsRunning) ride.StartRun(old.CurVelocityZ);
        else ride.StopRun();
        // Comes last, since the pool may hand the object out again once it is returned.
        PrefabPoolManager.Instance.Recycle(old.gameObject);
    }

    public override void Update()
    {
        // In Ready the first press starts the race, unless it lands on the interface, where it may
        // be meant for a button.
        if (CurGameState != EGameState.Ready) UpdateAllPlayerProgress();
        else if (Input.GetMouseButtonDown(0) && !IsOverGUI()) StartBattleMode();
    }

    void StartBattleMode()
    {
        CurGameState = EGameState.Battle;
        InGameUI.Instance.StartBattle();
        foreach (PlayerControl ride in mPlayerDict.Values) ride.StartRun(0);
        foreach (AIControl rival in mAIDict.Values) rival.StartRun();
    }

    void UpdateAllPlayerProgress()
    {
        foreach ((EControlType type, PlayerControl ride) in mPlayerDict)
            InGameUI.Instance.UpdatePlayerProgress(type, mRoadMgr.ConvertRoadProgress(ride.transform.position.z));
    }

    public override void FixedUpdate()
    {
        UpdateCameraPos();
        // Loops over the rivals, not the rides: a decision made here can lead to a change of
        // mPlayerDict, which must not happen while that is being enumerated.
        foreach ((EControlType type, AIControl rival) in mAIDict)
            if (mPlayerDict.TryGetValue(type, out PlayerControl ride)) rival.FixedUpdate(ride);
        CheckGameOver();
    }

    void UpdateCameraPos()
    {
        // Once the race is over the camera is left alone, so that FinishView and WinnerView can
        // move it.
        if (CurGameState != EGameState.Over && Player != null) mCameraMgr.LateUpdatePos(Player, Clock.fixedDeltaTime * CameraPace);
    }

    public bool IsAIComplete()
    {
        foreach ((EControlType type, PlayerControl ride) in mPlayerDict)
            if (type != EControlType.Player && ride.IsComplete) return true;
        return false;
    }

    void CheckGameOver()
    {
        // Only a running battle can be decided. StopAll sets Over, so the result is reported once.
        if (CurGameState != EGameState.Battle || First is not { } first) return;
        if (first == EControlType.Player) OnSuccess();
        else OnFail();
    }

    void OnSuccess()
    {
        // Must be set before StopAll, which records how far the player came only if he has not
        // won.
        mIsSuccess = true;
        StopAll();
        SoundManager.Instance.PlayVictory();
        InGameUI.Instance.PlayVictoryAni(null);
        TransRunEnter.Instance.Success();
    }

    void OnFail()
    {
        mIsSuccess = false;
        StopAll();
        SoundManager.Instance.PlayFail();
        InGameUI.Instance.PlayFailAni(null);
        TransRunEnter.Instance.Fail();
    }

    /// <summary>The player gives up.</summary>
    public void OnQuit()
    {
        StopAll();
        TransRunEnter.Instance.Fail();
    }

    /// <summary>
    /// Callers report failure after this, so the distance is already stored by then. The share is
    /// cut to whole percent: 0.437 becomes 43 of 100.
    /// </summary>
    void StopAll()
    {
        CurGameState = EGameState.Over;
        // In percent, for the client's card.
        if (Player != null && !mIsSuccess) (TransRunEnter.Instance.reached, TransRunEnter.Instance.goal) = ((int)(mRoadMgr.ConvertRoadProgress(Player.transform.position.z) * 100), 100);
        // Whoever has arrived is not stopped here.
        foreach (PlayerControl ride in mPlayerDict.Values)
            if (!ride.IsComplete) ride.StopRun();
    }

    /// <summary>Begins the same level anew. What is won stays as it is.</summary>
    public void ResetBattle()
    {
        if (CurGameState == EGameState.Over && mIsSuccess) return;
        // Comes before InitBattle, which measures the camera's offset from the new ride; a camera
        // left at the finish would spoil it.
        mCameraMgr.ResetCamera();
        // Rides go back to the pool before the list is cleared, as the list is what finds them.
        foreach (PlayerControl ride in mPlayerDict.Values) PrefabPoolManager.Instance.Recycle(ride.gameObject);
        mPlayerDict.Clear();
        mAIDict.Clear();
        mRoadMgr.ClearAllRoads();
        InitBattle(mLevelID);
    }

    /// <summary>
    /// Asks the event system what lies under the pointer; any hit counts. Event and list are made
    /// on first use and reused, so the list is emptied before each cast.
    /// </summary>
    public bool IsOverGUI()
    {
        mPointerEvent ??= new PointerEvent();
        mHitList ??= new List<PointerHit>();
        mPointerEvent.position = Input.mousePosition;
        mHitList.Clear();
        EventSystem.current.RaycastAll(mPointerEvent, mHitList);
        return mHitList.Count > 0;
    }
}
