namespace BrushStrokeEnter;

/// <summary>Shows how to swipe until the player does.</summary>
public class FirstHint : Component
{
    public override void Update() { if (Input.GetMouseButtonDown(0)) gameObject.SetActive(false); }
}
