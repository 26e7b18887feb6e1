/*
 * Draws one cell of a shop page and handles a click on it. InitData gives the cell its kind and
 * number and builds its picture or model; from then on Refresh redraws it from SkinMgr, on
 * enabling and whenever OnChangeSkinRefreshAction is raised. A click changes what is worn in
 * SkinMgr first, and RandomSelect then passes the change on to the hero, the showroom and the
 * other cells. The lottery in SkinItemGroup uses RandomItem to light cells and ends with
 * RandomSelect on the winner.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A body or a trail in the shop.</summary>
public class SkinItem : Component
{
    /// <summary>In its table.</summary>
    public int indexID;
    public SkinBaseItem.GetSkinType itemGetType;
    public SkinBaseItem.SkinType itemSkinType;

    /// <summary>Of a trail.</summary>
    public Image iconGo;
    public Image bgImage;

    /// <summary>Not owned, owned, worn.</summary>
    public Sprite[] bgSprites;

    /// <summary>He wears it; the lottery passes; it is not owned.</summary>
    public GameObject selectGo, randomGo, maskGo;

    /// <summary>Above the body.</summary>
    public GameObject modeGo;
    GameObject modePrefab;

    /// <summary>The films that a boss's thing still wants.</summary>
    public GameObject bossSignGo;
    public Label mesText;
    public SkinItemGroup _skinItemGroup;

    static SkinMgr skins => SkinMgr.Instance;

    /// <summary>
    /// The switch binds tighter than ==, so it first picks the worn number of this kind, and
    /// indexID is compared with that.
    /// </summary>
    bool isWorn => indexID == itemSkinType switch
    {
        SkinBaseItem.SkinType.PlayBody => skins.GetCurSkinDataID.playBodyID,
        SkinBaseItem.SkinType.Gun => skins.GetCurSkinDataID.gunID,
        _ => skins.GetCurSkinDataID.trailingID,
    };

    public override void OnEnable()
    {
        ActionMgr.Instance.OnChangeSkinRefreshAction += Refresh;
        // A new cell is switched on before InitData has given it a number, and with 0 there is
        // nothing to look up yet.
        if (indexID > 0) Refresh();
    }

    public override void OnDisable() => ActionMgr.Instance.OnChangeSkinRefreshAction -= Refresh;

    public void InitData(SkinBaseItem.GetSkinType route, SkinBaseItem.SkinType kind, int index)
    {
        (itemGetType, itemSkinType, indexID) = (route, kind, index);
        bool isTrail = kind == SkinBaseItem.SkinType.Trailing;
        iconGo.gameObject.SetActive(isTrail);
        modeGo.SetActive(!isTrail);
        if (isTrail)
        {
            iconGo.sprite = Exhibit.TrailIcon(index);
            iconGo.SetNativeSize();
        }
        else CreateMode(kind);
        // Hidden before Refresh, which touches the sign only for things of bosses and may leave it
        // as it is.
        bossSignGo.SetActive(false);
        Refresh();
    }

    public void CreateMode(SkinBaseItem.SkinType kind)
    {
        if (kind == SkinBaseItem.SkinType.Gun)
        {
            Exhibit.Put(ref modePrefab, Exhibit.Gun(indexID), modeGo.transform);
            // Put sets size, place and turn to neutral, so the gun's own pose has to follow it.
            modePrefab.transform.localScale = Vector3.one * 3;
            (modePrefab.transform.localPosition, modePrefab.transform.localEulerAngles) = (new Vector3(-0.35f, 0.7f, 0), new Vector3(-90, 180, 0));
        }
        else if (kind == SkinBaseItem.SkinType.PlayBody)
        {
            Exhibit.Put(ref modePrefab, Exhibit.Body(indexID), modeGo.transform);
            modePrefab.GetComponent<AvatarControl>().MaterialControl(skins.JudgePlayerModeSwitch(indexID));
        }
    }

    public void Refresh()
    {
        bool isOwned = skins.JudgeSkinSwitch(indexID, itemSkinType);
        if (itemSkinType == SkinBaseItem.SkinType.PlayBody && modePrefab != null) modePrefab.GetComponent<AvatarControl>().MaterialControl(isOwned);
        maskGo.SetActive(!isOwned);
        // Worn is asked first, since a worn thing would otherwise get the plain sprite of an owned
        // one.
        SetBgIcon(isWorn ? 2 : isOwned ? 1 : 0);
        selectGo.SetActive(isWorn);
        // A redraw also puts out a light that the lottery has left on.
        randomGo.SetActive(false);
        if (itemGetType == SkinBaseItem.GetSkinType.Boss && itemSkinType != SkinBaseItem.SkinType.Gun) RefreshBossSign(isOwned);
    }

    /// <summary>
    /// Redrawing can change what the player owns: once enough films are seen, the thing is given
    /// here.
    /// </summary>
    void RefreshBossSign(bool isOwned)
    {
        (int passLevel, int pay) = itemSkinType == SkinBaseItem.SkinType.PlayBody
            ? (skins.GetPlayModeInfo(indexID).passLevel, skins.GetPlayModeInfo(indexID).pay)
            : (skins.GetTrailingInfo(indexID).passLevel, skins.GetTrailingInfo(indexID).pay);
        // The level must be passed by one: with passLevel 10 nothing happens at a highest level of
        // 10, and the count appears at 11.
        if (passLevel >= GameMgr.Instance.HeightestLevel) return;
        int seen = TaskMgr.Instance.vedioNumber;
        // With pay 5 and 3 films seen, the sign reads "3/5"; at 5 it goes away and the thing is
        // added if it is missing.
        bossSignGo.SetActive(seen < pay);
        if (seen < pay) mesText.text = seen + "/" + pay;
        else if (!isOwned) skins.AddSkin(indexID, itemSkinType);
    }

    public void OnSelectClick()
    {
        // A worn gun goes on, so choosing it again repeats the switch and its display.
        if (isWorn && itemSkinType != SkinBaseItem.SkinType.Gun) return;
        if (!skins.JudgeSkinSwitch(indexID, itemSkinType))
        {
            ShowDynamicTextMgr.Instance.ShowHintText(RunAndShootEnter.Instance.notOwned);
            Log.Info("你尚未拥有..........");
            return;
        }
        // SwitchSkin comes first because the showroom reads the worn number from SkinMgr, not from
        // this cell.
        skins.SwitchSkin(indexID, itemSkinType);
        RandomSelect();
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
    }

    /// <summary>It was put on: the hero and the showroom follow.</summary>
    public void RandomSelect()
    {
        if (itemSkinType == SkinBaseItem.SkinType.PlayBody) SkinSys.Instance.SetPlayerModeComponent();
        UIShowModeSys.Instance.SetSinComponent(itemSkinType);
        // Raised last, so that each enabled cell, this one too, redraws with the new choice.
        ActionMgr.Instance.OnChangeSkinRefreshAction?.Invoke();
    }

    public void RandomItem(float interval) => StartTask(RandomGoCorotinue(interval));

    public IEnumerator RandomGoCorotinue(float interval)
    {
        randomGo.SetActive(true);
        yield return Wait.Seconds(interval);
        randomGo.SetActive(false);
    }

    public void SetBgIcon(int i) => bgImage.sprite = bgSprites[i];

    /// <param name="color">"#ff8800" or a name.</param>
    public void SetIconColor(string color)
    {
        // A text that can't be read as a colour leaves the present one.
        if (Color.TryParse(color, out Color parsed)) GetComponent<Image>().color = parsed;
    }
}
