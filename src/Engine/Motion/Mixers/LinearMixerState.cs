namespace Engine;

/// <summary>Clips along a line, played together.</summary>
public sealed class LinearMixerState : MixerState
{
    readonly LinearTransition.Place[] places;

    public float parameter;

    internal LinearMixerState(ClipMixer mixer, MixerTransition from, LinearTransition.Place[] places) : base(mixer, from, System.Array.ConvertAll(places, p => p.clip)) => this.places = places;

    private protected override float Share(int clip)
    {
        float at = places[clip].at;
        int other = clip + (parameter < at ? -1 : 1);
        if (other < 0 || other >= places.Length) return 1;
        // Of two clips at the same place only one plays.
        return places[other].at == at ? 0 : Maths.Clamp01((places[other].at - parameter) / (places[other].at - at));
    }
}
