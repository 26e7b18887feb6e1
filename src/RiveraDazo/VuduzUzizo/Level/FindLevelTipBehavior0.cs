namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A tip that blinks until its object is pressed, and is gone then.</summary>
public class FindLevelTipBehavior0 : FindLevelTipBehavior
{
    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (tip != null) tip.SetActive(false);
    }
}
