namespace BrickRunnerEnter;

/// <summary>On each board: it looks as the player has chosen.</summary>
public class FloorLook : Component
{
    int worn = -1;

    public override void Update()
    {
        if (worn == AppData.instance.nowDimianId) return;
        worn = AppData.instance.nowDimianId;
        GetComponent<DimianItem>().SetMatType(worn);
    }
}
