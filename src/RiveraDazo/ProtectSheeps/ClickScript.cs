namespace ProtectSheeps;

/// <summary>Taps on the meadow, seen through the camera beside it.</summary>
public class ClickScript : Component
{
    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0)) return;
        Log.Info("click");
        if (EventSystem.current.IsPointerOver()) return;
        Vector3 place = GetComponent<Camera>().ScreenToWorldPoint(Input.mousePosition);
        GameMgr.Instance.AddFence(new Vector3(place.x, place.y, 0));
    }
}
