/*
 * Plays the doll's house through the client with taps and drags, and checks how he walks, wins,
 * pauses and is reset. Levels 1 and 2 have fixed moves; for the others FindToiletHouse plans the
 * swaps from the map, and Solve makes them once the walker is where the plan expects him. Open has
 * to come first, because it fills the rooms that the drags name by number.
 */
using System.IO;
using FindToilet;
using Packer;
using vusk;

namespace Games.Tests;

/// <summary>The doll's house in the whole client, played by a finger.</summary>
public class FindToiletTests : ClientTest
{
    /// <summary>
    /// Blank lines part the levels and the first line of each block is dropped, so maps[0] holds
    /// the rows of level 1. Line endings are made alike first, or a file with carriage returns
    /// would not split there.
    /// </summary>
    static readonly string[][] maps = [.. File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/findtoilet/levels.map")).ReplaceLineEndings("\n").Trim().Split("\n\n").Select(m => m.Split('\n')[1..])];

    /// <summary>
    /// Static fields are set in the order in which they are written, so this has to stay below the
    /// maps it counts.
    /// </summary>
    public static readonly TheoryData<int> all = [.. Enumerable.Range(1, maps.Length)];

    /// <summary>In the order of the map.</summary>
    Rectangle[] rooms;

    static GameManager game => GameManager.Instance;
    static Player walker => game.csLevel.player;

    void Open(int level)
    {
        Open("findtoilet", level);
        host.Step(5);
        rooms = [.. game.csLevel.Walls];
    }

    static Vector2 Finger(Rectangle on) => game.UICamera.WorldToScreenPoint(on.TransformPoint(on.rect.center));

    void Tap(Component button)
    {
        Vector2 at = Finger((Rectangle)button.transform);
        Tap(at, held: 2, after: 2);
    }

    /// <summary>
    /// The numbers name rooms, not places: after a swap, rooms[3] is still the same room, so its
    /// centre is measured anew here.
    /// </summary>
    void Drag(int room, int to)
    {
        Vector2 from = Finger(rooms[room]), goal = Finger(rooms[to]);
        Drag(from, goal, frames: 5, after: 2);
    }

    void Wait(string what, Func<bool> holds)
    {
        // The condition is asked before a step, so one that already holds costs no frame.
        // Otherwise the wait fails after 5400 steps, or as soon as the game leaves PLAYING.
        for (int frames = 60 * 90; !holds(); frames--)
        {
            Assert.True(frames > 0 && state == GAME_STATE.PLAYING, $"{what} did not come: he is at {walker.transform.localPosition}, {walker.playstatus}, {game.gameStatus}, and the game {state}");
            host.Step();
        }
    }

    void Solve(int level)
    {
        if (level == 1)
        {
            Tap(game.StartBtn);
            Drag(3, 1);
            return;
        }
        if (level == 2)
        {
            Drag(0, 3);
            Tap(game.StartBtn);
            return;
        }
        var house = new FindToiletHouse(maps[level - 1]);
        bool isWalking = false;
        // A plan made wholly before the start needs no timing, so it is tried first; swaps during
        // the walk are the fallback.
        foreach (FindToiletHouse.Swap swap in house.Solve(true) ?? house.Solve(false))
        {
            if (!swap.IsStanding && !isWalking) Tap(game.StartBtn);
            isWalking |= !swap.IsStanding;
            if (isWalking)
                Wait($"{swap}", () =>
                {
                    // Row 0 is the top one and rows are 220 apart: in a house of four rows he
                    // stands at 262 in row 0 and at -398 in row 3, give or take 8.
                    Vector3 at = walker.transform.localPosition;
                    // Whoever steps off a ladder is in the upper room once he stands there.
                    return game.levelStatus == GameDefine.LevelStatus.Floor && walker.dir == swap.Dir && MathF.Abs(at.x - swap.X) < 8 && MathF.Abs(at.y - (maps[level - 1].Length / 2f - 1 - swap.Row) * 220 - 42) < 8;
                });
            Drag(swap.Dragged, swap.Target);
        }
        if (!isWalking) Tap(game.StartBtn);
    }

    [Theory]
    [MemberData(nameof(all))]
    public void The_fewest_swaps_bring_him_there(int level)
    {
        Open(level);
        Solve(level);
        Wait("the toilet", () => game.gameStatus == GameDefine.GameStatus.End);
        Assert.Equal(0, walker.forwardSpeed);
        host.Step(60 * 3);
        Assert.Equal((GAME_STATE.FINISH, "seat"), (state, walker.transform.parent.name));
    }

    [Fact]
    public void A_reset_while_he_cheers_leaves_him_standing_at_his_start()
    {
        const int level = 3;
        Open(level);
        Solve(level);
        Wait("the toilet", () => game.gameStatus == GameDefine.GameStatus.End);
        // It is over, so there is nothing to pause.
        Assert.False(game.PauseBtn.gameObject.activeSelf);
        host.Step(26);
        FindToiletEnter.Instance.Reset();
        host.Step(180);
        Assert.Equal((GAME_STATE.PLAYING, GameDefine.GameStatus.Prepare, "Level 3(Clone)"), (state, game.gameStatus, walker.transform.parent.name));
        // The plan starts from the map's layout again, so it counts on the reset having put the
        // rooms back.
        Solve(level);
        Wait("the toilet again", () => game.gameStatus == GameDefine.GameStatus.End);
    }

    [Fact]
    public void Begun_anew_a_plate_and_its_snares_agree()
    {
        Open(11);
        Tap(game.StartBtn);
        TouchObject plate = FindObjects<TouchObject>()[0];
        foreach (bool isOpen in new[] { true, false })
        {
            if (isOpen) plate.OnTriggerEnter2D(walker.GetComponent<Collider2D>());
            else game.csLevel.Reset();
            Assert.Equal(isOpen, plate.isOpen);
            Assert.All(plate.snares, snare => Assert.Equal(!isOpen, snare.isAttack));
        }
        // Assert.All passes on an empty list, so without this the loop could prove nothing.
        Assert.NotEmpty(plate.snares);
    }

    [Fact]
    public void Who_comes_off_a_ladder_at_a_shelf_does_not_walk_through_it()
    {
        Open(3);
        // The toilet is on his side of the shelf.
        Drag(1, 0);
        Tap(game.StartBtn);
        Wait("the toilet", () => game.gameStatus == GameDefine.GameStatus.End);
    }

    [Fact]
    public void Who_is_set_against_the_outer_wall_during_a_pause_stays_in_the_house()
    {
        const int home = 3;
        Open(3);
        Tap(game.StartBtn);
        Wait("the way into the next room", () => walker.dir < 0 && walker.transform.localPosition.x < 16 && walker.IsContainWall(rooms[home].gameObject));
        Tap(game.PauseBtn);
        Drag(home, home - 1);
        // The swap takes him one room, 330, to the left: from 10 to -320, say. That is past -312,
        // where his middle would turn at the outer wall.
        Assert.InRange(walker.transform.localPosition.x, -330, -312);
        Tap(game.RagainBtn);
        Wait("the way back", () => walker.transform.localPosition.x > -250);
    }

    /// <summary>Where each room is, in rows and columns from the lower left.</summary>
    string Places() => string.Join(" ", rooms.SkipLast(1).Select(r => $"{(r.anchoredPosition.x + 330) / 330}{(r.anchoredPosition.y + 440) / 220}"));

    [Fact]
    public void Rooms_change_places_with_their_equals_and_he_stays_in_his()
    {
        // One big room above three rows of small ones; he is in the lower left.
        Open(12);
        const int big = 0, home = 5;
        Vector3 InRoom() => walker.transform.localPosition - rooms[home].localPosition;
        Vector3 before = InRoom();
        void Check(int dragged, int to, string expected)
        {
            Drag(dragged, to);
            Assert.Equal((expected, before, GameDefine.GameStatus.Prepare), (Places(), InRoom(), game.gameStatus));
        }
        // Each pair is a column and a row, so room 5 begins at 00. A small room dragged onto the
        // big one changes nothing, while the big one trades with a whole row: dragged to room 3,
        // it sends rooms 3 and 4 up to 03 and 13.
        Check(1, big, "03 02 12 01 11 00 10");
        Check(home, 2, "03 02 00 01 11 12 10");
        Check(big, 3, "01 02 00 03 13 12 10");
        Check(big, 1, "02 01 00 03 13 11 10");
    }
}
