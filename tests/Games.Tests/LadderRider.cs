using StackLadderEnter;

namespace Games.Tests;

/// <summary>Steers the ladder as a person does: looks a little ahead, chooses where the wheels have room for longest, and pulls there.</summary>
/// <param name="miss">How far its hand is off, in units on the road.</param>
/// <param name="look">Frames between two looks.</param>
/// <param name="ahead">Units of road that it sees.</param>
/// <param name="late">Looks that pass before the hand does what the eye saw.</param>
sealed class LadderRider(float miss = 0.12f, int look = 6, float ahead = 18, int late = 0)
{
    const float Least = 0.6f, Most = 3.1f;

    static readonly Vector2 middle = new(540, 520);

    readonly Random random = new(7);
    readonly Queue<float> seen = new();
    Vector2? finger;
    float wanted = Least;

    static StackRollerPlayer player => (StackRollerPlayer)PlayerCtrl.Instance.playerDic[GameType.StackRoller];

    public Fingers Touch(int frame)
    {
        if (!BattleCtrl.Instance.battleStart) return new Fingers(finger = frame % 20 == 10 ? middle : null);
        // At the screen's edge it takes hold anew.
        if (finger is not { } at || at.x is < 100 or > 980) return new Fingers(finger = finger is null ? middle : null);
        RollerStickProxy ladder = player.rollerStickProxy;
        if (player.playerState != PlayerState.Move || ladder.totalLength <= 0) return new Fingers(at);
        if (frame % look == 0)
        {
            seen.Enqueue(Math.Clamp(Choose() + (random.NextSingle() * 2 - 1) * miss, Least, Most));
            if (seen.Count > late) wanted = seen.Dequeue();
        }
        float angle = 2 * MathF.Asin(Math.Clamp((wanted - Least) / ladder.totalLength, 0, 1)) * 180 / MathF.PI;
        float pull = (Math.Clamp(angle, 0, ladder.maxRot) - ladder.targetRot) / (ladder.maxRot / ladder.baseMaxRot * 360) * Screen.width;
        return new Fingers(finger = new Vector2(at.x + Math.Clamp(pull, -30, 30), at.y));
    }

    float Choose()
    {
        (float best, float room) = (wanted, -1);
        for (float x = Least; x <= Most + 0.01f; x += 0.25f)
        {
            // A place near by is as good as one a little better.
            float here = Room(x) - MathF.Abs(x - wanted) * 0.8f;
            if (here > room) (best, room) = (x, here);
        }
        return best;
    }

    /// <summary>How far both wheels can roll so far apart.</summary>
    float Room(float x)
    {
        List<Spline> road = player.roadProxy.roadList;
        float total = player.totalDis, from = player.curTotalDis + player.curDis;
        for (float way = 1; way < ahead; way += 1)
        {
            if (from + way >= total) return ahead;
            foreach (int side in new[] { -1, 1 })
            {
                Vector3 at = RoadCtrl.Instance.LocalToWorldPoint(road, side * x, 0.7f, 0, (from + way) / total).pos;
                if (side < 0 && Margin(at) is false) return way;
                if (Physics.Overlap(Probe.Sphere(at, 0.75f)).Any(c => c.tag is "Saw" or "Obstacle")) return way;
            }
        }
        return ahead;
    }

    /// <summary>All that a ladder can have, in small steps.</summary>
    public static IEnumerable<float> Widths => Enumerable.Range(0, 51).Select(i => Least + i * 0.05f);

    /// <summary>How far a wheel that keeps its width rolls over nothing, on the whole road.</summary>
    public static float LongestGap(float x)
    {
        const float step = 0.5f;
        float gap = 0, longest = 0;
        foreach (Spline piece in player.roadProxy.roadList)
            for (float way = 0; way < piece.length; way += step)
            {
                float share = piece.ShareAt(way);
                Vector3 right = Vector3.Cross(Vector3.up, piece.DirectionAt(share)).normalized;
                bool hasGround = Physics.Raycast(piece.PositionAt(share) - right * x + Vector3.up * 1.7f, Vector3.down, 10, 1);
                longest = MathF.Max(longest, gap = hasGround ? 0 : gap + step);
            }
        return longest;
    }

    /// <summary>Ground under the wheel, and a hand's breadth beside it.</summary>
    static bool Margin(Vector3 at) => new[] { -0.3f, 0, 0.3f }.All(beside => Physics.Raycast(at + player.transform.right * beside + Vector3.up, Vector3.down, 8, 1));
}
