namespace BrickRunnerEnter;

/// <summary>Offers red-packet points as money, on two pages: amounts with and without a limit. Nobody pays anything out, and nothing opens it.</summary>
public class TixianDlg : HaltingDlg
{
    /// <summary>Points that make a hundredth of a yuan.</summary>
    const double Cent = 100;

    static readonly Color lying = new(195 / 255f, 195 / 255f, 195 / 255f, 1), closed = new(150 / 255f, 150 / 255f, 150 / 255f, 1);

    public static TixianDlg Ins;

    /// <summary>Amounts and their rows, in the same order.</summary>
    [NotStored] public List<WithdrawConfigs> wdCfigList = new();
    [NotStored] public List<TixianItem> itemList = new();

    /// <summary>What is chosen on each page, and the row that shows it; or -1.</summary>
    [NotStored] public int[] tabIdxs = [-1, -1];
    [NotStored] public int lastId = -1;
    public ClipPlayer anim;
    public Label lRedPacket, lPrice, lWX;
    public GameObject tab0, tab1, RecordInfo;
    public Image BtnTab0, BtnTab1, BtnTixian;
    public Button btnWX;

    public override void Awake() => EventManager.instance.AddEvent(EventKey.EventFreshRedPacket, new EventManager.CallBack(OnFreshRedPacket));
    public override void Start() => Ins = this;

    public override void OnDestroy()
    {
        if (EventManager.instance != null) EventManager.instance.DelEvent(EventKey.EventFreshRedPacket, new EventManager.CallBack(OnFreshRedPacket));
    }

    public void OnFreshRedPacket()
    {
        double points = AppData.instance.redPacketNum;
        lRedPacket.text = points.ToString();
        lPrice.text = $"约：{Math.Floor(points / Cent) / 100:F2}元";
    }

    public void FreshTabInfo(int id)
    {
        if (id == -1) return;
        itemList[Math.Max(lastId, 0)].cover.SetActive(false);
        lastId = id;
        tabIdxs[wdCfigList[id].type == 1 ? 0 : 1] = id;
        itemList[id].cover.SetActive(true);
    }

    /// <summary>Whether a row may be chosen. Kept: for one with a limit, the row chosen before it decides.</summary>
    public bool CheckTip(int id)
    {
        if (wdCfigList[id].type != 1) return true;
        WithdrawConfigs chosen = wdCfigList[tabIdxs[0] == -1 ? id : tabIdxs[0]];
        return chosen.residue >= 1 || chosen.daysUp != 0;
    }

    /// <summary>Chooses the first amount that is left; without any the other page comes.</summary>
    public void FreshTab1Cover()
    {
        int first = tabIdxs[0] == -1 ? wdCfigList.FindIndex(c => c.type == 1 && c.residue > 0) : -1;
        if (first >= 0)
        {
            tabIdxs[0] = lastId = first;
            itemList[first].cover.SetActive(true);
        }
        if (tabIdxs[0] == -1) ShowPage(1);
    }

    void ShowPage(int page)
    {
        tab0.SetActive(page == 0);
        tab1.SetActive(page == 1);
        FreshBtnTabScale();
        FreshTabInfo(tabIdxs[page]);
    }

    public void FreshBtnTabScale()
    {
        bool isFirst = tab0.activeSelf, mayPay = !isFirst || tabIdxs[0] != -1;
        BtnTab0.color = isFirst ? lying : Color.white;
        BtnTab1.color = isFirst ? Color.white : lying;
        BtnTixian.GetComponent<Button>().interactable = mayPay;
        BtnTixian.color = mayPay ? Color.white : closed;
    }

    public void FreshWxBtn()
    {
        lWX.text = "已绑定";
        btnWX.interactable = false;
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        switch (button.name)
        {
            case "ClostBtn" or "BtnToMain":
                Leave(anim, () => UIManager.instance.HideDlg<TixianDlg>(false));
                break;
            case "BtnTab0" or "BtnTab1":
                Log.Info(button.name);
                ShowPage(button.name == "BtnTab0" ? 0 : 1);
                break;
            case "BtnRecord" or "BtnRecordClose":
                Log.Info(button.name);
                RecordInfo.SetActive(button.name == "BtnRecord");
                break;
            case "BtnTixian":
                int chosen = tabIdxs[tab0.activeSelf ? 0 : 1];
                if (chosen == -1) UIManager.instance.ShowDlg<TipDlg>("请选择一个提现金额");
                else Log.Info($"{button.name} {chosen} {wdCfigList[chosen].id}");
                break;
            case "BtnWX":
                Log.Info(button.name);
                break;
        }
    }
}
