namespace DrawBreak;

/// <summary>A ring that opens where one presses.</summary>
public class UIClickCircle : Component
{
    public TweenScale tweenScale;

    public void Show() => tweenScale.ForceIn();
}
