/*
 * Checks the washing game in the running client: counting clean pixels, going from step to step,
 * tools, stars and the animals that disturb. `Open` comes first, and most tests then call
 * `StartGame` themselves. `Rub` and `Scrub` hand texture places straight to a step, which is quick
 * and exact and needs no finger. Where the finger matters, `Touch` and `LetGo` press and lift it
 * through the game camera, and the last test lets `ChoresHand` play a whole level.
 */
using Chores;
using vusk;

namespace Games.Tests;

public class ChoresTests : ClientTest
{
    static GameManager game => GameManager.Instance;

    void Open(int number)
    {
        Open("chores", number);
        host.Step(2);
    }

    /// <summary>
    /// Fills in the texture place alone, with u and v from 0 to 1, so neither a ray nor a camera is
    /// needed.
    /// </summary>
    static void Rub(Step step, float u, float v) => step.OnClean(new RayHit { textureCoord = new Vector2(u, v) });

    /// <summary>All but the upper rows.</summary>
    static void Scrub(Step step, float upTo = 1)
    {
        // Steps of 0.04 make about 25 places in each direction; `upTo` 0.5 leaves the upper half
        // dirty.
        for (float v = 0; v <= upTo; v += 0.04f)
            for (float u = 0; u <= 1; u += 0.04f) Rub(step, u, v);
    }

    static GameObject NextButton() => FindObject<LevelView>().nextBtn.gameObject;

    [Fact]
    public void Each_pixel_under_the_sponge_counts_once()
    {
        Open(1);
        Step step = FindObject<Step>();
        var dirt = step.cleanTarget.GetComponent<DirtyRenderComponent>();
        (dirt.radius, dirt.cleanEveryTime) = (5, 1);
        // A disc of 13 pixels; at the corner, a quarter of it with both its edges. The first pass makes them clear, the second one counts.
        Rub(step, 0, 0);
        Assert.Equal(0, step.CurCleanCount);
        Rub(step, 0, 0);
        Rub(step, 0, 0);
        // The disc holds the offsets whose squares add up to at most 4. At the corner (0,0),
        // (1,0), (2,0), (0,1), (1,1) and (0,2) remain, which makes 6. The third rub adds nothing.
        Assert.Equal(6, step.CurCleanCount);
        Rub(step, 0.5f, 0.5f);
        Rub(step, 0.5f, 0.5f);
        Assert.Equal((6 + 13, 256 * 256), (step.CurCleanCount, step.MAXCleanCount));
    }

    [Fact]
    public void One_step_leads_to_the_next_and_the_last_one_wins()
    {
        Open(1);
        Step[] steps = [.. FindObject<Level>().steps.Select(s => s.GetComponent<Step>())];
        Assert.Equal([true, false, false], steps.Select(s => s.isActiveAndEnabled));
        game.StartGame();
        // Enough to pass the threshold while a strip at the top stays untouched. The step is one
        // of three, so it gives a third of its threshold, scaled by `realRatio`.
        Scrub(steps[0], upTo: 0.94f);
        host.Step();
        // What is clean beyond the threshold does not count.
        Assert.Equal(steps[0].completeProgress / 3f * FindObject<Level>().realRatio, game.GetCurProgress(), 0.01f);
        Assert.True(NextButton().activeInHierarchy);
        // And nothing is left to be seen.
        Assert.Null(steps[0].cleanTarget.GetComponent<DirtyRenderComponent>().FindDirt());

        foreach (Step step in steps.Skip(1))
        {
            // The next step becomes active within the second that follows, so it must not be
            // scrubbed before.
            FindObject<LevelView>().OnClickNextStep();
            host.StepSeconds(1);
            Assert.False(NextButton().activeInHierarchy);
            Assert.Equal([step], steps.Where(s => s.isActiveAndEnabled));
            Scrub(step);
            host.Step();
        }
        Assert.Equal(GameState.End, game.State);

        // Nothing takes the win away any more, and a pause only delays it.
        ChoresEnter.Instance.Pause();
        ChoresEnter.Instance.Reset();
        Assert.Equal((GameState.End, 1f), (game.State, Clock.timeScale));
        // 1.9 and 2.1 seconds lie on both sides of the two seconds between the win and the moment
        // the client hears of it.
        host.StepSeconds(1.9);
        Assert.Equal(GAME_STATE.PLAYING, ChoresEnter.Instance.State());
        host.StepSeconds(0.2);
        Assert.Equal(GAME_STATE.FINISH, ChoresEnter.Instance.State());
    }

