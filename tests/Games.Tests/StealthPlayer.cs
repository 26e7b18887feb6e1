/*
 * Steers the hero of the sneaking game: Steer picks a goal, asks the navigation for a path and
 * returns a direction on the ground. Guards before a closed gate come first, nearest by walking
 * distance, then what opens the gate, and at last the trigger place. It halts when the next step
 * would be seen, turns back to the last unseen spot when it is seen already, and ignores both once
 * a guard is near enough to charge.
 */
using RirizidOriduv;

namespace Games.Tests;

/// <summary>Sneaks up on guards: waits out of sight, and runs when nobody looks.</summary>
sealed class StealthPlayer
{
    const float Ahead = 1.2f, Charge = 4;

    readonly PlayerCtrl player = FindObject<PlayerCtrl>();
    readonly EnemyCtrl[] guards = FindObjects<EnemyCtrl>();
    Vector3 safe;

    /// <summary>
    /// Reaches further than the guard's own sight, to keep a margin: a sight angle of 60 counts as
    /// 44 degrees to each side. Anything on layer 12 in between, half a unit up, hides the place.
    /// </summary>
    static bool Sees(EnemyCtrl guard, Vector3 place)
    {
        ConeOfSight cone = guard.mCneOfSight;
        Vector3 way = place - guard.transform.position;
        way.y = 0;
        return way.magnitude < cone.MaxDistance + 0.7f && Vector3.Angle(way, guard.transform.forward) < cone.SightAngle / 2 + 14
            && !Physics.Linecast(guard.transform.position + Vector3.up * 0.5f, place + Vector3.up * 0.5f, out _, 1 << 12);
    }

    bool IsDanger(Vector3 place) => guards.Any(g => !g.isDead && Sees(g, place))
        || FindObjects<ElectricPlatform>().Any(e => e.RamdomTime < 1 && Vector3.Distance(e.transform.position, place) < 2.2f)
        || FindObjects<LvCamera>().Any(c => Vector3.Distance(c.Spot.transform.position, place) < 2.6f);

    Vector3 Goal()
    {
        Vector3 at = player.transform.position;
        // What stands behind a closed gate comes later.
        Transform gate = null;
        Vector3 opener = default;
        if (FindObject<TurrelWireButton>().Exists(out TurrelWireButton button) && button.GetComponent<BoxCollider>().enabled) (gate, opener) = (button.wall.transform, button.transform.position);
        if (FindObject<Door>().Exists(out Door door) && door.GetComponent<BoxCollider>().enabled)
            (gate, opener) = (door.transform, player.haskey ? door.transform.position : FindObject<RirizidOriduv.Key>().transform.position);
        // With a gate closed, only guards at a smaller z count. The door is looked at after the
        // button, so it wins when both are closed.
        EnemyCtrl next = guards.Where(g => !g.isDead && (gate == null || g.transform.position.z < gate.position.z)).MinBy(g => Length(at, g.transform.position));
        if (next == null && gate != null) return opener;
        return next != null ? next.transform.position : GameObject.Find("TriggerPlace").transform.position;
    }

    static float Length(Vector3 from, Vector3 to)
    {
        var path = new NavigationPath();
        // A guard that no path leads to gets the greatest length and so is chosen last.
        if (Navigation.FindPath(from, to, path, areas: 1) == PathState.None) return float.MaxValue;
        float length = 0;
        for (int i = 1; i < path.corners.Count; i++) length += Vector3.Distance(path.corners[i - 1], path.corners[i]);
        return length;
    }

    /// <summary>Where to run now; zero to wait.</summary>
    public Vector2 Steer()
    {
        Vector3 at = player.transform.position, goal = Goal();
        var path = new NavigationPath();
        Navigation.FindPath(at, goal, path, areas: 1);
        // Corners within 0.4 count as reached. When none is left the default is zero, and the goal
        // itself is taken.
        Vector3 corner = path.corners.FirstOrDefault(c => Vector3.Distance(c, at) > 0.4f);
        if (corner == Vector3.zero) corner = goal;
        Vector3 way = corner - at;
        way.y = 0;
        bool isNear = guards.Any(g => !g.isDead && Vector3.Distance(g.transform.position, at) < Charge);
        if (!IsDanger(at)) safe = at;
        if (!isNear && IsDanger(at)) way = safe - at;
        else if (!isNear && IsDanger(at + way.normalized * Ahead)) return Vector2.zero;
        return new Vector2(way.x, way.z).normalized;
    }
}
