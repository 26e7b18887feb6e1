using ZorarEve;

namespace Games.Tests;

/// <summary>Plays the paint battle: steers a little beside its way, floods the nearest base, and dives when it is hurt.</summary>
public sealed class PaintPlayer(int seed)
{
    static readonly Vector2 stick = new(400, 420), dive = new(910, 300);

    readonly Random random = new(seed);
    readonly NavigationPath path = new();
    Vector2 miss;
    bool rests;

    static GameManager manager => GameManager.Instance;

    public Fingers Touch(int frame)
    {
        if (manager == null || manager.player == null || manager.IsPauseGame() || manager.player.isDie) return null;
        if (frame % 12 == 0) miss = new Vector2(random.Next(-22, 23), random.Next(-22, 23));
        CharacterFireController me = manager.player;
        Vector3 here = me.transform.position, way = Goal(me) - here;
        way.y = 0;
        rests = me.hp < me.maxHp * (rests ? 0.9f : 0.4f);
        bool isAtBar = manager.IsTutorialLevel && here.z is > -2 and < 1.2f && FindObject<TutorialManager>().AI1.isDie, dives = rests || isAtBar;
        // A new touch is where the stick stands.
        if (!isHeld)
        {
            isHeld = true;
            return new Fingers(stick, null);
        }
        // Round what he sprays: who stands is hit.
        if (way.magnitude < 2.4f && !seeksRing && !isAtBar)
        {
            Vector3 round = Vector3.Cross(way, Vector3.up) * (frame / 240 % 2 == 0 ? 1 : -1) + way * (way.magnitude - 1.7f);
            return new Fingers(stick + new Vector2(round.x, round.z).normalized * 100 + miss, dives ? dive : null);
        }
        // No way is known below the bar and over the bridge.
        if (isAtBar || (manager.IsTutorialLevel && here.z is > 3 and < 6.2f && MathF.Abs(here.x) < 0.8f && FindObject<TutorialManager>().AI2.isDie)) way = Vector3.forward;
        else if (Navigation.Nearest(here, out Vector3 start, 2) && Navigation.FindPath(start, here + way, path, Navigation.AllAreas) != PathState.None && path.corners.Count > 1)
            way = path.corners.Skip(1).Select(corner => corner - here).FirstOrDefault(corner => new Vector2(corner.x, corner.z).magnitude > 0.3f, way);
        return new Fingers(stick + new Vector2(way.x, way.z).normalized * 100 + miss, dives ? dive : null);
    }

    bool isHeld;

    /// <summary>Whoever comes near him or his base, else the nearest base of a rival.</summary>
    static Vector3 Goal(CharacterFireController me)
    {
        Vector3 here = me.transform.position, home = me.teamController.towerController == null ? here : me.teamController.towerController.transform.position;
        CharacterFireController rival = TeamManager.Instance.teamControllers.Where(team => !team.playerTeam).SelectMany(team => team.characters.Values)
            .Where(one => !one.isDie && (Vector3.Distance(one.transform.position, here) < 5 || Vector3.Distance(one.transform.position, home) < 7)).MinBy(one => Vector3.Distance(one.transform.position, here));
        if (manager.IsTutorialLevel) return Lesson();
        if (rival != null) return rival.transform.position;
        TowerController goal = TeamManager.Instance.teamControllers.Where(team => !team.playerTeam && team.towerController != null).Select(team => team.towerController)
            .MinBy(tower => Vector3.Distance(tower.transform.position, here));
        return goal == null ? here : goal.transform.position;
    }

    /// <summary>The lesson's first goal, which one walks into.</summary>
    static bool seeksRing => manager.IsTutorialLevel && FindObject<TutorialManager>().DragToMove.activeSelf;

    /// <summary>To the ring, to the hunter, below the bar, to the turret that shoots the guard, and over the bridge.</summary>
    static Vector3 Lesson()
    {
        var lesson = FindObject<TutorialManager>();
        if (lesson.DragToMove.activeSelf) return lesson.DragToMove.transform.position;
        if (!lesson.AI1.isDie) return lesson.AI1.transform.position;
        return lesson.AI2.isDie ? lesson.towerController.transform.position : FindObject<TurretController>().transform.position;
    }
}
