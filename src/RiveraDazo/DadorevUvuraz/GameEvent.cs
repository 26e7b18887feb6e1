/*
 * Holds the status of the level; a write to GameStatus that changes it starts what belongs to the
 * new status and then tells the listeners of OnStatus. A loss and a win run as tasks, LoseProcess
 * and WinProcess, which show a menu, wait, sit out a pause and hand the result to entry.Finish.
 * Reset stops such tasks and clears the state for another run.
 */
using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>The status of the level, and what follows from a change of it.</summary>
public class GameEvent : Component
{
    public static GameEvent Instance;

    /// <summary>Takes the new status.</summary>
    public static Action<GameState> OnStatus;
    public static Action OnMapState, OnEnterGame;

    /// <summary>The menus.</summary>
    public static GameObject canvasRoot;

    public GameState gameStatus;
    public bool winStarted, boolIsShow;

    /// <summary>
    /// The lists are static and outlive the component, so listeners of an earlier run would
    /// otherwise still be called.
    /// </summary>
    internal static void ForgetListeners() => (OnStatus, OnMapState, OnEnterGame) = (null, null, null);

    static mainscript main => mainscript.Instance;
    static DadorevUvurazEnter entry => DadorevUvurazEnter.Instance;

    public override void Awake()
    {
        Instance = this;
        BoostVariables.Instance.ResetBoosts();
    }

    public override void OnEnable() => boolIsShow = true;
    public override void OnDisable() => boolIsShow = false;

    public GameState GameStatus
    {
        get => gameStatus;
        set
        {
            if (value != gameStatus)
            {
                switch (value)
                {
                    case GameState.Map:
                        if (Preferences.GetInt("Won") == 1) Preferences.SetInt("Won", 0);
                        OnMapState?.Invoke();
                        break;
                    case GameState.OutOfMoves: StartTask(LoseProcess()); break;
                    case GameState.GameOver: BoostVariables.Instance.ResetBoosts(); break;
                    case GameState.WinProccess:
                        BoostVariables.Instance.ResetBoosts();
                        // The status can become WinProccess again after a pause; winStarted keeps
                        // the life and the leftover moves from being paid out twice.
                        if (!winStarted) StartTask(WinProcess());
                        break;
                    case GameState.Tutorial:
                        if (main.currentLevel == 1) MenuManager.Instance.ShowTutorial();
                        // Listeners and the field both get Playing, so Tutorial itself is not
                        // stored.
                        value = GameState.Playing;
                        break;
                }
                Log.Info(value);
                // Called before the field is set: a listener that reads GameStatus here still sees
                // the old status and has to go by its argument.
                OnStatus?.Invoke(value);
            }
            // Stands outside the check for a change, so setting this status again starts another
            // wait.
            if (value == GameState.WaitAfterClose) StartTask(ResumeLater());
            gameStatus = value;
        }
    }

    /// <summary>
    /// Writes the fields directly, so no listener hears of Loading. Clearing winStarted lets the
    /// next win run its course.
    /// </summary>
    public void Reset()
    {
        // What the run before still had to tell and to show.
        StopTasks();
        foreach (string menu in new[] { "LevelCleared", "OutOfMoves", "PreTutorial" }) Menu(menu).SetActive(false);
        (gameStatus, winStarted) = (GameState.Loading, false);
        BoostVariables.Instance.ResetBoosts();
    }

    public void OnLevelWasLoaded()
    {
        if (boolIsShow) OnEnterGame?.Invoke();
    }

    IEnumerator ResumeLater()
    {
        yield return Wait.RealSeconds(1);
        // The status may have changed during that second; then there is nothing to resume.
        if (gameStatus == GameState.WaitAfterClose) entry.Resume();
    }

    static GameObject Menu(string name) => canvasRoot.transform.Find(name).gameObject;

    /// <summary>
    /// Looks the status up at each call, so a wait ends once the pause does.
    /// </summary>
    static readonly Func<bool> isPaused = () => Instance.gameStatus is GameState.Pause or GameState.WaitAfterClose;

    IEnumerator LoseProcess()
    {
        SoundBase.Instance.PlaySound(SoundBase.Instance.OutOfMoves);
        Menu("OutOfMoves").SetActive(true);
        // Stars for the score would shine above a loss.
        ProgressBarScript.Instance.gameObject.SetActive(false);
        yield return Wait.Seconds(1.5f);
        // A pause that began while the menu was up holds the result back.
        yield return Wait.While(isPaused);
        Menu("OutOfMoves").SetActive(false);
        entry.Finish(0, false);
    }

    IEnumerator WinProcess()
    {
        winStarted = true;
        InitScript.Instance.AddLife(1);
        Menu("LevelCleared").SetActive(true);
        if (GameObject.Find("Music").Exists(out GameObject music)) music.SetActive(false);
        SoundBase.Instance.PlaySound(SoundBase.Instance.winSound);
        yield return Wait.Seconds(0.5f);
        // Only bubbles whose Ball is switched off fall here; those of the field follow half a
        // second later.
        foreach (GameObject ball in GameObject.FindAllWithTag("Ball"))
            if (!ball.GetComponent<Ball>().enabled) ball.GetComponent<Ball>().StartFall();
        yield return Wait.Seconds(0.5f);
        foreach (Ball ball in main.creatorBall.Meshes.GetComponentsInChildren<Ball>()) ball.StartFall();

        Square second = main.boxSecond;
        // Pays out each move that is left as a bubble from the second box. An empty box costs no
        // move: the loop looks again in the next frame.
        while (LevelData.LimitAmount > 0)
        {
            if (second.Busy == null)
            {
                yield return null;
                continue;
            }
            yield return Wait.Seconds(0.1f);
            LevelData.LimitAmount--;
            Ball saved = second.Busy;
            second.Busy = null;
            // The bubble may be gone after the wait. Its move is already taken off, so the loop
            // still comes to its end.
            if (saved == null) continue;
            saved.transform.SetParent(main.Balls);
            saved.tag = "Ball";
            saved.PushBallAFterWin();
        }
        // What waits in the catapult, and whatever else is left.
        foreach (GameObject left in GameObject.FindAllWithTag("Ball"))
        {
            // The list was made before the waits, so a bubble in it may be destroyed or falling
            // when its turn comes.
            if (left == null || left.GetComponent<Ball>().falling) continue;
            left.GetComponent<Ball>().PushBallAFterWin();
            yield return Wait.Seconds(0.1f);
        }
        yield return Wait.Seconds(0.5f);
        yield return Wait.While(isPaused);

        GameStatus = GameState.WinBanner;
        SoundBase.Instance.PlaySound(SoundBase.Instance.aplauds);
        Preferences.SetInt("Won", 1);
        // Stars and score are read only now, after the leftover bubbles were pushed. Level 7 uses
        // the keys "Level.007.StarsCount" and "Score7".
        Raise(string.Format("Level.{0:000}.StarsCount", main.currentLevel), main.stars);
        Raise("Score" + main.currentLevel, mainscript.score);
        Menu("LevelCleared").SetActive(false);
        GameStatus = GameState.WinMenu;
        entry.Finish(80, true);
    }

    static void Raise(string key, int value)
    {
        // An equal or lower result leaves the stored best as it is.
        if (value > Preferences.GetInt(key)) Preferences.SetInt(key, value);
    }
}
