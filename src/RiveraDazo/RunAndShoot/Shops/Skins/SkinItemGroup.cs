using System.Collections;

namespace RunAndShootEnter;

/// <summary>A page of bodies or trails, and the lottery for those that are missing.</summary>
public class SkinItemGroup : Component
{
    const int Width = 720, Row = 205, Columns = 3;

    public SkinBaseItem.GetSkinType itemGetType;
    public SkinBaseItem.SkinType itemSkinType;
    public GameObject itemGo;
    public List<GameObject> itemList;

    /// <summary>Steps of the lottery beside those to the winner.</summary>
    public int twinkleNumber = 30;

    /// <summary>Where the next step lights up; it goes on from one lottery to the next.</summary>
    public int curItemId;
    public float itemInterval = 0.07f;

    /// <summary>What the lottery is about to give; 0 without one.</summary>
    int prize;

    public override void OnDisable()
    {
        // The player leaves, and has paid.
        if (prize > 0) SkinMgr.Instance.AddSkin(prize, itemSkinType);
        prize = 0;
    }

    public void CreateItem(SkinBaseItem.GetSkinType route, SkinBaseItem.SkinType kind, List<int> ids)
    {
        (itemGetType, itemSkinType) = (route, kind);
        (itemList ??= new()).Clear();
        foreach (int id in ids)
        {
            GameObject cell = Copy(itemGo, transform);
            (cell.transform.localScale, cell.transform.localRotation) = (Vector3.one, Rotation.identity);
            var item = cell.GetComponent<SkinItem>();
            item._skinItemGroup = this;
            cell.SetActive(true);
            item.InitData(route, kind, id);
            itemList.Add(cell);
        }
        ((Rectangle)transform).sizeDelta = new Vector2(Width, ((ids.Count - 1) / Columns + 1) * Row);
    }

    bool IsOwned(GameObject cell) => SkinMgr.Instance.JudgeSkinSwitch(cell.GetComponent<SkinItem>().indexID, itemSkinType);

    public List<GameObject> GetNotUnlockList() => itemList.FindAll(cell => !IsOwned(cell));
    public string GetSkinNumberStr() => itemList.Count(IsOwned) + "/" + itemList.Count;

    public void RandomBuySkin(int gold)
    {
        if (GetNotUnlockList().Count == 0) return;
        ExpendMgr.Instance.Buy(CurrencyType.Gold, gold, isPaid =>
        {
            if (isPaid) StartTask(RandomSkinCorotinue());
            else ShowDynamicTextMgr.Instance.ShowHintText(RunAndShootEnter.Instance.noGold);
        });
    }

    // Kept: the light need not stop on the winner.
    public IEnumerator RandomSkinCorotinue()
    {
        MaskDynamicMgr.Instance.SetEventMaskActive(true);
        yield return null;
        List<GameObject> missing = GetNotUnlockList();
        int winner = Chance.Range(0, missing.Count);
        var won = missing[winner].GetComponent<SkinItem>();
        prize = won.indexID;
        if (missing.Count <= 1) twinkleNumber = 0;
        for (int step = 0; step < twinkleNumber + winner + 1; step++)
        {
            if (curItemId >= missing.Count) curItemId = 0;
            missing[curItemId].GetComponent<SkinItem>().RandomItem(itemInterval);
            yield return Wait.Seconds(itemInterval);
            curItemId++;
        }
        SkinMgr.Instance.AddSkin(prize, itemSkinType);
        prize = 0;
        won.RandomSelect();
        MaskDynamicMgr.Instance.SetEventMaskActive(false);
    }
}
