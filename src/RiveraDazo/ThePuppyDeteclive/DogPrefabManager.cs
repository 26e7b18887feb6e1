/*
 * Prepares the field and passes each round to the manager for its kind of level. Awake sorts the
 * dogs, works out the cells and hands cells and transforms on before it listens for events.
 * PlaceDogsEvent goes to normal or wide, as GamePlayParams.IsScroll says. Early levels get the
 * breeds known so far with the newest dog as target, later ones draw from DogPrefabs.
 * GameNewDogEvent presents the newest dog and stores its animation speed for the round that
 * follows.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>The field: knows all dogs and the places for them, shows the level's new one, and has each round laid out.</summary>
public class DogPrefabManager : LevelSingle<DogPrefabManager>, IUseEvents, ExtensionToolRandom
{
    /// <summary>Of the field, so much is used.</summary>
    internal const float Used = 0.9f;
    const int Looks = 7, Breeds = 5;

    public List<DogPrefab> DogPrefabs = new();

    /// <summary>By breed, then by look.</summary>
    public List<DogPrefab> DogPrefabsSort = new();

    // For tests by hand.
    public bool StartTest;
    public int TestLevelIndex = 1, TestLevelDogNum = 1;

    public float GridBackWidth, GridBackHeight;
    public GridSegmentationRule GridRule = new();
    public OffsetOnGrid GridOffset = new();
    public GameObject BackGround, BackGroundClearRound;

    /// <summary>Where a new dog is shown, and how large.</summary>
    public Transform DisplayPoint;
    public Vector3 DisplayScale = Vector3.one;

    List<Vector3> _gridsPos;

    /// <summary>Where the dog to look for stands.</summary>
    Transform _comparePoint;
    Transform _dogFootsParent;

    DogPermutationNormalManager normal;
    DogPermutationNewScrollManager wide;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake()
    {
        BecomeInstance();
        InitPrefabList();
        // Both managers must be found before the next two calls, which write cells and transforms
        // into them.
        normal = GetComponent<DogPermutationNormalManager>();
        wide = GetComponentInChildren<DogPermutationNewScrollManager>();
        InitGridsInfo();
        InitPermutationManager();
        RegisterAllEvents();
        // Hides whatever hangs on the display point until Display lets it grow.
        DisplayPoint.localScale = Vector3.zero;
    }

    public void RegisterAllEvents()
    {
        this.Listen<GameNewDogEvent>(ShowNewDog);
        this.Listen<PlaceDogsEvent>(PlaceDogs);
    }

    public void InitPrefabList()
    {
        // All 5 * 7 = 35 entries are needed. With 33 the log reports 2 missing and DogPrefabsSort
        // keeps what it held.
        if (DogPrefabs.Count != Breeds * Looks)
        {
            Log.Error($"预制体列表缺失：{Breeds * Looks - DogPrefabs.Count}个");
            return;
        }
        foreach (DogPrefab one in DogPrefabs)
        {
            DogInfo info = one.Prefab.GetComponent<DogInfoEffectManager>().DogInfo;
            (one.DogInfo.DogType, one.DogInfo.DogDeformation) = (info.DogType, info.DogDeformation);
        }
        // Makes blocks of seven, one per breed. GetAvailablePerfabs counts on this: at level 2 it
        // takes the first 14, which are two whole breeds.
        DogPrefabsSort = DogPrefabs.OrderBy(one => one.DogInfo.DogType).ThenBy(one => one.DogInfo.DogDeformation).ToList();
    }

    public void InitGridsInfo()
    {
        _gridsPos = InitGridInfoByBoxColliderSize(GetComponent<BoxCollider>(), GridRule.ColumnNum, GridRule.RowNum);
        (normal.GridPos, normal.GridOffset) = (_gridsPos, GridOffset);
    }

    public void InitPermutationManager()
    {
        _comparePoint = transform.Find("ComparePoint");
        _dogFootsParent = transform.Find("FootAnime");
        (normal.ComparePoint, normal.DogFootsParent) = (_comparePoint, _dogFootsParent);
        // A level without a wide field has no such child.
        if (wide != null) wide.ComparePoint = _comparePoint;
    }

    /// <returns>The middles of all cells in the world, column by column from the left, each from the top.</returns>
    public List<Vector3> InitGridInfoByBoxColliderSize(BoxCollider collider, int columns, int rows)
    {
        // The collider's size is unscaled, so this object's own scale is applied, also when the
        // wide field passes its collider. The two fields keep the values of the latest call.
        GridBackWidth = collider.size.x * transform.localScale.x * Used;
        GridBackHeight = collider.size.y * transform.localScale.y * Used;
        return Cells(collider.center, GridBackWidth, GridBackHeight, columns, rows);
    }

    /// <summary>
    /// With middle 0, width 9 and 3 columns, x is -3, 0 and 3; with height 4 and 2 rows, y is 1 and
    /// -1. The half puts each point in the middle of its cell and keeps the division from being one
    /// of whole numbers. Going column by column matters: the wide field cuts the list into thirds
    /// and takes them as left, middle and right.
    /// </summary>
    public static List<Vector3> Cells(Vector3 middle, float width, float height, int columns, int rows)
    {
        var cells = new List<Vector3>(columns * rows);
        for (int column = 0; column < columns; column++)
            for (int row = 0; row < rows; row++)
                cells.Add(new Vector3(middle.x + width * ((column + 0.5f) / columns - 0.5f), middle.y - height * ((row + 0.5f) / rows - 0.5f), 0));
        return cells;
    }

    /// <summary>All looks of the breeds that are known up to this level.</summary>
    public List<DogPrefab> GetAvailablePerfabs() => DogPrefabsSort.Take(GamePlayParams.LevelIndex * Looks).ToList();

    /// <summary>
    /// Each early level brings one breed: level 3 asks for breed value 2, in the look
    /// deformation07. Anything but exactly one match is logged and gives null.
    /// </summary>
    public DogPrefab GetNewDog()
    {
        var newest = new DogInfo { DogType = Extension03.ParseTEnum<DogType>(GamePlayParams.LevelIndex - 1), DogDeformation = DogDeformation.deformation07 };
        DogPrefab[] found = DogPrefabs.Where(one => one.DogInfo.IsLike(newest)).ToArray();
        if (found.Length != 1)
        {
            Log.Error("NewDog获取出错！");
            return null;
        }
        Log.Info("获取到的新狗狗为：" + newest.DogType + ", 当前关卡为：" + GamePlayParams.LevelIndex + "关获取到的狗狗预制体：" + found[0].Prefab.name);
        return found[0];
    }

    public void ShowNewDog(GameNewDogEvent e)
    {
        if (GetNewDog() is not { } newest) return;
        // The dog hangs under DisplayPoint, so scaling the point in Display shows and hides it.
        GameObject dog = Copy(newest.Prefab, DisplayPoint);
        dog.transform.localPosition = Vector3.zero;
        dog.transform.localScale = DisplayScale;
        GamePlayParams.NewDogAnimeSpeed = dog.GetComponent<DogInfoEffectManager>().GetAnimeSpeed();
        StartTask(Display());
    }

    /// <summary>
    /// With 0.5 for growing and 1 for the middle, shrinking starts at 1.5 seconds and ends at 2.
    /// The dog remains under the point at scale zero.
    /// </summary>
    IEnumerator Display()
    {
        float grow = GamePlayParams.ShowNewDogWaitTimePre;
        DisplayPoint.TweenScale(1, grow);
        yield return Wait.Seconds(grow + GamePlayParams.ShowNewDogWaitTimeMid);
        DisplayPoint.TweenScale(0, grow);
    }

    public void PlaceDogs(PlaceDogsEvent e)
    {
        bool isEarly = GamePlayParams.LevelIndex <= GamePlayParams.DogTypeTotal;
        if (!GamePlayParams.IsScroll(GamePlayParams.LevelIndex))
        {
            // Early rounds get a fresh list each time, so removing the target from it leaves
            // DogPrefabs whole. Later rounds get DogPrefabs itself, which loses its target each
            // round.
            if (isEarly) normal.PlaceDogsAtFirstFiveLevels(GetAvailablePerfabs(), GetNewDog(), e.DogNum, e.TargetDogNumRequire);
            else normal.PlaceDogsRandomly(DogPrefabs, e.DogNum, e.TargetDogNumRequire);
            // Makes the wide field, if there is one, stop answering the erase prop.
            events.Send<OnEnterNormalLevelEvent>();
            return;
        }
        transform.Find("BackGround ClearRound").gameObject.SetActive(true);
        transform.Find("BackGround").gameObject.SetActive(false);
        if (isEarly)
        {
            wide.PlaceDogsAtFirstFiveLevels(GetAvailablePerfabs(), GetNewDog(), 2);
            events.Send<OnEnterScrollLevelEvent>();
        }
        else
        {
            // Makes the normal manager drop the erase event and destroy itself, leaving the level
            // to the wide field.
            events.Send<OnEnterScrollLevelEvent>();
            // Four, because the wide field draws one cell on each of its three pages and one more.
            wide.PlaceDogsRandomly(DogPrefabs, 4);
        }
    }
}
