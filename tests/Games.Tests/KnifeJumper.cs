using RiveraDazo.Kits.Teleport;

namespace Games.Tests;

/// <summary>Throws where an enemy is in sight, and else to where one will be, and follows. Its hand is a little late and misses by some degrees.</summary>
sealed class KnifeJumper(int luck = 1)
{
    /// <summary>Metres a second of a full throw, and how wide the weapon is.</summary>
    const float Speed = 13, Wide = 0.26f;

    static readonly Vector2 start = new(540, 700);

    readonly Random random = new(luck);
    readonly List<Bounds> walls = new();
    readonly List<Vector2> places = new();
    Vector2[] traps = [];
    Vector2 aim, goal;
    bool isShot;
    int pressed = -1, thrown;

    static GameManager manager => GameManager.Instance;
    static Vector2 weapon => manager.weaponCtrl.transform.position;

    float Slip(float most) => ((float)random.NextDouble() * 2 - 1) * most;

    public Fingers Touch(int frame)
    {
        if (manager == null || manager.weaponCtrl == null || manager.isEnd || frame < 20) return null;
        if (places.Count == 0) Look();
        if (pressed < 0)
        {
            if (!manager.playerController.isHoldWeapon && !Wants(frame)) return null;
            pressed = frame;
            return start;
        }
        int held = frame - pressed;
        if (held == 3) Aim();
        // A drag of 300 pixels is a full throw.
        if (held < 10) return held < 4 ? start : start + aim * (300 * (held - 3) / 6f);
        (pressed, thrown) = (-1, frame);
        return null;
    }

    /// <summary>It is time to follow the weapon: it is where it should be, has gone past, or lies about.</summary>
    bool Wants(int frame)
    {
        float left = Vector2.Dot(goal - weapon, aim), speed = ((Vector2)manager.weaponCtrl.rig.velocity).magnitude;
        return isShot ? frame > thrown + 50 + random.Next(10) : left < 0.25f + Slip(0.3f) || speed < 0.6f && frame > thrown + 8 || frame > thrown + 120;
    }

    void Look()
    {
        Bounds all = FindObject<ColliderTag>().GetComponent<Collider>().bounds;
        foreach (BoxCollider wall in FindObjects<BoxCollider>())
            if (wall.gameObject.layer == Layer.Scenery && wall.GetComponent<Crashed>() == null) walls.Add(wall.bounds);
        for (float y = all.min.y + 0.5f; y < all.max.y; y++)
            for (float x = all.min.x + 0.5f; x < all.max.x; x++)
                if (!walls.Exists(w => x > w.min.x - 0.3f && x < w.max.x + 0.3f && y > w.min.y - 0.4f && y < w.max.y + 0.8f)) places.Add(new Vector2(x, y));
    }

    static float Cross(float from, float way, float low, float high, ref float enter, ref float leave)
    {
        if (MathF.Abs(way) < 1e-5f) return from > low && from < high ? 0 : leave = -1;
        (float a, float b) = ((low - from) / way, (high - from) / way);
        enter = MathF.Max(enter, MathF.Min(a, b));
        return leave = MathF.Min(leave, MathF.Max(a, b));
    }

    static IEnumerable<Vector2> Traps() => FindObjects<PropBase>().Where(p => p is Bomb or Gear).Select(p => (Vector2)p.transform.position);

    /// <param name="but">This may be in the way.</param>
    bool IsFree(Vector2 from, Vector2 to, Collider but = null) => !walls.Exists(w => (but == null || w != but.bounds) && Crosses(w, from, to)) && !Array.Exists(traps, t => Crosses(new Bounds(t, Vector3.one * 1.2f), from, to));

    static bool Crosses(Bounds w, Vector2 from, Vector2 to)
    {
        float enter = 0, leave = 1;
        Cross(from.x, to.x - from.x, w.min.x - Wide, w.max.x + Wide, ref enter, ref leave);
        Cross(from.y, to.y - from.y, w.min.y - Wide, w.max.y + Wide, ref enter, ref leave);
        return enter < leave;
    }

