/*
 * Prepares the prefabs and grid cells, then lays out rounds on request. A normal round goes
 * through the PermutationEffect overloads to the Place task, which clears the old dogs, shows the
 * wanted one at the compare point and fills random cells. The settlement clears the field too, but
 * leaves the dogs to ClearRoundEffect, whose warning event switches the backgrounds here.
 * _tempDogs holds what the next clearing destroys. Start must have filled the cells before a round
 * is placed.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>
/// Lays out rounds from a list of allowed dogs, and hands the last one over to the parade of the settlement. A level that wants this
/// carries it beside the other managers, and counts rounds with <see cref="TempGameProcessManager.OnGoNextRound"/>.
/// </summary>
public class DogPermutationManager : LevelSingle<DogPermutationManager>, ExtensionToolRandom, ExtensionToolDelay
{
    const string Ruler = "--------------------------------";

    public List<DogPrefab> DogPrefabs = new();
    public Transform DogFootsParent;
    public float GridBackWidth, GridBackHeight;
    public GridSegmentationRule GridRule = new();
    public OffsetOnGrid GridOffset = new();
    public GameObject BackGround, BackGroundClearRound;
    public Transform DisplayPoint;
    public Vector3 DisplayScale = Vector3.one;

    /// <summary>
    /// Middle points of the grid cells, filled once in Start and indexed by cell number in Place.
    /// </summary>
    readonly List<Vector3> _gridsPos = new();

    /// <summary>Where dogs stood so far.</summary>
    readonly List<Grid> _gridsInfoList = new();
    /// <summary>
    /// Dogs of the current round, the one at the compare point included.
    /// </summary>
    readonly List<DogGO> _tempDogs = new();
    Transform _comparePoint;

    public int gridCount => _gridsInfoList.Count;

    public override void Awake()
    {
        BecomeInstance();
        _comparePoint = transform.Find("ComparePoint");
        // The identity comes from the prefab's own component and replaces what the entry held; the
        // sorting below and later searches depend on it.
        foreach (DogPrefab one in DogPrefabs) one.DogInfo = one.Prefab.GetComponent<DogInfoEffectManager>().DogInfo;
        DogPrefabs = DogPrefabs.OrderBy(one => one.DogInfo.DogType).ToList();
        this.Listen<GameClearRoundWarningEvent>(OnEnterClearRound);
        DisplayPoint.localScale = Vector3.zero;
    }

    public override void Start()
    {
        var field = GetComponent<BoxCollider>();
        GridBackWidth = field.size.x * transform.localScale.x * DogPrefabManager.Used;
        GridBackHeight = field.size.y * transform.localScale.y * DogPrefabManager.Used;
        _gridsPos.AddRange(DogPrefabManager.Cells(field.center, GridBackWidth, GridBackHeight, GridRule.ColumnNum, GridRule.RowNum));
        // The managers for other layouts are optional neighbours on the same object, and get the
        // cells only after these are worked out.
        if (GetComponent<DogPermutationNormalManager>().Exists(out DogPermutationNormalManager normal)) (normal.GridPos, normal.GridOffset) = (_gridsPos, GridOffset);
        if (GetComponent<DogPermutationScrollManager>().Exists(out DogPermutationScrollManager conveyor)) conveyor.GridPos = _gridsPos;
        ShowSettlement(false);
    }

    public void OnEnterClearRound(GameClearRoundWarningEvent e) => ShowSettlement(true);

    void ShowSettlement(bool on)
    {
        // Either background may be left unset.
        if (BackGround != null) BackGround.SetActive(!on);
        if (BackGroundClearRound != null) BackGroundClearRound.SetActive(on);
    }

    public GameObject GetNewDogGo(DogInfo newDog)
    {
        DogPrefab[] found = DogPrefabs.Where(one => one.DogInfo.IsLike(newDog)).ToArray();
        // Exactly one match counts: a missing dog and a doubled one both end in the error and
        // null.
        if (found.Length == 1) return found[0].Prefab;
        Log.Error("未找到新狗狗的动画RunTimeController！新的狗狗种类变形是：" + newDog.DogType + newDog.DogDeformation);
        return null;
    }

    public void ClearLastRound()
    {
        // Only the dogs go. _gridsInfoList is kept, so gridCount grows from round to round.
        foreach (DogGO dog in _tempDogs) Destroy(dog.GO);
        _tempDogs.Clear();
        DogFootsParent.GetComponent<Animator>().Play("FootClear");
    }

    public List<DogPrefab> GetAvailablePerfabs(List<DogInfo> availableDogs)
    {
        // Filters into a new list, in breed order, so callers can take the wanted dog out without
        // shortening DogPrefabs. A dog allowed twice still gives its prefab once.
        List<DogPrefab> tempPrefab = DogPrefabs.Where(one => availableDogs.Exists(one.DogInfo.IsLike)).ToList();
        Log.Info(Ruler);
        foreach (DogPrefab one in tempPrefab) Log.Info("tempPrefab：" + Text(one.DogInfo));
        Log.Info(Ruler);
        Log.Info("可用狗狗取得的数量：" + availableDogs.Count + "，实际可用的Prefab个数：" + tempPrefab.Count);
        return tempPrefab;
    }

    static string Text(DogInfo dog) => dog.DogType + "," + dog.DogDeformation;

    public List<DogPrefab> GetAvailablePerfabs(EachRoundData eachRoundData, List<DogInfo> availableDogs)
    {
        Log.Info("Dog放置系统获取到数据：狗狗数量--" + eachRoundData.DogNumber);
        foreach (DogInfo dog in availableDogs) Log.Info("全部的可用的种类和变形：" + Text(dog));
        return GetAvailablePerfabs(availableDogs);
    }

    public void PermutationEffect(EachRoundData eachRoundData, List<DogInfo> availableDogs)
    {
        Log.Info("普通轮次放置；开始放置Dogs");
        PermutationEffect(eachRoundData.DogNumber, GetAvailablePerfabs(eachRoundData, availableDogs));
    }

    /// <summary>
    /// The given list loses the wanted dog. It must not be empty, and needs a second entry as soon
    /// as more than one dog is placed.
    /// </summary>
    public void PermutationEffect(int num, List<DogPrefab> availablePrefabs)
    {
        Log.Info("开始生成狗狗，通过读取表格的数据约束生成");
        StartTask(Place(num, availablePrefabs));
    }

    IEnumerator Place(int num, List<DogPrefab> availablePrefabs)
    {
        ClearLastRound();
        Random random = Extension01.NewRandom();
        DogPrefab target = availablePrefabs[random.Next(availablePrefabs.Count)];
        // Without this a wrong dog could look just like the wanted one.
        availablePrefabs.Remove(target);
        Keep(target.InstantiateThisPrefab(_comparePoint).dog, DogState.CompareOne);
        // The wanted dog is seen alone first, then the feet appear, and the crowd follows after a
        // further 0.7 seconds.
        yield return Wait.Seconds(0.5f);
        DogFootsParent.GetComponent<Animator>().Play("FootAppear");
        yield return Wait.Seconds(0.7f);

        // No more cells are asked for than the grid has: 30 dogs on 24 cells become 24.
        List<int> cells = this.RandomUnrepeatNumbers(0, _gridsPos.Count, Math.Min(num, _gridsPos.Count));
        // A place in the drawn list, not a cell number: with cells 7, 2 and 9 and a draw of 1, the
        // wanted dog stands in cell 2.
        int correct = this.RandomNumber(0, cells.Count);
        for (int i = 0; i < cells.Count; i++)
        {
            Vector3 position = _gridsPos[cells[i]] + GridOffset.GetRandomOffset();
            DogPrefab one = i == correct ? target : availablePrefabs[random.Next(availablePrefabs.Count)];
            Keep(one.InstantiateThisPrefab(position, i == correct).dog, i == correct ? DogState.Correct : DogState.Wrong);
            // Notes the shifted position where the dog really stands, not the middle of its cell.
            _gridsInfoList.Add(new Grid { GridPos = position, GridOccupied = true });
        }
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>
    /// Each dog placed for a round must pass through here, or the next clearing would miss it.
    /// </summary>
    void Keep(GameObject dog, DogState state)
    {
        dog.transform.SetParent(transform);
        _tempDogs.Add(new DogGO { GO = dog, DogState = state });
    }

    public void PermutationEffectClearRound(ClearRoundInfo clearRoundInfo)
    {
        Log.Info("结算轮次放置；开始放置Dogs");
        ClearLastRound();
        // Needs a ClearRoundEffect on the same object. The filtered list is a fresh one, so the
        // parade may take its wanted dog out.
        GetComponent<ClearRoundEffect>().StartEffectClearRound(clearRoundInfo.CorrectDogNumRequire, clearRoundInfo.HeartNum, GetAvailablePerfabs(clearRoundInfo.DogInfo));
    }

    public void EraseAWrongTarget()
    {
        // Takes the wrong dog placed last; the wanted one and the one at the compare point are
        // never chosen. With no wrong dog left, nothing happens.
        int last = _tempDogs.FindLastIndex(dog => dog.DogState == DogState.Wrong);
        if (last < 0) return;
        Destroy(_tempDogs[last].GO);
        // Dropped from the list as well, so that the next call finds another dog.
        _tempDogs.RemoveAt(last);
    }
}
