namespace RiveraDazo.TableFootball;

/// <remarks>The opponent pulls his figures like the player does; only he has no finger.</remarks>
public partial class TFPlayer
{
    public enum DefendDirection { None, Left, Right }

    /// <summary>A pull that reaches across the whole table has all power.</summary>
    const float TableLength = 120;

    /// <summary>From the middle of a goal to its post.</summary>
    const float GoalSide = 11;
    const int KeeperSlot = 13, MostBackPasses = 3;

    /// <summary>How long he holds a pull, and how long he pulls, click by click.</summary>
    SingleTimer shotWaitTimer = new(0.25f, 0), oppRotateTimer = new(0.75f, 10);

    /// <summary>Who can get a pass from him, in the opponent's own half and in the player's.</summary>
    readonly List<TFPlayer> backPassTarget = new(), frontPassTarget = new();
    TFPlayer passPlayer;

    /// <summary>How likely he shoots from his own half, and from the player's.</summary>
    public float backShotPercent = 0.25f, frontShotPercent = 0.75f;

    SingleTimer delayDefendTimer;
    DefendDirection defendDirection;
    Vector3 targetPosition;

    /// <summary>Whose shot the keeper waits for, and where it would pass him.</summary>
    TFPlayer defendTargetPlayer;
    Vector3 goalPos;

    /// <summary>He did not notice this aim.</summary>
    bool skipDefend;

    static TFPlayer Any(List<TFPlayer> players) => players[Chance.Range(0, players.Count)];

    /// <summary>Pass or shot, and where to.</summary>
    void SetOppTarget(ref GameData gameData)
    {
        passPlayer = null;
        int lane = Manager.IdToCloumn(ID);
        bool mustWeigh = lane == 0 && ID != 3, isAhead = Manager.IdToHalfGround(ID);
        bool shoots = Chance.value < (isAhead ? frontShotPercent : backShotPercent) && !mustWeigh;
        if (!shoots) passPlayer = isAhead ? PassAhead(ref gameData) : PassAtHome(ref gameData);
        if (passPlayer != null)
        {
            targetPosition = passPlayer.transform.position;
            return;
        }
        int point = lane == 0 ? Chance.Range(0, 2) : lane - 1;
        Transform target = gameData.ourGoal.GetChild(Chance.value < gameData.levelConfig.ai_shotpro ? point : point + 2);
        if (target.childCount > 0) target = target.GetChild(Chance.Range(0, target.childCount));
        targetPosition = target.position;
    }

    /// <summary>Whether he means the goal and will not miss it.</summary>
    /// <param name="at">Where the ball passes a line across the table.</param>
    public bool ShootsAtGoal(float line, out Vector3 at)
    {
        Vector3 from = transform.position, way = targetPosition - from;
        at = from + way * ((line - from.z) / way.z);
        return !our && passPlayer == null && MathF.Abs(targetPosition.x) < GoalSide;
    }

    TFPlayer PassAhead(ref GameData gameData) =>
        Chance.value < gameData.globalConfig.FrontPass && frontPassTarget.Count > 0 ? Any(frontPassTarget) : PassBack(ref gameData);

    TFPlayer PassAtHome(ref GameData gameData)
    {
        TFPlayer back = Chance.value < gameData.globalConfig.BackPass ? PassBack(ref gameData) : null;
        return back != null ? back : frontPassTarget.Count > 0 ? Any(frontPassTarget) : null;
    }

    TFPlayer PassBack(ref GameData gameData)
    {
        if (backPassTarget.Count == 0 || gameData.passToBackCount >= MostBackPasses) return null;
        gameData.passToBackCount++;
        return Any(backPassTarget);
    }

    void UpdateOppDrag(ref GameData gameData)
    {
        if (football != null) PullAndRelease();
        else if (ID == KeeperSlot) KeepGoal(ref gameData);
        else defendDirection = DefendDirection.None;
    }

    void PullAndRelease()
    {
        if (waitShaking) return;
        float t = oppRotateTimer.T;
        oppRotateTimer.Update(Clock.deltaTime);
        Vector3 way = targetPosition - transform.position;
        way.y = 0;
        float power = Maths.Clamp01((passPlayer != null ? 0.2f : 0.3f) + way.magnitude / TableLength);
        drager.position = initDragerPosition - way.normalized * (power * dragLimit * t);
        draging = true;
        if (t >= 1)
        {
            shotWaitTimer.Update(Clock.deltaTime);
            if (shotWaitTimer.T >= 1) draging = false;
        }
        defendDirection = DefendDirection.None;
    }

    void KeepGoal(ref GameData gameData)
    {
        Football ball = gameData.football;
        if (gameData.dragingPlayer != null)
        {
            Watch(ref gameData, ball);
            return;
        }
        if (defendTargetPlayer == null || defendTargetPlayer != ball.HoldPlayer && defendTargetPlayer != ball.ShotPlayer)
        {
            StopWatching();
            defendDirection = DefendDirection.None;
        }
        else if (!gameData.putDefend) defendDirection = DefendDirection.None;
        else if (SideOf(goalPos) is var side && side != defendDirection)
        {
            drager.position = initDragerPosition + new Vector3(side == DefendDirection.Left ? -dragLimit : dragLimit, 0, 0);
            draging = true;
            defendDirection = side;
        }
    }

    /// <summary>While the player aims, he leans to where the shot would pass him.</summary>
    void Watch(ref GameData gameData, Football ball)
    {
        Vector3 direction = gameData.dragingDirection, from = ball.transform.position;
        Vector3 passes = from + direction * (MathF.Abs(from.z - transform.position.z) / MathF.Abs(direction.z));
        if (hasSteppedAside && MathF.Abs(passes.x - transform.position.x) < 2 * radius)
        {
            // He knows this shot and stands in its way: leaning would let it by.
            StopWatching();
            defendDirection = DefendDirection.None;
            return;
        }
        DefendDirection side = SideOf(passes);
        if (side != defendDirection)
        {
            skipDefend = Chance.value > gameData.levelConfig.monitor_pro;
            oppRotateTimer.Reset();
            delayDefendTimer.Reset();
        }
        if (!skipDefend && direction.z > 0)
        {
            defendTargetPlayer = ball.HoldPlayer;
            goalPos = passes;
            if (delayDefendTimer.T >= 1)
            {
                float t = oppRotateTimer.T;
                oppRotateTimer.Update(Clock.deltaTime);
                Vector3 wanted = initDragerPosition + new Vector3((goalPos.x < 0 ? -t : t) * dragLimit, 0, 0);
                drager.position = Vector3.MoveTowards(drager.position, wanted, 2 * dragLimit * Clock.deltaTime);
            }
            delayDefendTimer.Update(Clock.deltaTime);
            draging = true;
        }
        else StopWatching();
        defendDirection = side;
    }

    void StopWatching()
    {
        defendTargetPlayer = null;
        draging = false;
        oppRotateTimer.Reset();
        delayDefendTimer.Reset();
    }

    static DefendDirection SideOf(Vector3 point) => point.x < 0 ? DefendDirection.Left : DefendDirection.Right;
}
