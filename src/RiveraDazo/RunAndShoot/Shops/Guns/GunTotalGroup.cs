namespace RunAndShootEnter;

/// <summary>The pages of the gun shop: one for each way to come by a gun.</summary>
public class GunTotalGroup : Component
{
    public GameObject itemGroupGo;
    public ScrollGroup scrollGroup;

    /// <summary>Above the dots. (The name is fixed.)</summary>
    public GameObject selectGrounp;
    public GameObject selectPrefab;
    public List<Image> selectImages = new();

    /// <summary>Of another page, and of this one.</summary>
    public Color[] selectColors;
    Dictionary<SkinBaseItem.GetSkinType, List<int>> dicGetType;

    public override void Start() => CreateItemWithGetType();

    public override void OnEnable()
    {
        ActionMgr.Instance.OnGunPageChangeAction += OnPageChange;
        if (dicGetType is not null) ShowWorn();
    }

    public override void OnDisable() => ActionMgr.Instance.OnGunPageChangeAction -= OnPageChange;

    public void CreateItemWithGetType()
    {
        dicGetType = new();
        for (int i = 1; i <= SkinMgr.Instance.GetModeCount(SkinBaseItem.SkinType.Gun); i++)
        {
            GunInfo gun = SkinMgr.Instance.GetGunInfo(i);
            if (!dicGetType.TryGetValue(gun.getSkinType, out List<int> page)) dicGetType[gun.getSkinType] = page = new();
            page.Add(gun.index);
        }
        foreach ((SkinBaseItem.GetSkinType way, List<int> guns) in dicGetType)
        {
            InstantiateItemGo(itemGroupGo).GetComponent<GunGroup>().CreateGunItem(way, guns, selectImages.Count);
            selectImages.Add(PageMarks.Make(selectPrefab, selectGrounp.transform));
        }
        scrollGroup.ResetPos(dicGetType.Count);
        ShowWorn();
    }

    void ShowWorn()
    {
        scrollGroup.PageTo(GetCurPageId());
        OnPageChange(GetCurPageId());
    }

    public GameObject InstantiateItemGo(GameObject template)
    {
        GameObject page = Copy(template, transform);
        page.transform.localScale = Vector3.one;
        page.SetActive(true);
        return page;
    }

    /// <summary>That of the gun he wears.</summary>
    public int GetCurPageId() => ReturnId(SkinMgr.Instance.GetGunInfo(SkinMgr.Instance.GetCurSkinDataID.gunID).getSkinType);
    public int ReturnId(SkinBaseItem.GetSkinType getType) => getType == SkinBaseItem.GetSkinType.Boss ? 1 : 0;
    public void OnPageChange(int id) => PageMarks.Show(selectImages, id, selectColors);
}
