namespace RuduvOdururoEnter;

/// <summary>Held, it lets one look around in a room.</summary>
public class BtnPressed : Component
{
    public override void OnPointerDown(PointerEvent e)
    {
        Log.Info("进入...");
        ScenePack._instance.TakeLook();
    }

    public override void OnPointerUp(PointerEvent e) => ScenePack._instance.CloseLook();
}
