/*
 * Carries the whole flow of a shop row, while subclasses say where its data is and how it is
 * previewed and worn. Init draws the row from config and ownership. BtnClick wears an owned item
 * at once, or loads the home screen's buy button with the way to get a locked one. ActBuy takes
 * the money and goes on to Unlock, which grants and wears the item after its animation; ActAd only
 * records a trial.
 */
namespace DovoriDozezoriEnter;

/// <summary>A row of the shop: something that is the player's, or how he gets it.</summary>
public abstract class ShopRow : Component
{
    /// <summary>
    /// Values of type. Less 1 they are positions in objType; type 0 has no mark.
    /// </summary>
    protected const int SignIn = 1, Buy = 2, Film = 3;

    /// <summary>Marks for the three ways to get it.</summary>
    public List<GameObject> objType = new();
    public int index, type;

    /// <summary>It is in use; it is locked; it is locked and looked at.</summary>
    public GameObject select, lockObj, lockSelect;
    public ParticleSystem unLockEff;

    /// <summary>It is the player's; it is being bought.</summary>
    [NotStored] public bool lockBool, lockBool2;
    public Label buyNum;
    public ClipPlayer lockAnim;
    public int price;
    public Image bg;

    /// <summary>Names the day that gives it.</summary>
    public Label signDay;

    public AppData ThisAppData => AppData.instance;
    protected static MainLayer main => MainLayer.instance;
    protected static RewardPlayer stage => RewardPlayer.instance;

    /// <summary>
    /// Indexed by the row's index; true means it is the player's.
    /// </summary>
    protected abstract List<bool> owned { get; }

    /// <summary>The one in use.</summary>
    protected abstract int current { get; set; }
    protected abstract TryType trial { get; }

    /// <summary>What the statistics call it.</summary>
    protected abstract (string name, string key) sale { get; }
    protected abstract (int type, int price) ReadRow();

    /// <summary>On the stage of the menus.</summary>
    protected abstract void Preview();
    protected abstract void PreviewPoints();
    protected abstract void Wear();
    protected abstract void InitList();
    protected abstract void LookAt(int index);

    public override void OnEnable()
    {
        lockBool2 = false;
        unLockEff.gameObject.SetActive(false);
    }

    public void Init()
    {
        (type, int cost) = ReadRow();
        if (type != 0)
            for (int i = 0; i < objType.Count; i++) objType[i].SetActive(i == type - 1);
        // Price is filled only for rows that are sold; for others it keeps its former value.
        if (type == Buy) buyNum.text = (price = cost).ToString();
        lockBool = owned[index];
        bool isCurrent = current == index;
        lockObj.SetActive(!lockBool);
        select.SetActive(lockBool && isCurrent);
        bg.sprite = main.heroEffectInfo.btnBg2[isCurrent ? 0 : 1];
        lockSelect.SetActive(false);
    }

    public void BtnClick()
    {
        // Comes before the test for ownership, so locked items show their points too.
        PreviewPoints();
        SoundManager.instance.Play(SoundId.UIBtn);
        if (lockBool)
        {
            main.ShowUpAndBuy(MainBtnType.up);
            Use();
            return;
        }
        LookAt(index);
        // With no way to get it, the item is only marked as looked at, and the lower panel stays
        // as it was.
        if (type == 0) return;
        Preview();
        if (type == SignIn) main.BuyAct(null, BuyBtnType.signIn, 0, signDay.text);
        else if (type == Buy) main.BuyAct(ActBuy, BuyBtnType.buy, price, "");
        else
        {
            main.BuyAct(ActAd, BuyBtnType.ad, 0, "");
            // Must follow BuyAct, which ends by showing the buy panel and would cover this choice.
            if (ThisAppData.tryType == trial && ThisAppData.tryId == index) main.ShowUpAndBuy(MainBtnType.tryIng);
        }
    }

    void Use()
    {
        // Set first, because Init compares each row with it and AtkHpNum reads the worn ids.
        current = index;
        Wear();
        InitList();
        Preview();
        main.AtkHpNum();
    }

    public void ActBuy()
    {
        // Having exactly the price is enough: 300 of 300 buys and leaves 0.
        if (ThisAppData.moneyNum < price)
        {
            Preview();
            main.NoMoney();
            return;
        }
        // Keeps a second press during the animation from being charged again; OnEnable clears the
        // flag.
        if (lockBool2) return;
        main.buyAct = null;
        main.ShowUpAndBuy(MainBtnType.up);
        lockBool = lockBool2 = true;
        ThisAppData.moneyNum -= price;
        Unlock();
    }

    /// <summary>For one level.</summary>
    public void ActAd() => SDKControl.Instance.ShowAd(AdType.VIDEO, seen =>
    {
        // An ad not seen to the end changes nothing. Otherwise only the trial is stored, and
        // ownership stays as it was.
        if (!seen) return;
        (ThisAppData.tryType, ThisAppData.tryId) = (trial, index);
        main.ShowUpAndBuy(MainBtnType.tryIng);
    });

    public void Unlock()
    {
        lockAnim.Play("LockAnim");
        StartTask(UIManager.instance.AnimListener(lockAnim, "LockAnim", () =>
        {
            SDKControl.Instance.Count("5", sale.name, (sale.key, index));
            unLockEff.gameObject.SetActive(true);
            unLockEff.Play();
            // Must be set before Use, whose InitList redraws the locks from it.
            owned[index] = true;
            Use();
            main.ShowUpAndBuy(MainBtnType.up);
        }));
    }

    public void AdLockNum() { }
}
