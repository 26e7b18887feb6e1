using TransRun;
using static TransRun.GameDefine;

namespace Games.Tests;

/// <summary>
/// Plays the transforming run as a person does: sees what comes, taps the ride that suits it about when it is there, now and then a
/// little early or late, and beside the middle of the button.
/// </summary>
/// <param name="late">Frames that he needs on top to see what is asked.</param>
sealed class ChangelingRacer(Hand hand, HeadlessHost host, int late = 0)
{
    const float High = 2;

    readonly Random random = new(5);
    EPlayerType wanted;

    /// <summary>Frames until the hand has followed the eye.</summary>
    int rest;

    /// <summary>A tap on the road, where the race has not begun yet.</summary>
    public void Start()
    {
        if (WorldManager.Instance.CurGameState == EGameState.Ready) hand.Tap(new Vector2(540, 900));
    }

    public void Move()
    {
        Start();
        PlayerControl player = WorldManager.Instance.Player;
        if (player != null)
        {
            EPlayerType best = Suitable(player).FirstOrDefault(type => InGameUI.Instance.ChangeTypeArr.Contains(type));
            if (best != wanted) (wanted, rest) = (best, random.Next(3, 20) + late);
            if (wanted != EPlayerType.None && wanted != player.CurPlayerType && rest-- == 0)
            {
                Press(wanted);
                rest = 20;
            }
        }
        host.Step();
    }

    public void Press(EPlayerType type) =>
        hand.Tap((Vector2)InGameUI.Instance.mChangeBtnArr[(int)type - 1].transform.position + new Vector2(random.Next(-60, 60), random.Next(-60, 60)));

    static EPlayerType[] Suitable(PlayerControl player)
    {
        Vector3 at = player.transform.position;
        float ahead = at.z + MathF.Max(0.8f, player.CurVelocityZ * 0.15f);
        foreach (BlockItem block in FindObjects<BlockItem>())
        {
            Vector3 way = block.transform.position - at;
            if (MathF.Abs(way.x) < 0.5f && way.z > 0 && way.z < 2 + player.CurVelocityZ * 0.3f) return BLOCK_MATCH_DICT[block.CurBlockType];
        }
        ERoadType road = ERoadType.Normal;
        foreach (RoadItem item in FindObjects<RoadItem>())
        {
            if (ahead < item.transform.position.z || ahead > item.NextPoint.z || item.CurRoadType is ERoadType.Normal or ERoadType.End) continue;
            // On top of a wall the climb is over.
            if (item.CurRoadType == ERoadType.RockClimb && at.y > item.NextPoint.y) continue;
            road = item.CurRoadType;
            if (road is ERoadType.PoolSteep or ERoadType.ElevatorTop) return PERFECT_MATCH_DICT[ERoadType.Normal];
        }
        bool isHigh = road is ERoadType.Normal or ERoadType.SinglePlank or ERoadType.Pool && FindGround(at, out RayHit ground) && ground.distance > High;
        return PERFECT_MATCH_DICT[isHigh ? ERoadType.Slope : road];
    }
}
