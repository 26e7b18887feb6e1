/*
 * Fills the shop's boxes from the StoreStatic table, one row for a box with keys counted from 1,
 * and hands out the hints they sell. OnButtonClick leads to GetByMoney, or to GetByAd, whose
 * advert reports back to GetBulb. Both ways meet in ReachFly, which looks the row up and sends its
 * bulbs to the top bar. ReFresh then redraws the prices and that bar from the player's data.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Sells hints: one for an advert, the others for coins.</summary>
public class ShopPanel : BulbPanel
{
    const int ForAdvert = 1;
    static readonly Color colorRed = new(0.9686275f, 0.3882353f, 0.4313726f), colorWhite = Color.white;

    readonly List<Image> Items = new();

    static StoreStaticItem Row(int key) => StaticPool.Get<StoreStatic>().GetByKey(key);

    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Image>();
        FindComponent<Label>();
        // Box n lands at index n - 1, and ReachFly counts on that: key 3 flies from Items[2].
        for (int box = 1; box <= 5; box++) Items.Add(transform.Find("Img_Background/box" + box + "/img_Bulb").GetComponent<Image>());
    }

    public override void Show(object info)
    {
        ReFresh();
        GetComponent<Animator>().SetTrigger("Enter");
        SetShown("Img_Ad_Load", false);
    }

    public override void ReFresh()
    {
        InitView();
        UIManager.Instance.ReFresh(UIDefine.TopBarPanel);
    }

    public void InitView()
    {
        List<Label> goods = GetUIComponents<Label>("lab_Bulb"), prices = GetUIComponents<Label>("lab_text");
        // The two lists are matched by position, so each goods label needs a price label at the
        // same index.
        for (int i = 0; i < goods.Count; i++)
        {
            if (Row(i + 1) is not { } row) continue;
            goods[i].text = "x " + KMBTUtil.FloatToKMBT(row.GoodsCount);
            bool isFree = row.Cost == ForAdvert;
            prices[i].text = isFree ? I18nUtil.Get("Free") : KMBTUtil.FloatToKMBT(row.CostCount);
            // A price equal to the player's money stays white, as GetByMoney accepts it too.
            if (!isFree) prices[i].color = GameDataMgr.Instance.Money < row.CostCount ? colorRed : colorWhite;
        }
    }

    public override void OnButtonClick(string name)
    {
        // The last character of a coin button's name is the row key: "Btn_GetByMoney3" gives '3' -
        // '0' = 3, so a key has one digit.
        if (name == "Btn_Close") GetComponent<Animator>().SetTrigger("Exit");
        else if (name == "Btn_GetByAd") GetByAd();
        else if (name.StartsWith("Btn_GetByMoney")) GetByMoney(name[^1] - '0');
        GameMgr.I.PlaySound(false, "Click", 0);
    }

    public void GetByAd()
    {
        Log.Info("GetByAd");
        PlayAdvert("Btn_GetByAd", GetBulb);
    }

    public void GetBulb(Error error)
    {
        if (error is null) ReachFly(1);
        EndAdvert(error);
        GetUIComponent<Button>("Btn_GetByAd").interactable = true;
        ReFresh();
    }

    public void GetByMoney(int key)
    {
        Log.Info("GetByMoney");
        if (Row(key) is not { } row || GameDataMgr.Instance.Money < row.CostCount) return;
        ReachFly(key);
        // Paid before ReFresh, so that prices are coloured by what is left: of 150 coins a
        // purchase for 100 leaves 50, and another price of 100 turns red.
        GameDataMgr.Instance.Money -= row.CostCount;
        ReFresh();
    }

    public void ReachFly(int key)
    {
        // Without tables there are no goods.
        if (Row(key) is not { } row) return;
        if (UIManager.Instance.GetPanel<TopBarPanel>(UIDefine.TopBarPanel).Exists(out TopBarPanel bar)) SendBulbs(Items[key - 1].gameObject, bar.Img_Bulb.transform, row.GoodsCount);
    }

    // Other code knows the arrival of a bulb by these names.
    public void ReachBackByAd(int index) => ReachBack(index);
    public void ReachBackByMoney(int index) => ReachBack(index);
}
