using BrickTower;

namespace Games.Tests;

/// <summary>Plays the brick tower: gathers what lies near, keeps away from the rivals' archers, and carries it home.</summary>
public sealed class BrickCarrier(int seed)
{
    /// <summary>So many bricks it carries at most, and so near to a rival's range it goes.</summary>
    const int Load = 30;
    const float Shy = 0.6f;

    static readonly Vector2 middle = new(540, 420);

    readonly Random random = new(seed);
    Vector2 miss;
    bool goesHome, isDown;

    /// <summary>On which side of a wall it goes along.</summary>
    int side;

    public Fingers Touch(int frame)
    {
        TempGameManager level = TempGameManager.Instance;
        if (level == null || level.player == null || !level.player.startControl) return null;
        if (frame % 12 == 0) miss = new Vector2(random.Next(-25, 26), random.Next(-25, 26));
        PlayerManager player = level.player;
        Vector3 here = player.transform.position;
        Tower[] towers = FindObjects<Tower>();
        Tower home = towers.Where(tower => tower.tag == player.tag && tower.towerLevel < 8).DefaultIfEmpty(towers[0]).MinBy(tower => (tower.towerLevel, (tower.transform.position - here).magnitude));
        if (player.CurrBrickNum == 0) goesHome = false;
        if (player.CurrBrickNum >= Load) goesHome = true;
        Vector3 goal = home.transform.position;
        if (!goesHome)
        {
            Transform brick = Around(here, 40).Where(b => !IsShotAt(b.position)).MinBy(b => (b.position - here).sqrMagnitude);
            // With none in safety he waits at home.
            if (brick != null) goal = brick.position;
        }
        return Steer(goal - here) + miss;

        bool IsShotAt(Vector3 place) => towers.Any(tower => tower.tag != player.tag && (tower.transform.position - place).magnitude < tower.ArM.checkRadius + Shy);
    }

    /// <summary>Runs round a rival's tower.</summary>
    public Fingers Visit(int frame)
    {
        TempGameManager level = TempGameManager.Instance;
        if (level == null || level.player == null || !level.player.startControl) return null;
        Vector3 here = level.player.transform.position, way = here - FindObjects<Tower>().First(tower => tower.tag != level.player.tag).transform.position;
        return Steer(way.magnitude > 2.5f ? -way : Vector3.Cross(Vector3.up, way));
    }

    /// <summary>Walks along what is in the way.</summary>
    Vector2 Steer(Vector3 way)
    {
        if (!isDown)
        {
            isDown = true;
            return middle;
        }
        Vector3 here = TempGameManager.Instance.player.transform.position + Vector3.up * 0.6f;
        if (Physics.Sweep(Probe.Sphere(here, 0.35f), way.normalized, out RayHit wall, MathF.Min(1.2f, way.magnitude), Data_LAYER.LAYER_Tower, triggers: false) && wall.collider.GetComponent<Tower>() == null)
        {
            Vector3 along = Vector3.Cross(Vector3.up, wall.normal);
            if (side == 0) side = Vector3.Dot(along, way) >= 0 ? 1 : -1;
            way = along * side + wall.normal * 0.2f;
        }
        else side = 0;
        return middle + new Vector2(way.x, way.z).normalized * 100;
    }

    static IEnumerable<Transform> Around(Vector3 here, float radius) =>
        Physics.Overlap(Probe.Sphere(here, radius), Data_LAYER.LAYER_Brick).Where(c => c.tag == DATA_TAG.TAG_Brick).Select(c => c.transform);
}
