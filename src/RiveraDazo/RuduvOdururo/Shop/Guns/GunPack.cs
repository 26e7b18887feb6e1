namespace RuduvOdururoEnter;

/// <summary>The guns that the hero may carry: pistols on the first page, all others on the second.</summary>
public class GunPack : Pack
{
    public static GunPack _instance;

    /// <summary>Templates of a page and of an entry.</summary>
    public GunLayInfo _gunLay;
    public List<GunLayInfo> _gunLayInfos = new();
    public GunInfo _gunInfo;
    public List<GunInfo> _gunInfos = new();

    /// <summary>Of the chosen gun.</summary>
    public Label Name, rongliang, fanwei, danshu, gunType;

    /// <summary>Ornaments that come last.</summary>
    public List<GameObject> dian = new();
    public Transform nameDi;

    protected override string exit => "gunOutAnima";

    static List<TankInfo> guns => ConfigManager.Instance.tankConfig.infos;

    public override void Awake() => _instance = this;

    public override void OnEnable()
    {
        for (int i = 0; i < points.Count; i++) points[i].SetActive(i == 0);
        foreach (GameObject ornament in dian) ornament.SetActive(false);
        nameDi.localScale = Vector3.zero;
        _layParent.gameObject.SetActive(false);
        Play("GunPackOpen", () => nameDi.TweenScale(1, 0.2f).Ease(Ease.SineOut).OnEnd(() =>
        {
            _layParent.gameObject.SetActive(true);
            Init();
            foreach (GameObject ornament in dian) ornament.SetActive(true);
        }));
    }

    public void Init()
    {
        if (_layParent.childCount > 0) RefreshInfos();
        else CreatInfos();
    }

    /// <summary>Another gun was won: the pages are made anew when they are seen next.</summary>
    internal void Clear()
    {
        while (_layParent.childCount > 0) DestroyNow(_layParent.GetChild(0).gameObject);
        _gunLayInfos.Clear();
        _gunInfos.Clear();
    }

    /// <summary>Once. (The name is fixed.)</summary>
    public void CreatInfos()
    {
        for (int i = 0; i < 2; i++) _gunLayInfos.Add(Made(_gunLay, _layParent));
        List<int> unlocked = AppData.Instance.GunLock;
        for (int i = 0; i < unlocked.Count; i++)
        {
            if (unlocked[i] != 1) continue;
            GunInfo entry = Made(_gunInfo, _gunLayInfos[guns[i].type == "SQ" ? 0 : 1].content);
            entry.index = i;
            entry.gun.sprite = GunItem.Picture(i + 1);
            _gunInfos.Add(entry);
        }
        RefreshInfos();
    }

    public void RefreshInfos()
    {
        foreach (GunInfo entry in _gunInfos)
        {
            entry.choose.SetActive(entry.index + 1 == AppData.Instance.curTank);
            Bind(entry.PutBtn, () => LockOrChoose(entry));
        }
        // He may also carry a gun of the board, which is not listed.
        TankInfo row = guns[AppData.Instance.curTank - 1];
        (Name.text, rongliang.text, fanwei.text, danshu.text) = (row.name, row.rongliang.ToString(), row.fanwei.ToString(), row.danshu.ToString());
    }

    public void LockOrChoose(GunInfo entry)
    {
        entry.choose.SetActive(true);
        AppData.Instance.curTank = entry.index + 1;
        MainLayer._instance.CheckLv();
        Log.Info("选择..." + entry.index);
        RefreshInfos();
        ShowPlayer.Instance.SelectTank(AppData.Instance.curTank);
        ShowGun.Instance.SelectTank(AppData.Instance.curTank);
        Player._instance.CheckGun();
    }
}
