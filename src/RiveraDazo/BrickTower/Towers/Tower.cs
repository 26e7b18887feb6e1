using System.Collections;

namespace BrickTower;

/// <summary>Grows by the bricks of its owner. When he dies, it is the player's.</summary>
public class Tower : Component
{
    /// <summary>The modes of <see cref="CheckNotGetBrick"/>.</summary>
    const int Captured = 1, Own = 2;

    public int towerLevel, currBrickNum;

    /// <summary>By level. Kept: the brick that completes one counts for the next, so the first takes 11.</summary>
    [NotStored] public int[] levelUpRequire = [20, 10, 25, 35, 45, 60, 75, 90, 100, 200, 10000];

    [NotStored] public Slider levelBar;
    [NotStored] public Label levelNumText;
    [NotStored] public Rectangle towerCanvas;

    /// <summary>From a body's top to the display.</summary>
    [NotStored] public float relativeCanvasPosY = 0.5f;
    [NotStored] public Image fill;
    [NotStored] public GameObject sign;
    [NotStored] public string towerTag;
    [NotStored] public GameObject publicTower;
    [NotStored] public ArchersManager ArM;
    [NotStored] public Renderer rCircle;

    /// <summary>By level: the bodies and their boxes. Level 0 has none.</summary>
    [NotStored] public List<GameObject> basesTrans = new();
    [NotStored] public List<BoxCollider> towersBoxColl = new();
    [NotStored] public List<Mesh> towerMeshes = new();
    [NotStored] public BoxCollider selfCollider;
    [NotStored] public Animator towerAnime;

    /// <summary>Who may bring bricks: 2 the owner, 1 the player, who has captured it.</summary>
    [NotStored] public int CheckNotGetBrick = Captured;
    [NotStored] public SoundSource levelUp;
    SoundSource gulp;
    [NotStored] public RunningTask GetBrick;
    [NotStored] public bool collecting;

    /// <summary>The owner's.</summary>
    Color ringColor;

    Transform parent => transform.parent;

    public override void Awake()
    {
        ArM = GetComponent<ArchersManager>();
        towerAnime = GetComponent<Animator>();
        selfCollider = GetComponent<BoxCollider>();
        rCircle = FindGameObject.FindChild(parent, DATA_NAME.NAME_Circle).GetComponent<Renderer>();
        Transform sound = FindGameObject.FindChild(parent, DATA_NAME.AudioNAME_TowerLevelUp);
        if (sound != null) levelUp = sound.GetComponent<SoundSource>();
        gulp = FindGameObject.FindChild(parent, "Gulp").GetComponent<SoundSource>();
        AwakeInitAcion();
    }

    public override void Start()
    {
        (towerLevel, currBrickNum, towerTag) = (1, 0, tag);
        basesTrans.Add(null);
        towersBoxColl.Add(null);
        foreach (Transform body in transform)
        {
            basesTrans.Add(body.gameObject);
            towersBoxColl.Add(body.GetChild(1).GetComponent<BoxCollider>());
            towerMeshes.Add(body.GetChild(1).GetComponent<MeshRenderer>().sharedMesh);
        }
        TakeSize(towersBoxColl[1]);
        towerCanvas = (Rectangle)FindGameObject.FindChild(parent, DATA_NAME.NAME_TowerCanvas);
        levelBar = FindGameObject.FindChild(towerCanvas, DATA_NAME.NAME_TowerLevelSlider).GetComponent<Slider>();
        levelNumText = FindGameObject.FindChild(towerCanvas, DATA_NAME.NAME_TowerLevelNumText).GetComponent<Label>();
        ResetUI();
        sign = FindGameObject.FindChild(parent, DATA_NAME.NAME_Sign).gameObject;
        sign.SetActive(false);
        Welcome();
    }

    /// <summary>The ground shows how near the player has to come to his towers.</summary>
    void Welcome() => FindGameObject.FindChild(parent, "Doorstep").gameObject.SetActive(tag == DATA_TAG.TAG_Player);

    /// <summary>Called by the owner as he starts.</summary>
    public void StartInitFromEM_SetColor(Color color)
    {
        Paint.Give(rCircle, color);
        ArM.SetCurrentRadius(towerLevel, color);
        fill = FindGameObject.FindChild(parent, DATA_NAME.NAME_TowerUISliderFill).GetComponent<Image>();
        fill.color = ringColor = color;
    }

    /// <summary>Nothing has been delivered yet.</summary>
    public bool IsBaseState() => currBrickNum == 0 && towerLevel == 1;