    static IEnumerable<(Vector2 at, bool isShielded, float ahead)> Targets()
    {
        foreach (EnemyBase enemy in FindObjects<EnemyBase>())
            if (!enemy.isDead) yield return ((Vector2)enemy.transform.position + new Vector2(0, 1), enemy.enemyType == EnemyType.shielder, enemy.transform.forward.x);
        foreach (EnemyBossStateMachine boss in FindObjects<EnemyBossStateMachine>())
            if (boss.canHurt) yield return ((Vector2)boss.transform.position + new Vector2(0, 1.2f), false, 0);
    }

    /// <summary>Whom one can hit from there; a shield covers all but the back and the head.</summary>
    Vector2? Prey(Vector2 from)
    {
        foreach ((Vector2 at, bool isShielded, float ahead) in Targets().OrderBy(t => Vector2.Distance(t.at, from)))
        {
            Vector2 way = at - from;
            if (way.magnitude < 11 && IsFree(from, at) && (!isShielded || way.x * ahead > 0.5f || way.y < -2.5f * MathF.Abs(way.x))) return at;
        }
        // A keg does as well.
        foreach (Powder keg in FindObjects<Powder>())
        {
            Vector2 at = (Vector2)keg.transform.position + new Vector2(0, 0.5f);
            if (Targets().Any(t => Vector2.Distance(t.at, at) < 3.5f) && Vector2.Distance(from, at) < 11 && IsFree(from, at, keg.GetComponent<Collider>())) return at;
        }
        return null;
    }

    void Aim()
    {
        Vector2 from = weapon;
        traps = [.. Traps()];
        isShot = Prey(from) is not null;
        goal = Prey(from) ?? Way(from) ?? from + new Vector2(Slip(4), 4);
        Vector2 way = goal - from;
        if (LessonArrow() is { } shown)
        {
            (aim, isShot) = (shown, true);
            return;
        }
        // It falls by a metre in the first second.
        float seconds = way.magnitude / Speed;
        aim = (way + Vector2.up * (seconds * seconds)).normalized;
        float turn = Slip(2.5f) * Maths.ToRadians;
        aim = new Vector2(aim.x * MathF.Cos(turn) - aim.y * MathF.Sin(turn), aim.x * MathF.Sin(turn) + aim.y * MathF.Cos(turn));
    }

    /// <summary>A lesson wants a throw that way.</summary>
    static Vector2? LessonArrow()
    {
        Transform arrow = manager.gamePanel.transform.Find("QzArrow");
        return manager.levelNum == 1 && arrow != null && arrow.gameObject.activeSelf ? (Vector2)arrow.up : null;
    }

    /// <summary>The first throw of the fewest that lead to where somebody is in sight.</summary>
    Vector2? Way(Vector2 from)
    {
        var seen = new HashSet<Vector2>();
        // Not right in front of somebody, nor beside a mine.
        (Vector2 at, float far)[] near = [.. Targets().Select(t => (t.at, t.isShielded ? 3.1f : 2.6f)), .. traps.Concat(FindObjects<EnemyBossBase>().Select(boss => (Vector2)boss.transform.position + Vector2.up)).Select(t => (t, 2.6f))];
        List<Vector2> places = this.places.FindAll(place => !Array.Exists(near, n => Vector2.Distance(n.at, place) < n.far));
        var next = new List<(Vector2 at, Vector2 first)>();
        foreach (Vector2 place in places)
            if (IsFree(from, place) && Vector2.Distance(from, place) > 1) next.Add((place, place));
        while (next.Count > 0)
        {
            foreach ((Vector2 at, Vector2 first) in next.OrderBy(n => Vector2.Distance(n.first, from)))
                if (Prey(at) is not null) return first;
            seen.UnionWith(next.Select(n => n.at));
            var after = new List<(Vector2, Vector2)>();
            foreach ((Vector2 at, Vector2 first) in next)
                foreach (Vector2 place in places)
                    if (!seen.Contains(place) && IsFree(at, place) && seen.Add(place)) after.Add((place, first));
            next = after;
        }
        return null;
    }
}
