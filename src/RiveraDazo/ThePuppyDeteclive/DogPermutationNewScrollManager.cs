/*
 * Fills a wide field with one dog per grid cell and runs the search on it. Awake gets the cell
 * middles from the DogPrefabManager above it, and ComparePoint has to be set before either placing
 * method runs. PlaceDogsAtFirstFiveLevels hides two copies of one target. PlaceDogsRandomly hides
 * different dogs, and Seek turns one after the other into the dog to find whenever
 * GameScrollLevelChangeTarget arrives. Placing, seeking and erasing share the lists of placed,
 * wrong and compared dogs.
 */
namespace ThePuppyDeteclive;

/// <summary>
/// A wide field, a dog in each cell. Early on two dogs of one look hide there; later four dogs are looked for, one after the other.
/// </summary>
public class DogPermutationNewScrollManager : Component, IUseGameProcessEvents, ExtensionToolRandom
{
    const int Pages = 3;

    /// <summary>Metres beside the compare point where its dogs come from and go to.</summary>
    const float Aside = 3;

    public GridSegmentationRule GridRule = new();

    /// <summary>Shown where the erase prop takes a dog away.</summary>
    public GameObject Eraser;

    /// <summary>Marks all cells, for tests by hand.</summary>
    public bool IsTesting;
    public GameObject TestGo;

    List<Vector3> _gridsPos;
    Transform _comparePoint;
    /// <summary>
    /// _tempDogsPlaced gets one dog per cell in cell order, so a dog's index is also its cell. An
    /// erased dog stays in it as a destroyed object, hence the null tests where it is read.
    /// </summary>
    readonly List<GameObject> _tempDogsPlaced = new(), _tempWrongDogPlaced = new();

    // The four dogs to find, in their order.
    readonly List<int> tempRandomIndex = new();
    /// <summary>
    /// Runs parallel to tempCorrectDog: tempCorrectDogIndex picks the sought dog in one and its
    /// shown copy in the other.
    /// </summary>
    readonly List<(GameObject dog, DogInfoEffectManager effects)> tempCompareDog = new();
    readonly List<DogPrefab> tempCorrectDog = new();
    int tempCorrectDogIndex;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public Transform ComparePoint { set => _comparePoint = value; }

    // Thirds of the field; the last cell of all never hides a dog to find.
    (int min, int max) _firstPageRange => (0, _gridsPos.Count / Pages);
    (int min, int max) _secondPageRange => (_gridsPos.Count / Pages, 2 * (_gridsPos.Count / Pages));
    (int min, int max) _thirdPageRange => (2 * (_gridsPos.Count / Pages), _gridsPos.Count - 1);

    public override void Awake()
    {
        RegisterAllEvents();
        _gridsPos = transform.parent.GetComponentInParent<DogPrefabManager>().InitGridInfoByBoxColliderSize(GetComponent<BoxCollider>(), GridRule.ColumnNum, GridRule.RowNum);
    }

    public override void Start()
    {
        if (!IsTesting) return;
        foreach (Vector3 cell in _gridsPos) Copy(TestGo, cell, Rotation.identity, transform);
    }

    public void RegisterAllEvents()
    {
        this.Listen<OnEnterNormalLevelEvent>(OnEnterNormalLevel);
        this.Listen<FuncEraseEvent>(EraseAWrongTarget);
    }

    /// <summary>
    /// A normal level is played by DogPermutationNormalManager, which answers the erase event
    /// itself. Were both listening, one use of the prop would reach two managers.
    /// </summary>
    public void OnEnterNormalLevel(OnEnterNormalLevelEvent e) => events.UnRegister<FuncEraseEvent>(EraseAWrongTarget);

    /// <summary>
    /// Hangs the dog under this transform so that it travels with the field, and lets isCorrect
    /// decide between DogCorrect and DogWrong.
    /// </summary>
    GameObject Put(DogPrefab one, int cell, bool isCorrect)
    {
        GameObject dog = one.InstantiateThisPrefab(_gridsPos[cell], isCorrect).dog;
        dog.transform.SetParent(transform);
        _tempDogsPlaced.Add(dog);
        return dog;
    }

    (GameObject dog, DogInfoEffectManager effects) ShowTarget(DogPrefab target)
    {
        (GameObject dog, DogInfoEffectManager effects) = target.InstantiateThisPrefab(_comparePoint);
        // It does not move with the field.
        dog.transform.SetParent(transform.parent);
        return (dog, effects);
    }

