namespace Engine;

public sealed partial class ParticleSystem
{
    /// <summary>
    /// Particles end at the first solid collider on these layers. Then the components of this object and of that collider, or of
    /// its body, get <see cref="Component.OnParticleCollision"/>, once a frame for each object.
    /// </summary>
    public LayerMask solidLayers;

    /// <summary>Where particles ended in this frame.</summary>
    readonly List<RayHit> hits = new();

    /// <summary>Inside <see cref="Component.OnParticleCollision"/>: where this frame's particles met an object. The normals point back at them.</summary>
    public void GetCollisions(GameObject with, List<RayHit> into)
    {
        into.Clear();
        foreach (RayHit hit in hits)
            if (IsOn(hit, with)) into.Add(hit);
    }

    static bool IsOn(in RayHit hit, GameObject one) => hit.collider != null && (hit.gameObject == one || (hit.body != null && hit.body.gameObject == one));

    bool Ends(Vector3 from, Vector3 to)
    {
        if (!inWorld) (from, to) = (transform.TransformPoint(from), transform.TransformPoint(to));
        if (!Physics.Linecast(from, to, out RayHit hit, solidLayers, triggers: false)) return false;
        hits.Add(hit);
        return true;
    }

    void TellCollisions()
    {
        var met = new List<(GameObject one, GameObject carrier)>();
        foreach (RayHit hit in hits)
            if (!met.Exists(m => m.one == hit.gameObject)) met.Add((hit.gameObject, hit.body != null ? hit.body.gameObject : null));
        foreach ((GameObject one, GameObject carrier) in met)
        {
            Tell(holder, one);
            Tell(one, holder);
            if (carrier != one) Tell(carrier, holder);
        }
    }

    static void Tell(GameObject to, GameObject other)
    {
        // An earlier call may have ended one of them.
        if (to != null && other != null) to.Send(Callback.OnParticleCollision, other, static (c, o) => c.OnParticleCollision(o));
    }
}
