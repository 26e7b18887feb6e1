/*
 * Fills a page with one item for each gun index, filters it, sets its height by its rows and lets
 * the items pop up. CreateGunItem has to run first, as the other methods go through itemList. The
 * height counts only active items, so it has to be worked out again after SelectGunWithSkinType.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A page of the gun shop.</summary>
public class GunGroup : Component
{
    const int Columns = 4, LeastShown = 8, Gap = 30;

    public int groupId;
    public SkinBaseItem.GetSkinType getType;
    public GameObject itemGo;
    public List<GunItem> itemList;

    // Only the guns decide what is on it.
    public void CreateGunItem(SkinBaseItem.GetSkinType getType, List<int> indexList, int groupId)
    {
        (itemList ??= new()).Clear();
        foreach (int index in indexList)
        {
            var item = Copy(itemGo, transform).GetComponent<GunItem>();
            item.InitData(SkinMgr.Instance.GetGunInfo(index), this);
            item.gameObject.SetActive(true);
            itemList.Add(item);
        }
    }

    public void CalculationGroupHeight()
    {
        int shown = Math.Max(itemList.Count(item => item.gameObject.activeSelf), LeastShown);
        // Whole division rounds the rows up: 9 guns give (9 - 1) / 4 + 1 = 3. With items 200 high
        // that is 230 * 3 + 30 = 720. LeastShown keeps at least two rows.
        float height = (((Rectangle)itemGo.transform).rect.height + Gap) * ((shown - 1) / Columns + 1) + Gap;
        var page = (Rectangle)transform;
        page.sizeDelta = new Vector2(page.sizeDelta.x, height);
        // With the pivot in the middle, this puts the top edge at 0.
        page.localPosition = new Vector3(0, -height / 2, 0);
    }

    /// <summary>Those of the bosses, or all others.</summary>
    public void SelectGunWithSkinType(SkinBaseItem.GetSkinType getType)
    {
        foreach (GunItem item in itemList) item.gameObject.SetActive((getType == SkinBaseItem.GetSkinType.Boss) == (item.info.getSkinType == SkinBaseItem.GetSkinType.Boss));
    }

    /// <summary>They pop up one after the other.</summary>
    public IEnumerator ItemAniCorotinue()
    {
        yield return null;
        foreach (GunItem item in itemList) item.transform.localScale = Vector3.one;
        foreach (GunItem item in itemList)
        {
            Tweens.Sequence().Append(item.transform.TweenScale(1.2f, 0.1f)).Append(item.transform.TweenScale(1, 0.05f));
            // Shorter than one pop of 0.15 seconds, so neighbours overlap a little.
            yield return Wait.Seconds(0.1f);
        }
    }
}
