/*
 * Lets the player look through the heroes, buy one or put one on. Each SkinItem click comes to
 * Select, which wears an owned hero at once, or shows a locked one with its price and keeps the
 * purchase in BuyBack. BtnClickList takes the money and calls BuyBack; the row's animation then
 * ends in Select again, this time as owned. The hero with index 1 is not sold but unlocked by
 * OnShow when signIn is true.
 */
namespace DovoriDozezoriEnter;

/// <summary>All heroes: to look at, to buy, to choose.</summary>
public class SkinDlg : BaseDlg
{
    /// <summary>The one who comes with the daily presents.</summary>
    const int Present = 1;

    public static SkinDlg instance;

    public Image weapIcon;
    public List<Sprite> weapIconList = new();
    public GameObject buyBtn, selectBtn, playBtn;
    public Label butPricet;
    public List<SkinItem> skinItemList = new();

    /// <summary>Marks the hero in use.</summary>
    public GameObject use;
    /// <summary>
    /// Null for an owned hero, which makes the buy button do nothing.
    /// </summary>
    [NotStored] public Action BuyBack;

    /// <summary>The hero looked at.</summary>
    public int index;
    public GameObject sing_In;
    public ClipPlayer anim;
    public Label playerName;
    public bool signIn;
    public GameObject scroll_View;

    static AppData data => AppData.instance;

    public override void Awake()
    {
        instance = this;
        if (App.instance.longScreen) scroll_View.transform.localPosition = new Vector3(0, -333, 0);
    }

    /// <param name="obj">A table that has as "signIn" whether the present is due.</param>
    public override void OnShow(object obj)
    {
        // Throws if obj is not such a table, or lacks a bool under "signIn".
        signIn = (bool)((Dictionary<string, object>)obj)["signIn"];
        foreach (SkinItem row in skinItemList) row.Init(ConfigManager.instance.SkinConfig);
        Select(data.nowPlayerId, true, null);
        base.OnShow(obj);
        // Comes last, so the dialog first shows the worn hero and the present replaces him when
        // its animation ends.
        if (signIn) skinItemList[Present].UnLock();
    }

    /// <summary>
    /// Passing null hides all three buttons.
    /// </summary>
    void ShowButton(GameObject shown)
    {
        foreach (GameObject button in new[] { playBtn, buyBtn, selectBtn }) button.SetActive(button == shown);
    }

    /// <param name="action">What buying does.</param>
    public void Select(int hero, bool owned, Action action)
    {
        // Undoes the disabling done at payment, so every selection can be bought again.
        buyBtn.GetComponent<Button>().enabled = true;
        index = hero;
        if (owned)
        {
            // Choosing an owned hero is wearing him: the id is stored and the player object
            // changes without a further button.
            data.nowPlayerId = index;
            PlayerControl.instance.ShowPlayerObj();
            foreach ((int i, SkinItem row) in skinItemList.Index())
            {
                row.select.SetActive(false);
                row.use.SetActive(i == index);
            }
        }
        SkinInInfo info = ConfigManager.instance.SkinConfig.GetInfo(index);
        playerName.text = info.nameEnglish;
        weapIcon.sprite = weapIconList[index];
        weapIcon.SetNativeSize();
        RewardPlayer.instance.Init(index, true);
        BuyBack = action;
        sing_In.SetActive(false);
        // True for every owned hero too, since the branch above has just made him the current one.
        if (index == data.nowPlayerId)
        {
            if (index == Present) skinItemList[Present].lockObj.SetActive(false);
            ShowButton(playBtn);
            // There is a single marker, moved from row to row by changing its parent.
            use.transform.SetParent(skinItemList[index].center.transform);
            use.transform.localPosition = Vector3.zero;
        }
        else
        {
            foreach ((int i, SkinItem row) in skinItemList.Index()) row.select.SetActive(i == index);
            butPricet.text = info.price.ToString();
            sing_In.SetActive(index == Present);
            // The present has no buy button, only the sign-in hint.
            ShowButton(index == Present ? null : buyBtn);
        }
        // Looking at a locked hero leaves the rows' heights alone; an owned one is raised to 30
        // and the others go back to 0.
        if (!owned) return;
        foreach ((int i, SkinItem row) in skinItemList.Index()) row.center.transform.localPosition = new Vector3(0, i == index ? 30 : 0, 0);
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // Buttons are told apart by their object names, so renaming one in the scene breaks its
        // click.
        if (button.name is "PlayBtn" or "ClostBtn") UIManager.instance.HideDlg<SkinDlg>(false);
        else if (button.name == "BuyBtn" && BuyBack is not null)
        {
            int price = ConfigManager.instance.SkinConfig.GetInfo(index).price;
            if (data.moneyNum < price)
            {
                MainLayer.instance.NoMoney();
                return;
            }
            // Disabled before paying, so a second press cannot be charged while the animation
            // runs; Select enables it again.
            buyBtn.GetComponent<Button>().enabled = false;
            data.moneyNum -= price;
            BuyBack();
        }
        else if (button.name == "SelectBtn") Select(index, true, null);
    }
}
