/*
 * Passes particle events to the scripts; a collision brings the other object, a trigger brings no
 * argument.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>Particles meet something.</summary>
public class LuaMonoEvent_Particle : LuaMonoEvent
{
    protected override IEnumerable<string> functions => ["OnParticleCollision", "OnParticleTrigger"];

    public override void OnParticleCollision(GameObject other) => Tell(nameof(OnParticleCollision), other);
    public override void OnParticleTrigger() => Tell(nameof(OnParticleTrigger));
}
