namespace ZoraVurEzororu;

public partial class GandryToolKit
{
    const int Units = 1 << 15;

    /// <summary>Kinds of screens, from wide to long.</summary>
    public enum DeviceDPIType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow }

    /// <summary>Everything in a circle that units are touched by. Whose they are, the caller finds out.</summary>
    public Collider2D[] GetEnemy(Transform origin, float radius) => Physics2D.Overlap(Probe2D.Circle(origin.position, radius), Units);
}
