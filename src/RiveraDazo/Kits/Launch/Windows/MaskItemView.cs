/*
 * Puts a mask under its window's parent, directly before the window in sibling order, and when
 * cleared hides it and marks it free for reuse.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>Darkens what lies behind a window. Closed windows leave theirs to others.</summary>
public class MaskItemView(GameObject itemGO)
{
    public readonly GameObject ItemGO = itemGO;
    public UIMaskState State;

    public void SetData(Transform winTR)
    {
        ItemGO.layer = winTR.gameObject.layer;
        ItemGO.name = "Mask";
        ItemGO.transform.SetParent(winTR.parent, false);
        int place = winTR.siblingIndex;
        ItemGO.transform.siblingIndex = place;
        // With the mask at 0 and the window at 1, the line before swaps them; this puts the window
        // in front again.
        winTR.siblingIndex = place + 1;
        State = UIMaskState.Use;
        ItemGO.SetActive(true);
    }

    public void ClearData()
    {
        State = UIMaskState.None;
        ItemGO.SetActive(false);
    }
}
