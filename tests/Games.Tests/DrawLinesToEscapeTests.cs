/*
 * Plays the levels in which a drawn line leads animals home, and checks who eats whom, what ends a
 * run and what is reported. Open returns the points of the hint, Draw turns points into a press,
 * short moves and a lift on the screen, and Place sets a prefab into the running level. Results
 * are read from the game's single instance, through State, reached and goal, and from the animals
 * themselves: one that has been destroyed compares equal to null, though its fields can still be
 * read.
 */
using DrawLinesToEscape;
using vusk;

namespace Games.Tests;

/// <summary>Lines by which the prisoners escape.</summary>
public class DrawLinesToEscapeTests : ClientTest
{
    /// <summary>
    /// Looked up at each use, because a test may leave one level and open another.
    /// </summary>
    static DrawLinesToEscapeEnter game => DrawLinesToEscapeEnter.Instance;

    /// <returns>Where the level's hint draws.</returns>
    List<Vector3> Open(int level)
    {
        Open("drawlinestoescape", level);
        host.Step(2);
        // The hint is looked for among inactive objects too, as it is not shown until it is asked
        // for.
        return FindObject<guid>(inactiveToo: true).posList;
    }

    static Vector2 OnScreen(Vector3 at) => Camera.main.WorldToScreenPoint(at);

    /// <summary>The finger glides along straight lines.</summary>
    void Draw(IEnumerable<Vector3> way)
    {
        // Without smoothing the way keeps its corners where the hint has them.
        var line = new SplineLine(way.ToArray(), smooth: false);
        hand.Press(OnScreen(line.PointAt(0)), after: 1);
        // Moves every 0.4 units of the way. On a way of length 1 these are at 0, 0.4 and 0.8; the
        // lift below adds the end at 1, which the loop leaves out.
        for (float gone = 0; gone < line.length; gone += 0.4f) hand.Move(OnScreen(line.PointAt(gone / line.length)), after: 1);
        hand.Lift(OnScreen(line.PointAt(1)), after: 1);
    }

    T Place<T>(string template, float x, float y) where T : Component
    {
        GameObject placed = null;
        // The asset arrives through a callback. It must have come by the end of the step below, or
        // placed is still null when the component is fetched.
        game.loader("riveradazo/drawlinestoescape/" + template + ".prefab", asset => placed = Copy((GameObject)asset, new Vector3(x, y), Rotation.identity));
        host.Step();
        return placed.GetComponent<T>();
    }

    /// <summary>By a hand that misses a little.</summary>
    [Fact]
    public void The_stroke_of_the_hint_wins()
    {
        foreach (int level in new[] { 3, 11, 14, 15, 16, 20 })
        {
            List<Vector3> way = Open(level);
            // By then those that swing are on their way from the thorns.
            host.Step(75);
            // Shifts the whole stroke a little to the right and down, so it need not match the
            // hint exactly.
            Draw(way.Select(p => p + new Vector3(0.08f, -0.08f)));
            Until("the end of level " + level, () => game.State() == GAME_STATE.FINISH, 600);
            // The level is part of both tuples only so that a failure names it.
            Assert.Equal((level, game.goal), (level, game.reached));
            Assert.True(FindObject<Home>().party.isPlaying);
            Leave();
            host.Step(2);
        }
    }

