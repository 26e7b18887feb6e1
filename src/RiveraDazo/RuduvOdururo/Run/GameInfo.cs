/*
 * Starts a level and clears it away. StartGame sets the clock, has the road built and the hero
 * made ready, then dresses the sky by chapter; Update moves the clouds and the blinking material
 * while the game runs. DesAllDead empties the pools and destroys the corpses that EnemyItem.Fall
 * has left in deathObjList. Enemies take their materials and corpses from the lists here, by
 * number.
 */
namespace RuduvOdururoEnter;

/// <summary>The scene of the roads: builds a level, clears it away, and keeps what others look up by number.</summary>
public class GameInfo : Component
{
    /// <summary>Seconds of a step while a road stands.</summary>
    const float Step = 0.02f;

    /// <summary>The levels at which the look changes.</summary>
    static readonly int[] chapters = [16, 32, 48, 111];
    const int Night = 2, Cloudless = 4;

    /// <summary>Where clouds begin and end, in the canvas's units, and where the second one sets off.</summary>
    const float CloudStart = 1350, CloudNext = -555;

    public static GameInfo _instance;

    public List<Material> material_Hostage = new(), enemyMat = new(), enemyMat_bai = new();
    public Camera BgCamera;
    public List<Sprite> maskSprites = new(), sceneSprites = new(), skins = new();
    public GameObject CundangAnima;
    public List<GameObject> cundangList = new();
    public List<Sprite> headSprites = new();
    public GameObject lighting_day, lighting_night;
    public Image Bg;
    public List<Sprite> bgList = new();
    public List<Image> Yun = new();
    public List<Sprite> yunList = new();

    /// <summary>Of the clouds, a frame.</summary>
    public float _speed = 1;
    bool isFirst;

    /// <summary>Corpses: 0 to 8 of thugs, 9 and 10 of bosses, then hostages.</summary>
    public List<GameObject> death = new();
    public List<GameObject> deathObjList = new();

    /// <summary>It blinks.</summary>
    public Material material;
    bool isC;
    public bool isHostageDead;
    public bool isLvShoot = true;
    public bool isAdUp;
    public List<Vector3> list_ShootPos = new();

    public override void Awake() => _instance = this;
    public override void Start() => StartGame();

    public void StartGame()
    {
        // EnemyItem and ButtonPressed add this step once a frame to their timers, so another value
        // changes how many frames they wait: 1.2 seconds are about 60 frames now.
        Clock.fixedDeltaTime = Step;
        BgCamera.enabled = true;
        isC = false;
        material.color = Color.white;
        AppData data = AppData.Instance;
        data.MaxPoint = data.CurrentPoint = UIManager.Instance.LVid;
        Log.Info("当前关卡Info" + data.CurrentPoint);
        // Levels count from 1, roads from 0.
        RoadPool._instance.CreateOne(Vector3.zero, data.CurrentPoint - 1);
        Player._instance.Init();
        // The chapter is the number of thresholds reached: level 40 has passed 16 and 32, which
        // gives 2, the night; from 111 on it is 4, without clouds.
        Dress(chapters.Count(c => data.CurrentPoint >= c));
    }

    void Dress(int chapter)
    {
        Bg.sprite = bgList[chapter];
        foreach (Image cloud in Yun)
        {
            cloud.gameObject.SetActive(chapter != Cloudless);
            // The cloudless chapter reads no sprite, so yunList needs none for it, while bgList
            // does.
            if (chapter != Cloudless) cloud.sprite = yunList[chapter];
        }
        lighting_day.SetActive(chapter != Night);
        lighting_night.SetActive(chapter == Night);
        isFirst = false;
        Put(Yun[0], 650);
        Put(Yun[1], CloudStart);
    }

    static void Put(Image cloud, float x) => cloud.transform.localPosition = new Vector3(x, cloud.transform.localPosition.y, cloud.transform.localPosition.z);

    public override void Update()
    {
        if (!Player._instance.gameStart) return;
        Blink();
        Drift(Yun[0]);
        // From 650 the first cloud needs 1205 frames at speed 1 to get here. Then the second sets
        // off from 1350 and stays 1905 behind, as both go round the same way.
        if (Yun[0].transform.localPosition.x <= CloudNext) isFirst = true;
        if (isFirst) Drift(Yun[1]);
    }

    void Blink()
    {
        float alpha = material.color.a;
        // Down and up take about twenty frames each. At the bottom both lines act in one frame, so
        // 0.05 is shown and not 0.
        if (!isC && (alpha -= 0.05f) <= 0) (isC, alpha) = (true, 0);
        if (isC && (alpha += 0.05f) >= 1) (isC, alpha) = (false, 1);
        material.color = new Color(1, 1, 1, alpha);
    }

    void Drift(Image cloud)
    {
        float x = cloud.transform.localPosition.x - _speed;
        // Past the left end it starts again at the right.
        Put(cloud, x <= -CloudStart ? CloudStart : x);
    }

    public void DesAllDead()
    {
        // The lists are replaced after the loop, which still reads them.
        foreach (GameObject left in cundangList.Concat(deathObjList)) Destroy(left);
        (cundangList, deathObjList) = (new(), new());
        EnemyPool._instance.DesObjAll();
        BulletPool._instance.DesObjAll();
        EffectPool._instance.DesObjAll();
        ObsPool._instance.DesObjAll();
        RoadPool._instance.DesObjAll();
    }

    /// <summary>Whoever kills a hostage has lost.</summary>
    public void MournHostage(Vector3 push, Vector3 at)
    {
        isHostageDead = true;
        // After a won road the death is noted, but the hero lives on and no dialog comes.
        if (Player._instance.isPass) return;
        Player._instance.Die(push, at);
        UIManager.Instance.ShowDlg<TipDlg>(RuduvOdururoEnter.Instance.hostageText);
    }
}