    [Fact]
    public void Beginning_anew_brings_all_dirt_back()
    {
        Open(1);
        game.StartGame();
        Scrub(FindObject<Step>(), upTo: 0.5f);
        host.Step();
        // Half of one step out of three is about 17 of 100; the range leaves room for the scaling
        // and for the width of the sponge.
        Assert.InRange(game.GetCurProgress(), 15, 25);
        FindObject<LevelView>().OnClickReset();
        host.Step(2);
        Assert.Equal((0, GameState.Idle), (FindObject<Step>().CurCleanCount, game.State));
        game.StartGame();
        host.Step();
        Assert.Equal(0, game.GetCurProgress());
    }

    [Fact]
    public void Each_tool_takes_its_own_dirt_and_what_comes_back_counts_again()
    {
        // Mud with patches of soot.
        Open(8);
        Level level = FindObject<Level>();
        Step cushion = FindObject<Step>();
        var dirt = cushion.cleanTarget.GetComponent<DirtyRenderComponent>();
        game.StartGame();
        dirt.radius = 60;
        Assert.Null(level.WantedTool());
        Scrub(cushion);
        int mud = cushion.CurCleanCount;
        // The first tool cannot finish: between 30 and 80 percent is mud and the rest is left for
        // the other tool, which the level asks for next.
        Assert.InRange(mud, cushion.MAXCleanCount * 0.3f, cushion.MAXCleanCount * 0.8f);
        Assert.Equal(dirt.sootTool, level.WantedTool());

        level.Take(dirt.sootTool);
        Rub(cushion, 0.2f, 0.18f);
        int clean = cushion.CurCleanCount;
        Assert.True(clean > mud);
        // `Soil` returns how many clean pixels it made dirty, and the count has to fall by just
        // that number.
        int soiled = dirt.Soil(80, new Vector2(0.5f, 0.5f));
        Assert.Equal(clean - soiled, cushion.CurCleanCount);
        Assert.NotEqual(0, soiled);
    }

    [Fact]
    public void The_dog_walks_off_when_the_sponge_comes_close()
    {
        Open(8);
        var dog = FindObject<DogMoveComponent>();
        Transform sponge = FindObject<CleanTool>().transform;
        Vector3 start = dog.transform.position;
        // Close enough to disturb him, but until the game starts he stays where he is.
        sponge.position = start + Vector3.up * 0.5f;
        host.StepSeconds(1);
        Assert.Equal(start, dog.transform.position);
        game.StartGame();
        // It may choose the spot where it stands.
        for (int i = 0; i < 10 && dog.transform.position == start; i++) host.StepSeconds(0.1);
        Assert.NotEqual(start, dog.transform.position);
        Assert.True(dog.GetComponentInChildren<Animator>().GetBool("walk"));
        // What he lay on can be seen and washed now.
        host.StepSeconds(3);
        Assert.True(MathF.Abs(dog.transform.position.x) > 2);
    }

    /// <summary>
    /// The finger stays down until `LetGo`, so time that passes in between counts as rubbing
    /// without a rest.
    /// </summary>
    void Touch(Vector3 place) => hand.Press(game.gameCamera.WorldToScreenPoint(place));
    void LetGo() => hand.Lift();

    [Fact]
    public void A_dusty_nose_sneezes_when_it_gets_no_rest_and_that_costs_a_star()
    {
        Open(4);
        Step[] steps = [.. FindObject<Level>().steps.Select(s => s.GetComponent<Step>())];
        game.StartGame();
        Scrub(steps[0]);
        host.Step();
        FindObject<LevelView>().OnClickNextStep();
        host.StepSeconds(1);
        // Stops short of the top, so that there is dirt left to rub and a clean part that a sneeze
        // can soil.
        Scrub(steps[1], upTo: 0.7f);
        var nose = FindObject<Sneezing>();
        Touch(steps[1].transform.position);
        // Half a second beyond its patience the nose gives warning but has not sneezed yet; a rest
        // now saves the star.
        host.StepSeconds(nose.patience + 0.5);
        Assert.True(nose.isAboutTo);
        LetGo();
        host.StepSeconds(1);
        Assert.Equal((false, 3), (nose.isAboutTo, FindObject<Stars>().count));

        int clean = steps[1].CurCleanCount;
        Touch(steps[1].transform.position);
        // Two seconds beyond its patience the warning has run out: one star is gone and some dirt
        // is back.
        host.StepSeconds(nose.patience + 2);
        Assert.Equal(2, FindObject<Stars>().count);
        Assert.True(steps[1].CurCleanCount < clean);
    }

