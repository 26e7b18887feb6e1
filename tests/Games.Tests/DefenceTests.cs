/*
 * Plays whole levels through taps, drags and frame steps. Play gives each attempt a new
 * DefencePlayer and hands its Move to the inherited Play, which answers true, false or null. The
 * switches carries and merges hold moves back, so one test shows that levels can be won and the
 * other that part of the play is not enough.
 */
using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>The whole defence game, as it is played.</summary>
public class DefenceTests : ClientTest
{
    const string Game = "zoravurezororu";
    const int LastLevel = 36;

    /// <summary>The first two are lessons, and the third forgives much.</summary>
    const int Losable = 4;

    /// <summary>Powers come by chance, and not each choice is lucky.</summary>
    const int Tries = 4;

    bool? Play(int level, bool carries = true, bool merges = true, string record = null, int luck = 1)
    {
        var player = new DefencePlayer(at => Tap(at, held: 2, after: 24), (from, to) => Drag(from, to, frames: 12, held: 2, after: 30), frames => host.Step(frames), carries, merges);
        return Play(Game, level, player.Move, record, luck, seconds: 500);
    }

    [Fact]
    public void Every_level_is_won_by_carrying_barracks_to_the_enemy()
    {
        // Any stops at the first luck that wins, so later ones are played only after a failure.
        for (int level = 1; level <= LastLevel; level++)
            Assert.True(Enumerable.Range(1, Tries).Any(luck => Play(level, record: level == Losable && luck == 1 ? Game + "-win" : null, luck: luck) == true), "Level " + level + " is not won");
    }

    [Theory, InlineData(Losable), InlineData(9), InlineData(17), InlineData(26), InlineData(36)]
    public void Neither_buying_nor_merging_alone_wins(int level)
    {
        // Null would fail here too: the level has to be lost, not just left undecided.
        Assert.False(Play(level, carries: false, merges: false, level == Losable ? Game + "-loss" : null));
        Assert.False(Play(level, carries: false));
        Assert.Null(Play(Game, level, _ => null, seconds: 20));
    }
}
