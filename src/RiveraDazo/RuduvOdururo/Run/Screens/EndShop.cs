/*
 * Fills up to three slots when it is enabled: 0 and 1 with guns, 2 with an outfit. Offer writes a
 * slot's picture and texts and keeps its price and list index in _price and _index, which the
 * buttons read later. BuyGun buys through UIManager or, when diamonds are short, opens a dialog.
 */
namespace RuduvOdururoEnter;

/// <summary>At the end of a road: two guns for diamonds and an outfit for a film.</summary>
public class EndShop : Component
{
    public List<Image> images = new();
    public List<Label> names = new(), prices = new();
    int[] _price = new int[3], _index = new int[3];

    /// <summary>Diamonds have been offered.</summary>
    public int getTimes;

    public override void OnEnable()
    {
        getTimes = 0;
        (_price, _index) = (new int[3], new int[3]);
        Init();
    }

    public void Init()
    {
        AppData data = AppData.Instance;
        OfferGun(0, "SQ");
        OfferGun(1, "CFQ");
        List<SkinInfo> skins = ConfigManager.Instance.skinConfig.infos;
        // Takes the last outfit whose isAD is neither 0 nor -1 and whose isLock is not 1.
        int skin = skins.FindLastIndex(s => s.isAD is not (0 or -1) && data.isLock[skins.IndexOf(s)] != 1);
        if (skin >= 0) Offer(2, GameInfo._instance.skins[skin], skins[skin].name, RuduvOdururoEnter.Instance.freeText, 0, skin);
    }

    void OfferGun(int slot, string type)
    {
        List<TankInfo> guns = ConfigManager.Instance.tankConfig.infos;
        // Takes the first gun of the type whose GunLock is 0. This index counts from 0 but
        // GunItem.Picture from 1, so index 4 asks for picture 5.
        int gun = guns.FindIndex(g => g.type == type && AppData.Instance.GunLock[guns.IndexOf(g)] == 0);
        if (gun >= 0) Offer(slot, GunItem.Picture(gun + 1), guns[gun].name, guns[gun].price.ToString(), guns[gun].price, gun);
    }

    void Offer(int slot, Sprite picture, string name, string priceText, int price, int index)
    {
        images[slot].sprite = picture;
        names[slot].text = name;
        prices[slot].text = priceText;
        (_price[slot], _index[slot]) = (price, index);
    }

    public void OnBtnListener(GameObject btn)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        // The last character of the name is the slot: for "BuyBtn1", '1' - '0' gives 1.
        if (btn.name is "BuyBtn0" or "BuyBtn1") BuyGun(btn.name[^1] - '0');
        else if (btn.name == "BuyBtn2") SDKControl.Instance.ShowAd(AdType.VIDEO, "video_1", isSeen =>
        {
            if (isSeen) UIManager.Instance.GetSkin(_index[2], isMain: true);
        });
    }

    void BuyGun(int slot)
    {
        UIManager screens = UIManager.Instance;
        // Sold already: it stays on show until the shop opens again.
        if (_price[slot] > 0 && AppData.Instance.GunLock[_index[slot]] == 1) return;
        if (AppData.Instance.diamonds >= _price[slot])
        {
            screens.GetGunMethod(_price[slot], _index[slot], true);
            Log.Info("解锁..." + _index[slot]);
        }
        else if (getTimes == 0)
        {
            // Further shortages show only the tip, until OnEnable sets this back to 0.
            getTimes = 1;
            screens.ShowDlg<GetDiamDlg>(null);
        }
        else screens.ShowDlg<TipDlg>(RuduvOdururoEnter.Instance.poorText);
    }
}
