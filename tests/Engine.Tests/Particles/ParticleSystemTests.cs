/*
 * Checks how a particle system plays, stops, emits, collides and reports, mostly by its particle
 * count. Puff builds a configured but idle system, the test commands it and lets host.Step or
 * host.StepSeconds pass time, and State condenses the outcome into a short text to compare. The
 * stops field counts the stopped events of the systems that Puff made in a test. Drops and Struck
 * are components that record what the system tells them during those steps.
 */
namespace Engine.Tests.Particles;

public class ParticleSystemTests : Testing.EngineTest
{
    int stops;

    /// <summary>Ten particles at once that live for half a second.</summary>
    ParticleSystem Puff(Transform parent = null, Action<ParticleSystem> change = null)
    {
        var holder = new GameObject("Puff");
        // The object stays inactive until it is fully set up, so nothing starts with half its
        // settings. The change callback runs last and can therefore override the defaults,
        // playOnStart included.
        holder.SetActive(false);
        if (parent != null) holder.transform.SetParent(parent);
        var system = holder.AddComponent<ParticleSystem>();
        system.playOnStart = false;
        system.loop = false;
        system.duration = 0.2f;
        system.rate = 0;
        system.lifetime = new Vector2(0.5f, 0.5f);
        system.bursts.Add(new ParticleBurst(0, 10));
        // Systems made in the same test share this counter.
        system.stopped.AddListener(() => stops++);
        change?.Invoke(system);
        holder.SetActive(true);
        return system;
    }

    /// <summary>
    /// Reads for instance "playing alive 10", or "alive 10" after a stop with particles left, or
    /// just "0" at rest.
    /// </summary>
    static string State(ParticleSystem s) => (s.isPlaying ? "playing " : "") + (s.isAlive ? "alive " : "") + s.particleCount;

    [Fact]
    public void Plays_until_the_last_particle_is_gone_and_then_tells_once()
    {
        ParticleSystem system = Puff();
        Assert.Equal("0", State(system));
        system.Play();
        host.Step(3);
        Assert.Equal("playing alive 10", State(system));
        // About 0.45 seconds have passed: emission ended at 0.2, but the particles live until 0.5
        // and keep the system playing. The next wait goes beyond that.
        host.StepSeconds(0.4);
        Assert.Equal(("playing alive 10", 0), (State(system), stops));
        host.StepSeconds(0.2);
        Assert.Equal(("0", 1), (State(system), stops));
        host.StepSeconds(1);
        Assert.Equal(1, stops);
    }

    [Fact]
    public void Without_emission_it_plays_on_and_takes_it_up_again()
    {
        // Looping keeps the system from running out while it emits nothing.
        ParticleSystem system = Puff(change: s => (s.emits, s.loop) = (false, true));
        system.Play();
        host.Step(3);
        Assert.Equal("playing alive 0", State(system));
        system.emits = true;
        // A round lasts 0.2 seconds, so within this time a new one begins, and its burst at time 0
        // brings the ten particles.
        host.StepSeconds(0.2);
        Assert.Equal("playing alive 10", State(system));
    }

    [Fact]
    public void Stop_ends_playing_at_once_and_lets_living_particles_finish()
    {
        ParticleSystem system = Puff();
        system.Play();
        host.Step(3);
        system.Stop();
        Assert.Equal("alive 10", State(system));
        // Playing again before the old particles have died starts a new burst beside them, 10 + 10
        // = 20, and the earlier stop is never announced.
        system.Play();
        host.Step(3);
        Assert.Equal(("playing alive 20", 0), (State(system), stops));
        system.Stop();
        system.Clear();
        Assert.Equal("0", State(system));
        // The stopped event comes with a step, not from within Stop or Clear.
        host.Step(2);
        Assert.Equal(1, stops);
    }

    [Fact]
    public void Commands_reach_children_unless_told_otherwise()
    {
        ParticleSystem top = Puff();
        // This object has no particle system of its own, so commands must get past it to reach the
        // one below.
        var between = new GameObject("Between");
        between.transform.SetParent(top.transform);
        ParticleSystem below = Puff(between.transform);
        top.Play(withChildren: false);
        host.Step(2);
        Assert.Equal((10, 0), (top.particleCount, below.particleCount));
        // The upper system is already playing: the call must not give it a second burst, only
        // start the lower one.
        top.Play();
        host.Step(2);
        Assert.Equal((10, 10), (top.particleCount, below.particleCount));
        top.Pause();
        // Far longer than the lifetime of half a second, so only a pause can keep the particles
        // there.
        host.StepSeconds(3);
        Assert.Equal((10, 10), (top.particleCount, below.particleCount));
        top.Stop();
        top.Clear(withChildren: false);
        Assert.Equal((0, 10), (top.particleCount, below.particleCount));
    }

