namespace ThePuppyDeteclive;

/// <summary>Something soft: it gives way under the finger at once, whatever the tap will do when it ends.</summary>
public class Squeeze : Component
{
    public Transform soft;

    public override void OnMouseDown()
    {
        Tweens.Stop(soft, jumpToEnd: true);
        soft.PunchScale(new Vector3(0.16f, -0.14f, 0), 0.35f, 4);
    }
}
