/*
 * Runs whole races of the scribbled cart, mostly in the order Open, Draw, StartRace, Drive. The
 * strokes come from the level table, which holds for each level those that make a winning cart.
 * StartRace takes only a drawing that makes a cart with a held seat; otherwise the drawing panel
 * stays open and more strokes can follow. The last test draws nothing and builds a car on wheel
 * colliders by hand.
 */
using System.IO;
using DrawBreak;
using Packer;
using Art;
using vusk;

namespace Games.Tests;

public class DrawBreakTests : ScribbleRacer
{
    /// <summary>
    /// Level n is at index n - 1. A stroke is a flat row of numbers, x and y in turn.
    /// </summary>
    static readonly DrawBreakLevel[] levels = DrawBreakLevels.Read(File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/drawbreak/levels.map")));

    /// <summary>The rival shows a cart that gets through.</summary>
    [Theory, MemberData(nameof(Levels), 15)]
    public void Whoever_draws_the_rivals_cart_wins_also_with_a_hand_that_misses_a_little(int level)
    {
        // Seeded with the level, so a run that fails misses by the same amounts when it is
        // repeated.
        var random = new Random(level);
        foreach (double miss in new[] { 0, 0.06 })
        {
            Open(level);
            // Shifts each coordinate by up to miss either way: with 0.06 a point at 0.5 lands
            // between 0.44 and 0.56. The first round has a miss of 0 and draws exactly.
            foreach (double[] stroke in levels[level - 1].Strokes) Draw([.. stroke.Select(at => at + miss * (2 * random.NextDouble() - 1))]);
            // The strokes of the table must be affordable: the ink may not fall below zero.
            Assert.InRange(race.CarCount, 0, race.MaxCount);
            StartRace();
            Drive();
            Assert.True(isWon, "The cart got to " + race.charactor.chairPlayer.position.z + ", the rival to " + race.enemy.chairPlayer.position.z + ", missing by " + miss);
        }

        // A race that was won is not run again.
        DrawBreakEnter.Instance.Reset();
        Assert.True(isWon);
    }

    /// <summary>Balls, coconuts and wide water ask for more than a stroke over all dots.</summary>
    [Theory]
    [InlineData(3), InlineData(6), InlineData(11)]
    public void The_plain_cart_is_not_enough(int level)
    {
        Open(level);
        // Only the first stroke of the table, without those that the level's obstacles call for.
        Draw(levels[level - 1].Strokes[0]);
        StartRace();
        Drive();
        // Asks for the finish too, as a race that is merely stuck is not won either.
        Assert.True(state == GAME_STATE.FINISH && !isWon);
    }

    [Fact]
    public void In_the_first_race_the_rival_waits_until_the_player_drives()
    {
        Open(1);
        Draw(levels[0].Strokes[0]);
        StartRace();
        // No finger is down during these steps, so the race runs but nobody drives.
        host.Step(240);
        Assert.True(race.isRunning);
        Assert.InRange(race.enemy.chairPlayer.position.z, -1, 1);
        Drive();
        Assert.True(isWon);
    }

    [Fact]
    public void A_coconut_on_the_road_hurts_nobody()
    {
        Open(6);
        Assert.Single(FindObjects<Lesson>());
        Coconut nut = FindObject<Coconut>();
        Assert.NotNull(nut.GetComponentInChildren<DeadPlane>());
        // Until now the nut hangs; this lets it drop.
        nut.GetComponent<Body>().isKinematic = false;
        host.Step(120);
        // Once it has come down the deadly part is gone or switched off, so a cart may touch the
        // nut.
        Assert.Null(nut.GetComponentInChildren<DeadPlane>());
    }

    [Fact]
    public void Strokes_cost_ink_by_their_length_and_link_to_each_axle_point_once()
    {
        Open(3);
        // Ink that a stroke uses up, as the difference of what is left before and after.
        int Cost(Action draw)
        {
            int before = race.CarCount;
            draw();
            return before - race.CarCount;
        }
        DrawLine panel = UIGame.instance.areaDrawLine.GetComponent<DrawLine>();
        // A stroke this low leaves no line and so costs nothing.
        Assert.Equal(0, Cost(() => Draw(-1, -0.4, 1, -0.4)));
        Assert.Empty(panel.lineList);
        // Cost goes by length: 2.3 units take 5 and 1.6 units take 3.
        Assert.Equal(5, Cost(() => Draw(-1, 4, 1.3, 4)));
        Assert.Equal(3, Cost(() => Flick(-1, 5, 0.6, 5)));

        // What joins nothing is no cart.
        StartRace();
        Assert.True(panel.gameObject.activeSelf);

        // Over the back axle, twice.
        Draw(-1.2, 0.45, -1.2, 1.5);
        Draw(-1.2, 0.45, -2, 1.5);
        // The first two lines are the loose ones from above. The third takes the point of the back
        // axle; the fourth begins at the same place but finds it taken and links to nothing.
        Assert.Equal([0, 0, 1, 0], panel.lineList.Select(line => line.axisList.Count));
        Assert.Equal([0, 0, 1], new[] { "chair_Player", "Front", "Back" }.Select(name => FingerGuide.lineP[name]));

        // Nor is a cart whose seat nothing holds: it would leave its rider behind.
        StartRace();
        Assert.True(panel.gameObject.activeSelf);

        // Joins the seat to the back axle, after which StartRace accepts the cart.
        Draw(0, 1.3, -1.2, 0.45);
        StartRace();
        Drive(seconds: 2);
        // Whoever holds no longer is reminded.
        GameObject hand = FindObject<HoldHint>().hand;
        Assert.False(hand.activeSelf);
        host.StepSeconds(3);
        Assert.True(hand.activeSelf);
    }

    [Fact]
    public void A_car_on_wheel_colliders_drives_while_the_finger_is_down()
    {
        Open(1);
        // Ends the drawing by hand, as this race has no drawn cart and never goes through
        // StartRace.
        race.isDrawing = false;
        var holder = new GameObject("car", typeof(BoxCollider), typeof(Body));
        // Stays inactive while it is put together, so CarCtrl wakes only when its wheels and
        // models are set.
        holder.SetActive(false);
        (holder.transform.position, holder.GetComponent<BoxCollider>().size, holder.GetComponent<Body>().mass) = (new Vector3(0, 1, 8), new Vector3(1.4f, 0.5f, 2.6f), 20);
        (WheelCollider, Transform) Wheel(float x, float z)
        {
            var hub = new GameObject("wheel", typeof(WheelCollider));
            hub.transform.SetParent(holder.transform);
            hub.transform.localPosition = new Vector3(x, 0, z);
            return (hub.GetComponent<WheelCollider>(), new GameObject("model").transform);
        }
        var car = holder.AddComponent<CarCtrl>();
        car.moveSpeed = 6;
        (car.leftF, car.model_leftF) = Wheel(-0.9f, 1);
        (car.rightF, car.model_rightF) = Wheel(0.9f, 1);
        (car.leftB, car.model_leftB) = Wheel(-0.9f, -1);
        (car.rightB, car.model_rightB) = Wheel(0.9f, -1);
        holder.SetActive(true);
        host.Step(60);
        float stood = car.transform.position.z;
        // Without a finger the car only settles on its wheels and must not roll away from z = 8.
        Assert.Equal(8, stood, 0.3);
        Drive(seconds: 2);
        Assert.True(car.transform.position.z > stood + 3);
        // The models have no parent, so they are near their wheels only if CarCtrl moves them
        // along.
        Assert.Equal(0, Vector3.Distance(car.leftF.transform.position, car.model_leftF.position), 0.4);
    }
}
