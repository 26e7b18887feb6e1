namespace Ostrel.UI;

/// <summary>Hides its object as soon as anything is touched.</summary>
[ScriptSlots]
public class AnyTouch : Component
{
    public override void Update()
    {
        if (Input.GetMouseButtonDown(0) || Input.touchCount > 0) gameObject.SetActive(false);
    }
}
