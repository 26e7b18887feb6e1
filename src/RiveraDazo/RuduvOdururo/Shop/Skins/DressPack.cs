/*
 * Runs the page of skins. OnEnable shows the models on the home layer and calls Init, which
 * presents the worn skin and builds the cells the first time or refreshes them later. RefreshInfos
 * draws the cells from the saved data and the config rows, and binds their buttons to
 * LockOrChoose. Cells, rows, locks, film counts and pictures are matched by index, so their lists
 * must keep the same order.
 */
namespace RuduvOdururoEnter;

/// <summary>Skins to try on, to buy and to wear. They cost coins or films, or are won on the wheel.</summary>
public partial class DressPack : Pack
{
    const int PageCells = 6;

    public static DressPack _instance;

    public GameObject layout;

    /// <summary>Templates of a page and of a cell.</summary>
    public LayInfo _lay;
    public List<LayInfo> _layInfos = new();
    public DressInfo _dress;
    public List<DressInfo> _dressInfos = new();
    public Label skinName, skinInfo;

    /// <summary>The skin that is only tried on.</summary>
    public int clockIndex;

    protected override string exit => "dressOutAnima";

    static AppData data => AppData.Instance;
    static List<SkinInfo> rows => ConfigManager.Instance.skinConfig.infos;

    public override void Awake() => _instance = this;

    public override void Start()
    {
        if (App.Instance != null) layout.transform.localPosition = new Vector3(0, App.Instance.longScreen switch { 0 => -20, 1 => -115, _ => -150 }, 0);
    }

    public override void OnEnable()
    {
        MainLayer._instance._dressModel.SetActive(true);
        Init();
    }

    public override void OnDisable()
    {
        // Present may have put a skin on the hero that was just tried, so he gets the worn one
        // back. The singleton can be gone by then, hence the check.
        if (ShowPlayer.Instance != null) ShowPlayer.Instance.CheckCloth(data.skinID, false);
    }

    public void Init()
    {
        // Starting at the worn skin means that no cell is marked as tried on.
        clockIndex = data.skinID;
        // Init runs at each opening, and the check keeps a model from getting a second dancer.
        foreach (Animator model in MainLayer._instance.animators)
            if (model.GetComponent<DressCdDance>() == null) model.gameObject.AddComponent<DressCdDance>();
        Present(data.skinID, "dress" + Chance.Range(0, 2));
        if (_layParent.childCount > 0) RefreshInfos();
        else CreatInfos();
    }

    /// <summary>Name, words and models of a skin.</summary>
    /// <param name="move">What its model does.</param>
    void Present(int skin, string move)
    {
        (skinName.text, skinInfo.text) = (rows[skin].name, rows[skin].info);
        MainLayer._instance.ShowModel(skin, move);
        ShowPlayer.Instance.CheckCloth(skin, false);
    }

    /// <summary>Once. (The name is fixed.)</summary>
    public void CreatInfos()
    {
        int skins = data.isLock.Count;
        for (int i = 0; i < skins; i++)
        {
            // A new page begins at 0, 6, 12 and so on, and cells go to the newest page: 13 skins
            // make three pages, the last with one cell.
            if (i % PageCells == 0) _layInfos.Add(Made(_lay, _layParent));
            DressInfo cell = Made(_dress, _layInfos[^1].content);
            cell.index = i;
            _dressInfos.Add(cell);
        }
        RefreshInfos();
    }

    public void RefreshInfos()
    {
        for (int i = 0; i < _dressInfos.Count; i++)
        {
            DressInfo cell = _dressInfos[i];
            SkinInfo row = rows[i];
            // isAD picks one of three ways to get the skin: -1 is the wheel, 0 is coins, and above
            // 0 is the number of films.
            cell.table.SetActive(row.isAD == -1);
            cell.ad.SetActive(row.isAD > 0);
            cell.dia.SetActive(row.isAD == 0);
            cell.adSlider.text = data.adLock[i] + "/" + row.isAD;
            cell.price.text = row.isLock.ToString();
            foreach (Image picture in cell.skins) picture.sprite = GameInfo._instance.skins[cell.index];
            bool isOwned = data.isLock[i] == 1;
            // The marks exclude each other: worn needs an owned skin, tried on needs one that is
            // not owned.
            Mark(cell, !isOwned, isOwned && i == data.skinID, !isOwned && i == clockIndex && i != data.skinID);
            Bind(cell.PutBtn, () => LockOrChoose(cell));
        }
    }

    static void Mark(DressInfo cell, bool isLocked, bool isWorn, bool isTried)
    {
        cell.noLock.SetActive(isLocked);
        cell.choose.SetActive(isWorn);
        cell.clock.SetActive(isTried);
    }

    protected override void Hidden() => MainLayer._instance._dressModel.SetActive(false);
}
