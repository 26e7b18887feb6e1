/*
 * Runs a level through its states: Ready until the first stroke, Battling while the ball rolls,
 * Over after a win or loss. Start builds the level once through Init; Refresh resets ball, stars
 * and roads for another run but leaves obstacles and finish where they are. A painter's first
 * stroke reaches CheckGameStart through the line manager, and both endings go through End before
 * they report to DrawBallWayEnter.
 */
using RiveraDazo.Kits;
using System.Globalization;

namespace DrawBallWay;

/// <summary>One level: places its obstacles, starts the ball, and knows how it ends.</summary>
public class LevelEnter : LevelPart<LevelEnter>
{
    public enum EBattleState
    {
        /// <summary>Waits for the first road.</summary>
        Ready,
        Battling,
        Over,
    }

    /// <summary>A band that is this full gets no more obstacles.</summary>
    const int MostTries = 200;

    /// <summary>
    /// Set by DrawBallWayEnter before it opens the level; static, so that other components can read
    /// it in their Awake.
    /// </summary>
    public static int LevelID;

    [Stored("mFinishTrans")] Transform mFinishTrans;
    [Stored("mBall")] Ball mBall;
    [Stored("mCameraFollow")] CameraFollow mCameraFollow;
    [Stored("mLineMgr")] LineManager mLineMgr;
    [Stored("mObstacleArr")] GameObject[] mObstacleArr = [];
    [Stored("mSpotArr")] Texture[] mSpotArr = [];
    [Stored("mWinFx")] ParticleSystem mWinFx;
    EBattleState mBattleState;

    public LineManager LineMgr => mLineMgr;
    public EBattleState BattleState => mBattleState;

    public override void Start()
    {
        Init(LevelID);
        InGameUI.Instance.InitUI(LevelID);
    }

    /// <summary>Levels beyond the table repeat it from the start.</summary>
    public static LevelStaticItem GetLevelSI(int levelId)
    {
        LevelStatic table = StaticPool.Get<LevelStatic>();
        // Rows count from 0, levels from 1. With 10 rows, level 10 takes row 9, level 11 row 0 and
        // level 20 row 9 again.
        return table.Get(levelId > table.Count ? (levelId - 1) % table.Count : levelId - 1);
    }

    public void Init(int levelId)
    {
        LevelStaticItem level = GetLevelSI(levelId);
        mBall.ReSet();
        mCameraFollow.EnableFollow = true;
        Vector3 finish = mFinishTrans.localPosition;
        mFinishTrans.localPosition = new Vector3(level.Distance, finish.y, finish.z);
        mBattleState = EBattleState.Ready;
        ToScreenAdapt();
        GenerateObstacles();
        GetComponent<Stars>().Place(levelId, level.Distance);
        StartRoads();
    }

    public void Refresh()
    {
        mBall.ReSet();
        mCameraFollow.EnableFollow = true;
        mBattleState = EBattleState.Ready;
        GetComponent<Stars>().Return();
        StartRoads();
    }

    void StartRoads()
    {
        // Cleared before the spawn, or the new painter would be destroyed with the old ones. The
        // frame is enabled again because End turned it off.
        mLineMgr.ClearAllLines();
        mLineMgr.SpawnNewLine();
        InGameUI.Instance.Drawing.enabled = true;
        InGameUI.Instance.Ready();
    }

    /// <summary>Moves the camera so that height 0 falls on the marker of the view.</summary>
    public void ToScreenAdapt()
    {
        // If the marker falls on height 1.5 while the camera is at 4, the camera goes to 2.5 and
        // the marker then falls on 0.
        Vector3 zero = InGameUI.Instance.GetZeroPointWorldPos(mCameraFollow.Camera), at = mCameraFollow.Camera.transform.position;
        mCameraFollow.UpdateCameraPos(new Vector3(at.x, at.y - zero.y, at.z));
    }

    public void GenerateObstacles()
    {
        LevelStaticItem level = GetLevelSI(LevelID);
        // The number of height bands rules the loop. A band without an obstacle count gets 0 and
        // stays empty.
        for (int band = 0; band < level.GetYAxisZoneCount(); band++)
        {
            string[] heights = level.GetYAxisZone(band).Split(',');
            float low = float.Parse(heights[0], CultureInfo.InvariantCulture), high = float.Parse(heights[1], CultureInfo.InvariantCulture);
            for (int i = 0; i < level.GetObstacleNum(band); i++) Place(level.GetXAxisZone(0), level.GetXAxisZone(1), low, high);
        }
    }

    void Place(float left, float right, float low, float high)
    {
        // Kept: the last template is never picked, unless it is the only one.
        GameObject made = Copy(mObstacleArr[Chance.Range(0, mObstacleArr.Length - 1)], transform);
        made.transform.localRotation = Rotation.identity;
        made.transform.localScale = Vector3.one;
        // Measured at scale 1, without rotation and before the copy is switched off, so that the
        // box tested below fits what will be seen.
        Vector2 size = made.GetComponent<SpriteRenderer>().bounds.size;
        // Its own collider must not stand in its way.
        made.SetActive(false);
        for (int i = 0; i < MostTries; i++)
        {
            var at = new Vector2(Chance.Range(left, right), Chance.Range(low, high));
            if (Physics2D.Touches(Probe2D.Box(at, size), Physics2D.AllLayers)) continue;
            made.transform.localPosition = at;
            // Once active, its collider counts in the probes for later obstacles, which keeps them
            // from overlapping.
            made.SetActive(true);
            return;
        }
        Log.Warning("Level " + LevelID + " has no room for another obstacle between " + low + " and " + high + " m");
        Destroy(made);
    }

    /// <summary>
    /// Called at the start of every stroke; only the first of a run gets past the check, so later
    /// roads do not restart the clock.
    /// </summary>
    public void CheckGameStart()
    {
        if (mBattleState == EBattleState.Battling) return;
        StartGame();
        mBattleState = EBattleState.Battling;
    }

    public void StartGame()
    {
        DrawBallWayEnter.Instance.started = Clock.time;
        mBall.BeginRotate();
        mCameraFollow.EnableFollow = true;
        InGameUI.Instance.StartBattle();
    }

    public void LoseGame()
    {
        End();
        (DrawBallWayEnter.Instance.reached, DrawBallWayEnter.Instance.goal) = ((int)Math.Max(0, mBall.transform.position.x), GetLevelSI(LevelID).Distance);
        SoundManager.Instance.PlayOver();
        DrawBallWayEnter.Instance.Lose();
    }

    public void WinGame()
    {
        End();
        mBall.Cheer();
        mWinFx.transform.position = mBall.transform.position;
        mWinFx.Play();
        SoundManager.Instance.PlayWin();
        DrawBallWayEnter.Instance.Success();
    }

    /// <summary>
    /// The state changes first, so that an obstacle touched from here on is ignored. The camera
    /// stays where the run ended.
    /// </summary>
    void End()
    {
        mBattleState = EBattleState.Over;
        mCameraFollow.EnableFollow = false;
        // A finger that is still down draws nothing more.
        InGameUI.Instance.Drawing.enabled = false;
        mLineMgr.ClearAllLines();
    }

    public bool CheckIsFinish(float x) => x >= mFinishTrans.localPosition.x;

    /// <remarks>Kept: the last one is never picked.</remarks>
    public Texture GetRandomTex() => mSpotArr[Chance.Range(0, mSpotArr.Length - 1)];
}
