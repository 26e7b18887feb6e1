/*
 * Runs a level's flow as tasks on one lasting object: cars and obstacles bounce in, touches open,
 * cars leave, and what remains bounces out. Init must come first, once GameController has picked
 * the surroundings. A level then begins with InitLevel or InitLevelWithLogo followed by
 * LoadObstaclesAndCars, or with NextLevelTransition alone. MovableLeaves settles the win when the
 * cars left are all on their way out, and MovableFinished closes the level when the last is gone.
 * Three flags tell callers where the flow stands; StopFlow ends the tasks and resets them before
 * another level begins.
 */
using System.Collections;
using vusk;

namespace PimzoParkInc;

/// <summary>Brings the level's things in and out. It lives outside the main template, so that nothing breaks off while that is hidden.</summary>
public class LevelController : Component
{
    /// <summary>
    /// One bounce takes ShortSeconds and LongSeconds, 0.5 together, and RestSeconds is as long, so
    /// that waiting it out lets the last thing finish.
    /// </summary>
    const float StartSeconds = 1, HalfScale = 0.5f, ShortSeconds = 0.15f, LongSeconds = 0.35f, RestSeconds = 0.5f;

    public static LevelController instance;
    public static EnvironmentController Environment { get; private set; }
    public static Level CurrentLevel { get; private set; }
    public static bool isReplaying { get; private set; }

    /// <summary>All is in place, and not all cars are gone.</summary>
    public static bool isPlaying { get; private set; }

    /// <summary>Won or skipped. It is won as soon as the last cars are on their way out.</summary>
    public static bool isFinished { get; private set; }

    static RunningTask replayCoroutine;

    public static void Init()
    {
        instance = new GameObject("[PooledObjects]").AddComponent<LevelController>();
        Persist(instance.gameObject);
        CreateEnvironment();
        LevelPoolHandler.CreateObstaclePools(instance.transform);
        LevelPoolHandler.CreateMovablePools(instance.transform);
    }

    static void CreateEnvironment()
    {
        Environment = Copy(GameController.environmentSkinProduct.environment).GetComponent<EnvironmentController>();
        Persist(Environment.gameObject);
    }

    /// <summary>An empty yard with the game's sign.</summary>
    public static void InitLevelWithLogo(Level level) => Begin(level, withLogo: true);

    public static void InitLevel(Level level)
    {
        Begin(level, withLogo: false);
        LevelObjectsSpawner.SpawnObstacles(scaled: true);
        LevelObjectsSpawner.SpawnCars(scaled: true);
        TutorialController.Begin();
    }

    static void Begin(Level level, bool withLogo)
    {
        StopFlow();
        CurrentLevel = level;
        Environment.Init(level, withLogo);
        Clear();
    }

    static void StopFlow()
    {
        instance.StopTasks();
        // A stopped Replay no longer reaches its own last lines, so isReplaying is reset here;
        // otherwise later replays would be refused.
        isReplaying = isPlaying = isFinished = false;
        replayCoroutine = null;
    }

    static void Clear()
    {
        foreach (MovableController car in LevelObjectsSpawner.movables) car.Disable();
        foreach (ObstacleController obstacle in LevelObjectsSpawner.obstacles) obstacle.Disable();
        // A tween left over would go on scaling a thing after it went back to its pool. The lists
        // are emptied only afterwards, as these loops read them.
        foreach (Component thing in LevelObjectsSpawner.movables.Concat<Component>(LevelObjectsSpawner.obstacles)) Tweens.Stop(thing.transform);
        LevelObjectsSpawner.movables.Clear();
        LevelObjectsSpawner.obstacles.Clear();
        LevelPoolHandler.ReturnEverything();
    }

    public static void LoadObstaclesAndCars()
    {
        UITouchHandler.Enabled = false;
        Environment.FirstTap();
        Appear();
    }

    static void Appear()
    {
        // InitLevel may have spawned the things at full size already; they go back to the pools
        // before they are spawned anew to bounce in.
        Clear();
        instance.StartTask(SpawnBounceObstacles());
        instance.StartTask(SpawnBounceCars());
        instance.StartTask(TakeTouches());
    }

    static IEnumerator TakeTouches()
    {
        yield return Wait.Seconds(StartSeconds);
        isPlaying = UITouchHandler.Enabled = true;
        TutorialController.Begin();
    }

    public static void NextLevelTransition(Level level)
    {
        StopFlow();
        CurrentLevel = level;
        UITouchHandler.Enabled = false;
        Environment.NewLevelTransition(level);
        Appear();
    }

    /// <summary>
    /// Larger groups follow each other faster, so the whole row stays short: 4 things take 0.2
    /// seconds, 9 take 0.27 and 30 take 0.48.
    /// </summary>
    static float Pause(int count) => count < 5 ? 0.05f : count < 10 ? 0.03f : 0.016f;

    static IEnumerator SpawnBounceCars()
    {
        LevelObjectsSpawner.SpawnCars(scaled: false);
        int count = LevelObjectsSpawner.movables.Count;
        yield return BounceIn(LevelObjectsSpawner.movables.ToArray());
        // BounceIn has already waited once for each car, so 10 cars take 0.16 and then 0.66
        // seconds; Replay opens touches only after that.
        yield return Wait.Seconds(Pause(count) * count + RestSeconds);
    }

    /// <summary>
    /// Not an iterator itself: the obstacles spawn as soon as it is called, and the routine it
    /// returns only bounces them in.
    /// </summary>
    static IEnumerator SpawnBounceObstacles()
    {
        LevelObjectsSpawner.SpawnObstacles(scaled: false);
        return BounceIn(LevelObjectsSpawner.obstacles.ToArray());
    }

