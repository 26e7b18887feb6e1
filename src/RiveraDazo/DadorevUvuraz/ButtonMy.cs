namespace DadorevUvurazEnter;

/// <summary>A picture in the world that can be tapped. The one called "Change" swaps the two bubbles.</summary>
public class ButtonMy : Component
{
    public bool touchBegin;

    public override void OnMouseDown()
    {
        touchBegin = true;
        if (name != "Change") return;
        transform.PunchScale(Vector3.one * 0.15f, 0.3f);
        mainscript.Instance.ChangeBoost();
    }

    public override void OnMouseUp() => touchBegin = false;
}
