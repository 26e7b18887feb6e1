/*
 * Now records four clock settings and Apply writes them all back, overwriting whatever was set in
 * between, so a caller can change time and restore it.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>How time ran before the game came.</summary>
public record EngineTime(float fixedDeltaTime, float maximumDeltaTime, float timeScale, float maximumParticleDeltaTime)
{
    public static EngineTime Now => new(Clock.fixedDeltaTime, Clock.maximumDeltaTime, Clock.timeScale, Clock.maximumParticleDeltaTime);

    public void Apply() => (Clock.fixedDeltaTime, Clock.maximumDeltaTime, Clock.timeScale, Clock.maximumParticleDeltaTime) = (fixedDeltaTime, maximumDeltaTime, timeScale, maximumParticleDeltaTime);
}
