/*
 * Runs the particles frame by frame. While enabled, the system is registered with FrameSteps, and
 * its Step hands the frame's time to Advance, which cuts it into short pieces. Each piece first
 * moves the living particles and drops the ended ones, then emits new ones; trigger and collision
 * messages and the stopped event follow. Living particles fill the first count places of alive
 * without gaps. Emission follows clock, while each particle carries its own age.
 */
namespace Engine;

public sealed partial class ParticleSystem : IFrameStep
{
    const float Earth = 9.81f, LongestStep = 1 / 30f;

    /// <summary>
    /// Places from count on hold leftovers, so loops must end at count and not at the array's
    /// length.
    /// </summary>
    Particle[] alive = [];
    int count;

    /// <summary>Seconds of the present round; below 0 while the delay runs.</summary>
    float clock;

    /// <summary>The part of the next particle that the rate has already earned.</summary>
    float due;
    /// <summary>
    /// State of the generator; 0 means not seeded yet.
    /// </summary>
    uint random;

    /// <summary>Seconds into the present round. Writing it moves the emission, not the living particles.</summary>
    public float time { get => MathF.Max(0, clock); set => clock = value; }

    public int particleCount => count;

    /// <summary>
    /// Never 0, since | 1 makes the derived seed odd: Emit takes 0 for unseeded, and Next could not
    /// leave it.
    /// </summary>
    uint ownSeed => seed != 0 ? (uint)seed : (uint)instanceId * 2654435761 | 1;

    public override void OnEnable()
    {
        base.OnEnable();
        FrameSteps.Add(this);
        if (playOnStart) PlayThis();
    }

    public override void OnDisable()
    {
        base.OnDisable();
        FrameSteps.Remove(this);
        // With owesStopped cleared, a system switched off midway does not raise stopped later.
        playing = emitting = paused = owesStopped = false;
        count = 0;
    }

    /// <summary>Copies the living particles out and says how many there are.</summary>
    public int GetParticles(Particle[] into)
    {
        int copied = Math.Min(count, into.Length);
        Array.Copy(alive, into, copied);
        return copied;
    }

    /// <summary>Puts these in the place of the living particles.</summary>
    public void SetParticles(Particle[] from, int number = -1)
    {
        // A negative number takes the whole array. Asking 50 of an array of 10 with maxParticles 8
        // gives 8.
        count = Math.Min(number < 0 ? from.Length : Math.Min(number, from.Length), Math.Max(0, maxParticles));
        if (alive.Length < count) Array.Resize(ref alive, count);
        Array.Copy(from, alive, count);
        boxed = false;
    }

    void IFrameStep.Step()
    {
        hits.Clear();
        if (!paused && isAlive) Advance(unscaledTime ? Clock.unscaledDeltaTime : Clock.deltaTime, LongestStep);
        // Must follow Advance: it notes places in alive, which shift when Move closes gaps.
        if (triggers.Count > 0) FindEntered();
        if (hits.Count > 0) TellCollisions();
        if (isAlive || !owesStopped) return;
        // Cleared before the call, so that a listener may start a new play that owes its own
        // event.
        owesStopped = false;
        stopped.Invoke();
    }

    void Advance(float seconds, float longest)
    {
        // A frame of 0.05 s becomes steps of 0.033 and 0.017; rounding crumbs are left out.
        for (; seconds > 1e-6f; seconds -= longest)
        {
            float step = MathF.Min(seconds, longest);
            // Moving comes first, so newborn particles do not age in the step that bears them.
            Move(step);
            if (emitting) EmitFor(step);
        }
        boxed = false;
    }

