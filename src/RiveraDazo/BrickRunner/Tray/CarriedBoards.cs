namespace BrickRunnerEnter;

/// <summary>Tells how many boards the next run begins with, and how many it may be.</summary>
public class CarriedBoards : Component
{
    int shown = -1, most;

    public override void Update()
    {
        AppData data = AppData.instance;
        if ((shown, most) == (data.curTankCount, data.curMaxTankLevel)) return;
        if (shown >= 0 && shown < data.curTankCount) transform.PunchScale(Vector3.one * 0.5f, 0.5f, 3);
        (shown, most) = (data.curTankCount, data.curMaxTankLevel);
        GetComponent<Label>().text = shown + "/" + most;
    }
}
