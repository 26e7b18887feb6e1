/*
 * Plays the worm game frame by frame and checks the worm's cells, the recorded moves and the state
 * of the level. Move drives the worm directly and waits until it takes input again, while
 * PressQuickly clicks the buttons of the UI without waiting for that. Winning ways come from the
 * solver of WormBoard, run on the level map file, and the undo test draws its moves from a seeded
 * generator. Loops that open several levels leave the current one and step two frames before they
 * open the next.
 */
using System.IO;
using Packer;
using Art;
using RiveraDazo.UlvikVadoDira;
using RiveraDazo.UlvikVadoDira.Vorrik;
using vusk;

namespace Games.Tests;

/// <summary>The long dog crawls by its rules, and every level has a way home.</summary>
public class UlvikVadoDiraTests : ClientTest
{
    static readonly Vector2Int[] ways = [new(-1, 0), new(1, 0), new(0, 1), new(0, -1)];

    static ProgressMgr flow => VorqGame.GetMgr<ProgressMgr>();
    static GridMgr grid => VorqGame.GetMgr<GridMgr>();
    /// <summary>
    /// Looked up at each use, because an opened level brings its own worm; true lets the search
    /// find one that is inactive.
    /// </summary>
    static Worm worm => VorqGame.GetMgr<VorqLevelMgr>().curLevel.GetComponentInChildren<Worm>(true);
    static Vector2Int[] body => worm.partList.Select(part => part.gridIndex).ToArray();

    void Open(int level) => Open("ulvikvadodira", level);

    void Move(Vector2Int way)
    {
        Assert.True(worm.canInput);
        worm.Move(way);
        // Ends when the worm takes input again, when the level is won, or after 200 frames, so
        // that a worm that stays blocked cannot hang the test.
        for (int frame = 0; !worm.canInput && flow.state != "win" && frame < 200; frame++) host.Step();
        // Crates go on falling.
        host.StepSeconds(0.5f);
    }

    [Fact]
    public void Every_level_is_won_on_the_shortest_way_of_its_map()
    {
        int level = 0;
        // Levels are numbered by their order in the file, so the first map is opened as level 1.
        foreach ((_, string map) in UlvikVadoDiraLevels.Read(File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/ulvikvadodira/levels.map"))))
        {
            Open(++level);
            foreach ((Vector2Int way, WormBoard board) in new WormBoard(map).Solve())
            {
                Move(way);
                // The solver's board is compared after each step but the winning one, where the
                // state of the level is checked instead.
                if (!board.IsWon) Assert.Equal(board.Worm, body);
            }
            Assert.Equal("win", flow.state);
            Leave();
            host.Step(2);
        }
    }

    /// <summary>Everything that a player could see change.</summary>
    static string Position() => string.Join(" ", grid.allList.Where(one => one is WormPart or Box or Food)
        .Select(one => one.gridIndex + (one is Box box ? box.render.enabled : one.gameObject.activeSelf).ToString()).Append(worm.isDead.ToString()));

    [Fact]
    public void Any_move_can_be_taken_back_even_the_last_one()
    {
        var random = new System.Random(5);
        int losses = 0;
        for (int level = 3; level <= 11; level++)
        {
            Open(level);
            string start = Position();
            for (int i = 0; i < 25; i++)
            {
                string before = Position();
                int moves = grid.snapshotIndex;
                Move(ways[random.Next(4)]);
                // An unchanged index means that the move was refused, so there is nothing to take
                // back.
                if (grid.snapshotIndex == moves) continue;
                if (flow.state == "win") break;
                string after = Position();
                Assert.NotEqual(before, after);
                // A loss is taken back at once; other moves are taken back when the draw from 0, 1
                // and 2 gives 0, about one in three.
                if (flow.state != "fail" && random.Next(3) > 0) continue;

                losses += flow.state == "fail" ? 1 : 0;
                VorqGame.GetMgr<UIMgr>().back.onClick.Invoke();
                host.StepSeconds(0.3f);
                Assert.Equal(before, Position());
                Assert.Equal("running", flow.state);
            }
            if (flow.state == "running")
            {
                flow.ResetLua();
                host.Step(20);
                Assert.Equal(("running", start), (flow.state, Position()));
            }
            Leave();
            host.Step(2);
        }
        // With fewer than three losses the undo after a death would hardly have been tested.
        Assert.InRange(losses, 3, 100);
    }

    /// <summary>One press each 4 frames, and then time for all that they ask for.</summary>
    void PressQuickly(int level, Func<UIMgr, Button[]> buttons)
    {
        Open(level);
        host.StepSeconds(0.5f);
        foreach (Button button in buttons(VorqGame.GetMgr<UIMgr>()))
        {
            button.onClick.Invoke();
            host.Step(4);
        }
        host.StepSeconds(1.5f);
    }

    [Fact]
    public void Quick_presses_are_all_done_but_none_after_the_death()
    {
        // Three moves are recorded and one is taken back, which leaves the index at 2.
        PressQuickly(2, ui => [ui.right, ui.right, ui.up, ui.back]);
        Assert.Equal((2, new Vector2Int(4, 1)), (grid.snapshotIndex, body[0]));
        Leave();
        host.Step(2);

        // The last step would lead from the spikes into the house.
        PressQuickly(9, ui => [ui.up, ui.right, ui.right, ui.right]);
        Assert.Equal("fail", flow.state);
        Leave();
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        scripts.Run("require('hub').play('ulvikvadodira', 99)");
        Until("the loss", () => state == GAME_STATE.FINISH);
        Expect("not such level : 99");
    }

    [Fact]
    public void It_can_be_given_up_in_its_first_frames()
    {
        for (int frames = 0; frames < 12; frames++)
        {
            Open("ulvikvadodira");
            host.Step(frames);
            Leave();
            host.Step(2);
        }
    }
}
