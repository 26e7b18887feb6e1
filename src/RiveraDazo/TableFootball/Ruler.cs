namespace RiveraDazo.TableFootball;

/// <summary>Bends a leaning figure like a ruler: his base stands, and his head leads.</summary>
public class Ruler : Component
{
    /// <summary>From the foot to the head, each below the one before, and how much of the lean each takes.</summary>
    public Transform[] joints = [];
    public float[] shares = [];

    public TFPlayer player;

    public override void LateUpdate()
    {
        // Teams look at each other.
        Rotation facing = Rotation.Euler(0, player.Our ? 0 : 180, 0), lean = player.transform.rotation;
        for (int i = 0; i < joints.Length; i++) joints[i].rotation = Rotation.SlerpUnclamped(Rotation.identity, lean, shares[i]) * facing;
    }
}
