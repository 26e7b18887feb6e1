using RiveraDazo.Kits;
using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Keeps the tray: what lies in which place.</summary>
public class AirportManager : LevelPart<AirportManager>
{
    public LayoutBox layoutBox;

    /// <summary>Copied for each further place.</summary>
    public GameObject boxItem;

    public LayoutBox layoutBoxes => layoutBox;

    /// <summary>The place of this number. What is missing up to there is made.</summary>
    public Box GetAirport(int index)
    {
        while (index >= layoutBox.boxes.Count) layoutBox.boxes.Add(CreateAirport());
        Box box = layoutBox.boxes[index];
        box.gameObject.name = "Box" + index;
        return box;
    }

    public Box CreateAirport() => Copy(boxItem, layoutBox.transform).GetComponent<Box>();

    /// <summary>Builds the tray as it was kept. Before that it may not be saved.</summary>
    public void LoadAirportInfo()
    {
        foreach ((int i, int id) in AppData.instance.airIds.ToArray().Index())
        {
            Box box = GetAirport(i);
            box.gameObject.SetActive(true);
            box.SetId(id);
        }
        layoutBox.RefreshLayout();
    }

    /// <summary>A new board, in any free place. Kept: true also when there is none.</summary>
    public bool CreatePlane(int level)
    {
        if (layoutBox.GetEmptyBox().Exists(out Box free)) free.SetId(level);
        OutTime1();
        return true;
    }

    /// <summary>Saves in the next frame: what was destroyed in this one still lies in its place.</summary>
    public void OutTime1() => StartTask(OutTime2());

    public IEnumerator OutTime2()
    {
        yield return null;
        SaveAirInfo();
    }

    public List<Box> CanMergePlane()
    {
        List<Box> taken = layoutBox.GetNotEmptyBox();
        if (taken is null) Log.Info("空1..");
        return taken;
    }

    public void SaveAirInfo()
    {
        AppData.instance.airIds = [.. layoutBox.boxes.Select(b => b.GetId())];
        AppData.instance.SaveData();
    }
}
