namespace RunAndShootEnter;

/// <summary>The pages of a shop, one for each way to come by its things, with a dot for each.</summary>
public abstract class PageGroup : Component
{
    public GameObject itemGroupGo;
    public ScrollGroup scrollGroup;

    /// <summary>Above the dots. (The name is fixed.)</summary>
    public GameObject selectGrounp;
    public GameObject selectPrefab;
    public List<Image> selectImages = new();

    /// <summary>Of another page, and of this one.</summary>
    public Color[] selectColors;

    /// <summary>Things 1 to <paramref name="count"/>; ways in the order in which the table first names them.</summary>
    protected static Dictionary<SkinBaseItem.GetSkinType, List<int>> ByWay(int count, Func<int, SkinBaseItem.GetSkinType> wayOf) =>
        Enumerable.Range(1, count).GroupBy(wayOf).ToDictionary(way => way.Key, way => way.ToList());

    public GameObject InstantiateItemGo(GameObject template) => Add(template, transform);

    public void CreateSelectGroup() => selectImages.Add(Add(selectPrefab, selectGrounp.transform).GetComponent<Image>());

    static GameObject Add(GameObject template, Transform parent)
    {
        GameObject one = Copy(template, parent);
        one.transform.localScale = Vector3.one;
        one.SetActive(true);
        return one;
    }

    protected void ShowPage(int page)
    {
        for (int i = 0; i < selectImages.Count; i++) selectImages[i].color = selectColors[i == page ? 1 : 0];
    }
}
