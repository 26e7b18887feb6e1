namespace CastleRaid;

/// <summary>Turns its object.</summary>
public class SelfRotationEffect : Component
{
    public bool playToogle = true;

    /// <summary>Degrees a frame. (The name is fixed: rotation speed.)</summary>
    public float rotationpeed = 2;

    public override void Update() { if (playToogle) transform.Rotate(0, 0, rotationpeed); }
}
