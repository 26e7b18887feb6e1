/*
 * Sends batches of dogs across the field at intervals and makes them tappable as they come. A
 * placing method shows the target, then Begin stores target and pool and sets onUpdate to Place,
 * which Update calls each frame. PermutationEffect sends batches as a task instead. Runs from
 * Place go to tweenList and those from the task to tweensToFreeze, so that a freeze can pause
 * both, and winning or failing ends the sending.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Another kind of wide level: dogs run by, and the freeze prop stops them. It also changes the background.</summary>
public class DogPermutationScrollManager : Conveyor, DogPermutationScrollBase, IUseGameProcessEvents
{
    /// <summary>
    /// Holds the dog at the compare point; the dogs that run are not entered here, so
    /// ClearLastRound leaves them alone.
    /// </summary>
    readonly List<GameObject> _tempDogsPlaced = new();
    List<DogPrefab> recordPrefabList;
    DogPrefab recordTargetPrefab;

    // Who runs now, in each of the two ways to send them.
    readonly List<Tween> tweenList = new(), tweensToFreeze = new();

    /// <summary>Seconds since the last batch.</summary>
    float timer;
    float interval = Interval;
    /// <summary>
    /// True until Begin and again during a freeze; Place then sends nothing.
    /// </summary>
    bool _pausePlace = true;
    readonly Random random = Extension01.NewRandom();
    /// <summary>
    /// Null before Begin and after End, which makes Update do nothing.
    /// </summary>
    Action onUpdate;

    /// <summary>The field's cells. The parade does without them.</summary>
    public List<Vector3> GridPos { get; set; }

    public override void Awake()
    {
        _comparePoint = transform.Find("ComparePoint");
        RegisterAllEvents();
    }

    public void RegisterAllEvents()
    {
        this.Listen<GameWinEvent>(OnGameWin);
        this.Listen<GameFailEvent>(OnGameFail);
        this.Listen<ChangeBackGroundEvent>(ChangeBackGround);
        this.Listen<FreezeDogWithEffectEvent>(FreezeEffect);
    }

    public override void Update() => onUpdate?.Invoke();

    public void OnGameWin(GameWinEvent e) => End();
    public void OnGameFail(GameFailEvent e) => End();

    void End()
    {
        // This also stops a waiting freeze, which would have resumed the paused runs; that is why
        // they are resumed below. _pausePlace may stay true, but Place is no longer called and
        // Begin sets it back.
        StopTasks();
        onUpdate = null;
        // The end of a freeze no longer comes.
        foreach (Tween run in tweenList.Concat(tweensToFreeze)) if (!run.isEnded) run.Resume();
    }

    public void ChangeBackGround(ChangeBackGroundEvent e)
    {
        transform.Find("BackGround ClearRound").gameObject.SetActive(true);
        transform.Find("BackGround").gameObject.SetActive(false);
    }

    public void PlaceDogsAtFirstFiveLevels(List<DogPrefab> available, DogPrefab target)
    {
        ClearLastRound();
        ShowTarget(target).SetAnimeSpeed(DogInfoEffectManager.ANIMESPEED_NORMAL);
        int index = available.FindIndex(one => one.DogInfo.IsLike(target.DogInfo));
        Log.Warning("ScrollManager Remove Index: " + index);
        // The target is handed to SendRows on its own, so its look must not be among the others as
        // well.
        if (index >= 0) available.RemoveAt(index);
        Begin(available, target);
    }

    public void PlaceDogsRandomly(List<DogPrefab> available)
    {
        ClearLastRound();
        DogPrefab target = available[Extension01.NewRandom().Next(available.Count)];
        ShowTarget(target);
        available.Remove(target);
        Begin(available, target);
    }

    DogInfoEffectManager ShowTarget(DogPrefab target)
    {
        (GameObject dog, DogInfoEffectManager effects) = target.InstantiateThisPrefab(_comparePoint);
        dog.transform.SetParent(transform);
        _tempDogsPlaced.Add(dog);
        return effects;
    }

    /// <summary>
    /// Place takes no arguments, so target and pool are stored before it becomes the update step.
    /// </summary>
    void Begin(List<DogPrefab> available, DogPrefab target)
    {
        (recordPrefabList, recordTargetPrefab) = (available, target);
        _pausePlace = false;
        onUpdate = Place;
        events.Send<UIPropButtoScrollLevelSetEvent>();
    }

    void Place()
    {
        if (_pausePlace) return;
        // The timer starts at zero, so the first batch comes after a full interval. While there
        // are no rows the timer keeps rising, and a batch leaves as soon as there are some.
        if (timer > interval && _posYList.Count > 0)
        {
            SendRows(recordTargetPrefab, recordPrefabList, random, (dog, run) =>
            {
                tweenList.Add(run);
                Arm(dog);
            });
            timer = 0;
            // Finished runs are dropped after each batch, or the list would grow for the whole
            // level.
            tweenList.RemoveAll(run => run.isEnded);
        }
        timer += Clock.deltaTime;
    }

    /// <summary>Dogs that run by can be tapped at once.</summary>
    static void Arm(GameObject dog)
    {
        // Once the level is won, dogs still arriving are left without a tap.
        if (GamePlayParams.GameCurrentState != GameCurrentState.HaveWon) dog.GetComponent<DogBase>().AddClickFuncDirect();
    }

    /// <summary>The same as a task, for whoever starts it.</summary>
    public IEnumerator PermutationEffect(List<DogPrefab> available, DogPrefab target)
    {
        yield return null;
        Random drawn = Extension01.NewRandom();
        events.Send<UIPropButtoScrollLevelSetEvent>();
        // Has no end of its own: it sends a batch, waits Interval and repeats until StopTasks in
        // End breaks it off.
        for (wrongDogCounter = 0; ;)
        {
            SendRows(target, available, drawn, (dog, run) =>
            {
                tweensToFreeze.Add(run);
                Arm(dog);
            });
            yield return Wait.Seconds(Interval);
        }
    }

    /// <remarks>Kept: both only wait.</remarks>
    public IEnumerator PermutationEffect(List<DogPrefab> available)
    {
        yield return null;
    }

    public IEnumerator Permutation(List<DogPrefab> available)
    {
        yield return Wait.Seconds(Interval);
    }

    public void ClearLastRound()
    {
        foreach (GameObject dog in _tempDogsPlaced) Destroy(dog);
        _tempDogsPlaced.Clear();
    }

    public void FreezeEffect(FreezeDogWithEffectEvent e) => StartTask(FreezeScrollForSeconds());

    IEnumerator FreezeScrollForSeconds()
    {
        // Place returns before it adds to the timer, so the wait for the next batch stands still
        // too: at 1.2 seconds before the freeze, it goes on from 1.2 after it.
        _pausePlace = true;
        // The array fixes which runs are paused, so exactly these are resumed later, even if the
        // lists change in between.
        Tween[] running = tweenList.Concat(tweensToFreeze).Where(run => !run.isEnded).ToArray();
        Array.ForEach(running, run => run.Pause());
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimePre + GamePlayParams.FreezeWaitTimeAf);
        Log.Info("Scroll Level: Freeze Finished");
        Array.ForEach(running, run => run.Resume());
        _pausePlace = false;
    }
}
