namespace RuduvOdururoEnter;

/// <summary>A place on the board: empty, a gift or a gun that earns coins.</summary>
/// <remarks>Codes: -2 nothing, -1 a gift, else the level of a gun.</remarks>
public partial class Box : Component
{
    /// <summary>Shown while a gun of the same level is carried.</summary>
    public GameObject highlight;

    /// <summary>Holds the gun or the gift.</summary>
    public GameObject airPort;

    /// <summary>Lets the coins pop up; its object has the label.</summary>
    public Animator upAnim;

    /// <summary>Two guns that fly together.</summary>
    public Image img1, img2;

    /// <summary>Wrappings: a gift's own, and that of showers and purchases.</summary>
    public Sprite gift, airDrop;

    /// <summary>A merged gun pops up here, and no second one may.</summary>
    public bool isScale;
    public ParticleSystem particle;
    public RunningTask giftBoxCoroutine, buyPlaneCoroutine;

    /// <summary>Towards the next payment; in seconds, twice as fast during a boost.</summary>
    public float timer;

    /// <summary>Coins of the last payment.</summary>
    public long curTankProfit;
    public GameObject giftObj, tankeObj, mergePlanePartic;

    /// <summary>The player's level has risen here.</summary>
    public bool isUp;

    /// <summary>What was thrown at the last merge.</summary>
    public GameObject partic;

    public bool isMerging => isScale || img1.gameObject.activeSelf;

    Transform holder => airPort.transform;

    public bool IsEmpty() => holder.childCount == 0;
    public bool IsNotEmpty() => !IsEmpty();

    public int GetId()
    {
        DragOnPic item = airPort.GetComponentInChildren<DragOnPic>();
        return item == null ? -2 : item.id;
    }

    /// <summary>What the record keeps: guns that still fly together have become one already.</summary>
    internal int kept => GetId() + (img1.gameObject.activeSelf && !isScale && IsNotEmpty() ? 1 : 0);

    public int PlaneID()
    {
        BaseImage item = IsEmpty() ? null : airPort.GetComponentInChildren<BaseImage>();
        return item == null ? -1 : item.id;
    }

    /// <summary>Whatever lay here is gone.</summary>
    public void SetId(int code)
    {
        foreach (Transform item in holder) Destroy(item.gameObject);
        if (code == -1) Wrap(null, GiftLevel(AppData.Instance.playerLevel / 2 - 1), IGiftBox);
        if (code < 1) return;
        DragOnPic gun = Put(tankeObj, code);
        gun.giftId = code;
        gun.transform.localScale = Vector3.zero;
        gun.transform.TweenScale(1, 0.3f);
        timer = 0;
    }

    DragOnPic Put(GameObject template, int id)
    {
        GameObject made = Copy(template, holder);
        made.SetActive(true);
        made.transform.localPosition = Vector3.zero;
        var item = made.GetComponent<DragOnPic>();
        item.id = id;
        if (id > 0) item.ShowPicture();
        else item.Refresh();
        return item;
    }

    public override void Update()
    {
        timer += Clock.unscaledDeltaTime * AppData.Instance.quickRate;
        if (IsEmpty() || timer <= GunItem.Pace(GetId())) return;
        timer = 0;
        ShowCoinPlane();
    }

    /// <summary>The gun pays.</summary>
    public void ShowCoinPlane()
    {
        int level = GetId();
        if (level is -1 or -2) return;
        upAnim.SetTrigger("Tank");
        AppData data = AppData.Instance;
        curTankProfit = (long)(Math.Pow(2, level - 1) * 6 * data.tankProfitRate) / 2;
        upAnim.GetComponent<Label>().text = "+" + UIManager.Instance.SetNumGUI(curTankProfit);
        data.coinCount += curTankProfit;
        MainLayer._instance.OnRefresh();
        MainLayer._instance.CoinBeat();
    }

    /// <summary>Two guns have met here: they part, clack together, and are one.</summary>
    /// <param name="go">The one that stays.</param>
    /// <param name="yes">Nobody has seen the new one before; another screen celebrates it.</param>
    public void ShowMerge(GameObject go, bool yes)
    {
        var gun = go.GetComponent<DragOnPic>();
        Vector3 here = transform.position;
        foreach (Image half in new[] { img1, img2 })
        {
            half.sprite = GunItem.Picture(gun.id);
            half.gameObject.SetActive(true);
            half.transform.localPosition = Vector3.zero;
        }
        if (!yes)
        {
            partic = Copy(mergePlanePartic, UIManager.Instance.layerRoot);
            partic.transform.position = here;
            partic.SetActive(true);
            Destroy(partic, 1);
        }
        Part(img1, 1.5f);
        Part(img2, -1.5f).OnEnd(() => Merge(gun));
        timer = 0;

        Tween Part(Image half, float aside) => half.transform.TweenPath([here, here + new Vector3(aside, 0, 0), here], 0.2f).Ease(Ease.QuadIn);
    }

    void Merge(DragOnPic gun)
    {
        img1.gameObject.SetActive(false);
        img2.gameObject.SetActive(false);
        particle.Play();
        if (isScale || gun == null) return;
        isScale = true;
        SoundManager.Instance.Play(SoundId.Merge);
        gun.UpdateId();
        gun.ShowPicture();
        gun.transform.localPosition = Vector3.zero;
        Tweens.Sequence().Append(gun.transform.TweenScale(1.5f, 0.2f)).Append(gun.transform.TweenScale(1, 0.2f)).Call(() =>
        {
            isScale = false;
            AirportManager.Instance.SaveAirInfo();
        }).TiedTo(this);
    }

    public void HidePartic()
    {
        if (PlayerRank.Rise()) isUp = true;
        MainLayer._instance.OnRefresh();
        MainLayer._instance.ShowCurExp();
    }

    public void ShowUpLv() { }
}
