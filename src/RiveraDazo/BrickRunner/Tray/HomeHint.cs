namespace BrickRunnerEnter;

/// <summary>Until the first merge a hand shows what to touch: in the first level the way to the run, later how two boards become one.</summary>
public class HomeHint : Component
{
    public Transform start, buy, tap;
    public MergeHint drag;

    static List<Box> boxes => LayoutBox.instance.boxes;

    public override void Update()
    {
        AppData data = AppData.instance;
        (drag.from, drag.to) = (null, null);
        Transform touched = null;
        if (data.curMaxTankLevel == 1 && Input.touchCount == 0 && !UIManager.instance.IsShowDlg() && !boxes.Exists(b => b.isMerging))
        {
            if (data.lv_Id == 1) touched = start;
            else if (!FindPair() && TimeMergeManager.Ins.timeMergeData.curCreateCount > 0) touched = buy;
        }
        if (touched != null) tap.position = touched.position;
        tap.gameObject.SetActive(touched != null);
        drag.gameObject.SetActive(drag.from != null);
    }

    bool FindPair()
    {
        if (boxes.Where(b => b.IsNotEmpty()).GroupBy(b => b.GetId()).FirstOrDefault(g => g.Count() > 1) is not { } alike) return false;
        (drag.from, drag.to) = (alike.Last().transform, alike.First().transform);
        return true;
    }
}