    [Fact]
    public void Mud_costs_a_star_unless_the_tool_catches_it()
    {
        Open(5);
        game.StartGame();
        Scrub(FindObject<Step>(), upTo: 0.8f);
        var chick = FindObject<MudThrower>();
        // Waits for the mark to appear or go, then asserts it, so a wait that runs out fails here
        // and not further on.
        void Await(bool isFlying)
        {
            Until("the hen's mark", () => chick.mark.activeSelf == isFlying, 900);
            Assert.Equal(isFlying, chick.mark.activeSelf);
        }
        // The first one waits until somebody has caught it.
        Await(true);
        host.StepSeconds(4);
        Assert.True(chick.hand.activeSelf);
        Touch(chick.mark.transform.position);
        Await(false);
        LetGo();
        host.Step(30);
        Assert.Equal(3, FindObject<Stars>().count);
        // Nobody touches the second mark, so it costs a star, 3 - 1 = 2. The third one is caught
        // and the count stays.
        Await(true);
        Await(false);
        Assert.Equal(2, FindObject<Stars>().count);
        Await(true);
        Touch(chick.mark.transform.position);
        Await(false);
        host.Step(30);
        Assert.Equal(2, FindObject<Stars>().count);

        // None flies on over a thing that is done.
        LetGo();
        Await(true);
        Scrub(FindObject<Step>());
        host.Step(2);
        Assert.False(chick.mark.activeSelf || chick.mud.activeSelf);
    }

    [Fact]
    public void Each_tool_is_taken_where_it_is_seen()
    {
        Open(11);
        Level level = FindObject<Level>();
        // The presses below never ask for the same tool twice running, so each has to change what
        // is held.
        var rack = FindObject<ToolRack>();
        // The middle of the sponge, the handle of the brush, and the hose from its tip down.
        foreach ((int tool, float x, float y) in new[] { (2, 500f, 835f), (0, 250f, 820f), (2, 503f, 880f), (1, 360f, 812f), (2, 505f, 930f), (1, 430f, 840f) })
        {
            // The places are given on a picture of 540 by 960 with y from the top, but the screen
            // counts from the bottom. At 1080 by 1920, (500, 835) becomes (1000, 250).
            hand.Press(new Vector2(x / 540 * Screen.width, (1 - y / 960) * Screen.height), after: 1);
            Assert.Equal(rack.tools[tool], level.cleanToolObject);
            LetGo();
            host.Step(20);
        }
    }

    [Fact]
    public void A_wrong_tool_is_refused_but_never_while_it_goes_to_catch_mud()
    {
        Open(11);
        var rack = FindObject<ToolRack>();
        // Hides the helper of the same name: this one uses the finger, because a refusal depends
        // on touching with the tool in hand. It leaves the finger down.
        void Rub()
        {
            Touch(FindObject<Level>().steps[0].transform.position);
            host.Step(5);
        }
        FindObject<Level>().Take(rack.tools[2]);
        Rub();
        Assert.True(rack.isRefused && rack.no.activeSelf);
        LetGo();
        // The same touch with the same tool is repeated while mud is in the air, and this time it
        // is not refused.
        Until("mud", () => FindObject<MudThrower>().isThrown);
        host.Step(30);
        Rub();
        Assert.False(rack.isRefused || rack.no.activeSelf);
    }

    [Fact]
    public void A_hand_that_misses_a_little_finds_the_right_tools_and_keeps_its_stars()
    {
        Open(3);
        // `Play` gives null when the time is up, so this also demands an end within about 60
        // seconds. The seed makes the misses repeat.
        Assert.NotNull(new ChoresHand(host, new Random(1)).Play(most: 60));
        Assert.Equal(3, FindObject<Stars>().count);
    }
}
