/*
 * Sets up one level and opens it for play. Awake swaps the global sun, reflections and gravity for
 * the level's own, and OnDestroy gives them back. Init fits the camera to the screen and asks the
 * loader for the group of prototypes; the rest waits for that callback. InitLevel then makes the
 * cards, starts the coroutines that pour the heap and ends in ShowTargets, whose delayed call sets
 * gameFlag. These steps share levelParent, groupParent and showIndex, so their order matters.
 */
using System.Collections;
using System.Globalization;
using vusk.MiniGameBase;

namespace ZirovUdaravuriru;

/// <summary>A level from its first picture to its end. Seen from above: the heap lies in the box, the bar before it.</summary>
public partial class ZirovUdaravuriruLevelEnter : Component
{
    const int DesignWidth = 750, DesignHeight = 1334;

    /// <summary>So many things fill the box as they are; fewer are larger, up to this.</summary>
    const float Many = 130, Largest = 1.3f;

    static ZirovUdaravuriruLevelEnter _ins;

    public Label levelTitle, timeText;

    /// <summary>The box that holds the heap.</summary>
    public Transform levelParent, collectorParent;
    public Camera tempMainCamera;
    public Transform cardParent, animationCardParent;
    public List<GameObject> backgrounds = new();
    public Card cardPrefab;
    public Transform propParent, boxParent;
    public GameObject guideTrans, UIGuideTrans;
    public Light directionLight;

    /// <summary>
    /// Counts from 1, so the level lists are read at levelId - 1.
    /// </summary>
    [NotStored] public int levelId = 1;

    /// <summary>The player may play.</summary>
    [NotStored] public bool gameFlag;
    [NotStored] public float totalTime;
    Transform groupParent;
    [NotStored] public List<Card> cardList = new();
    /// <summary>
    /// showIndex starts at 1 because child 0 of animationCardParent is passed over; after n targets
    /// it stands at n + 1. collectCount stays -1 here except in level 1, where InitLevel sets it to
    /// 0.
    /// </summary>
    int showIndex = 1, collectCount = -1;
    public string abPathList = "riveradazo/zirovudaravuriru/art/prefabs/group_";
    Dictionary<string, Action> btnNames;
    Action<string, Action<EngineObject>> loader;
    /// <summary>
    /// The camera's size after FitScreen, not the one set in the scene.
    /// </summary>
    float _originOrthographic;

    /// <summary>
    /// Read in Awake before the new values go in; these settings outlive the level, so the gravity
    /// of -40 would stay without OnDestroy.
    /// </summary>
    Light sunBefore;
    float reflectionBefore;
    Vector3 gravityBefore;
    LayerMask layerMask;

    public static ZirovUdaravuriruLevelEnter Ins => _ins;

    public override void Awake()
    {
        Clock.timeScale = 1;
        if (_ins == null) _ins = this;
        (sunBefore, reflectionBefore, gravityBefore) = (Surroundings.sun, Surroundings.reflectionIntensity, Physics.gravity);
        (Surroundings.sun, Surroundings.reflectionIntensity, Physics.gravity) = (directionLight, 0.02f, new Vector3(0, -40, 0));
        // Bit 16 alone: a mask for layer 16, not the layer's number.
        layerMask = 1 << 16;
    }

    public override void OnDestroy()
    {
        Clock.timeScale = 1;
        CancelCalls();
        EventMgr.DelEventAll();
        (Surroundings.sun, Surroundings.reflectionIntensity, Physics.gravity) = (sunBefore, reflectionBefore, gravityBefore);
    }

