/*
 * Clears the parking yard by flicking cars, for levels 1 to 18. Open waits until touches are
 * taken; then, at intervals, the test looks for the first car with a free way, found by WayOut,
 * and flicks it with Swipe. The cars come from the one list in LevelObjectsSpawner, which belongs
 * to the level that is open.
 */
using PimzoParkInc;
using vusk;
using Grid = PimzoParkInc.Grid;

namespace Games.Tests;

/// <summary>
/// The random numbers are seeded with the level, so a failing level fails with the same swipes
/// again.
/// </summary>
public class ParkingJamTests : ClientTest
{
    static List<MovableController> cars => LevelObjectsSpawner.movables;

    void Open(int level)
    {
        scripts.Run("require('hub').play('pimzoparkinc', " + level + ")");
        Until("the yard", () => PimzoParkIncEnter.Instance.State() == GAME_STATE.PLAYING);
        // The yard can be there before touches are let in, and a swipe made too early would be
        // lost.
        Until("the first touch", () => UITouchHandler.Enabled);
    }

    /// <summary>A quick flick on the car, never quite straight.</summary>
    void Swipe(MovableController car, Vector3 way, Random random)
    {
        // Both points are taken before the first event, so a moving camera cannot bend the stroke.
        // It ends 2 units from the car, along its way.
        Vector2 from = CameraController.MainCamera.WorldToScreenPoint(car.Position + Vector3.up * 0.5f), to = CameraController.MainCamera.WorldToScreenPoint(car.Position + way * 2);
        Vector2 shake = new(random.Next(-12, 12), random.Next(-12, 12));
        // Press, move and release get a frame each. The shake is added at the start and taken off
        // at the move, which slants the stroke by up to 24 pixels an axis.
        Input.Inject(new InputEvent(InputEvent.Kind.Press, from + shake));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Move, to - shake));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, to));
        host.Step();
    }

    /// <summary>The way out for a car that has one: nothing solid lies ahead.</summary>
    static Vector3 WayOut(MovableController car)
    {
        // Forward is tried before backward. The sweep looks 20 units ahead on layers 12 and 13,
        // leaves out triggers, and ignores the car's own colliders, which it would otherwise meet
        // at once.
        foreach (Vector3 way in new[] { car.transform.forward, -car.transform.forward })
            if (!Physics.SweepAll(Probe.Box(car.Position + Vector3.up * 0.5f, new Vector3(0.3f, 0.2f, 0.3f)), way, 20, 1 << 12 | 1 << 13, triggers: false).Any(hit => hit.collider.GetComponentInParent<MovableController>() != car))
                return way;
        // Zero stands for no way out, and the caller skips such a car.
        return Vector3.zero;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(12)]
    [InlineData(13)]
    [InlineData(14)]
    [InlineData(15)]
    [InlineData(16)]
    [InlineData(17)]
    [InlineData(18)]
    public void A_shaky_hand_empties_the_yard(int level)
    {
        var random = new Random(level);
        Open(level);
        int swipes = 0;
        for (int frames = 0; frames < 6000 && PimzoParkIncEnter.Instance.State() == GAME_STATE.PLAYING; frames++)
        {
            // At most one car is flicked in a round, so the next choice sees the yard as it has
            // become. The copy allows cars to leave the list during the loop.
            if (frames % 12 == 0)
                foreach (MovableController car in cars.ToArray())
                    if (!car.IsFinishing && car.IsInteractable && WayOut(car) is var way && way != Vector3.zero)
                    {
                        Swipe(car, way, random);
                        swipes++;
                        break;
                    }
            host.Step();
        }
        Log.Info("level " + level + " swipes " + swipes);
        Assert.Equal(GAME_STATE.FINISH, PimzoParkIncEnter.Instance.State());
        Assert.Equal([true], PimzoParkIncEnter.Instance.finishArgs.Take(1));
    }
}
