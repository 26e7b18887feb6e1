using vuskPimzoZadiEnter;

namespace Games.Tests;

/// <summary>Shoots at pairs in the cannon's colours, misses a little, and takes its time. Its lines can be kept as an input file.</summary>
sealed class ChainShooter(int seed)
{
    /// <summary>Degrees that a shot may be off, and the least frames between two.</summary>
    const float Error = 2.5f;
    const int Pause = 34;

    readonly Random random = new(seed);

    /// <summary>All taps so far, as lines of input.</summary>
    public readonly List<string> taps = new();

    static Vector3 cannon => BallShooter.instance.transform.position;

    /// <summary>Written frame by frame, as the game goes on.</summary>
    public IEnumerable<string> Lines()
    {
        for (int frame = 1; ; frame++)
        {
            bool isReady = BallShooter.instance != null && GameState.IsNormal() && !BallShooter.instance.isReplacing && BallShooter.instance.slots[0].sphere != null
                && MainController.instance.GetTotalBalls() > 0;
            if (isReady && Aim() is { } target)
            {
                Vector3 screen = UICamera.instance.cam.WorldToScreenPoint(target);
                taps.Add($"{frame} tap {Math.Clamp((int)(screen.x / 2), 0, 539)} {Math.Clamp((int)((1920 - screen.y) / 2), 0, 959)}");
                yield return taps[^1];
                frame += Pause + random.Next(Pause);
            }
            // Says nothing but the time.
            yield return frame + 1 + " move 540 960";
        }
    }

    Vector3? Aim()
    {
        Slot[] slots = BallShooter.instance.slots;
        Sphere.Type muzzle = slots[0].sphere.type, next = slots[1].sphere == null ? muzzle : slots[1].sphere.type;
        (Sphere ball, float worth) here = Best(muzzle), other = Best(next);
        if (other.worth > here.worth + 1) return cannon + new Vector3(0.02f, -0.3f, 0);
        if (here.ball == null || here.worth < 1) return FreeWay() ?? (here.ball == null ? null : here.ball.transform.position);
        Vector3 way = here.ball.transform.position - cannon;
        float off = (random.NextSingle() * 2 - 1) * Error * MathF.PI / 180;
        (float sin, float cos) = MathF.SinCos(off);
        // Along the line of fire, but on the field: buttons are no place to shoot at.
        return cannon + new Vector3(way.x * cos - way.y * sin, way.x * sin + way.y * cos, 0).normalized * 1.6f;
    }

    /// <summary>A ball that fits nowhere is shot between the others, out of the field.</summary>
    static Vector3? FreeWay()
    {
        Sphere[] all = Moving();
        for (int i = 0; i < 40; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 40);
            var way = new Vector3(cos, sin, 0);
            if (!all.Any(ball => ball.transform.position - cannon is var to && Vector3.Dot(to, way) is var along && along > 0 && (to - way * along).magnitude < 0.9f)) return cannon + way * 1.6f;
        }
        return null;
    }

    static Sphere[] Moving() => MainController.instance.sphereControllers.SelectMany(chain => chain.spheres).Where(ball => ball.status == Sphere.Status.Moving).ToArray();

    /// <summary>The ball that is best hit with a colour.</summary>
    static (Sphere ball, float worth) Best(Sphere.Type type)
    {
        Sphere[] all = Moving();
        (Sphere, float) best = (null, -1);
        foreach (Sphere ball in all)
        {
            Vector3 place = ball.transform.position;
            if (MathF.Abs(place.x) > 5 || place.y is > 8.6f or < -9 || ball.GetDistanceToBegin() < 1.2f || !IsInSight(ball, all)) continue;
            float worth = ball.type != type ? 0 : ball.GetTheSames().Count switch { 1 => 1, 2 => 4, _ => 5 };
            worth += 1 / (1 + ball.GetDistanceToEnd());
            if (worth > best.Item2) best = (ball, worth);
        }
        return best;
    }

    static bool IsInSight(Sphere target, Sphere[] all)
    {
        Vector3 way = target.transform.position - cannon;
        float far = way.magnitude;
        way /= far;
        foreach (Sphere ball in all)
        {
            Vector3 to = ball.transform.position - cannon;
            float along = Vector3.Dot(to, way);
            if (ball != target && along > 0 && along < far - 0.1f && (to - way * along).magnitude < 0.48f) return false;
        }
        return true;
    }
}
