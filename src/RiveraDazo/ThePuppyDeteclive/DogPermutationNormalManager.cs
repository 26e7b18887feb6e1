/*
 * Lays out each round of a normal level in two stages. The placing methods clear the last round
 * and show the target at once. PermutationEffect then runs as a task: it plays the foot animation,
 * puts the crowd on drawn cells and calls StartPlay, which begins either teaching or the counter.
 * _tempDogsPlaced carries the round's dogs from placing to erasing and clearing. Cells, offset and
 * the two transforms must be set before the first round, which DogPrefabManager does in its Awake.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Lays out the rounds of normal levels: the dog to find at the compare point, and a crowd with it on the field.</summary>
public class DogPermutationNormalManager : LevelSingle<DogPermutationNormalManager>, IUseEvents, DogPermutationNormalBase, ExtensionToolRandom
{
    /// <summary>Shown where the erase prop takes a dog away.</summary>
    public GameObject Eraser;

    Transform _dogFootsParent, _comparePoint;
    List<Vector3> _gridsPos;
    OffsetOnGrid _gridOffset;

    /// <summary>All dogs of the round, the one at the compare point first.</summary>
    readonly List<GameObject> _tempDogsPlaced = new();

    /// <summary>Rounds that began with teaching.</summary>
    int passTutorial;

    public Transform DogFootsParent { set => _dogFootsParent = value; }
    public Transform ComparePoint { get => _comparePoint; set => _comparePoint = value; }
    public List<Vector3> GridPos { get => _gridsPos; set => _gridsPos = value; }
    public OffsetOnGrid GridOffset { get => _gridOffset; set => _gridOffset = value; }

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake()
    {
        BecomeInstance();
        RegisterAllEvents();
    }

    public void RegisterAllEvents()
    {
        this.Listen<FuncEraseEvent>(EraseAWrongTarget);
        this.Listen<OnEnterScrollLevelEvent>(OnEnterScrollLevel);
        // A failure in the middle of PermutationEffect stops it there, so no further dogs or start
        // events follow.
        this.Listen<GameFailEvent>(_ => StopTasks());
    }

    public void UnRegisterAllEvents() { }

    public void OnEnterScrollLevel(OnEnterScrollLevelEvent e)
    {
        // The wide field answers the erase event from here on, and this component is not needed on
        // such a level.
        events.UnRegister<FuncEraseEvent>(EraseAWrongTarget);
        Destroy(this);
    }

    public void ClearLastRound()
    {
        // Destroy takes effect at the end of the frame, so the list is emptied by hand and can
        // take the new round's dogs right away.
        foreach (GameObject dog in _tempDogsPlaced) Destroy(dog);
        _tempDogsPlaced.Clear();
        _dogFootsParent.GetComponent<Animator>().Play("FootClear");
        // The props stay locked until StartPlay begins a round with the counter.
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = false });
    }

    public void PlaceDogsAtFirstFiveLevels(List<DogPrefab> available, DogPrefab target, int num, int targetNum)
    {
        ClearLastRound();
        // DogPrefabManager.ShowNewDog stores this speed, so the dog at the compare point moves
        // like the one that was presented.
        ShowTarget(target).SetAnimeSpeed(GamePlayParams.NewDogAnimeSpeed);
        int index = available.FindIndex(one => one.DogInfo.IsLike(target.DogInfo));
        Log.Warning("NormalManager Remove Index: " + index);
        if (index >= 0) available.RemoveAt(index);
        StartTask(PermutationEffect(available, target, num, targetNum));
    }

    public void PlaceDogsRandomly(List<DogPrefab> available, int num, int targetNum)
    {
        ClearLastRound();
        DogPrefab target = available[this.RandomNumber(0, available.Count)];
        ShowTarget(target);
        // Keeps the target out of its own crowd. The list belongs to the caller, so a later round
        // with the same list cannot draw this target again.
        available.Remove(target);
        StartTask(PermutationEffect(available, target, num, targetNum));
    }

    DogInfoEffectManager ShowTarget(DogPrefab target)
    {
        (GameObject dog, DogInfoEffectManager effects) = target.InstantiateThisPrefab(_comparePoint);
        Keep(dog);
        return effects;
    }

    /// <summary>
    /// The order of calls is kept in the list: the compared dog, then the target and its
    /// look-alikes, then the other breeds. EraseAWrongTarget relies on it.
    /// </summary>
    void Keep(GameObject dog)
    {
        dog.transform.SetParent(transform);
        _tempDogsPlaced.Add(dog);
    }

    public IEnumerator PermutationEffect(List<DogPrefab> available, DogPrefab target, int num, int targetNum)
    {
        yield return Wait.Seconds(0.5f);
        _dogFootsParent.GetComponent<Animator>().Play("FootAppear");
        yield return Wait.Seconds(0.7f);
        // Each dog needs a cell of its own, so the crowd cannot be larger than the grid.
        Place(available, target, Math.Min(num, _gridsPos.Count), targetNum);
        yield return Wait.Seconds(0.5f);
        StartPlay();
    }

    /// <summary>
    /// Draws num different cells and splits them: the first alike cells get the target's breed, the
    /// rest other breeds. With num 10 and targetNum 4 there are one target and three look-alikes on
    /// cells[0] to cells[3], and six others on cells[4] to cells[9]. So targetNum counts the target
    /// too.
    /// </summary>
    void Place(List<DogPrefab> available, DogPrefab target, int num, int targetNum)
    {
        List<int> cells = this.RandomUnrepeatNumbers(0, _gridsPos.Count, num);
        DogPrefab[] same = available.Where(one => one.DogInfo.DogType == target.DogInfo.DogType).ToArray();
        DogPrefab[] others = available.Except(same).ToArray();
        // With one breed alone, all of them are look-alikes.
        int alike = others.Length == 0 ? num : Math.Min(targetNum, num);
        int[] looks = same.Length == 0 ? new int[alike] : this.GetRandomNumbersWithNoRepeat(alike, 0, same.Length);
        int correct = this.RandomNumber(0, alike);
        // The target takes one slot of the group; the look drawn for that slot goes unused.
        for (int i = 0; i < alike; i++) Put(i == correct ? target : same[looks[i]], cells[i], i == correct);
        int[] picks = this.GetRandomNumbersWithNoRepeat(num - alike, 0, others.Length);
        for (int i = 0; i < num - alike; i++) Put(others[picks[i]], cells[alike + i], false);
    }

    void Put(DogPrefab one, int cell, bool isCorrect) => Keep(one.InstantiateThisPrefab(_gridsPos[cell] + _gridOffset.GetRandomOffset(), isCorrect).dog);

    /// <summary>
    /// On a taught level the first round sends the start of the tutorial, the second its round 2,
    /// and from the third on the counter runs and the props open. Levels above PropTotal go
    /// straight to the counter.
    /// </summary>
    void StartPlay()
    {
        int level = GamePlayParams.LevelIndex;
        bool isTaught = level <= GamePlayParams.PropTotal;
        if (isTaught && passTutorial == 0)
        {
            if (level == 1) events.Send<GameTutorialFirstLevelStartEvent>();
            else events.Send<GameTutorialRestLevelStartEvent>();
            passTutorial++;
            // Leaves IsFirstRound untouched, so the first taught round does not end the first
            // round.
            return;
        }
        if (isTaught && passTutorial == 1)
        {
            if (level == 1)
            {
                Log.Info("开始第一关的第二轮教程");
                events.Send<GameTutorialFirstLevelRound2StartEvent>();
            }
            else events.Send<GameTutorialRestLevelRound2StartEvent>();
            passTutorial++;
        }
        else
        {
            events.Send<StartCounterEvent>();
            events.Send<ReAddDogClickFuncEvent>();
            events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = true });
        }
        GamePlayParams.IsFirstRound = false;
    }

    /// <summary>Once a level.</summary>
    public void EraseAWrongTarget(FuncEraseEvent e)
    {
        // Searches from the end, where the other breeds are, so look-alikes are taken only when no
        // other wrong dog is left. The compared dog has no DogWrong and the target has DogCorrect,
        // so neither is found.
        GameObject dog = _tempDogsPlaced.FindLast(one => one != null && one.GetComponent<DogWrong>() != null);
        // Nothing was erased, so the event stays registered.
        if (dog == null) return;
        Copy(Eraser, dog.transform.position, Rotation.identity, transform);
        dog.GetComponent<DogWrong>().EraseSelf();
        StartTask(Erase(dog));
        events.UnRegister<FuncEraseEvent>(EraseAWrongTarget);
    }

    /// <summary>Time stands meanwhile.</summary>
    internal static IEnumerator Erase(GameObject dog)
    {
        // Stop and continue belong together: if the task were stopped between them,
        // ContinueTimerEvent would not be sent. The dog disappears halfway through the two
        // seconds. The wide field runs this same task.
        events.Send<StopTimerEvent>();
        yield return Wait.Seconds(1);
        Destroy(dog);
        yield return Wait.Seconds(1);
        events.Send<ContinueTimerEvent>();
    }
}