    static void StartPlay()
    {
        events.Send<UIPropButtoScrollLevelSetEvent>();
        events.Send<ReAddDogClickFuncEvent>();
        events.Send<GameScrollLevelControllerStartEvent>();
    }

    public void PlaceDogsAtFirstFiveLevels(List<DogPrefab> available, DogPrefab target, int count)
    {
        ShowTarget(target).effects.SetAnimeSpeed(GamePlayParams.NewDogAnimeSpeed);
        // The target's look leaves the pool before the crowd is drawn, or a filler could look like
        // the target and still count as wrong. If the pool lacks it, the index is -1 and nothing
        // is removed.
        int index = available.FindIndex(one => one.DogInfo.IsLike(target.DogInfo));
        Log.Warning("ScrollManager Remove Index: " + index);
        if (index >= 0) available.RemoveAt(index);
        PlaceDogAtFourthLevel(available, target);
        StartPlay();
        events.Send<GameTutorialFourthLevelStartEvent>();
        this.Listen<GameScrollLevelChangeTarget>(OnClickCorrectDogCloseFunc);
    }

    void PlaceDogAtFourthLevel(List<DogPrefab> available, DogPrefab target)
    {
        // One copy goes to the first third and one to the last, so the two cannot share a cell and
        // lie far apart.
        int first = Draw(_firstPageRange), second = Draw(_thirdPageRange);
        Random random = Extension01.NewRandom();
        for (int cell = 0; cell < _gridsPos.Count; cell++)
        {
            if (cell == first || cell == second) Put(target, cell, true);
            else _tempWrongDogPlaced.Add(Put(available[random.Next(available.Count)], cell, false));
        }
    }

    /// <summary>
    /// The upper end is left out, as in the other index draws. With 60 cells the pages are 0 to 19,
    /// 20 to 39 and 40 to 58, and cell 59 is never drawn.
    /// </summary>
    int Draw((int min, int max) range) => this.RandomNumber(range.min, range.max);

    /// <summary>A found dog does not count twice.</summary>
    public void OnClickCorrectDogCloseFunc(GameScrollLevelChangeTarget e) => e.GO.GetComponent<DogCorrect>().RemoveCorrectDogClickFunc(null);

    /// <summary>
    /// The chosen dogs are taken out of the caller's own list, not out of a copy. The same event
    /// that merely closes a found dog in early levels moves the search on here.
    /// </summary>
    public void PlaceDogsRandomly(List<DogPrefab> templates, int count)
    {
        PlaceDogsAtOtherLevel(templates, count);
        StartPlay();
        this.Listen<GameScrollLevelChangeTarget>(OnClickCorrectChangeTarget);
    }

    void PlaceDogsAtOtherLevel(List<DogPrefab> templates, int count)
    {
        // From the last one down, so that the other numbers stay right.
        foreach (int index in this.RandomUnrepeatNumbers(0, templates.Count, count).OrderDescending())
        {
            Log.Info("-------------------------------------------------------------");
            Log.Info("Index:" + index + ", Total:" + templates.Count);
            // The targets thus stand in falling order of their template index, and this is the
            // order in which they are sought.
            tempCorrectDog.Add(templates[index]);
            templates.RemoveAt(index);
        }
        DrawTargetCells();

        Random random = Extension01.NewRandom();
        int next = 0;
        for (int cell = 0; cell < _gridsPos.Count; cell++)
        {
            // Target cells are filled from the lowest up, so tempCorrectDog[0] stands in the
            // lowest of the four. Even targets start as wrong dogs, because Seek has to make them
            // the right one when their turn comes. The number of target cells must match the
            // number of targets, or next runs past the list.
            if (tempRandomIndex.Contains(cell)) Put(tempCorrectDog[next++], cell, false);
            else _tempWrongDogPlaced.Add(Put(templates[random.Next(templates.Count)], cell, false));
        }
        foreach (DogPrefab target in tempCorrectDog)
        {
            tempCompareDog.Add(ShowTarget(target));
            // The first target is visible at the compare point; the rest wait there inactive until
            // their turn.
            tempCompareDog[^1].dog.SetActive(tempCompareDog.Count == 1);
        }
        Seek(tempCorrectDog[0]);
    }

