namespace BrushStrokeEnter;

/// <summary>Shows on the first level how to swipe, until the player does.</summary>
public class FirstHint : Component
{
    public override void Start() => gameObject.SetActive(BrushStrokeEnter.Instance.levelId == 1);
    public override void Update() { if (Input.GetMouseButtonDown(0)) gameObject.SetActive(false); }
}
