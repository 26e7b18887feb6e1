namespace RuduvOdururoEnter;

/// <summary>Announces a prize and pays it when it is closed.</summary>
/// <remarks>Kinds: 0 coins, 1 nothing to pay, 2 and 3 pictures that go by themselves, 4 ten minutes' income, 5 to 7 diamonds.</remarks>
public class RewardTip : BaseDlg
{
    const int Icons = 10, IncomeSeconds = 600;

    public static RewardTip Instance;

    public TurntTipInfo turntTipInfo;
    public GameObject infoObj;

    /// <summary>Degrees that the glow turns in a frame.</summary>
    readonly Vector3 v3 = new(0, 0, -1);

    /// <summary>The kind.</summary>
    public int showIndex;

    /// <summary>Where some diamonds spring from.</summary>
    public Vector3 startPosition;
    public int aixin;

    /// <summary>Diamonds, and coins.</summary>
    public double zuanshi, coin;
    bool isTable;
    Action _ac;

    public override void Awake() => Instance = this;

    public override void OnEnable() => infoObj.SetActive(false);

    public override void Update()
    {
        if (infoObj.activeSelf) turntTipInfo.glow.transform.Rotate(v3);
    }

    /// <param name="ac">Runs after the payment, if <paramref name="isTable"/> is set.</param>
    public void Show(int showIndex, string text, int aixin, double zuanshi, double coin, bool isTable, Action ac)
    {
        (this.showIndex, this.aixin, this.zuanshi, this.coin, this.isTable, _ac) = (showIndex, aixin, zuanshi, coin, isTable, ac);
        bool goes = showIndex is 2 or 3;
        turntTipInfo.glow.SetActive(!goes);
        turntTipInfo.tipText.gameObject.SetActive(!goes);
        turntTipInfo.tipText.text = text;
        turntTipInfo.closeTipBtn.SetActive(!goes);
        infoObj.SetActive(true);
        SoundManager.Instance.Play(SoundId.Reward);
        UIManager.Instance.UICaiDai();
        for (int i = 0; i < turntTipInfo.imgList.Count; i++) turntTipInfo.imgList[i].SetActive(i == showIndex);
        if (!goes) return;
        ClipPlayer picture = showIndex == 2 ? turntTipInfo.anim1 : turntTipInfo.anim2;
        picture.Play("SkillTipDlg2");
        StartTask(UIManager.Instance.AnimListener(picture, "SkillTipDlg2", () => infoObj.SetActive(false)));
    }

    public void CloseBtn()
    {
        infoObj.SetActive(false);
        switch (showIndex)
        {
            case 0:
                MainLayer._instance.CoinCollect(coin);
                break;
            case 4:
                MainLayer._instance.CoinCollect(AppData.Instance.averageProfit * IncomeSeconds);
                break;
            case 5:
                PayDiamonds(Vector3.zero, zuanshi == 0 ? 100 : zuanshi);
                break;
            case 6 or 7:
                PayDiamonds(startPosition, 50);
                break;
        }
        // The next prize is heard when the dialog opens anew.
        UIManager.Instance.HideDlg<RewardTip>(false);
        if (isTable) _ac?.Invoke();
    }

    static void PayDiamonds(Vector3 from, double count) => UIAnimPool._instance.Create(0, from, TopDlg._instance.diamondsImg, Icons, count, MainLayer._instance.RefreshNum, null, true);
}