    /// <summary>One on each page, and one more.</summary>
    void DrawTargetCells()
    {
        (int min, int max)[] pages = [_firstPageRange, _secondPageRange, _thirdPageRange];
        // Gives 0, 1 or 2, the page that gets a second target. With 60 cells and extra 1, the
        // pages may give 5, 31 and 47, and the fourth cell then comes from 20 to 39 but is not 31.
        // Four different cells are needed, since placing takes one target per cell.
        int extra = this.RandomNumber(1, Pages + 1) - 1;
        foreach ((int min, int max) page in pages) tempRandomIndex.Add(Draw(page));
        tempRandomIndex.Add(this.RandomNumberNotEqual(pages[extra].min, pages[extra].max, tempRandomIndex[extra]));
        Log.Info(string.Join(" ,", tempRandomIndex) + " ,total:" + _gridsPos.Count);
    }

    /// <summary>From now on the dog of this look is the one to find.</summary>
    void Seek(DogPrefab target)
    {
        // The sought look was removed from the templates before the crowd was drawn, so the first
        // match is the target itself.
        GameObject dog = _tempDogsPlaced.Find(one => one != null && one.GetComponent<DogInfoEffectManager>().DogInfo.IsLike(target.DogInfo));
        // It was tapped too early.
        if (!dog.GetComponent<DogWrong>().Exists(out DogWrong wrong)) wrong = dog.AddComponent<DogWrong>();
        wrong.ReplaceFunc();
    }

    public void OnClickCorrectChangeTarget(GameScrollLevelChangeTarget e)
    {
        events.Send<RemoveCorrectDogClickFuncEvent>();
        // The index moves on first. After the first find it is 1, so entry 0 leaves and entry 1
        // comes; after the fourth it is 4 and the last dog stays where it is.
        if (++tempCorrectDogIndex >= tempCorrectDog.Count) return;

        Vector3 middle = _comparePoint.position;
        GameObject old = tempCompareDog[tempCorrectDogIndex - 1].dog;
        old.transform.TweenPosition(middle + Vector3.left * Aside, 1);
        // The old dog is switched off when the shrinking ends, as doing it at once would hide the
        // movement. The callback holds this very dog, whatever the index is by then.
        old.transform.TweenScale(0, 1).OnEnd(() => old.SetActive(false));

        (GameObject next, DogInfoEffectManager effects) = tempCompareDog[tempCorrectDogIndex];
        next.transform.position = middle + Vector3.right * Aside;
        next.transform.localScale = Vector3.zero;
        next.SetActive(true);
        next.transform.TweenPosition(middle, 1);
        next.transform.TweenScale(1, 1);
        effects.ResetAnimeSpeed();

        Seek(tempCorrectDog[tempCorrectDogIndex]);
        // Marks set during the last search go away, because a dog that was wrong then may be the
        // one sought now. Each dog needs a child named X.
        foreach (GameObject dog in _tempDogsPlaced)
            if (dog != null) dog.transform.Find("X").gameObject.SetActive(false);
    }

    /// <summary>Once a level, and only a dog in sight.</summary>
    public void EraseAWrongTarget(FuncEraseEvent e)
    {
        // Keeps the looks of all targets from being erased, also those whose turn is still to
        // come. In early levels tempCompareDog is empty and nothing is removed.
        _tempWrongDogPlaced.RemoveAll(dog => tempCompareDog.Exists(shown => shown.effects.DogInfo.IsLike(dog.GetComponent<DogInfoEffectManager>().DogInfo)));
        // Measured to both sides of x = 0. With a width of 9 the edge is 8, so a dog at -7.5 may
        // be taken and one at 8.5 may not.
        float edge = CamerasManager.Instance.GetWorldWidth() - 1;
        // One that is crossed out already would waste the prop.
        GameObject[] seen = _tempWrongDogPlaced.Where(dog => MathF.Abs(dog.transform.position.x) <= edge && dog.GetComponent<DogWrong>() != null).ToArray();
        // Leaves before the event is unregistered, so the prop can still work once a wrong dog is
        // in sight.
        if (seen.Length == 0) return;
        GameObject dog = seen[this.RandomNumber(0, seen.Length)];
        Copy(Eraser, dog.transform.position, Rotation.identity, transform);
        if (dog.GetComponent<DogWrong>().Exists(out DogWrong wrong)) wrong.EraseSelf();
        StartTask(DogPermutationNormalManager.Erase(dog));
        events.UnRegister<FuncEraseEvent>(EraseAWrongTarget);
    }
}
