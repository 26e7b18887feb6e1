namespace Engine;

public sealed partial class ParticleSystem
{
    /// <summary>Each frame in which particles have come into one of these, the object's components get <see cref="Component.OnParticleTrigger"/>.</summary>
    public List<Collider> triggers = new();

    /// <summary>The places of those particles among the living ones.</summary>
    readonly List<int> entered = new();

    /// <summary>Inside <see cref="Component.OnParticleTrigger"/>: the particles that have just come into a trigger.</summary>
    public void GetEntered(List<Particle> into)
    {
        into.Clear();
        foreach (int i in entered) into.Add(alive[i]);
    }

    /// <summary>Puts them back, changed, in the same order.</summary>
    public void SetEntered(List<Particle> from)
    {
        for (int i = 0; i < entered.Count; i++) alive[entered[i]] = from[i];
    }

    void FindEntered()
    {
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref alive[i];
            Vector3 at = inWorld ? p.position : transform.TransformPoint(p.position);
            bool wasInside = p.isInside;
            p.isInside = triggers.Exists(t => t != null && t.isActiveAndEnabled && t.ClosestPoint(at) == at);
            if (p.isInside && !wasInside) entered.Add(i);
        }
        if (entered.Count == 0) return;
        holder.Send(Callback.OnParticleTrigger, 0, static (c, _) => c.OnParticleTrigger());
        entered.Clear();
    }
}