    static IEnumerator BounceIn(Component[] things)
    {
        foreach ((int i, Component thing) in things.Index())
        {
            Tweens.Sequence().Append(thing.transform.TweenScale(HalfScale, ShortSeconds)).Append(thing.transform.TweenScale(1, LongSeconds).Ease(Ease.BackOut)).TiedTo(thing.transform);
            GameAudioController.PlayBounceSpawn(Pitch(i, things.Length));
            yield return Wait.Seconds(Pause(things.Length));
        }
    }

    /// <summary>
    /// Rises from 0.75 and stays below 1.25: four things sound at 0.75, 0.875, 1.0 and 1.125.
    /// </summary>
    static float Pitch(int i, int count) => (float)i / count * 0.5f + 0.75f;

    static IEnumerator BounceOut(Component[] things, Action<Component> disable)
    {
        // Nobody leaves, or hits anything, on the way out.
        foreach (Component thing in things) disable(thing);
        foreach ((int i, Component thing) in things.Index())
        {
            Tweens.Stop(thing.transform);
            Tweens.Sequence().Append(thing.transform.TweenScale(HalfScale, LongSeconds).Ease(Ease.BackIn)).Append(thing.transform.TweenScale(0, ShortSeconds)).TiedTo(thing.transform).OnEnd(() =>
            {
                thing.gameObject.SetActive(false);
                // Now that it is hidden, the thing gets its full scale back for its next use.
                thing.transform.localScale = Vector3.one;
            });
            GameAudioController.PlayBounceHide(Pitch(i, things.Length));
            yield return Wait.Seconds(Pause(things.Length));
        }
        yield return Wait.Seconds(Pause(things.Length) * things.Length + RestSeconds);
    }

    static IEnumerator HideBounceCars()
    {
        yield return BounceOut(LevelObjectsSpawner.movables.ToArray(), car => ((MovableController)car).Disable());
        // Cars stay in the list until they are out, so that Clear still reaches them if this task
        // is stopped half way.
        LevelObjectsSpawner.movables.Clear();
    }

    static IEnumerator HideBounceObstacles()
    {
        yield return BounceOut(LevelObjectsSpawner.obstacles.ToArray(), obstacle => ((ObstacleController)obstacle).Disable());
        LevelObjectsSpawner.obstacles.Clear();
    }

    /// <summary>Whatever was coming in goes out again.</summary>
    public static void HideCars()
    {
        StopFlow();
        instance.StartTask(HideBounceCars());
    }

    public static void ReplayLevel()
    {
        instance.StopTask(replayCoroutine);
        replayCoroutine = instance.StartTask(Replay());
    }

    static IEnumerator Replay()
    {
        isReplaying = true;
        UITouchHandler.Enabled = false;
        GameUIController.ShowReplay(false);
        // The old cars must be out before new ones spawn, as HideBounceCars empties the list at
        // its end and would drop the new ones too.
        yield return HideBounceCars();
        yield return SpawnBounceCars();
        UITouchHandler.Enabled = true;
        isReplaying = false;
        TutorialController.Begin();
    }

    /// <summary>Nothing stops a car that has reached a road.</summary>
    public static void MovableLeaves()
    {
        // Cars already gone are off the list, so only the rest are asked. isFinished lets the
        // celebration happen once: with two cars left, the first to reach a road changes nothing,
        // the second wins.
        if (isFinished || !LevelObjectsSpawner.movables.TrueForAll(car => car.IsFinishing)) return;
        isFinished = true;
        PimzoParkIncEnter.Instance.Celebrate();
        HideButtons();
    }

    static void HideButtons()
    {
        GameUIController.ShowReplay(false);
        GameUIController.ShowSkip(false);
    }

    public static void MovableFinished(MovableController car)
    {
        LevelObjectsSpawner.movables.Remove(car);
        car.gameObject.SetActive(false);
        car.Disable();
        // The client may have given the level up meanwhile.
        if (LevelObjectsSpawner.movables.Count > 0 || PimzoParkIncEnter.Instance.State() == GAME_STATE.FINISH) return;
        FinishLevel();
        GameController.FinishLevel(skip: false);
    }

    public static void FinishLevel()
    {
        isPlaying = UITouchHandler.Enabled = false;
        isFinished = true;
        instance.StartTask(HideBounceObstacles());
        Environment.BlendToClear();
        // MovableLeaves has done this already after a win, but not after a skip.
        HideButtons();
        CameraController.ChangeAngleToMenuPosition(CurrentLevel);
    }

    public static void DestroyLevel()
    {
        StopFlow();
        Clear();
    }

    /// <summary>After another skin was chosen.</summary>
    public static void RenewCars()
    {
        bool wereShown = isPlaying && LevelObjectsSpawner.movables.Count > 0;
        LevelPoolHandler.CreateMovablePools(instance.transform);
        if (wereShown) LevelObjectsSpawner.SpawnCars(scaled: true);
    }

    public static void RenewEnvironment()
    {
        // CreateEnvironment overwrites Environment, so the old object is held here until it can be
        // destroyed.
        GameObject old = Environment.gameObject;
        CreateEnvironment();
        Environment.Init(CurrentLevel, withLogo: false);
        Destroy(old);
        LevelPoolHandler.CreateObstaclePools(instance.transform);
        // Obstacles come back at once only into a running level that still has cars; otherwise the
        // next start spawns them.
        if (isPlaying && LevelObjectsSpawner.movables.Count > 0) LevelObjectsSpawner.SpawnObstacles(scaled: true);
    }
}
