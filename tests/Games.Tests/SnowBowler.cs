using BokraXueRen;

namespace Games.Tests;

/// <summary>
/// Plays the snowman with two thumbs: kicks what lies ready, shoots whom it can reach, and otherwise goes to the next floor with
/// somebody on it. It decides only a few times a second, and its thumbs miss a little.
/// </summary>
/// <param name="seed">Of its slips.</param>
sealed class SnowBowler(int seed = 1)
{
    const float Ground = -4.48f, Storey = 1.92f, Cell = 0.64f;

    static readonly Vector2 left = new(60, 150), right = new(400, 150), jump = new(680, 150), shoot = new(930, 150);

    readonly Random random = new(seed);
    Fingers plan;
    int facing = 1, thinkAt;

    static int Floor(Vector3 at) => (int)MathF.Round((at.y - Ground) / Storey);

    public Fingers Touch(int frame)
    {
        if (frame < thinkAt) return plan;
        thinkAt = frame + random.Next(4, 9);
        PlayerCharacter hero = BokraXueRenGame.Instance.m_player;
        Fingers next = hero == null ? new Fingers(null) : Think(hero.transform.position);
        // A thumb that jumps again, or goes to the other button, lifts first.
        if (plan.second is { } was && next.second is { } then && (IsJump(then) || IsJump(was)))
        {
            next = next with { second = null };
            thinkAt = frame + 2;
        }
        return plan = next;
    }

    static bool IsJump(Vector2 at) => at.x < 800;

    Vector2 Near(Vector2 at) => at + new Vector2(random.Next(-25, 26), random.Next(-25, 26));

    Fingers Go(float way, bool jumps = false)
    {
        if (way != 0) facing = way > 0 ? 1 : -1;
        return new Fingers(way == 0 ? null : Near(way > 0 ? right : left), jumps ? Near(jump) : null);
    }

    Fingers Think(Vector3 me)
    {
        BokraXueRenGame game = BokraXueRenGame.Instance;
        int floor = Floor(me);
        Vector3[] enemies = [.. game.m_enemys.Select(e => e.obj.transform.position).OrderBy(at => Vector3.Distance(at, me))];
        if (enemies.Length == 0) return default;
        Vector3[] here = [.. enemies.Where(at => Floor(at) == floor)];
        SnowMove[] balls = [.. FindObjects<SnowMove>().Where(b => !b.isRolling && Floor(b.transform.position + new Vector3(0, 0.2f, 0)) == floor)];

        if (here.Length > 0 && MathF.Abs(here[0].x - me.x) < 0.95f)
        {
            // Too near: over him, or away where he comes from behind.
            return Go(here[0].x > me.x == me.x > 0 ? me.x - here[0].x : here[0].x - me.x, jumps: true);
        }
        if (balls.Length > 0)
        {
            float ball = balls.MinBy(b => MathF.Abs(b.transform.position.x - me.x)).transform.position.x;
            if (!here.Any(at => MathF.Abs(at.x - me.x) < 1.6f && at.x > me.x == ball > me.x)) return Go(ball - me.x);
        }
        if (here.Length > 0)
        {
            float away = here[0].x - me.x;
            if (away > 0 != facing > 0 || MathF.Abs(away) > 3) return Go(away);
            return new Fingers(null, Near(shoot));
        }
        return Change(floor, Floor(enemies[0]) > floor, me);
    }

    /// <summary>Up through the next ledge, or down over the nearest edge.</summary>
    static bool Has(int floor, float x) => BokraXueRenGame.Instance.m_walls.Exists(w => w.name.StartsWith("w2", StringComparison.Ordinal) && MathF.Abs(w.position.x - x) < Cell / 2 && Floor(w.position + new Vector3(0, 0.32f, 0)) == floor);

    Fingers Change(int floor, bool up, Vector3 me)
    {
        float[] places = [.. BokraXueRenGame.Instance.m_walls.Where(w => w.name.StartsWith("w1", StringComparison.Ordinal)).Select(w => w.position.x)];
        float goal = places.Where(x => Has(up ? floor + 1 : floor, x) == up).OrderBy(x => MathF.Abs(x - me.x)).FirstOrDefault(me.x);
        bool isThere = MathF.Abs(goal - me.x) < (up ? 0.25f : 0.05f);
        return isThere ? Go(0, jumps: up) : Go(goal - me.x, jumps: random.Next(12) == 0);
    }
}
