namespace RiveraDazo.Kelbrin;

/// <summary>Kicks away what falls on it.</summary>
public class KelbrinLevel_Spring : KelbrinLevel_Base
{
    /// <summary>From the pivot to the bar.</summary>
    const float Height = 0.6f;

    public float force = 100, width = 1;
    public Vector2 pointFrom, pointTo;
    public Transform piviotTran, pinTran;
    public Kelbrin_SubTrigger subTrigger;

    Tween kick;

    public override void Start() => subTrigger.onCollisionEnter.AddListener(collision =>
    {
        if (!collision.gameObject.CompareTag("Coin") && !collision.gameObject.CompareTag("Enemy")) return;
        // Normals point at the spring.
        ContactPoint2D at = collision.contacts[0];
        collision.body.AddForceAt(at.normal * -force, at.point);
        // One at a time: each begins at the size it finds, and under a rain of coins the pad would grow and grow.
        if (kick?.isPlaying != true) kick = pinTran.PunchScale(new Vector3(0.4f, 0, 0), 0.3f);
    });

    /// <summary>Lays its parts out.</summary>
    public void UpdateView()
    {
        Vector2 way = pointTo - pointFrom;
        BarLayout.Place(piviotTran, transform, pointFrom, way);
        BarLayout.Place(pinTran, transform, pointFrom + way.normalized * Height, way);
        piviotTran.localScale = new Vector3(1, width + 0.5f, 0.2f);
        pinTran.localScale = new Vector3(0.5f, width, 0.5f);
    }
}