    [Fact]
    public void Who_runs_into_whom()
    {
        Open(1);
        // The first runs into the second, which stands in its way or is slower.
        foreach ((string runner, string slower, string eater) in new[] { ("dog", "cat", "dog"), ("mouse", "cat", "cat"), ("mouse", "dog", "dog"), ("dog", "dog", null) })
        {
            // Both stand at one height and 1.9 apart, the runner on the left.
            Animal a = Place<Animal>(runner, -3.5f, -3.1f), b = Place<Animal>(slower, -1.6f, -3.1f);
            host.Step(66);
            // Whoever was eaten is destroyed by now and drops out here.
            Animal[] left = new[] { a, b }.Where(one => one != null).ToArray();
            if (eater is null) Assert.All(left, one => Assert.True(one.canMove && !one.die));
            else
            {
                Animal alone = Assert.Single(left);
                // The winner stands still after the fight and is not dead itself.
                Assert.True(alone.name.StartsWith(eater, StringComparison.OrdinalIgnoreCase) && alone is Hunter { fightFlag: true, canMove: false, die: false });
                // Picks the destroyed one of the two; its die flag outlives the object.
                Assert.True((a == null ? a : b).die);
                // Nobody vanishes unseen.
                DestroyNow(Assert.Single(FindObjects<SortingGroup>(), one => one.name == "angel").transform.parent.gameObject);
            }
            // Clears the place, or the next pair would run into the animals of this one.
            foreach (Animal one in left) DestroyNow(one.gameObject);
        }
    }

    [Fact]
    public void A_tap_counts_for_nothing_and_a_cloud_ends_the_flight()
    {
        List<Vector3> way = Open(1);
        PathBrush brush = FindObject<PathBrush>();
        Rope rope = FindObject<Rope>();
        // The thorns lie right on the hanging animal, and still the tap below must not end the
        // run.
        Component thorns = Place<BoxCollider2D>("thorns", rope.targetAnimal.transform.position.x, rope.targetAnimal.transform.position.y);
        Tap(OnScreen(rope.transform.position + Vector3.down));
        // After the tap the brush is ready again, so the tap has not used up the only stroke.
        Until("the next try", () => brush.canDraw, 30);
        Assert.True(rope.hang && !FindObject<Dog>().die && game.State() == GAME_STATE.PLAYING);

        DestroyNow(thorns.gameObject);
        // Stands at the height at which the way begins, across the flight.
        Place<Component>("cloud", -2.6f, way[0].y);
        Label strokes = FindObject<StrokeLeft>().count;
        Assert.Equal("1", strokes.text);
        Draw(way);
        host.Step();
        Assert.Equal("0", strokes.text);
        // It would look like a mark.
        Until("the sign's end", () => strokes.transform.parent.localScale.x == 0, 20);
        Until("the loss", () => game.State() == GAME_STATE.FINISH, 90);
        // The rope still holds its animal and nothing is flying any more: the stroke ended at the
        // cloud and freed nobody.
        Assert.True(rope.hang && FindObject<move>() == null);
    }

    [Fact]
    public void A_dog_that_gets_home_after_a_death_wins_nothing()
    {
        Draw(Open(5));
        Cat cat = FindObject<Cat>();
        Dog dog = FindObject<Dog>();
        // Waits until the dog is just short of home, so that the death below comes before its
        // arrival.
        Until("the dog at the door", () => dog.transform.position.x > 2, 600);
        // The cat is home and gone: somebody else has to die.
        Assert.True(cat == null && !dog.die);
        Assert.Equal((1, 2), (game.reached, game.goal));
        // Puts a new cat under the watch of the check, far from the way. As the first cat is gone,
        // the FindObject below can only find this one.
        FindObject<VirtoryCheck>().cat = [Place<Cat>("cat", -3, 3)];
        FindObject<Cat>().die = true;
        Until("the dog at home", () => dog == null, 60);
        // The dog is home, but with a death in the run this is no win; the loss follows a little
        // later.
        Assert.Equal(GAME_STATE.PLAYING, game.State());
        Until("the loss", () => game.State() == GAME_STATE.FINISH, 60);
        Assert.False(FindObject<Home>().party.isPlaying);
    }

