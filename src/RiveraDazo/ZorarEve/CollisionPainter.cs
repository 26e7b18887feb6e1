namespace ZorarEve;

/// <summary>A body that leaves paint wherever it touches the ground.</summary>
public class CollisionPainter : Component
{
    public Brush brush = new();

    /// <summary>Every touch has another team's colour.</summary>
    public bool RandomChannel;

    public override void OnCollisionEnter(Collision touch) => Paint(touch);
    public override void OnCollisionStay(Collision touch) => Paint(touch);

    void Paint(Collision touch)
    {
        var target = touch.collider.GetComponent<PaintTarget>();
        if (target == null) return;
        foreach (ContactPoint contact in touch.contacts)
        {
            if (RandomChannel) brush.splatChannel = Chance.Range(0, 4);
            PaintTarget.PaintObject(target, contact.point, contact.normal, brush);
        }
    }
}
