/*
 * Plays levels of driftpark with a simulated finger and reads the outcome from the game's static
 * instances. Open starts a level and lets it settle, Launch presses, bends the way through Aim and
 * lifts, and Park does that once for each aim it is given. The controller's state leads the tests:
 * Prepare when a car waits, UseCar while the finger holds it, Change while it drives. The end of a
 * run shows in isOver first; the tests step on before they ask for FINISH. A second run in one
 * test goes through Again, or through Leave and Open.
 */
using System.IO;
using DriftPark;
using Packer;
using Art;
using vusk;

namespace Games.Tests;

/// <summary>Cars that drift into their spaces, sent by a finger in the whole client.</summary>
public class DriftParkTests : ClientTest
{
    /// <summary>
    /// Blank lines part the levels, so line endings are made equal first, or a split at two
    /// newlines would find nothing in a file with CRLF. Level n is maps[n - 1].
    /// </summary>
    static readonly string[][] maps = [.. File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/driftpark/levels.map")).ReplaceLineEndings("\n").Trim().Split("\n\n").Select(map => map.Split('\n'))];

    /// <summary>
    /// Launch presses here and Aim measures from here, so both have to use the same point.
    /// </summary>
    static readonly Vector2 finger = new(540, 260);

    static DriftParkEnter game => DriftParkEnter.Instance;
    static DriftParkControllerCar controller => DriftParkControllerCar.Ins;
    static bool isOver => DriftParkGameManager.Ins.IsGameEnd;

    void Open(int level)
    {
        Open("driftpark", level);
        host.Step(40);
    }

    /// <summary>Bends the way this far to the side and lets go.</summary>
    void Launch(float aim)
    {
        hand.Press(finger, after: 1);
        Aim(aim);
        hand.Lift(after: 1);
    }

    /// <summary>
    /// The aim is a distance on the ground, not in pixels: the ray through the finger is followed
    /// down to height 0, moved along x and projected back to the screen.
    /// </summary>
    void Aim(float aim)
    {
        Vector3 middle = controller.TheCamera.ScreenPointToRay(finger).direction;
        // As wide as the ground shows it under the finger.
        float depth = controller.TheCamera.transform.position.y / -middle.y;
        // With the camera 10 high and a ray direction whose y is -0.5, depth is 20, and 20 times
        // that direction ends at height 0.
        Vector3 there = controller.TheCamera.transform.position + middle * depth + Vector3.right * aim;
        hand.Move(controller.TheCamera.WorldToScreenPoint(there), after: 1);
        host.Step(3);
    }

    /// <summary>Parks the cars as the map says, a little beside. Where something drives, it may come in the way.</summary>
    bool Park(float[] aims, Random random, int patience)
    {
        foreach (float aim in aims)
        {
            Until("the next car", () => controller.EccState == EControllerCarState.Prepare, 300);
            // Waits 10 to 9 + patience frames, so traffic stands elsewhere at each launch; a
            // patience of 1 gives exactly 10.
            host.Step(10 + random.Next(patience));
            // Misses by up to 0.15 to either side.
            Launch(aim + (random.NextSingle() - 0.5f) * 0.3f);
            for (int i = 0; i < 400 && controller.EccState == EControllerCarState.Change && !isOver; i++) host.Step();
            // The game can end by a win or by a loss; the count of cars below tells which.
            if (isOver) break;
        }
        // Also false when there were fewer aims than cars, though nothing went wrong.
        return DriftParkGameManager.Ins.GetCarsCount == 0;
    }

    /// <summary>One for each thing that levels are made of: a bend, a truck, a ramp, traffic, three stages, somebody who drifts.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(11)]
    [InlineData(24)]
    [InlineData(32)]
    [InlineData(50)]
    [InlineData(64)]
    public void A_hand_that_misses_a_little_parks_all_cars(int level)
    {
        Open(level);
        // The seed makes the misses the same in each run of the test, but all tries share one
        // generator, so a new try misses differently.
        var random = new Random(1);
        bool won = false;
        for (int tries = 0; tries < 8 && !won; tries++)
        {
            if (tries > 0) Again();
            won = Park(DriftParkLevels.Aims(maps[level - 1]), random, 300);
        }
        Assert.True(won, "level " + level + " is left with " + DriftParkGameManager.Ins.GetCarsCount + " cars");
        host.Step(80);
        Assert.Equal(GAME_STATE.FINISH, game.State());
        Assert.True(game.isVictory);

        // What is won stays won.
        Call("Reset");
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(-1.5f)]
    [InlineData(3)]
    public void A_car_that_nothing_stops_stands_where_the_mark_was(float aim)
    {
        Open(2);
        DriftParkLevelManager.Ins.levelTrans[0].gameObject.SetActive(false);
        Launch(aim);
        // Kept before the car arrives, as the mark may have changed by the end.
        Vector3 mark = controller.slideMark.place.position;
        Until("the end", () => isOver, 600);
        Vector3 off = controller.CarTrans.position - mark;
        // Height is left out. Being off by 0.2 along both axes makes 0.28 and fails.
        Assert.True(new Vector2(off.x, off.z).magnitude < 0.25f, "off by " + off);
    }

    [Fact]
    public void A_car_that_stops_early_but_between_the_lines_is_parked()
    {
        Open(2);
        Transform space = FindObjects<DriftParkKuang>().Single().transform;
        hand.Press(finger, after: 1);
        // The mark's place across the space, in the space's own coordinates, read anew at each
        // call.
        float Reach() => space.InverseTransformPoint(controller.slideMark.place.position).x;
        // Bends the way back from 3.4 in steps of 0.02 until the mark lies in the narrow band
        // beside the middle. The range check below catches a sweep that reached 2 without finding
        // it.
        for (float aim = 3.4f; aim > 2 && Reach() is < -1.3f or > -1.1f; aim -= 0.02f) Aim(aim);
        Assert.InRange(Reach(), -1.3f, -1.1f);
        hand.Lift(after: 1);
        Until("the end", () => isOver, 600);
        Assert.Equal(0, DriftParkGameManager.Ins.GetCarsCount);
    }

    [Fact]
    public void Only_a_drag_on_the_field_sends_a_car()
    {
        // The steps share one level, so each but the last has to leave the car in Prepare for the
        // next.
        Open(2);
        var field = new Vector2(540, 260);
        hand.Press(field, after: 1);
        Assert.Equal(EControllerCarState.UseCar, controller.EccState);
        hand.Lift(field, after: 1);
        Assert.Equal(EControllerCarState.Prepare, controller.EccState);

        Vector2 caption = DriftParkUIManager.Ins.LevelText.transform.position;
        hand.Press(caption, after: 1);
        hand.Lift(caption, after: 1);
        Assert.Equal(EControllerCarState.Prepare, controller.EccState);

        // A tap that ends elsewhere is none either, and the next one begins anew.
        hand.Press(field, after: 1);
        hand.Lift(caption, after: 1);
        Assert.Equal(EControllerCarState.Prepare, controller.EccState);

        // An aim that is taken back leaves the car as it stood.
        hand.Press(field, after: 1);
        Aim(2);
        // Shows that the aim did turn the car; otherwise the angle of 0 below would prove nothing.
        Assert.InRange(controller.CarTrans.eulerAngles.y, 20, 40);
        hand.Move(field, after: 1);
        hand.Lift(field, after: 1);
        Assert.Equal((EControllerCarState.Prepare, 0), (controller.EccState, controller.CarTrans.eulerAngles.y));

        // A finger that leaves the field lets go, too.
        hand.Press(field, after: 1);
        hand.Move(field + new Vector2(100, 0), after: 1);
        Assert.Equal(EControllerCarState.UseCar, controller.EccState);
        hand.Move(caption, after: 1);
        // The car is sent as the finger reaches the caption, before it is lifted.
        Assert.Equal(EControllerCarState.Change, controller.EccState);
        hand.Lift(caption, after: 1);
    }

    [Fact]
    public void Traffic_below_a_resting_finger_is_no_drag()
    {
        Open(6);
        Transform traffic = FindObjects<DriftParkEnemyCar>().Single().transform;
        // Nine units ahead of the traffic, so the finger already rests there when the traffic
        // comes.
        Vector3 place = traffic.position + traffic.forward * 9;
        hand.Press(controller.TheCamera.WorldToScreenPoint(place), after: 1);
        Until("the traffic", () => Vector3.Distance(traffic.position, place) <= 2, 300);
        Assert.InRange(Vector3.Distance(traffic.position, place), 0, 2);
        hand.Lift(after: 1);
        Assert.Equal(EControllerCarState.Prepare, controller.EccState);
    }

    [Fact]
    public void A_car_that_is_sent_right_after_another_drives_on_the_ground()
    {
        Open(28);
        // One aim for a level with more cars: Park returns false, and the next line makes sure
        // that the game still goes on.
        Assert.False(Park([DriftParkLevels.Aims(maps[27])[0]], new Random(1), 1));
        Assert.Equal((EControllerCarState.Prepare, false), (controller.EccState, isOver));
        Transform car = controller.CarTrans;
        Vector3 start = car.position;
        controller.CarUpHeight = 1;
        // Press, move and release take one frame of 1/240 second each, so the whole drag is over
        // within 1/80 second.
        foreach (var (kind, x) in new[] { (InputEvent.Kind.Press, 0), (InputEvent.Kind.Move, 60), (InputEvent.Kind.Release, 60) })
        {
            Input.Inject(new InputEvent(kind, finger + new Vector2(x, 0)));
            host.Step(1, 1 / 240.0);
        }
        Assert.Equal(EControllerCarState.Change, controller.EccState);
        host.Step();
        // It may still sink into its springs.
        Assert.InRange(car.position.y, start.y - 0.3f, start.y + 0.1f);
        host.Step(20);
        Assert.True(car.position.z > start.z + 6, "it stands at " + car.position);
    }

    [Fact]
    public void A_car_that_hits_or_misses_loses_and_the_next_run_begins_anew()
    {
        Open(1);
        Launch(-1);
        Until("the end", () => isOver, 100);
        Assert.Single(DriftParkGameManager.Ins.Cars, car => car.IsCollision);
        host.Step(70);
        Assert.Equal((GAME_STATE.FINISH, 0, 1), (game.State(), game.reached, game.goal));

        Leave();
        Open(1);
        Assert.False(isOver);
        // With this gone the car hits nothing, so the second run has to end by missing the space
        // alone.
        DriftParkLevelManager.Ins.levelTrans[0].gameObject.SetActive(false);
        Launch(1);
        Until("the end", () => isOver, 600);
        Assert.DoesNotContain(DriftParkGameManager.Ins.Cars, car => car.IsCollision);
        Assert.False(DriftParkMusicManager.Ins.CarAudioSource.isPlaying, "the tyres of a standing car squeal");
        host.Step(70);
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    void Again()
    {
        Call("Reset");
        Until("the cars again", () => game.State() == GAME_STATE.PLAYING);
        host.Step(40);
    }

    /// <summary>
    /// Goes through the client's scripts instead of calling C# directly. The operation is pasted
    /// into the script as it is, so it must be the exact name of a method.
    /// </summary>
    void Call(string operation) => scripts.Run("Native.Ostrel.Script.MiniGames." + operation + "(require('games').current)");
}
