/*
 * Rebuilds the children of boxParent as a grid on x and z. Create notes the names of the old
 * boxes, destroys them, then copies the template to each place whose name was noted, or to all
 * places when none was.
 */
namespace RiveraDazo.Kits;

/// <summary>For those who lay out boards: fills a grid with boxes, or only the places that had one.</summary>
public abstract class BoxGrid : Component
{
    public bool destroyAll;
    public GameObject boxTemplate, boxParent;
    public Vector3 startV3, _startV3;
    public int wide = 7, high = 11;
    public Vector3 v1 = Vector3.one;
    public Rotation qu0 = Rotation.identity;
    public int index, num;
    public string _name = "";
    public List<string> nameList = new();

    public void Create()
    {
        if (boxParent == null)
        {
            Log.Error("父节点不能为空...");
            return;
        }
        Transform[] old = boxParent.transform.Cast<Transform>().ToArray();
        // Names must be read before the boxes are destroyed. With destroyAll, or without old
        // boxes, the list is empty and the whole grid is filled, 77 boxes at 7 by 11.
        nameList = destroyAll ? new() : old.Select(o => o.name).ToList();
        foreach (Transform box in old) DestroyNow(box.gameObject);
        (index, num, _startV3) = (1, 0, startV3);
        for (; index <= high; index++, _startV3.z++)
        {
            _startV3.x = startV3.x;
            for (int column = 1; column <= wide; column++, _startV3.x++)
            {
                // Row first, then column: "2_3" lies at startV3 plus (2, 0, 1).
                _name = index + "_" + column;
                if (nameList.Count > 0 && !nameList.Contains(_name)) continue;
                GameObject box = Copy(boxTemplate, boxParent.transform);
                box.name = _name;
                box.transform.localScale = v1;
                box.transform.SetLocalPose(_startV3, qu0);
                num++;
            }
        }
        Log.Info("一共生成了" + num + "个Box");
    }
}
