/*
 * Loads a level, sets it up and switches the round between its states. LoadAssest asks for the
 * level text, LevelArrived reads it and asks for the templates, and Update waits until they have
 * come before Init places the things and opens drawing. Loading thus runs over callbacks, with
 * isLoading, loadMap and assetMap telling how far it is. Afterwards GameOver closes the round with
 * its effects, and ReSet opens it again on the same meadow by a broadcast, without loading.
 */
namespace SeparateAnimals;

/// <summary>The meadow of one level: reads the level file, places its things, and ends the round.</summary>
public class LevelEnter : Component
{
    const string Levels = "riveradazo/separateanimals/prefab/levelcomponents/lv";
    const float SmokeSeconds = 1;

    [NotStored] public int curLv;
    [NotStored] public GameState mState;
    public BattleView battleView;
    public SoundManager soundManager;

    /// <summary>Where a stroke may begin and end.</summary>
    public TipAni MTipAni1, MTipAni2;

    /// <summary>Who turn the posts.</summary>
    public BoneFigure mSpineLeft, mSpineRight;
    public GameObject fx_Smoke;
    public ParticleSystem mWinFx;

    bool isLoading;
    /// <summary>
    /// Template by name; null where something other than a GameObject arrived.
    /// </summary>
    Dictionary<string, GameObject> assetMap;
    readonly string baseAssetPath = "riveradazo/separateanimals/art/prefabs/";
    LvList mLvList;
    /// <summary>
    /// The distinct names of the level, so three sheep need one template.
    /// </summary>
    readonly Dictionary<string, string> loadMap = new();

    public GameState CurState { get => mState; set => mState = value; }

    public override void Awake() => Persist(gameObject);

    public void StartLoad(int levelId)
    {
        isLoading = false;
        LoadAssest(levelId);
    }

    public void LoadAssest(int lv)
    {
        curLv = lv;
        isLoading = true;
        // The empty map also keeps Update waiting while mLvList and loadMap still hold the
        // previous level, as the counts differ.
        assetMap = new Dictionary<string, GameObject>();
        SeparateAnimalsEnter.Instance.loader(Levels + lv + "json.json", LevelArrived);
    }

    void LevelArrived(EngineObject file)
    {
        // Without a level text the loading ends here, and Update has nothing to wait for.
        if (file is not TextAsset text)
        {
            isLoading = false;
            SeparateAnimalsEnter.Instance.Refuse();
            return;
        }
        mLvList = RecordJson.Read<LvList>(text.text);
        loadMap.Clear();
        foreach (lvInfo thing in mLvList.mLvInfo) loadMap[thing.mName] = thing.mName;
        // loadMap is complete before the first request, so the count Update compares with is
        // final. A failed template is entered as null and still counts, or loading would not end.
        foreach (string name in loadMap.Keys)
            SeparateAnimalsEnter.Instance.loader(baseAssetPath + isAttak(name) + name.ToLowerInvariant() + ".prefab", template => assetMap[name] = template as GameObject);
    }

    public override void Update()
    {
        if (!isLoading || mLvList is null || assetMap.Count != loadMap.Count) return;
        Log.Info("加载结束");
        // Cleared before Init, so the level is placed once.
        isLoading = false;
        Init(curLv);
    }

    public void Init(int levelId)
    {
        curLv = levelId;
        // Goes through the list, not the names: a thing listed twice is placed twice. Things
        // without a template are left out.
        foreach (lvInfo thing in mLvList.mLvInfo)
            if (assetMap[thing.mName].Exists(out GameObject template)) Place(thing, template);
        battleView.UpdateLv(levelId);
        battleView.HideDeadTime();
        battleView.HideResault();
        SetRenIdleOrWalk("idle");
        ShowTip();
        soundManager.PlayGameMusic();
        mState = GameState.Draw;
    }

    void Place(lvInfo thing, GameObject template)
    {
        GameObject made = Copy(template, transform);
        made.transform.localPosition = thing.mPosition;
        // Obstacles take rotation and scale from the level; animals keep those of their template.
        if (thing.mName.Contains("Obstacle_"))
        {
            made.transform.eulerAngles = thing.mRotation;
            made.transform.localScale = thing.mSacle;
        }
        formatName(made);
    }

    /// <summary>
    /// Takes off the ending that copying adds, which leaves the template's name.
    /// </summary>
    public void formatName(GameObject obj) => obj.name = obj.name.Replace("(Clone)", "");

    /// <summary>The folder of a template.</summary>
    public static string isAttak(string name) => name switch
    {
        "Bear" or "Cat" or "Lion" or "Snake" or "Tiger" or "Wolf" => "attack/",
        "Monkey" or "Mouse" or "Penguin" or "Pig" or "Rhinoceros" or "Sheep" => "defense/",
        "Obstacle_Line" or "Obstacle_Arc1" or "Obstacle_Arc2" or "Obstacle_Arc3" or "Obstacle_Circle" or "Obstacle_Triangles" => "obstacle/",
        _ => "",
    };

    public void ReSet()
    {
        battleView.HideDeadTime();
        battleView.HideResault();
        SetRenIdleOrWalk("idle");
        mWinFx.Clear();
        // The state changes before the broadcast, so listeners already find the round in Draw.
        // They put their own parts back; here just the level's own displays are reset.
        mState = GameState.Draw;
        EventManager.Instance.Broadcast(EventDefine.Battle_Reset);
    }

    public void GameOver(bool isWin)
    {
        // First of all the state leaves Calculate, so the countdown cannot decide a second time.
        StopRound();
        foreach (AnimalFace face in GetComponentsInChildren<AnimalFace>()) face.Show(isWin);
        if (isWin)
        {
            mWinFx.Play();
            soundManager.PlayWin();
            SeparateAnimalsEnter.Instance.Success();
        }
        else
        {
            // Hunters show themselves fed after a loss only; the faces above change either way.
            foreach (AttackAnimal hunter in GetComponentsInChildren<AttackAnimal>()) hunter.ShowFed();
            soundManager.PlayLose();
            SeparateAnimalsEnter.Instance.Lose();
        }
    }

    /// <summary>Whatever ends the round, its countdown decides nothing any more.</summary>
    public void StopRound()
    {
        mState = GameState.Over;
        battleView.HideDeadTime();
    }

    public void createSmoke(Vector3 pos)
    {
        // A child of the level, but set to a world position; the copy removes itself after
        // SmokeSeconds.
        GameObject smoke = Copy(fx_Smoke, transform);
        smoke.transform.position = pos;
        smoke.GetComponent<BoneFigure>().PlayOn("animation");
        Destroy(smoke, SmokeSeconds);
        soundManager.PlayBite();
    }

    /// <summary>
    /// Both figures get the same clip: "idle" when a round opens, "walk" once the rope is being
    /// reeled in.
    /// </summary>
    public void SetRenIdleOrWalk(string animationName)
    {
        mSpineLeft.PlayOn(animationName);
        mSpineRight.PlayOn(animationName);
    }

    public void ShowTip()
    {
        MTipAni1.ShowTip();
        MTipAni2.ShowTip();
    }

    public void HideTip()
    {
        MTipAni1.HideTip();
        MTipAni2.HideTip();
    }

    public void SetRenCal() => HideTip();
}
