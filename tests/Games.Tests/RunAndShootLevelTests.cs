/*
 * Plays whole levels through the client with different hands and compares the outcome. A bot has
 * to win each level given, while doing nothing or repeating one move must not. Both tests hand
 * Play a function that makes the next move, and a last test leaves in the middle of a stored play.
 */
using RunAndShootEnter;

namespace Games.Tests;

/// <summary>All levels of the runner can be won, and none by itself.</summary>
public class RunAndShootLevelTests : ClientTest
{
    static readonly Vector2 middle = new(540, 900);

    /// <summary>
    /// The seed shifts the taps a little: 15 gives 15 to the right and 35 up.
    /// </summary>
    RunBot Bot(int seed) => new(host, () => Tap(middle + new Vector2(seed * 7 % 90, seed * 13 % 80)), () => Drag(middle, middle + new Vector2(20, -220), frames: 5),
        side => Drag(middle, middle + new Vector2(220 * side, 15), frames: 5), seed);

    [Theory, MemberData(nameof(Levels), 15)]
    public void A_hand_that_is_late_wins(int level)
    {
        RunBot bot = Bot(level);
        bool? won = Play("runandshoot", level, () =>
        {
            // The bot knows only the road, so the dice dialog is answered here by its last button.
            if (FindObject<DiceAwardDlg>().Exists(out DiceAwardDlg dice)) Tap(dice.GetComponentsInChildren<Button>().Last().transform.position, after: 30);
            else bot.Move();
        }, level == 1 ? "runandshoot-win" : null, seconds: 240);
        Assert.True(won == true, $"level {level}: {won}, {SceneControl.Instance.GetCurProgressPercent():p0} of the road left, at {PlayerController.Instance.mTrans.position}, {PlayerController.Instance.curHp} hit points");
    }

    [Theory, MemberData(nameof(Levels), 15)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        bool?[] won =
        [
            Play("runandshoot", level, _ => null, level == 1 ? "runandshoot-loss" : null, seconds: 90),
            level == 1 ? null : Play("runandshoot", level, () => Tap(middle, after: 12), seconds: 120),
            Play("runandshoot", level, () => Drag(middle, middle + new Vector2(0, -220), frames: 4, after: 30), seconds: 90),
        ];
        // Null counts as not won, which also covers the tapping left out on level 1.
        Assert.True(!won.Contains(true), $"level {level}: " + string.Join(", ", won));
    }

    [Fact]
    public void What_flies_and_flashes_goes_with_the_run()
    {
        Open("runandshoot");
        Input.Play(PlayFile("runandshoot-win"));
        GameObject flash = null;
        Until("a hit", () => (flash = GameObject.Find("hit(Clone)")) != null, frames: 1200);
        Leave();
        host.Step(2);
        // The variable still refers to the flash; a destroyed object compares equal to null.
        Assert.True(flash == null);
    }
}
