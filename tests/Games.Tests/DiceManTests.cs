/*
 * Plays the dice game in its opened levels, partly as whole matches and partly as single
 * situations set up by hand. Open has to come first, since the tests reach the board, the pools
 * and the manager through their Instance. DicePlayer turns marks on the ground into drags, and the
 * tests then step frames or wait with Until before they look at the state of the game.
 */
using DiceMan;
using vusk;
using Man = DiceMan.CharacterController;

namespace Games.Tests;

public class DiceManTests : ClientTest
{
    static DiceManManager manager => DiceManManager.Instance;

    void Open(int level)
    {
        Open("diceman", level);
        host.Step(10);
    }

    /// <summary>
    /// Counts afresh from the men on the field; those who are in any state but Push or Pull add
    /// nothing.
    /// </summary>
    static int Force(DiceCamp camp, AreaState half) => FindObjects<Man>()
        .Where(man => man.diceCamp == camp && man.areaState == half && man.characterState is (CharacterState.Push or CharacterState.Pull)).Sum(man => man.force);

    /// <summary>Whoever pushes counts, and nobody else: men die, fall, move up and leave for a fight all the time.</summary>
    static void ThePushIsThatOfTheMenWhoStand()
    {
        Board board = Board.Instance;
        // On each half its own side pushes and the other side pulls. The board's four sums have to
        // equal a fresh count, so a man who leaves without being taken off shows up here.
        Assert.Equal((Force(DiceCamp.Player, AreaState.PlayerArea), Force(DiceCamp.AI, AreaState.PlayerArea), Force(DiceCamp.AI, AreaState.AIArea), Force(DiceCamp.Player, AreaState.AIArea)),
            (board.PlayerArearPushForce, board.PlayerArearPullForce, board.AIArearPushForce, board.AIArearPullForce));
    }

    /// <summary>The first levels forgive everything. Later whoever looks at the ground wins, also with a hand that misses by a metre and a half.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(6, false)]
    [InlineData(25, false)]
    [InlineData(45, false)]
    public void Aimed_throws_win_and_straight_ones_only_at_first(int level, bool straightWins)
    {
        foreach (bool isAimed in new[] { false, true })
        {
            Open(level);
            // Seeded after opening and with the level's number, so that both matches start from
            // the same chance and a failure can be repeated.
            Chance.Seed(level);
            var player = new DicePlayer(host, level);
            // The straight throw goes to the same mark each time. The aimed one is weighed anew
            // for each throw, and the sums of the board are compared between throws as long as the
            // match runs.
            player.Play(() => isAimed ? player.Best(1.5f) : new Vector2(0, 10), look: ThePushIsThatOfTheMenWhoStand);
            // The flag stands on both sides only to tell, when the test fails, which of the two
            // matches it was.
            Assert.Equal((isAimed, isAimed || straightWins ? DiceManGameState.Win : DiceManGameState.Fail), (isAimed, manager.diceManGameState));
            Leave();
            host.Step();
        }
    }

    /// <summary>The mark goes far beyond the ground, and so does an ordinary flick.</summary>
    [Theory]
    [InlineData(0, 45)]
    [InlineData(16, 45)]
    [InlineData(-16, 20)]
    public void No_swipe_throws_the_die_away(float x, float z)
    {
        Open(1);
        Dice die = FindObjects<Dice>().First(die => die.diceCamp == DiceCamp.Player);
        var player = new DicePlayer(host, 1);
        // A mark at 45 is a drag of (45 - 4) / 0.08, about 512 pixels upwards.
        player.Throw(new Vector2(x, z));
        Assert.False(GamingPanel.Instance.early.gameObject.activeSelf);
        // The die is still on its way, so this second swipe only brings up the notice that it is
        // too early.
        player.Throw(new Vector2(x, z));
        Assert.True(GamingPanel.Instance.early.gameObject.activeSelf);
        Until("rest", die.RigidbodyVelocityAndIsInWater);
        // The die has to end on dry ground, at a place where men can come out of it.
        Assert.Equal((false, true), (die.isInWater, die.CheckIsCanCreateCharacter()));
    }

    /// <summary>Or one and the same throw would win them.</summary>
    [Fact]
    public void The_signs_of_late_levels_change_sides()
    {
        Open(40);
        Transform[] signs = FindObject<SignSwap>().transform.ToArray();
        // Copied as numbers before the throw, because the transforms themselves move.
        float[] before = [.. signs.Select(sign => sign.position.x)];
        new DicePlayer(host, 1).Throw(new Vector2(0, 6));
        // The other side means the same distance from the middle: a sign at x has to arrive at
        // exactly -x.
        Until("the other side", () => signs.Select(sign => -sign.position.x).SequenceEqual(before));
    }

    /// <summary>The arena goes on during a pause, so a match can end in it.</summary>
    [Fact]
    public void A_win_during_a_pause_is_told_when_play_goes_on()
    {
        Open(1);
        DiceManEnter.Instance.Pause();
        // Puts the board far over to one end, which decides the match while the game is paused.
        Board.Instance.transform.position = new Vector3(0, 4, 26);
        host.Step(180);
        // The win is held back for as long as the pause lasts; Resume then reports it at once,
        // without another frame.
        Assert.Equal(GAME_STATE.PAUSE, state);
        DiceManEnter.Instance.Resume();
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void A_big_man_takes_two_places_and_gives_both_back()
    {
        Open(1);
        new DicePlayer(host, 1).Throw(new Vector2(0, 6));
        Man big = PoolManager.Instance.GetCharacter(DiceCamp.Player).GetComponent<Man>();
        big.transform.position = new Vector3(5, 4, 0);
        Board board = Board.Instance;
        // Counts the places in use on the player's half. No frame passes between the counts, so
        // only the big man can change them.
        int Taken() => board.playerEmptyPosDic.Count(place => place.Value.isUse);
        int before = Taken();
        big.Init(AreaState.PlayerArea, CharacterType.Big, DiceCamp.Player);
        Assert.Equal(before + 2, Taken());
        // He stands midway between his two places.
        Assert.Equal((big.occupyOriginTransform1.position + big.occupyOriginTransform2.position) / 2, big.targetTransform.position);
        // Falling frees both places at once; one that stayed taken would be lost to later men.
        big.FallCharacter();
        Assert.Equal(before, Taken());
    }

    /// <summary>The next man who came from the pool would go on saying it.</summary>
    [Fact]
    public void A_man_who_ends_in_a_fight_leaves_his_bubble()
    {
        Open(1);
        new DicePlayer(host, 1).Throw(new Vector2(0, 6));
        // Each side needs a man on the field here, as First throws when it finds none.
        Man man = FindObjects<Man>().First(man => man.diceCamp == DiceCamp.Player), rival = FindObjects<Man>().First(man => man.diceCamp == DiceCamp.AI);
        man.CharacterTaunt(-1);
        // Taken before the fight, so that the bubble can still be found when the man has let go of
        // it.
        Transform bubble = man.characterTauntText.transform;
        man.CharacterToCharacter(rival.transform);
        Until("the end of both", () => !man.gameObject.activeSelf);
        // Back under the common parent, the bubble no longer goes along with the man.
        Assert.Equal(PoolManager.Instance.worldUIParent, bubble.parent);
    }
}