    public void IntoPublicTowerAction() => CheckNotGetBrick = Captured;

    /// <summary>(The spelling is fixed.)</summary>
    public void AwakeInitAcion() => CheckNotGetBrick = Own;

    bool Accepts(string tag) => tag == DATA_TAG.TAG_BrickTrigger || tag == (CheckNotGetBrick == Own ? towerTag : DATA_TAG.TAG_Player);

    public override void OnCollisionEnter(Collision touch)
    {
        string tag = touch.collider.tag;
        if (CheckNotGetBrick == Own) Log.Info("towerTag== " + towerTag);
        if (!Accepts(tag)) return;
        Transform hand = FindGameObject.FindChild(touch.transform, DATA_NAME.NAME_CharacterHand);
        if (hand == null) return;
        if (CheckNotGetBrick == Captured) Log.Info((hand.childCount == 0 ? "222" : "111") + tag);
        if (hand.childCount == 0)
        {
            StopTask(GetBrick);
            (GetBrick, collecting) = (null, false);
            return;
        }
        Unload(hand);
    }

    /// <summary>Somebody leans on the tower already when he picks up his bricks. Without this he would wait there for ever.</summary>
    public override void OnCollisionStay(Collision touch)
    {
        if (GetBrick is not null || !Accepts(touch.collider.tag)) return;
        Transform hand = FindGameObject.FindChild(touch.transform, DATA_NAME.NAME_CharacterHand);
        if (hand != null && hand.childCount > 0) Unload(hand);
    }

    void Unload(Transform hand)
    {
        collecting = true;
        StopTask(GetBrick);
        GetBrick = StartTask(GetBrickWithInterval(hand));
    }

    public override void OnCollisionExit(Collision touch)
    {
        if (CheckNotGetBrick == Own && touch.collider.tag == tag && tag != DATA_TAG.TAG_Player) collecting = false;
    }

    public IEnumerator GetBrickWithInterval(Transform hand)
    {
        while (collecting && hand.childCount > 0)
        {
            GameObject brick = hand.GetChild(hand.childCount - 1).gameObject;
            BricksManager.Instance.BrickPool_PreRecycle(brick);
            // A task of its own: a brick that is on its way arrives, whoever touches the tower meanwhile.
            yield return StartTask(Anime_GetBrick(brick));
        }
        GetBrick = null;
    }

    public IEnumerator Anime_GetBrick(GameObject brick)
    {
        Transform place = brick.transform;
        Tweens.Stop(place);
        place.TweenLocalPositionAxis(1, place.localPosition.y + 1, 0.1f);
        yield return Moment.Seconds(0.05f);
        place.TweenPosition(transform.position, 0.15f);
        yield return Moment.Seconds(0.075f);
        BricksManager.Instance.BrickPool_Recycle(brick);
        GetBrick_SetLogicAndUI();
    }

    /// <summary>Swallows a brick: it bulges, and one hears how near the next storey is.</summary>
    void Gulp()
    {
        Transform body = (towerLevel == 0 ? publicTower : basesTrans[towerLevel]).transform;
        Tweens.Stop(body);
        body.localScale = new Vector3(1.1f, 0.93f, 1.1f);
        body.TweenScale(1, 0.12f);
        if (tag != DATA_TAG.TAG_Player) return;
        gulp.pitch = 0.8f + 0.7f * currBrickNum / levelUpRequire[towerLevel];
        gulp.Play();
    }

    public void GetBrick_SetLogicAndUI()
    {
        Gulp();
        if (towerLevel >= basesTrans.Count - 1) return;
        currBrickNum++;
        if (currBrickNum > levelUpRequire[towerLevel])
        {
            towerLevel++;
            SetUI_LevelNumText(towerLevel);
            ArM.SetCurrentRadius(towerLevel, ringColor);
            currBrickNum = 1;
            Boast();
            StartTask(BodyChange_Upgrade());
        }
        SetUI_Slider(levelUpRequire[towerLevel], currBrickNum);
    }

    /// <summary>The sound of a level, and stars.</summary>
    void Boast()
    {
        if (levelUp == null) return;
        levelUp.Play();
        levelUp.GetComponent<ParticleSystem>().Play();
    }

    public IEnumerator BodyChange_Upgrade()
    {
        // Another brick may complete the next level meanwhile.
        int level = towerLevel;
        towerAnime.Play(DATA_NAME.ANIMENAME_TowerRotateAnime, 0, 0);
        yield return Moment.Seconds(DATA_PARAMS.criticalTowerChangeTime);
        if (level != towerLevel) yield break;
        (level == 1 ? publicTower : basesTrans[level - 1]).SetActive(false);
        basesTrans[level].SetActive(true);
        TakeSize(towersBoxColl[level]);
    }