    [Fact]
    public void Switched_off_it_stops_in_silence_and_plays_again_by_itself_only_when_asked_to()
    {
        ParticleSystem called = Puff(), own = Puff(change: static s => s.playOnStart = true);
        called.Play();
        host.Step(2);
        Assert.Equal("playing alive 10", State(own));
        foreach (ParticleSystem system in (ParticleSystem[])[called, own]) system.gameObject.SetActive(false);
        // A call to Play on an inactive object is lost: it neither starts now nor once the object
        // is active again.
        called.Play();
        host.StepSeconds(1);
        Assert.Equal(("0", "0", 0), (State(called), State(own), stops));
        foreach (ParticleSystem system in (ParticleSystem[])[called, own]) system.gameObject.SetActive(true);
        host.Step(2);
        // Only the system with playOnStart comes back, and no stop was told for either of them.
        Assert.Equal(("0", "playing alive 10", 0), (State(called), State(own), stops));
    }

    [Fact]
    public void Simulated_from_the_start_the_same_time_gives_the_same_picture_and_stands_there()
    {
        // The spread of speeds makes positions depend on random numbers, so equal pictures later
        // on show that a restart repeats these too.
        ParticleSystem system = Puff(change: static s => { s.rate = 200; s.duration = 3; s.speed = new Vector2(1, 9); s.gravity = 1; });
        var first = new Particle[system.maxParticles];
        var second = new Particle[system.maxParticles];
        // The burst has died by 0.7 seconds. What remains is what the rate made in the last half
        // second, about 200 × 0.5 = 100.
        system.Simulate(0.7f);
        int count = system.GetParticles(first);
        Assert.InRange(count, 90, 110);

        // Another time and some live playing disturb the state, so the second picture cannot just
        // be a leftover of the first.
        system.Simulate(1.9f);
        system.Play();
        host.Step(20);
        system.Simulate(0.7f);
        // After Simulate, steps of the host must not move the particles on.
        host.Step(20);
        Assert.Equal(count, system.GetParticles(second));
        Assert.Equal(first.Take(count).Select(p => p.position), second.Take(count).Select(p => p.position));

        // Without a restart it goes on from there, at the caller's pace.
        for (int i = 0; i < 10; i++) system.Simulate(0.02f, restart: false);
        // 0.7 + 10 × 0.02 = 0.9.
        Assert.Equal(0.9f, system.time, 3);
    }

    [Fact]
    public void Emits_by_rate_delay_limit_and_rounds_and_lets_callers_write_particles()
    {
        ParticleSystem system = Puff(change: static s =>
        {
            s.loop = true;
            s.duration = 1;
            s.delay = 0.5f;
            s.rate = 20;
            s.maxParticles = 45;
            // Nothing dies during the test, so the count only grows until the limit.
            s.lifetime = new Vector2(100, 100);
            s.inWorld = true;
        });
        system.Play();
        host.StepSeconds(0.45);
        Assert.Equal("playing alive 0", State(system));
        host.StepSeconds(1);
        // 1.45 seconds less the delay of 0.5 leave 0.95 of emission: 19 by the rate and 10 from
        // the burst make 29.
        Assert.InRange(system.particleCount, 28, 30);
        host.StepSeconds(3);
        // The rate alone would have passed 45 by now; maxParticles holds the count there.
        Assert.Equal(45, system.particleCount);

        var particles = new Particle[system.maxParticles];
        int count = system.GetParticles(particles);
        for (int i = 0; i < count; i++) particles[i].position = new Vector3(7, 0, 0);
        // Writing back only three of the 45 drops the others. The three stand at x = 7, which the
        // centre of the bounds then shows.
        system.SetParticles(particles, 3);
        Assert.Equal(3, system.particleCount);
        Assert.Equal(7, system.bounds.center.x, 3);
    }

    class Drops : Component
    {
        readonly List<Particle> entered = new();
        public int told;

        /// <summary>
        /// Takes the particles that have entered, adds their number to told and hands them back
        /// enlarged. The changed copies reach the system only through SetEntered; the size of 7
        /// lets the test recognise them.
        /// </summary>
        public override void OnParticleTrigger()
        {
            ParticleSystem system = GetComponent<ParticleSystem>();
            system.GetEntered(entered);
            told += entered.Count;
            for (int i = 0; i < entered.Count; i++) entered[i] = entered[i] with { size = 7 };
            system.SetEntered(entered);
        }
    }

