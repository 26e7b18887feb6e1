using Chores;
using vusk;

namespace Games.Tests;

public class ChoresTests : ClientTest
{
    static GameManager game => GameManager.Instance;

    void Open(int number)
    {
        scripts.Run("require('hub').play('chores', " + number + ")");
        Until("something dirty", () => FindObject<Level>() != null && ChoresEnter.Instance.State() == GAME_STATE.PLAYING);
        host.Step(2);
    }

    static void Rub(Step step, float u, float v) => step.OnClean(new RayHit { textureCoord = new Vector2(u, v) });

    /// <summary>All but the upper rows.</summary>
    static void Scrub(Step step, float upTo = 1)
    {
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
        Assert.Equal([true, false], steps.Select(s => s.isActiveAndEnabled));
        game.StartGame();
        Scrub(steps[0], upTo: 0.94f);
        host.Step();
        // What is clean beyond the threshold does not count.
        Assert.Equal(steps[0].completeProgress / 2f * FindObject<Level>().realRatio, game.GetCurProgress(), 0.01f);
        Assert.True(NextButton().activeInHierarchy);
        // And nothing is left to be seen.
        Assert.Null(steps[0].cleanTarget.GetComponent<DirtyRenderComponent>().FindDirt());

        FindObject<LevelView>().OnClickNextStep();
        host.StepSeconds(1);
        Assert.False(NextButton().activeInHierarchy);
        Assert.Equal([false, true], steps.Select(s => s.isActiveAndEnabled));
        Scrub(steps[1]);
        host.Step();
        Assert.Equal(GameState.End, game.State);

        // Nothing takes the win away any more, and a pause only delays it.
        ChoresEnter.Instance.Pause();
        ChoresEnter.Instance.Reset();
        Assert.Equal((GameState.End, 1f), (game.State, Clock.timeScale));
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
        Assert.InRange(game.GetCurProgress(), 25, 40);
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
        Assert.InRange(mud, cushion.MAXCleanCount * 0.3f, cushion.MAXCleanCount * 0.8f);
        Assert.Equal(dirt.sootTool, level.WantedTool());

        level.Take(dirt.sootTool);
        Rub(cushion, 0.2f, 0.18f);
        int clean = cushion.CurCleanCount;
        Assert.True(clean > mud);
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

    [Theory]
    [MemberData(nameof(levels))]
    public void Each_level_can_be_washed_by_a_hand_that_misses_a_little(int number)
    {
        Open(number);
        var lines = new List<string>();
        float? seconds = new ChoresHand(() => host.Step(), new Random(number), lines.Add).Play();
        System.IO.File.WriteAllLines("/tmp/clean-hand-" + number + ".txt", lines);
        System.IO.File.AppendAllText("/tmp/clean-seconds.txt", number + " " + seconds + " " + FindObject<Level>().CurStepIndex + " " + game.GetCurProgress() + "\n");
        Assert.NotNull(seconds);
    }

    public static readonly TheoryData<int> levels = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
}
