namespace ZorarEve;

/// <summary>A spray that paints the ground where its drops land.</summary>
public class ParticlePainter : Component
{
    public Brush brush = new();

    /// <summary>Every drop has another team's colour.</summary>
    public bool RandomChannel;

    [NotStored] public ParticleSystem part;
    [NotStored] public List<RayHit> collisionEvents = new();

    public override void Awake() => part = GetComponent<ParticleSystem>();

    public override void OnParticleCollision(GameObject other)
    {
        var target = other.GetComponent<PaintTarget>();
        if (target == null) return;
        if (RandomChannel) brush.splatChannel = Chance.Range(0, 4);
        part.GetCollisions(other, collisionEvents);
        foreach (RayHit hit in collisionEvents) PaintTarget.PaintObject(target, hit.point, hit.normal, brush);
    }
}