    /// <summary>
    /// The callback action runs after the heap is begun, and not at all when the group fails to
    /// load. The Init event goes out either way, and with a loader that answers later it comes
    /// before InitLevel.
    /// </summary>
    public void Init(int levelId, Dictionary<string, Action> btnNames, Action<string, Action<EngineObject>> loader, GameObject levelObj, Action action)
    {
        (this.levelId, this.btnNames, this.loader) = (levelId, btnNames, loader);
        levelTitle.text = levelId.ToString(CultureInfo.InvariantCulture);
        if (levelObj != null)
        {
            GameObject heap = Copy(levelObj, levelParent);
            heap.transform.localPosition = Vector3.zero;
            // From here on the copy is the heap, so things are poured into it and counted there.
            levelParent = heap.transform;
        }
        FitScreen();
        Level level = GameData.levelList[levelId - 1];
        totalTime = level.totalTime;
        for (int i = 0; i < backgrounds.Count; i++) backgrounds[i].SetActive(i == level.floorIndex - 1);
        UpdateTime(totalTime);
        LoadAB(LevelSet.levelConfigList[levelId - 1].thingGroup.ToString(CultureInfo.InvariantCulture), group =>
        {
            if (group == null) return;
            groupParent = Copy((GameObject)group).transform;
            groupParent.gameObject.SetActive(false);
            // Beside the heap, not in it: the prototypes must not count among the children of
            // levelParent.
            groupParent.SetParent(levelParent.parent);
            InitLevel();
            PausePhysical();
            action?.Invoke();
        });
        EventMgr.ExecuteEvent(nameof(EventEnum.Init), null);
    }

    /// <summary>Longer screens show more, and the bar and the walls move apart.</summary>
    void FitScreen()
    {
        // The height in design units at a width of 750. A 1080 x 2400 screen gives about 1667 and
        // a factor of 1.25; a 1536 x 2048 one gives 1000, is raised to 1334 and keeps factor 1.
        float height = MathF.Max(DesignHeight, (float)Screen.height * DesignWidth / Screen.width), factor = height / DesignHeight;
        _originOrthographic = tempMainCamera.orthographicSize *= factor;
        if (factor == 1) return;
        Transform bar = collectorParent.parent;
        // With the bar at z = -4 and a factor of 1.25 it goes to -5, and each wall moves outwards
        // by the same 1.
        float before = bar.position.z, way = MathF.Abs(before - before * factor);
        bar.position = new Vector3(0, 0, before * factor);
        boxParent.Find("down").position -= new Vector3(0, 0, way);
        boxParent.Find("up").position += new Vector3(0, 0, way);
    }

    public void LoadAB(string type, Action<EngineObject> cb) => loader(abPathList + type + ".prefab", cb);

    public void UpdateTime(float seconds)
    {
        // The cast cuts off the fraction: 90.9 seconds show as 01:30.
        int whole = (int)seconds;
        timeText.text = string.Format(CultureInfo.InvariantCulture, "{0:00}:{1:00}", whole / 60, whole % 60);
    }

