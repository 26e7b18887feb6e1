/*
 * Settles a released board: OnEndDrag first undoes what OnBeginDrag and OnDrag set up, then picks
 * an end by what lies under the pointer. Lie puts a board into a slot, Meet handles a place that
 * is taken, Recycle the bin. A drop that fits none of these goes back to myParent, where the drag
 * began.
 */
namespace BrickRunnerEnter;

// Where a dragged board ends.
public partial class DragOnPic
{
    public override void OnEndDrag(PointerEvent e)
    {
        levelBg.SetActive(true);
        if (id == -1) return;
        // The dragged board still hangs under tempParent, so this removes just its ghost; after
        // Lie(transform, myParent) it would take the board too.
        foreach (Transform copy in myParent) Destroy(copy.gameObject);
        foreach (Box box in Likes()) box.highlight.SetActive(false);
        EventManager.instance.TriggerEvent(EventKey.EventHideDel);
        // The board that was darkened last is not always the one under the pointer now.
        if (targetObj != null) Tint(targetObj, Color.white);
        targetObj = null;
        addUpTarget = e.entered;
        cg.blocksRaycasts = true;
        if (addUpTarget == null)
        {
            Lie(transform, myParent);
            AirportManager.Instance.SaveAirInfo();
            return;
        }
        if (addUpTarget.tag == "DelArea") Recycle(addUpTarget.transform);
        else if (addUpTarget.tag == "Box") Lie(transform, addUpTarget.transform.childCount == 0 ? addUpTarget.transform : myParent);
        else if (LiesInBox(addUpTarget)) Meet(addUpTarget);
        else Lie(transform, myParent);
        AirportManager.Instance.OutTime1();
    }

    static void Lie(Transform tile, Transform slot)
    {
        tile.SetParent(slot, true);
        tile.localPosition = Vector3.zero;
    }

    /// <summary>
    /// For a level 3 board: on another 3 the other is destroyed, and ShowMerge later raises this
    /// one to 4; on a 5 they swap slots; on a differing level of 0 or less it goes back.
    /// </summary>
    void Meet(GameObject other)
    {
        Transform slot = other.transform.parent;
        var box = slot.parent.GetComponent<Box>();
        bool isTile = other.GetComponent<BaseImage>().Exists(out BaseImage tile);
        // Two boards that just become one can't take in a third: it would be lost.
        if (box.isMerging || isTile && tile.id != id && tile.id <= 0) Lie(transform, myParent);
        else if (isTile && tile.id == id)
        {
            Destroy(other);
            Lie(transform, slot);
            box.ShowMerge(gameObject, false, id);
        }
        else
        {
            Lie(transform, slot);
            Lie(other.transform, myParent);
        }
    }

    void Recycle(Transform bin)
    {
        AppData.instance.airIds[index] = -2;
        bin.GetChild(0).GetComponent<Animator>().Play("CloudAnim", 0, 0);
        Lie(transform, bin);
        gameObject.SetActive(false);
        Destroy(gameObject);
    }
}
