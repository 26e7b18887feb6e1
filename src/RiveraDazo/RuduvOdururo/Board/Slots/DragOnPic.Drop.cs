/*
 * Settles a carried gun when the pointer lets go: it undoes the marks of the drag, then chooses by
 * what lies under the pointer. A free slot takes the gun, an occupied one leads to Meet, which
 * swaps, merges or refuses, and the bin recycles it. Other targets send it back to myParent, and
 * the hero's area equips it besides. It relies on OnBeginDrag having set myParent and left the
 * ghost there.
 */
namespace RuduvOdururoEnter;

// Where a carried gun ends.
public partial class DragOnPic
{
    public override void OnEndDrag(PointerEvent e)
    {
        levelBg.SetActive(true);
        // A gift is not lifted by OnBeginDrag, so it has no ghost to clear and perhaps no
        // myParent.
        if (id == -1) return;
        // Clears the ghost. This must come before Lie can put the gun back here, or the gun would
        // be destroyed too.
        foreach (Transform left in myParent) Destroy(left.gameObject);
        foreach (Box box in Equals()) box.highlight.SetActive(false);
        EventManager.Instance.TriggerEvent(EventKey.EventHideDel);
        if (targetObj != null) Tint(targetObj, Color.white);
        targetObj = null;
        GameObject target = e.entered;
        if (target == null)
        {
            Lie(this, myParent);
            AirportManager.Instance.SaveAirInfo();
            cg.blocksRaycasts = true;
            MainLayer._instance.OnRefresh();
            return;
        }
        if (target.tag == "Box") Lie(this, target.transform.childCount == 0 ? target.transform : myParent);
        else if (IsInBox(target)) Meet(target);
        else if (target.tag == "DelArea") Recycle(target.transform);
        else
        {
            Lie(this, myParent);
            if (target.tag == "AirportMain") Equip();
        }
        // OnBeginDrag switched this off so that the pointer could find what lies under the gun;
        // left off, the gun could not be picked up again.
        cg.blocksRaycasts = true;
        AirportManager.Instance.OutTime1();
    }

    static void Lie(Component item, Transform holder)
    {
        item.transform.SetParent(holder);
        item.transform.localPosition = Vector3.zero;
    }

    void Meet(GameObject target)
    {
        Transform holder = target.transform.parent;
        var other = target.GetComponent<BaseImage>();
        var box = holder.parent.GetComponent<Box>();
        // Two guns that just become one take in no third, neither here nor when they are carried on.
        if ((other != null && other.id < 1) || box.isMerging || myParent.parent.GetComponent<Box>().isMerging)
        {
            Lie(this, myParent);
            return;
        }
        // Unequal guns, and equal ones that can't grow, trade places.
        if (other == null || other.id != id || !GunItem.CanGrow(id))
        {
            Lie(this, holder);
            Lie(target.transform, myParent);
            return;
        }
        Destroy(target);
        Lie(this, holder);
        Merge(box);
    }

    void Merge(Box box)
    {
        AppData data = AppData.Instance;
        // Doubles with each level: guns of level 1 give 1, of level 3 give 4.
        data.curLevelExp += 2 * MathF.Pow(2, id - 2);
        bool isNew = data.curMaxTankLevel < id + 1;
        box.ShowMerge(gameObject, isNew);
        if (isNew)
        {
            // Two guns of level 4 with a maximum of 4 raise it to 5 and add 5 to tankIds, while
            // the dialog gets 4.
            data.tankIds.Add(++data.curMaxTankLevel);
            UIManager.Instance.ShowDlg<MergeDlg>(id);
        }
        achieveValue = false;
    }

    void Recycle(Transform bin)
    {
        AppData.Instance.airIds[index] = -2;
        bin.GetChild(0).GetComponent<Animator>().Play("CloudAnim");
        Lie(this, bin);
        gameObject.SetActive(false);
        Destroy(gameObject);
        // With growth2 at 1.22, level 2 is worth 1600 before any purchase and 1952 after one.
        UIManager.Instance.GetLayer<MainLayer>().DelAreaPlane(GunItem.Worth(id));
    }

    void Equip()
    {
        AppData.Instance.curTank = id;
        MainLayer._instance.CheckLv();
        Attribute.Instance.AttributeRefresh(id, Attribute.Instance.selectedTankeInfo);
        ShowPlayer.Instance.SelectTank(id);
        ShowGun.Instance.SelectTank(id);
    }
}
