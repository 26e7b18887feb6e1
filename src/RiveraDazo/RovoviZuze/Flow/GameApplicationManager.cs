/*
 * Switches the race on and off through GameIsRunning and passes the change on to areas and heroes.
 * GameOver comes from the finish with the winner's id, or from the water with -1. Areas check the
 * flag before each timed refill, and the water lets no player lose while it is false.
 */
using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Begins and ends the race for everybody on the course.</summary>
public class GameApplicationManager : Component
{
    public static GameApplicationManager Instance;

    /// <summary>Areas bring new bars only while the race runs.</summary>
    [NotStored] public bool GameIsRunning;

    public override void Awake()
    {
        Instance = this;
        LevelConfigManager.Init();
    }

    /// <summary>The template's start control calls it.</summary>
    public void GameStart()
    {
        Clock.timeScale = 1;
        GameIsRunning = true;
        // Floors, stairways and the lists of who is in which area are reset before the heroes
        // start.
        MapBarManger.Instance.Reset();
        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>()) hero.OnStart();
        foreach (PlayerAIComponent hero in FindObjects<PlayerAIComponent>()) hero.OnStart();
        CameraFollowPlayerComponent.Instance.Restart();
    }

    /// <param name="winId">The winner's <see cref="PlayerHeroComponent.PlayerId"/>; -1 when everybody has lost.</param>
    public void GameOver(int winId)
    {
        MapBarManger.Instance.Reset();
        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>())
        {
            // The winner is skipped because GameWinTag has already called GameWin on it.
            if (hero.PlayerId == winId) continue;
            hero.GameOver();
            if (hero is PlayerAIComponent rival) rival.OnStop();
        }
        GameIsRunning = false;
    }

    public void GameRestart()
    {
        MapBarManger.Instance.Reset();
        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>())
        {
            hero.GameReset();
            if (hero is PlayerAIComponent rival) rival.OnStop();
        }
        GameIsRunning = true;
    }

    /// <summary>
    /// Clock.timeScale is left alone, so the areas' refill timers run on but add no bars.
    /// </summary>
    public void GamePause() => GameIsRunning = false;

    public void GameStop()
    {
        GameExit();
        GameIsRunning = false;
    }

    public void GameExit() => RovoviZuzeGameEnter.Instance.Close();
}
