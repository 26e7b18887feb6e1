namespace RuduvOdururoEnter;

/// <summary>A ring that turns.</summary>
public class Aperture : Component
{
    public override void Update() => transform.Rotate(0, 0, 200 * Clock.deltaTime);
}
