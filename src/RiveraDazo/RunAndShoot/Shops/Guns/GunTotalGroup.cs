/*
 * Builds one page and one dot for each way to come by a gun, then opens the page of the gun he
 * wears. Start does the building and keeps the grouping in dicGetType; each later OnEnable only
 * turns to the worn gun's page again. While enabled, it listens for the page changes that
 * ScrollGroup raises and recolours the dots.
 */
namespace RunAndShootEnter;

/// <summary>The pages of the gun shop: one for each way to come by a gun.</summary>
public class GunTotalGroup : PageGroup
{
    Dictionary<SkinBaseItem.GetSkinType, List<int>> dicGetType;

    public override void Start() => CreateItemWithGetType();

    public override void OnEnable()
    {
        ActionMgr.Instance.OnGunPageChangeAction += OnPageChange;
        // On the first enabling Start has not run yet: there are no pages, and PageTo would find
        // no positions.
        if (dicGetType is not null) ShowWorn();
    }

    public override void OnDisable() => ActionMgr.Instance.OnGunPageChangeAction -= OnPageChange;

    public void CreateItemWithGetType()
    {
        dicGetType = ByWay(SkinMgr.Instance.GetGunCount(), gun => SkinMgr.Instance.GetGunInfo(gun).getSkinType);
        foreach ((SkinBaseItem.GetSkinType way, List<int> guns) in dicGetType)
        {
            // The dots so far are the number of this page, from 0, because its own dot is added
            // only afterwards.
            InstantiateItemGo(itemGroupGo).GetComponent<GunGroup>().CreateGunItem(way, guns, selectImages.Count);
            CreateSelectGroup();
        }
        scrollGroup.ResetPos(dicGetType.Count);
        ShowWorn();
    }

    void ShowWorn()
    {
        // PageTo raises no page event, so the dots are marked by hand on the next line.
        scrollGroup.PageTo(GetCurPageId());
        OnPageChange(GetCurPageId());
    }

    /// <summary>That of the gun he wears.</summary>
    public int GetCurPageId() => ReturnId(SkinMgr.Instance.GetGunInfo(SkinMgr.Instance.GetCurSkinDataID.gunID).getSkinType);
    /// <summary>
    /// Pages stand in the order in which the guns first name their ways, so this fits while Boss
    /// comes second.
    /// </summary>
    public int ReturnId(SkinBaseItem.GetSkinType getType) => getType == SkinBaseItem.GetSkinType.Boss ? 1 : 0;
    public void OnPageChange(int id) => ShowPage(id);
}
