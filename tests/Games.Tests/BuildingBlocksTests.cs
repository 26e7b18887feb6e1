/*
 * Solves the block puzzles by dragging blocks with a finger, lets the bear walk and checks whether
 * it reaches its goal. The right places come from the level map that BuildingBlocksLevels reads,
 * and Finger turns them from world metres into screen pixels. Walk presses start and waits for the
 * end, so blocks have to lie in place before it is called. Further tests watch the guide, the
 * pause, the hint and the clock.
 */
using BuildingBlocks;
using Packer;
using Art;
using vusk;

namespace Games.Tests;

public class BuildingBlocksTests : ClientTest
{
    const float PixelsOfMetre = 192;

    /// <summary>
    /// Line ends are made uniform before reading, so a checkout with other ones gives the same
    /// levels.
    /// </summary>
    static readonly ToyLevel[] levels = BuildingBlocksLevels.Read(System.IO.File.ReadAllText(System.IO.Path.Combine(ProjectContent.Folder, "riveradazo/buildingblocks/levels.map")).ReplaceLineEndings("\n"));

    /// <summary>
    /// Has to stay below levels, because static fields are set in the order of the text and this
    /// one needs the length.
    /// </summary>
    public static readonly TheoryData<int> all = [.. Enumerable.Range(1, levels.Length)];

    /// <summary>
    /// The world's origin lies at the middle of the screen, 540 by 960: the point (1, -1) becomes
    /// (732, 768).
    /// </summary>
    static Vector2 Finger(float x, float y) => new(540 + x * PixelsOfMetre, 960 + y * PixelsOfMetre);

    void Open(int level)
    {
        Open("buildingblocks", level);
        host.Step(5);
    }

    /// <summary>
    /// One frame for the whole way makes the block jump, so a drop has to be judged by where it
    /// ends and not by what it touched on the way.
    /// </summary>
    void Drag(Vector2 from, Vector2 to) => Drag(from, to, frames: 1, after: 2);

    /// <returns>Whether the bear got its honey.</returns>
    bool Walk()
    {
        GamePanel.Instance.btnStart.onClick.Invoke();
        // Waits up to 11 seconds at 60 frames each, which is more than the 8 seconds the walk may
        // last.
        Until("the end", () => state == GAME_STATE.FINISH, 60 * 11);
        return BuildingBlocksEnter.Instance.reached == BuildingBlocksEnter.Instance.goal;
    }

    [Theory]
    [MemberData(nameof(all))]
    public void A_shaky_hand_wins_and_no_hand_loses(int level)
    {
        Open(level);
        var random = new Random(level);
        // Up to 0.08 metres off in each axis. The level number is the seed, so a failing level
        // fails again with the same drops.
        float Shake() => random.NextSingle() * 0.16f - 0.08f;
        foreach (ToyBlock block in levels[level - 1].blocks) Drag(Finger(block.FromX, block.FromY), Finger(block.ToX + Shake(), block.ToY + Shake()));
        Assert.True(Walk());
        BuildingBlocksEnter.Instance.Reset();
        host.Step(5);
        // After Reset the blocks are no longer in place, so the same walk must miss the goal.
        Assert.False(Walk());
    }

    [Fact]
    public void A_block_stays_only_where_it_fits_and_the_guide_follows()
    {
        Open(1);
        Guide guide = Guide.Instance;
        Transform red = guide.block1.transform;
        Vector3 start = red.position;
        // Into the ground; into the other plank; off the screen. All faster than physics tells of a touch.
        foreach (Vector2 wrong in new[] { Finger(-2, -0.4f), Finger(1.2f, -3.2f), Finger(-1, 6) })
        {
            // Whatever is wrong with the place, the block returns exactly to its start.
            Drag(Finger(start.x, start.y + 0.2f), wrong);
            Assert.Equal(start, red.position);
        }
        // A little too low it comes to lie on the ground, so only deep in it a cross warns.
        Vector3 right = guide.blockpos1.position;
        GameObject cross = guide.block1.GetComponent<Block>().cuo;
        hand.Press(Finger(start.x, start.y), after: 1);
        foreach ((float depth, bool warns) in new[] { (0.2f, false), (1, true), (0.2f, false) })
        {
            hand.Move(Finger(right.x, right.y - depth), after: 5);
            Assert.Equal(warns, cross.activeSelf);
        }
        // Let go a metre deep, the block goes home, which is why the next drag can take hold of it
        // at start.
        hand.Lift(Finger(right.x, right.y - 1), after: 2);
        Drag(Finger(start.x, start.y), Finger(right.x + 1, right.y - 0.2f));
        // Dropped 0.2 too low, it is lifted onto the ground instead of being sent back.
        Assert.InRange(red.position.y, right.y - 0.15f, right.y + 0.25f);
        Drag(Finger(red.position.x, red.position.y), Finger(start.x, start.y));
        Drag(Finger(start.x, start.y), Finger(guide.blockpos1.position.x + 0.2f, guide.blockpos1.position.y + 0.1f));
        // A drop 0.2 and 0.1 beside the right place snaps to it exactly, and the guide turns to
        // the second block.
        Assert.Equal(guide.blockpos1.position, red.position);
        Assert.True(guide.isblock1Finish && guide.chooseBlock == guide.block2);
        Drag(Finger(red.position.x, red.position.y), Finger(-1, 1.5f));
        // Taking the block away again undoes its step, so the guide goes back to the first one.
        Assert.True(!guide.isblock1Finish && guide.chooseBlock == guide.block1);
        Assert.Equal(1.5f, red.position.y, 0.01f);
    }

    [Fact]
    public void A_bear_that_falls_during_a_pause_is_told_of_after_it()
    {
        Open(1);
        BuildingBlocksEnter.Instance.Pause();
        GamePanel.Instance.btnStart.onClick.Invoke();
        host.StepSeconds(10);
        // The walk ends inside the pause, but the state seen outside stays PAUSE; Resume then
        // reports the finish at once, without another frame.
        Assert.Equal((E_GameState.end, GAME_STATE.PAUSE), (GameManager.Instance.state, state));
        BuildingBlocksEnter.Instance.Resume();
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void The_hint_waits_thirty_seconds_and_the_walk_takes_eight()
    {
        Open(3);
        host.Step(60 * 10);
        TipPanel panel = TipPanel.Instance;
        Assert.Equal("20s", panel.txtTime.text);
        Assert.False(panel.imgTip.gameObject.activeSelf);
        host.Step(60 * 21);
        Assert.True(panel.imgTip.gameObject.activeSelf && panel.btnClose1.gameObject.activeSelf);
        // It can't get away, so only the clock ends its walk.
        FindObject<BearController>()._moveSpeed = 0;
        GamePanel.Instance.btnStart.onClick.Invoke();
        // Frame 470 is still in the walk and frame 490 is past it, which puts the end near 480, or
        // 8 seconds.
        host.Step(60 * 8 - 10);
        Assert.Equal(E_GameState.game, GameManager.Instance.state);
        host.Step(20);
        Assert.Equal((E_GameState.end, "0"), (GameManager.Instance.state, GamePanel.Instance.time.text));
    }
}