    /// <summary>Its owner has died: from now on it belongs to the player, and begins below the first level.</summary>
    public void CharacterDead_TobePublicTower()
    {
        ArM.SetTag(DATA_TAG.TAG_Player);
        tag = DATA_TAG.TAG_Player;
        Welcome();
        for (int i = 1; i < basesTrans.Count; i++) basesTrans[i].transform.GetChild(1).tag = DATA_TAG.TAG_Player;

        Transform player = FindGameObject.FindTarget(transform, DATA_NAME.NAME_PlayerParent);
        var players = FindGameObject.FindChild(player, DATA_NAME.NAME_Bases).GetComponent<Tower>();
        publicTower = FindGameObject.FindChild(parent, DATA_NAME.NAME_Tower00).gameObject;
        StartTask(BodyHide_PublicTowerShow());
        SetThisTowerMeshes(players.GetSelfMeshes());
        Transform archer = players.transform.GetChild(0).GetChild(0).GetChild(0);
        ArM.SetAllArchersColor(
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_Body).GetComponent<SkinnedMeshRenderer>().sharedMesh,
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_Gong).GetComponent<MeshRenderer>().sharedMesh,
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_GongXian).GetComponent<MeshRenderer>().sharedMesh);

        IntoPublicTowerAction();
        (towerLevel, currBrickNum, ringColor) = (0, 0, DATA_Color.playerColor);
        // Whoever was unloading is dead.
        collecting = false;
        Paint.Give(rCircle, ringColor);
        ArM.SetCurrentRadius(0, ringColor);
        TakeSize(publicTower.GetComponent<BoxCollider>());
        SetUI_LevelNumText(0);
        SetUI_Slider(levelUpRequire[0], 0);
        fill.color = ringColor;
        Boast();
    }

    public IEnumerator BodyHide_PublicTowerShow()
    {
        towerAnime.Play(DATA_NAME.ANIMENAME_TowerRotateAnime, 0, 0);
        yield return Moment.Seconds(DATA_PARAMS.criticalTowerChangeTime);
        for (int i = 1; i < basesTrans.Count; i++) basesTrans[i].SetActive(false);
        publicTower.SetActive(true);
        TakeSize(publicTower.GetComponent<BoxCollider>());
    }

    /// <summary>The tower is as large as the body that shows, and its display stands above.</summary>
    void TakeSize(BoxCollider body)
    {
        (selfCollider.center, selfCollider.size) = (body.center, body.size);
        PlaceCanvas();
    }

    void PlaceCanvas()
    {
        if (towerCanvas == null) return;
        Vector3 at = towerCanvas.localPosition;
        towerCanvas.localPosition = new Vector3(at.x, relativeCanvasPosY + selfCollider.size.y, at.z);
    }

    public void SetUI_Slider(int max, int value) => (levelBar.maxValue, levelBar.value) = (max, value);

    public void SetUI_LevelNumText(int n) => levelNumText.text = n.ToString();

    public void ResetUI()
    {
        SetUI_Slider(levelUpRequire[towerLevel], currBrickNum);
        SetUI_LevelNumText(towerLevel);
        PlaceCanvas();
    }

    public List<Mesh> GetSelfMeshes() => towerMeshes;

    public void SetThisTowerMeshes(List<Mesh> meshes)
    {
        for (int i = 0; i < meshes.Count && i + 1 < basesTrans.Count; i++) basesTrans[i + 1].transform.GetChild(1).GetComponent<MeshRenderer>().sharedMesh = meshes[i];
    }

    /// <remarks>Towers, bricks and power-ups stand still, so nobody tells them that they touch.</remarks>
    public override void FixedUpdate()
    {
        BricksManager.Instance.Clear(selfCollider);
        if (tag == DATA_TAG.TAG_Player) ServePlayer();
    }

    /// <summary>
    /// The space around the player tells whether he is still there, and whether he who stands before the tower is near enough. Only
    /// at the tower itself: the archers' range he crosses all the time.
    /// </summary>
    void ServePlayer()
    {
        PlayerManager player = TempGameManager.Instance.player;
        if (!Physics.Overlap(BricksManager.Shape(selfCollider), 1 << player.space.gameObject.layer).Contains(player.space)) collecting = false;
        // Who runs past has to touch it.
        else if (GetBrick is null && player.CurrBrickNum > 0 && player.rbPlayer.velocity == Vector3.zero) Unload(player.hand);
    }
}