    [Fact]
    public void A_run_that_was_lost_or_suspended_tells_nothing_more()
    {
        Open(1);
        var told = new List<string>();
        // Keeps only the values of each report, joined by spaces, and ignores its first argument.
        game.messager = (_, values) => told.Add(string.Join(" ", values));
        game.Fail();
        game.Suspend();
        // Fail has reported already, so the Suspend after it adds nothing but the change of state.
        Assert.Equal(["False 51"], told);
        Assert.Equal(GAME_STATE.SUSPEND, game.State());

        game.Reset();
        Until("the level", () => game.State() == GAME_STATE.PLAYING, frameSeconds: 0);
        game.Suspend();
        Assert.Equal(GAME_STATE.SUSPEND, game.State());
        game.Success();
        game.Fail();
        // The second run adds a single report, although Suspend, Success and Fail were all called
        // on it.
        Assert.Equal(["False 51", "True 51"], told);
    }

    [Fact]
    public void A_stop_zone_lets_mice_in_first_then_cats_then_dogs()
    {
        Open(1);
        // Both dogs stand at the same place; they differ in when they enter the zone.
        Dog dog = Place<Dog>("dog", -3, 3), late = Place<Dog>("dog", -3, 3);
        Cat cat = Place<Cat>("cat", 0, 3), second = Place<Cat>("cat", 1.5f, 3);
        Mouse mouse = Place<Mouse>("mouse", 3, 3);
        Animal[] all = [dog, late, cat, second, mouse];
        var zone = new GameObject("stop").AddComponent<Stop>();
        // Called by hand, because the zone is used before any step could start it.
        zone.Start();
        foreach (Animal one in all) one.canMove = true;
        foreach (Animal one in new Animal[] { dog, cat, mouse, second, late }) zone.OnTriggerEnter2D(one.GetComponent<Collider2D>());
        // Dog and cat came before the mouse and are held. The mouse goes through, and second and
        // late, which enter after it, may go on as well.
        Assert.Equal([false, true, false, true, true], all.Select(one => one.canMove));

        // A blocker keeps who has overtaken its animal.
        var stand = new GameObject("stand").AddComponent<Stand>();
        (stand.Animal, stand.follow) = (cat.gameObject, cat.transform);
        stand.OnTriggerStay2D(late.GetComponent<Collider2D>());
        stand.OnTriggerStay2D(second.GetComponent<Collider2D>());
        // The dog at x = -3 is still behind the cat at x = 0, so the stand leaves it alone.
        Assert.True(late.canMove && second.canMove);
        // Now the dog is ahead of the cat, and the same call stops it.
        late.transform.position = new Vector3(2, 3);
        stand.OnTriggerStay2D(late.GetComponent<Collider2D>());
        Assert.False(late.canMove);
        // The stand removes itself when its own animal reaches it.
        stand.OnTriggerEnter2D(cat.GetComponent<Collider2D>());
        host.Step();
        Assert.True(stand == null);
    }

    [Fact]
    public void The_hint_waits_on_late_levels_and_its_touches_draw_nothing()
    {
        Open(17);
        UITip hint = FindObject<UITip>();
        hint.tipBtn.onClick.Invoke();
        // Sixty-one steps are a little over a second, so 11 becomes 10 on the label.
        hint.time = 11;
        host.Step(61);
        Assert.Equal(("10S", Color.red, false), (hint.timeText.text, hint.timeText.color, hint.TipImg.activeSelf));
        // The same number of steps takes the last second away and unlocks the hint.
        hint.time = 1;
        host.Step(61);
        Assert.True(hint.TipImg.activeSelf && hint.RedP.activeSelf && !hint.Mark.activeSelf);
        Assert.Equal("Hint", hint.timeText.text);

        Tap(OnScreen(Vector3.zero));
        // Neither the click that came before the time was up nor a tap beside the button has left
        // the hint open.
        Assert.False(hint.tip.activeSelf);
        Tap(hint.tipBtn.transform.position);
        Assert.True(hint.tip.activeSelf);
        // Touches that belong to the hint must not begin a line either.
        Assert.True(FindObject<PathBrush>().currentLR == null);
    }
}
