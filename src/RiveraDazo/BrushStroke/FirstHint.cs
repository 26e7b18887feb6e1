namespace BrushStrokeEnter;

/// <summary>Shows on a level that brings something new how to swipe, until the player does.</summary>
public class FirstHint : Component
{
    public int level;

    public override void Start() => gameObject.SetActive(BrushStrokeEnter.Instance.levelId == level);
    public override void Update() { if (Input.GetMouseButtonDown(0)) gameObject.SetActive(false); }
}
