/*
 * Tests the stored progress and the returning lives on a few objects built by hand, with no level
 * opened. Time away is feigned by writing a past DateOfExit, from which LifeTimer works out the
 * lives to give back. ComeBack builds what the timer reads and adds the timer itself last.
 * Preferences, GameManager.Instance and DateOfExit are static, so a test and the game code meet
 * through them.
 */
using Engine.Testing;
using ZAZIzeves.MapScripts;
using ZAZIzeves.Scripts;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Scriptables;

namespace Games.Tests;

/// <summary>What the animals' game keeps: how far one came, and lives that come back.</summary>
public class PimzoZazIzeveKeptTests : EngineTest
{
    [Fact]
    public void The_way_goes_on_after_the_last_level_with_stars()
    {
        var progress = new PlayerPrefsMapProgressManager();
        // With nothing stored the way begins at level 1, and level 0, which does not exist as a
        // stored one, already has a star.
        Assert.Equal((1, 1), (progress.CurrentLevel, progress.LoadLevelStarsCount(0)));
        for (int level = 1; level <= 3; level++) progress.SaveLevelStarsCount(level, 2, 1500);
        // The level to play next is one past the highest stored, 3 + 1 = 4. Keys hold the level in
        // three digits.
        Assert.Equal((4, 3, 2, 1500), (progress.GetLastLevel(), Preferences.GetInt("LastLevel"), Preferences.GetInt("Level.003.StarsCount"), Preferences.GetInt("Level.003.Score")));
        progress.SaveLevelStarsCount(2, 1);
        // Playing level 2 again leaves LastLevel at 3, but its stars are overwritten even by a
        // lower number, 2 by 1.
        Assert.Equal((3, 1), (Preferences.GetInt("LastLevel"), progress.LoadLevelStarsCount(2)));
    }

    /// <summary>
    /// A life takes 600 seconds. After 4 minutes 600 - 240 = 360 are left; after 12 one life is
    /// back and the wait starts anew at 600, not at 480; after 25 two lives fill the five, so
    /// nothing is left to wait for.
    /// </summary>
    [Theory]
    [InlineData(4, 3, 360)]
    [InlineData(12, 4, 600)] // One at most
    [InlineData(25, 5, 0)]
    public void Lives_come_back_while_nobody_plays(int minutesAway, int lives, int secondsLeft)
    {
        LifeTimer timer = ComeBack(minutesAway);
        GameManager game = GameManager.Instance;
        // The check answers true only while lives are still missing.
        Assert.Equal(lives < 5, timer.CheckPassedTime());
        Assert.Equal(lives, game.lives.value);
        // Written dates have whole seconds.
        Assert.InRange(game.RestLifeTimer, secondsLeft - 1, secondsLeft + 1);
    }

    [Fact]
    public void Time_away_counts_once()
    {
        LifeTimer timer = ComeBack(minutesAway: 12);
        LifeCounter lives = (LifeCounter)GameManager.Instance.lives;
        timer.text = new GameObject("text").AddComponent<Label>();
        new GameObject("clock").AddComponent<ServerTime>();
        host.Step(3);
        Assert.Equal(4, lives.value);

        // The window with the timer is opened again and again.
        for (int opened = 0; opened < 3; opened++)
        {
            // Switching the object off and on stands for closing and opening the window; the same
            // 12 minutes must not be paid out again.
            timer.gameObject.SetActive(false);
            host.Step();
            timer.gameObject.SetActive(true);
            host.Step(2);
        }
        Assert.Equal(4, lives.value);

        // One that is lost later does not come back at once.
        timer.gameObject.SetActive(false);
        // A whole day away meets full lives. It has to be used up on opening, or the life lost
        // next would be given back from it.
        GameManager.DateOfExit = ServerTime.now.AddDays(-1).Written();
        lives.SetValue(5);
        timer.gameObject.SetActive(true);
        host.Step(2);
        lives.DecrementValue(1);
        host.Step(2);
        Assert.Equal(4, lives.value);
    }

    /// <summary>With three of five lives; one takes ten minutes.</summary>
    static LifeTimer ComeBack(int minutesAway)
    {
        new GameObject("assets").AddComponent<ResourceAssets>().gameSettings = new GameSettings { CapOfLife = 5, TotalTimeForRestLifeMin = 10 };
        Preferences.SetInt(SessionCounter.Key, 5);
        var game = new GameObject("game").AddComponent<GameManager>();
        game.lives = new GameObject("lives").AddComponent<LifeCounter>();
        game.lives.defaultField = "CapOfLife";
        game.lives.SetValue(3);
        // Written before the timer exists, so that the timer finds the past date from its start.
        GameManager.DateOfExit = ServerTime.now.AddMinutes(-minutesAway).Written();
        return new GameObject("timer").AddComponent<LifeTimer>();
    }
}