    [Fact]
    public void Particles_that_come_into_a_trigger_are_told_once_and_can_be_changed()
    {
        // The box spans x from 1.5 to 2.5. At speed 2 a particle is inside from about 0.75 to 1.25
        // seconds, so both checks of told come after its entry, the second after it has left. The
        // other one flies away from it.
        var wall = new GameObject("Wall");
        wall.transform.position = new Vector3(2, 0, 0);
        ParticleSystem system = Puff(change: s => s.triggers.Add(wall.AddComponent<BoxCollider>()));
        var drops = system.gameObject.AddComponent<Drops>();
        Particle Flying(float speed) => new() { lifetime = 9, size = 1, velocity = new Vector3(speed, 0, 0) };
        // The system is never played: particles set by hand move all the same.
        system.SetParticles([Flying(-2), Flying(2)]);
        host.StepSeconds(1);
        Assert.Equal(1, drops.told);
        host.StepSeconds(1);
        var particles = new Particle[2];
        system.GetParticles(particles);
        Assert.Equal((1, 1, 7), (drops.told, particles[0].size, particles[1].size));
    }

    [Fact]
    public void A_frame_of_many_particles_makes_no_garbage()
    {
        ParticleSystem system = Puff(change: static s =>
        {
            s.loop = true;
            s.rate = 2000;
            s.colorOverLife = new Gradient(Color.white, Color.clear);
            s.sizeOverLife = Curve.Linear(0, 1, 1, 0);
        });
        system.Play();
        host.StepSeconds(2);
        var into = new DrawCollector();
        // Steps and draws the system directly, so that allocations by the rest of the host do not
        // count.
        void Frame()
        {
            ((IFrameStep)system).Step();
            system.Draw(into);
        }
        // Warming up lets buffers grow and code be compiled before the measured frame.
        for (int i = 0; i < 50; i++) Frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // 2000 a second living for half a second make 1000, so the measured frame was one under
        // full load.
        Assert.Equal(1000, system.particleCount);
    }

    /// <summary>
    /// Works on either side of a collision: on the particle system or on what it hits.
    /// </summary>
    class Struck : Component
    {
        public readonly List<GameObject> others = new();
        public readonly List<RayHit> hits = new();

        public override void OnParticleCollision(GameObject other)
        {
            others.Add(other);
            // With a particle system on its own object it asks that one for hits on the other
            // object; otherwise the other object is the system, asked for hits on this one.
            bool isSpray = GetComponent<ParticleSystem>().Exists(out ParticleSystem spray);
            var now = new List<RayHit>();
            (isSpray ? spray : other.GetComponent<ParticleSystem>()).GetCollisions(isSpray ? other : gameObject, now);
            hits.AddRange(now);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Particles_end_at_solids_of_their_layers_and_both_sides_learn_where(bool inWorld)
    {
        // Walls are 0.1 thick, so the one at z = 4 has its front at 3.95, where the hits are
        // expected.
        GameObject Wall(string name, float z, int layer, bool isTrigger = false)
        {
            var wall = new GameObject(name, typeof(BoxCollider), typeof(Struck)) { layer = layer };
            wall.transform.position = new(0, 0, z);
            wall.transform.localScale = new(9, 9, 0.1f);
            wall.GetComponent<Collider>().isTrigger = isTrigger;
            return wall;
        }
        Wall("other layer", 2, 9);
        Wall("trigger", 3, 8, isTrigger: true);
        // The first two walls stand nearer but must let particles through, one for its layer, the
        // other as a trigger. The solid one hangs under a kinematic body, and both it and that
        // body's object are to be told.
        GameObject wall = Wall("wall", 4, 8), carrier = new("carrier", typeof(Body), typeof(Struck));
        carrier.GetComponent<Body>().isKinematic = true;
        wall.transform.SetParent(carrier.transform);
        ParticleSystem spray = Puff(change: s => (s.solidLayers, s.inWorld, s.speed, s.angle) = (1 << 8, inWorld, new(20, 20), 5));
        var told = spray.gameObject.AddComponent<Struck>();
        spray.Play();
        // At speed 20 the particles need about 0.2 seconds to the wall, less than their lifetime
        // of 0.5, so they end by the hit and not by age.
        host.StepSeconds(0.3);

        Assert.Equal(0, spray.particleCount);
        Assert.Equal(10, told.hits.Count);
        Assert.All(told.hits, h => Assert.True(h.collider.gameObject == wall && MathF.Abs(h.point.z - 3.95f) < 0.001f && h.normal == Vector3.back));
        Assert.Equal([wall], told.others.Distinct());
        foreach (GameObject side in new[] { wall, carrier })
        {
            Assert.Equal([spray.gameObject], side.GetComponent<Struck>().others.Distinct());
            Assert.Equal(10, side.GetComponent<Struck>().hits.Count);
        }
        Assert.All(FindObjects<Struck>().Where(s => s.name is "trigger" or "other layer"), s => Assert.Empty(s.others));
    }
}
