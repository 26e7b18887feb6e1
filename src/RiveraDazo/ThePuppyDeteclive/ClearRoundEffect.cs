/*
 * Runs the settlement as one task: it sends the warning event, waits, shows the wanted dog at the
 * compare point, then sends rows through the inherited SendRows without end. Winning or failing
 * stops the task, which is the loop's only way out. The required count and the hearts are merely
 * passed on in the event.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>The settlement round: a warning, then dogs run by until the game is decided.</summary>
public class ClearRoundEffect : Conveyor
{
    const float WarningSeconds = 4;

    // For templates; the parade has a pace and a direction of its own.
    public float RollingSpeed = 10;
    public RollingDirection RollingDirection;
    public int ClearRoundMaxHeart;
    public bool EnterClearRound;

    public override void Awake()
    {
        _comparePoint = transform.Find("ComparePoint");
        this.Listen<GameWinEvent>(OnGameFinishedEvent);
        this.Listen<GameFailEvent>(OnGameFinishedEvent);
    }

    void OnGameFinishedEvent(GameProcessEvent e) => StopTasks();

    public void StartEffectClearRound(int correctDogRequire, int heartNum, List<DogPrefab> availableDogPrefabs) => StartTask(Parade(correctDogRequire, heartNum, availableDogPrefabs));

    IEnumerator Parade(int correctDogRequire, int heartNum, List<DogPrefab> available)
    {
        events.Send(new GameClearRoundWarningEvent { HeartNum = heartNum, ClearRoundCorrectDogRequire = correctDogRequire, WaitTime = WarningSeconds });
        yield return Wait.Seconds(WarningSeconds);
        Log.Info("开始卷轴效果，打开UI");
        yield return null;
        Random random = Extension01.NewRandom();
        DogPrefab target = available[random.Next(available.Count)];
        target.InstantiateThisPrefab(_comparePoint).dog.transform.SetParent(transform);
        // Takes the wanted dog out of the caller's list, so that no filler can look like it. At
        // least one other dog must remain for SendRows to draw from.
        available.Remove(target);
        yield return Wait.Seconds(0.5f);
        // Counting from zero with six rows, the sixteenth dog is the fourth of the third batch.
        for (wrongDogCounter = 0; ;)
        {
            SendRows(target, available, random);
            yield return Wait.Seconds(Interval);
        }
    }
}
