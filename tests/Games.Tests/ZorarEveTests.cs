/*
 * Plays whole battles on the 15 levels through Play, which asks a function for the touch of each
 * frame and returns true for a win. A simulated player has to win each level, while idle or stiff
 * hands must not. One test repeats a battle to show that equal touches give equal results, and
 * another checks without playing that the bots can reach the bases.
 */
using Xunit;
using ZorarEve;

namespace Games.Tests;

public class ZorarEveTests : ClientTest
{
    const int All = 15;

    static readonly Vector2 stick = new(400, 420);

    /// <summary>Battles are wild: who loses one tries again.</summary>
    [Theory, MemberData(nameof(Levels), All)]
    public void A_hand_that_misses_a_little_wins_within_a_few_tries(int level)
    {
        // Each try takes another luck for both the player and the battle. The first win ends the
        // test, and only eight tries without one fail it.
        for (int luck = 1; luck <= 8; luck++)
            if (Play("zorareve", level, new PaintPlayer(luck).Touch, record: level == 1 ? "zorareve-win" : null, luck: luck) == true) return;
        Assert.Fail("Level " + level + " was not won");
    }

    [Fact]
    public void The_same_touches_end_a_battle_in_the_same_frame_each_time()
    {
        var ends = new List<(int frame, float walked)>();
        for (int i = 0; i < 2; i++)
        {
            // A new player for each run, so that nothing carries over from the first. The last
            // frame asked for and the distance walked must then match exactly.
            var player = new PaintPlayer(1);
            int last = 0;
            Play("zorareve", 2, frame => player.Touch(last = frame));
            ends.Add((last, GameManager.Instance.player.hadMoveDistance));
        }
        Assert.Equal(ends[0], ends[1]);
    }

    [Theory, MemberData(nameof(Levels), All)]
    public void Neither_idle_hands_nor_a_stick_that_is_held_win(int level)
    {
        // Anything but a win will do here, also a battle that is still open when the 200 seconds
        // are over.
        Assert.NotEqual(true, Play("zorareve", level, _ => null, record: level == 12 ? "zorareve-loss" : null, seconds: 200));
        // The hand stays away until frame 200, touches the stick there, and then holds it 110
        // units further up, at (400, 530).
        Assert.NotEqual(true, Play("zorareve", level, frame => frame < 200 ? null : frame == 200 ? stick : stick + new Vector2(0, 110), seconds: 200));
    }

    [Theory, MemberData(nameof(Levels), All)]
    public void Every_fighter_finds_a_way_to_every_base(int level)
    {
        Open("zorareve", level);
        host.Step(3);
        var path = new NavigationPath();
        // The lesson's player dives on his way.
        foreach (AIController bot in FindObjects<AIController>().Where(_ => level > 1))
            foreach (TowerController tower in FindObjects<TowerController>())
            {
                bot.aiPath.CalculatePath(tower.transform.position, path);
                // A path without corners means that no way was found. One that ends short of the
                // base's middle passes if less than 2.2 units are missing.
                Assert.True(path.corners.Count > 0 && Vector3.Distance(path.corners[^1], tower.transform.position) < 2.2f, $"From {bot.transform.position} no way leads to {tower.transform.position}");
            }
    }
}
