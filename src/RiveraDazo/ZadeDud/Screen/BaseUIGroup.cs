/*
 * Keeps panels of one kind in the order in which they came, to be looked up, removed or stopped
 * together. UIMgr makes a group when a kind first turns up and adds the panel at once. Lookups and
 * removals count on that, as the list exists only from the first AddUI on; failed ones are logged.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The panels of one kind.</summary>
public class BaseUIGroup
{
    List<BaseUI> uiList;
    int existCount;
    UIType type;

    /// <summary>How many ever came.</summary>
    public int ExistCount => existCount;
    public UIType Type => type;

    public void AddUI(BaseUI ui, UIType type)
    {
        // The first panel settles the type; a different one given later is ignored.
        if (uiList is null) (this.type, uiList) = (type, new());
        uiList.Add(ui);
        existCount++;
    }

    public void StopCor() => uiList?.ForEach(ui => ui.StopCor());

    public BaseUI GetUIByIndex(int index)
    {
        if (index < uiList.Count && uiList[index] != null) return uiList[index];
        Log.Error(string.Format("Index{0} {1} not exist!", index, type));
        return null;
    }

    public BaseUI GetUIByMatch(Predicate<BaseUI> predicate)
    {
        BaseUI found = uiList.Find(predicate);
        if (found == null) Log.Error("Group element not has this match!");
        return found;
    }

    /// <param name="predicate">Which ones go.</param>
    /// <param name="needDestroy">Otherwise they are only hidden.</param>
    public void RemoveAllMatchedUI(Predicate<BaseUI> predicate, bool needDestroy)
    {
        List<BaseUI> found = uiList.FindAll(predicate);
        if (found.Count == 0)
        {
            Log.Error(type + " not matched UI!");
            return;
        }
        // FindAll made a list of its own, so the group can forget the panels before they are
        // destroyed or hidden.
        uiList.RemoveAll(found.Contains);
        foreach (BaseUI ui in found)
            if (needDestroy) VorqGame.DestroyVorq(ui.gameObject);
            else ui.gameObject.SetActive(false);
    }

    // Kept: the panel itself stays as it is, whatever is asked.
    public void RemoveUIByItem(BaseUI ui, bool needDestroy) { if (!uiList.Remove(ui)) Log.Error(ui.name + "do not in group!"); }
}
