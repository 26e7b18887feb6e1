/*
 * Turns the state of the bridge race into a finger position for each frame, so that a test can
 * play it without a person. Touch asks Goal for a target in the world, finds a walkable way there
 * and points the finger from the middle of the screen in that direction. Goal switches between
 * fetching and building through the builds field, which lasts from frame to frame. The seed fixes
 * the errors in steering, so a run can be repeated.
 */
using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

namespace Games.Tests;

/// <summary>Plays the bridge race: fetches bars as they come, builds when there are enough, and steers a little beside the way.</summary>
public sealed class BridgeRunner(int seed)
{
    /// <summary>So many bars it carries at most.</summary>
    const int Load = 12;

    static readonly Vector2 middle = new(540, 420);

    readonly Random random = new(seed);
    readonly NavigationPath path = new();
    Vector2 miss;
    bool builds;

    public Fingers Touch(int frame)
    {
        // The first touch begins the race.
        if (frame < 5) return middle;
        GameObject found = GameObject.FindWithTag("MainPlayer");
        if (found == null || !GameApplicationManager.Instance.GameIsRunning) return middle;
        // A new error of up to 25 pixels each way is drawn every 12 frames and kept in between, so
        // the hand drifts instead of trembling.
        if (frame % 12 == 0) miss = new Vector2(random.Next(-25, 26), random.Next(-25, 26));
        Vector3 here = found.transform.position, way = Goal(found.GetComponent<PlayerHeroComponent>()) - here;
        if (Navigation.Nearest(here, out Vector3 start, 2) && Navigation.FindPath(start, here + way, path, Navigation.AllAreas) != PathState.None && path.corners.Count > 1)
        {
            // The first corner is the start itself. Corners within 0.3 on the ground are passed
            // over, as they give no steady direction; without a farther one the straight way
            // stays.
            way = path.corners.Skip(1).Select(corner => corner - here).FirstOrDefault(corner => new Vector2(corner.x, corner.z).magnitude > 0.3f, way);
        }
        return middle + new Vector2(way.x, way.z).normalized * 100 + miss;
    }

    Vector3 Goal(PlayerHeroComponent hero)
    {
        MapEnterManager area = MapBarManger.Instance.GetMapByLayer(hero.CurrentMapLayer);
        StairwayTag stairs = area.GetMaxDistancePointByColor(hero.ColorType);
        // Without a stairway for this colour, takes the one with the fewest uncoloured steps.
        if (stairs == null) stairs = area.StairwayTags.MinBy(s => s.HalfPaceTags.Count(step => step.GetColorType() == BarColorType.None));
        int open = stairs.HalfPaceTags.Count(step => step.GetColorType() != hero.ColorType);
        if (hero.Count == 0) builds = false;
        // With 20 open steps building starts at 12 bars, with 7 open steps at 7, and goes on until
        // none is left. It must follow the check for zero: with no open step it sets builds even
        // for empty hands, and the hero walks on to the end.
        if (hero.Count >= Math.Min(open, Load)) builds = true;
        Bar bar = builds ? null : area.barList.Where(b => b != null && !b.IsUsed && (b.GetColor() == hero.ColorType || b.GetColor() == BarColorType.Common))
            .MinBy(b => (b.transform.position - hero.transform.position).sqrMagnitude);
        return bar != null ? bar.transform.position : builds || hero.Count > 0 ? stairs.DestinationPoint.position : hero.transform.position;
    }
}
