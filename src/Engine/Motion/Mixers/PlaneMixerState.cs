/*
 * Shares clips by the inverse square of their distance from parameter, divided by the sum:
 * distances 1 and 2 pull 1 and 0.25, giving 0.8 and 0.2.
 */
namespace Engine;

/// <summary>Clips on a plane, played together.</summary>
public sealed class PlaneMixerState : MixerState
{
    readonly PlaneTransition.Place[] places;

    public Vector2 parameter;

    internal PlaneMixerState(ClipMixer mixer, MixerTransition from, PlaneTransition.Place[] places) : base(mixer, from, Array.ConvertAll(places, p => p.clip)) => this.places = places;

    /// <summary>
    /// The floor prevents division by zero on a place itself.
    /// </summary>
    float Pull(int clip) => 1 / MathF.Max(1e-6f, (places[clip].at - parameter).sqrMagnitude);

    private protected override float Share(int clip) => Pull(clip) / places.Select((_, i) => Pull(i)).Sum();
}
