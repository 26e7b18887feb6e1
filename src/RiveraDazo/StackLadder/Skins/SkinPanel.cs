/*
 * Shows one kind of skin with its price and plays the draw after a purchase. SetData has to hand
 * over a group before Refresh can fill the tiles. OnBuyClick pays and settles the skin at once
 * through RandomBuy; Update and RandomSkin then only move the light until it rests on
 * randomSkinID. While inRandom is set, a second purchase cannot start.
 */
namespace StackLadderEnter;

/// <summary>A page of the skin room. What is bought there is drawn by lot: lights run over the tiles before it shows.</summary>
public class SkinPanel
{
    public SkinType skinType;
    public GameObject go;
    public SkinGroup skinGroup;
    public List<SkinView> viewList = new();
    public Label txtTitle, txtCost, txtAdGain;
    public Button btnBuy;
    public BigNumber cost = new(0);

    /// <summary>The lights run.</summary>
    public bool inRandom;

    /// <summary>The lit skin, and the one that was bought.</summary>
    public int curRandomID, randomSkinID;
    public int curCount, randomCount = 10;
    public float curTime, randomTime = 0.25f;

    public SkinPanel(SkinType skinType, GameObject go)
    {
        (this.skinType, this.go) = (skinType, go);
        txtTitle = Util.GetChildControl<Label>(go, "title");
        btnBuy = Util.GetChildControl<Button>(go, "BtnLayout/btnBuy");
        txtCost = Util.GetChildControl<Label>(go, "BtnLayout/btnBuy/Text");
        txtAdGain = Util.GetChildControl<Label>(go, "BtnLayout/btnAdAddCoin/Text");
        // One view for each child of "skins", so the number of tiles limits how many skins can be
        // seen.
        foreach (Transform tile in go.transform.Find("skins")) viewList.Add(new SkinView(tile.gameObject));
        go.SetActive(true);
        btnBuy.onClick.AddListener(OnBuyClick);
    }

    public void SetData(SkinGroup group, bool open)
    {
        skinGroup = group;
        // Ends a draw that was cut short. The skin is already paid for and saved by then, so only
        // the lights are lost.
        if (open) (inRandom, curCount, curTime) = (false, 0, 0);
        Refresh();
    }

    public void Refresh()
    {
        // During a draw the tiles are left as they are, since filling them again would give away
        // the bought skin; title, price and button still change.
        if (!inRandom)
        {
            List<SkinInfo> skins = skinGroup.skinDic.GetValueOrDefault(skinType) ?? [];
            for (int i = 0; i < viewList.Count; i++)
            {
                viewList[i].go.SetActive(i < skins.Count);
                if (i < skins.Count) viewList[i].SetData(skins[i]);
            }
        }
        Util.SetText(txtTitle, skinType.ToString());
        cost.SetNumber(skinGroup.GetCost(skinType));
        txtCost.text = skinGroup.IsMax(skinType) ? RefLanguage.GetValue("SellOut") : cost.ToString();
        btnBuy.GetComponent<PriceButton>().Show(skinGroup.CanBuy(skinType));
    }

    public void OnBuyClick()
    {
        if (inRandom || skinGroup is null) return;
        SoundMgr.Instance.PlaySound("click");
        if (!skinGroup.CanBuy(skinType))
        {
            MsgTipWindow.Instance.ShowTip("Not enough coin");
            return;
        }
        inRandom = true;
        SoundMgr.Instance.PlaySound("cost");
        // Has to come before RandomBuy, which draws from Chance.
        Chance.Seed((int)TimeMgr.Instance.GetTimeStamp(true));
        randomSkinID = skinGroup.RandomBuy(skinType);
        // Starts with a full interval, so the first light comes on at the next Update and not a
        // quarter of a second later.
        curTime = randomTime;
    }

    public void Update()
    {
        if (!inRandom) return;
        curTime += Clock.deltaTime;
        if (curTime < randomTime) return;
        curTime = 0;
        // With ten steps of 0.25 seconds the first comes at once, the tenth after about 2.25
        // seconds, and the draw closes one interval later.
        if (curCount < randomCount)
        {
            RandomSkin();
            return;
        }
        inRandom = false;
        curCount = 0;
        Refresh();
        SkinWindow.Instance.ChangeModel();
    }

    public void RandomSkin()
    {
        curCount++;
        // Takes part: a visible, filled tile whose skin is locked or was just bought, except the
        // one drawn last. RandomBuy has already unlocked the bought skin, so without its own test
        // it would be missing here.
        List<SkinView> lots = viewList.FindAll(v => v.go.activeSelf && v.info is not null && (!v.info.IsUnlock || v.skinID == randomSkinID) && v.skinID != curRandomID);
        // Happens when the last locked skin is bought: the first step lights it and the second
        // finds no other. The count then jumps to its end, and the next interval closes the draw.
        if (lots.Count == 0)
        {
            curCount = randomCount;
            return;
        }
        curRandomID = lots[ToolMgr.Instance.RangeWithMax(0, lots.Count - 1)].skinID;
        // The last step overrules the lot, so the light ends on the skin that was bought.
        if (curCount == randomCount) curRandomID = randomSkinID;
        SoundMgr.Instance.PlaySound("rung" + curCount);
        foreach (SkinView view in viewList) view.Select(view.skinID == curRandomID);
    }

    public void SuccessAD() => CurrencyMgr.Instance.AddCoin(BattleCtrl.Instance.curGameType, 2000);
}