    void Move(float step)
    {
        Vector3 pull = Vector3.down * (gravity * Earth * step);
        // Local particles need the pull in the object's axes, or it would tilt with the object.
        if (!inWorld) pull = transform.InverseTransformDirection(pull);
        int kept = 0;
        bool meetsSolids = solidLayers != 0;
        // In order, so that nothing jumps to the front when another one ends.
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref alive[i];
            p.age += step;
            if (p.age >= p.lifetime) continue;
            p.velocity += pull;
            Vector3 from = p.position;
            p.position += p.velocity * step;
            if (meetsSolids && Ends(from, p.position)) continue;
            p.turn += p.spin * step;
            // Closes gaps: if the second of three ends, the third moves to place 1 and kept
            // becomes 2.
            if (kept != i) alive[kept] = p;
            kept++;
        }
        count = kept;
    }

    void EmitFor(float step)
    {
        float from = clock, to = clock + step;
        clock = to;
        while (true)
        {
            float end = MathF.Min(to, duration);
            if (emits && end > 0)
            {
                // Only time after the delay and within the round counts. At rate 10, a step of
                // 0.033 s earns a third of a particle, and due carries it on.
                due += MathF.Max(0, rate) * (end - MathF.Max(from, 0));
                int whole = (int)due;
                due -= whole;
                Emit(whole);
            }
            // The start counts and the end does not, so a burst on the border of two steps fires
            // once.
            foreach (ParticleBurst burst in bursts)
                if (emits && burst.time >= from && burst.time < end) Emit(burst.count);
            if (to < duration) return;
            // A duration of 0 must leave here, as subtracting it below would loop forever.
            if (!loop || duration <= 0)
            {
                emitting = false;
                return;
            }
            // The rest of the step belongs to the next round.
            from = 0;
            to -= duration;
            clock = to;
        }
    }

    /// <summary>Adds this many particles now, playing or not.</summary>
    public void Emit(int number)
    {
        // Negative when maxParticles was lowered beneath count; then nothing is born.
        number = Math.Min(number, maxParticles - count);
        if (number <= 0) return;
        if (random == 0) random = ownSeed;
        if (alive.Length < count + number) Array.Resize(ref alive, Math.Min(maxParticles, Math.Max(count + number, alive.Length * 2)));
        for (int i = 0; i < number; i++) alive[count++] = Born();
    }

    Particle Born()
    {
        (Vector3 position, Vector3 direction) = Place();
        // The order of these draws decides what a seed yields; reordering them changes seeded
        // effects.
        var born = new Particle
        {
            velocity = direction * Between(speed),
            lifetime = Between(lifetime),
            size = Between(size),
            turn = Between(turn),
            spin = Between(spin),
            chance = Next(),
            color = colors.Count == 0 ? startColor : startColor * colors[(int)(Next() % (uint)colors.Count)],
        };
        born.position = inWorld ? transform.TransformPoint(position) : position;
        if (inWorld) born.velocity = transform.TransformDirection(born.velocity);
        return born;
    }

    (Vector3 position, Vector3 direction) Place()
    {
        switch (shape)
        {
            case EmitterShape.Sphere:
                Vector3 outward = AnyDirection();
                // The cube root spreads points evenly through the volume: a share of 0.125 lands
                // at half the radius.
                return (outward * (radius * MathF.Cbrt(Share())), outward);
            case EmitterShape.Box:
                return (new Vector3((Share() - 0.5f) * box.x, (Share() - 0.5f) * box.y, (Share() - 0.5f) * box.z), Vector3.forward);
            case EmitterShape.Circle:
                Vector3 round = OnCircle();
                return (round * radius, round);
            case EmitterShape.Edge:
                return (new Vector3((Share() * 2 - 1) * radius, 0, 0), Vector3.up);
            default:
                // One share sets both place and tilt: particles from the centre fly straight,
                // those at the rim lean by the full angle. The root fills the disc evenly.
                float share = MathF.Sqrt(Share());
                Vector3 side = OnCircle();
                (float sin, float cos) = MathF.SinCos(angle * Maths.ToRadians * share);
                return (side * (radius * share), new Vector3(side.x * sin, side.y * sin, cos));
        }
    }

    Vector3 OnCircle()
    {
        (float sin, float cos) = MathF.SinCos(Share() * MathF.Tau);
        return new Vector3(cos, sin, 0);
    }

    Vector3 AnyDirection()
    {
        // Even heights with a matching ring give even directions, without crowding at the poles.
        float z = Share() * 2 - 1;
        Vector3 round = OnCircle() * MathF.Sqrt(MathF.Max(0, 1 - z * z));
        return new Vector3(round.x, round.y, z);
    }

    float Between(Vector2 ends) => ends.x + (ends.y - ends.x) * Share();
    /// <summary>
    /// The upper 24 bits fit a float exactly, so the result reaches from 0 to just below 1.
    /// </summary>
    float Share() => (Next() >> 8) / (float)(1 << 24);

    uint Next()
    {
        // The shared generator stays untouched: games replay their own numbers.
        random ^= random << 13;
        random ^= random >> 17;
        return random ^= random << 5;
    }
}
