namespace PimzoParkingMaster;

/// <summary>What stands over a level, and its surroundings. It tells the client how the level ended.</summary>
public class IngameUi : Component
{
    /// <summary>Here the road around the ground would show through.</summary>
    static readonly int[] levelsWithoutRoad = [17, 21, 31, 32, 41, 62, 77];
    const float RoadDepth = -0.3f;

    /// <summary>Between the last car's arrival and the result.</summary>
    const float FeastSeconds = 0.5f;

    public static int levelId;

    public ParticleSystem peff, peff2;
    public GameObject Levelcompletepanel, PrivacyPolicy;

    /// <summary>Where coins fly to.</summary>
    public Rectangle coinspos;
    public Label LevelText, coinscount;
    public int coins;
    public Camera cam;

    /// <summary>The template of the surroundings.</summary>
    public GameObject environment;
    public GameObject envInstance;

    /// <summary>The setting that names the maker's page on privacy.</summary>
    const string PrivacyPage = "app_privacy_page";

    /// <summary>Of a game that runs by itself: the scene of the level to play.</summary>
    const string LevelKey = "LEVEL - ";

    /// <summary>Before the level's number.</summary>
    public string levelWord = "LEVEL - ";

    /// <summary>Take the result, and the wish to begin anew.</summary>
    public Action<object[]> messager, replayer;

    public override void Start()
    {
        cam = Camera.main;
        cam.backgroundColor = new Color(Chance.value, 0.9f, Chance.value);
        coins = Preferences.GetInt("Coins - ", 0);
        LevelText.text = levelWord + levelId;
        envInstance = Copy(environment);
        if (levelsWithoutRoad.Contains(levelId)) SetHeight(GameObject.Find("road_square_mesh").transform, RoadDepth);
        for (int slot = 1; slot <= 4; slot++)
            if (GameObject.FindWithTag("Car" + slot + "Pos").Exists(out GameObject marker)) SetUp(marker.transform);
    }

    static void SetUp(Transform marker)
    {
        SetHeight(marker, 0);
        Transform effect = marker.GetChild(0);
        effect.localScale = Vector3.one;
        SetHeight(effect, 0.5f);
        effect.GetComponent<ParticleSystem>().startColor = Color.white;
    }

    static void SetHeight(Transform thing, float height)
    {
        Vector3 place = thing.localPosition;
        thing.localPosition = new Vector3(place.x, height, place.z);
    }

    public override void OnDestroy()
    {
        if (envInstance != null) Destroy(envInstance);
    }

    public void AddCoin() => coinscount.text = "" + ++coins;

    public void Levelcomplete()
    {
        PimzoParkingMasterEnter.Instance.Celebrate();
        CountAdvert("LevelCompleteads");
        peff.Play();
        peff2.Play();
        AudioManager.instance.LevelComplete();
        foreach (PathCar car in FindObjects<PathCar>()) car.Cheer();
        CallLater(nameof(finished), FeastSeconds);
    }

    void finished() => messager([true, 100]);

    public void onHomeButtonPress()
    {
        CountAdvert("Levelfailads");
        messager([false, 0]);
    }

    public void onRetryButtonPress() => replayer([true]);

    /// <summary>Every third one is a chance for an advert.</summary>
    static void CountAdvert(string key)
    {
        int count = Preferences.GetInt(key) + 1;
        Preferences.SetInt(key, count > 2 ? 0 : count);
    }

    public void onNextButtonPress()
    {
        Preferences.SetInt(LevelKey, Preferences.GetInt(LevelKey, 1) + 1);
        Scenes.Load(Scenes.active.number + 1);
    }

    public void onMenuNextButtonPress()
    {
        PrivacyPolicy.SetActive(false);
        Scenes.Load(Preferences.GetInt(LevelKey, 2));
    }

    public void onPrivacyPolicyPress()
    {
        if (Settings.Get(PrivacyPage) is { } page) Application.OpenAddress(page);
    }
}
