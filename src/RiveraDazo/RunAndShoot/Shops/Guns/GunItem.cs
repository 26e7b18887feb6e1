/*
 * Draws one gun of the shop and takes the tap on it. GunGroup hands it its gun through InitData;
 * after that, and while it is enabled, the events of ActionMgr redraw it when a gun is picked,
 * improved or bought. A tap on an owned gun switches to it, a tap on another only records that it
 * was looked at. Both raise OnChangeGunAction, which GunPanel follows too.
 */
namespace RunAndShootEnter;

/// <summary>A gun in the shop.</summary>
public class GunItem : Component
{
    public GunInfo info;
    public GameObject selectGo;

    /// <summary>The frame shows the grade.</summary>
    public Image loadImage, icon;

    // These stay hidden.
    public GameObject fireGo, vedioGo, conditionsGo;
    public Label fireText, vedioText;

    /// <summary>It is not owned; and it can't be bought yet.</summary>
    public GameObject maskGo, unLockGo;

    /// <summary>From the lowest grade to the highest.</summary>
    public Sprite[] loadLevelSprite;

    /// <summary>It can be bought and was not looked at.</summary>
    public GameObject newImage;
    GunGroup gunGroup;
    bool isUnlock, isActive;

    static SkinMgr skins => SkinMgr.Instance;

    public override void OnEnable()
    {
        ActionMgr news = ActionMgr.Instance;
        news.OnChangeGunAction += Refresh;
        news.OnLevelUpAction += OnLevelUpRefresh;
        news.OnBuyGunAction += OnBuyGun;
        // Catches up on events missed while it was disabled. Before InitData it does nothing,
        // since gunGroup is still null.
        Refresh(skins.GetGunModeIndex);
    }

    public override void OnDisable()
    {
        ActionMgr news = ActionMgr.Instance;
        news.OnChangeGunAction -= Refresh;
        news.OnLevelUpAction -= OnLevelUpRefresh;
        news.OnBuyGunAction -= OnBuyGun;
    }

    public void InitData(GunInfo info, GunGroup gunGroup)
    {
        (this.info, this.gunGroup) = (info, gunGroup);
        int grade = (int)info.gradeType;
        // Grade 1 takes sprite 0. A grade outside the array leaves the frame as it is.
        if (grade >= 1 && grade <= loadLevelSprite.Length) loadImage.sprite = loadLevelSprite[grade - 1];
        icon.sprite = Exhibit.GunIcon(info.index);
        icon.SetNativeSize();
        Refresh(skins.GetGunModeIndex);
    }

    /// <param name="gunId">The one that is shown.</param>
    public void Refresh(int gunId)
    {
        if (gunGroup == null) return;
        selectGo.SetActive(gunId == info.index);
        isActive = skins.JudgeGunSwitch(info.index);
        fireGo.SetActive(false);
        vedioGo.SetActive(false);
        conditionsGo.SetActive(false);
        maskGo.SetActive(!isActive);
        // The level itself must be passed: with passLevel 5 the gun opens once HeightestLevel is
        // 6.
        isUnlock = info.passLevel < GameMgr.Instance.HeightestLevel;
        unLockGo.SetActive(!isUnlock && !isActive);
        newImage.SetActive(!isActive && isUnlock && !skins.isNotInspect(info.index));
        FireTextSet();
    }

    public void FireTextSet()
    {
        GunInfoStruct gun = skins.GetGunInfoStruct(info.index);
        fireText.text = gun.curHurt + "/" + gun.heighestHurt;
    }

    public void OnLevelUpRefresh()
    {
        if (info.index == skins.GetGunModeIndex) FireTextSet();
    }

    /// <summary>
    /// The id is not used; each item asks about its own gun.
    /// </summary>
    public void OnBuyGun(int id) => maskGo.SetActive(!skins.JudgeGunSwitch(info.index));

    public void Btn_OnSelectClick()
    {
        bool isOwned = skins.JudgeGunSwitch(info.index);
        if (isOwned) skins.SwitchSkin(info.index, SkinBaseItem.SkinType.Gun);
        else skins.InspectGun(info.index);
        // Comes after the switch or the look was recorded, because the listeners read that state
        // again: this item's own Refresh, for one, decides there whether newImage stays.
        ActionMgr.Instance.OnChangeGunAction?.Invoke(info.index);
        if (isOwned) SkinSys.Instance.SetSinComponent(SkinBaseItem.SkinType.Gun);
    }
}