    /// <summary>
    /// Splits "12-6" into type 12 and count 6; an entry without a dash or with other text throws.
    /// </summary>
    static (int type, int count) Read(string entry)
    {
        string[] parts = entry.Split('-');
        return (int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }

    void InitLevel()
    {
        LevelConfigure level = LevelSet.levelConfigList[levelId - 1];
        // A copy, since ClickUseProp counts it down, while ExplainRefusals still needs the level's
        // own numbers to tell a used-up tool from one that was not given.
        propCountList = [.. level.propCountArray];
        // Needs propCountList filled. Passing true a second time would add the listeners again,
        // and one click would use a tool twice.
        SetProp(true);
        foreach (string entry in level.targetArray)
        {
            (int type, int count) = Read(entry);
            InitCard(groupParent.GetChild(type - 1).GetComponent<Thing>().cardSprite, count, type);
            // Level 1 pours no targets; they have to lie under levelParent already, as with a
            // levelObj.
            if (levelId != 1) StartTask(Pour(type, count));
        }
        foreach (string entry in level.otherArray)
        {
            (int type, int count) = Read(entry);
            // These get no card and add nothing to the goal.
            StartTask(Pour(type, count));
        }
        // A small heap of small things would lie in plain view. The first levels teach, and may.
        if (levelId > 4) levelParent.localScale = Vector3.one * Math.Clamp(MathF.Sqrt(Many / level.targetArray.Concat(level.otherArray).Sum(entry => Read(entry).count)), 1, Largest);
        if (levelId == 1)
        {
            for (int i = 0; i < levelParent.childCount; i++) levelParent.GetChild(i).GetComponent<Thing>().enabled = i == 0;
            collectCount = 0;
        }
        ShowTargets();
    }

    void InitCard(Sprite sprite, int count, int type)
    {
        Card card = Copy(cardPrefab, cardParent);
        card.transform.localScale = Vector3.one;
        card.transform.localPosition = Vector3.zero;
        card.gameObject.SetActive(true);
        card.Init(sprite, count, type);
        cardList.Add(card);
        ZirovUdaravuriruEnter.Instance.goal += count;
        Card shown = animationCardParent.GetChild(showIndex).GetComponent<Card>();
        shown.gameObject.SetActive(true);
        shown.InitShow(sprite, count, type);
        showIndex++;
    }

    /// <summary>One a frame.</summary>
    IEnumerator Pour(int type, int count)
    {
        // Each entry has its own coroutine, so five entries bring up to five things a frame.
        for (int i = 0; i < count; i++)
        {
            Transform thing = Copy(groupParent.GetChild(type - 1).gameObject, levelParent).transform;
            // The name carries the type: TypeOf parses it back, so it must stay a plain number.
            thing.name = type.ToString(CultureInfo.InvariantCulture);
            thing.localPosition = new Vector3(Chance.Range(-17, 17), Chance.Range(5, 17), Chance.Range(-17, 17)) * 0.1f;
            yield return null;
        }
    }

    static Vector2[] Places(int count) => count switch
    {
        2 => [new(-100, 0), new(100, 0)],
        3 => [new(-200, 0), new(0, 0), new(200, 0)],
        4 => [new(-180, 120), new(20, 120), new(-20, -120), new(180, -120)],
        5 => [new(-100, 120), new(100, 120), new(-200, -120), new(0, -120), new(200, -120)],
        6 => [new(-250, 120), new(-50, 120), new(150, 120), new(-150, -120), new(50, -120), new(250, -120)],
        _ => [new(0, 0)],
    };

    /// <summary>The cards come in large, stay a second and go; then the game begins.</summary>
    void ShowTargets()
    {
        const float Aside = 1000;
        Vector2[] places = Places(showIndex - 1);
        for (int i = 0; i < places.Length; i++)
        {
            var card = (Rectangle)animationCardParent.GetChild(i + 1);
            card.anchoredPosition = places[i];
            // Up to three cards come from the left. From four on, the upper row does and the lower
            // one comes from the right: of five, the first two and the last three. x is read
            // before the shift, as the place to stop at.
            float from = places.Length < 4 || i < places.Length / 2 ? Aside : -Aside, x = card.localPosition.x;
            card.localPosition -= new Vector3(from, 0, 0);
            Tweens.Sequence().Append(card.TweenLocalPositionAxis(0, x, 0.5f)).Wait(1).Append(card.TweenLocalPositionAxis(0, x + from, 0.5f)).TiedTo(card.gameObject);
        }
        // The cards start to leave after 1.5 seconds and need half a second, so they are hidden
        // while still on their way out.
        DelayFunction(1.8f, () =>
        {
            animationCardParent.gameObject.SetActive(false);
            gameFlag = true;
            if (levelId == 1) guideTrans.SetActive(true);
            if (levelId is < 2 or > 4) return;
            UIGuideTrans.SetActive(true);
            // Levels 2 to 4 show children 1 to 3; ClickUseProp hides the guide once a tool has
            // been used.
            UIGuideTrans.transform.GetChild(levelId - 1).gameObject.SetActive(true);
        });
    }

    static void Sound(string name) => MusicController.Instance.PlayUI(name);
}
