namespace BrickRunnerEnter;

/// <summary>Sells skins for the runner and for his boards. Looking at one does not put it on.</summary>
public partial class SkinDlg : HaltingDlg
{
    const string SkinButton = "skinBtn", FloorButton = "floorBtn";

    public ClipPlayer anim;

    /// <summary>Shown while the dialog is open.</summary>
    public GameObject Light;

    /// <summary>The pages: skins, boards, trails.</summary>
    public List<GameObject> infos = new();

    /// <summary>Two for each page: as it is shown, and as it waits.</summary>
    public List<GameObject> midBtns = new();

    /// <summary>The second one buys.</summary>
    public List<GameObject> buttomBtns = new();

    /// <summary>Puts on what was bought earlier.</summary>
    public GameObject wearBtn;
    public Label lPrice;

    /// <summary>Around a place: another is looked at; this one, owned; this one, locked.</summary>
    public List<Sprite> frame = new();
    public List<Image> skinFrame = new(), floorFrame = new(), skinLock = new(), floorLock = new();

    /// <summary>What is looked at, large.</summary>
    public List<GameObject> skinAvator = new(), floorAvator = new();

    /// <summary>The page, and what is looked at on each.</summary>
    [NotStored] public int infoId, skinId, floorId;
    public int skinSum = 4, floorSum = 4;

    static AppData data => AppData.instance;
    static ConfigManager tables => ConfigManager.instance;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        InitFloor(true);
        InitSkin(true);
        ShowPage(infoId);
        Light.SetActive(true);
    }

    public override void OnHide()
    {
        Light.SetActive(false);
        base.OnHide();
    }

    public void FreshInfo()
    {
        for (int page = 0; page < infos.Count; page++)
        {
            infos[page].SetActive(page == infoId);
            midBtns[2 * page].SetActive(page == infoId);
            midBtns[2 * page + 1].SetActive(page != infoId);
        }
    }

    /// <summary>All pages share the buttons below, so these change with the page.</summary>
    void ShowPage(int page)
    {
        infoId = page;
        FreshInfo();
        if (page == 0) InitSkin(false);
        else if (page == 1) InitFloor(false);
    }

    /// <param name="isFirst">Looks at what is worn.</param>
    public void InitSkin(bool isFirst)
    {
        if (isFirst) skinId = data.nowPlayerId;
        ShowPlaces(skinId, skinSum, data.lockPlayerBool, skinLock, skinFrame, skinAvator);
        skinAvator[skinId].GetComponent<Animator>().Play(nameof(AnimName.stand));
        ShowButtons(tables.SkinConfig.GetInfo(skinId), data.lockPlayerBool[skinId], skinId == data.nowPlayerId);
    }

    public void InitFloor(bool isFirst)
    {
        if (isFirst) floorId = data.nowDimianId;
        ShowPlaces(floorId, floorSum, data.lockDimianBool, floorLock, floorFrame, floorAvator);
        ShowButtons(tables.FloorConfig.GetInfo(floorId), data.lockDimianBool[floorId], floorId == data.nowDimianId);
    }

    void ShowPlaces(int shown, int count, List<bool> owned, List<Image> locks, List<Image> frames, List<GameObject> models)
    {
        for (int i = 0; i < count; i++)
        {
            locks[i].gameObject.SetActive(!owned[i]);
            frames[i].sprite = frame[i != shown ? 0 : owned[i] ? 1 : 2];
            frames[i].SetNativeSize();
            models[i].SetActive(i == shown);
        }
    }

    void ShowButtons(SkinInInfo row, bool isOwned, bool isWorn)
    {
        wearBtn.SetActive(isOwned && !isWorn);
        if (row.type > 4) return;
        buttomBtns[0].SetActive(row.type == 4);
        buttomBtns[1].SetActive(row.type == 2 && !isOwned);
        buttomBtns[2].SetActive(row.type == 3);
        if (row.type == 2) lPrice.text = row.price.ToString();
    }
}
