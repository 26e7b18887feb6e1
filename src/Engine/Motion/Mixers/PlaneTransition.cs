namespace Engine;

/// <summary>Clips on a plane: those near the point share by their distance.</summary>
public sealed class PlaneTransition : MixerTransition
{
    [Serializable]
    public class Place
    {
        public Clip clip;
        public Vector2 at;
    }

    public List<Place> places = new();
    public Vector2 parameter;

    internal override MixerState Make(ClipMixer mixer) => new PlaneMixerState(mixer, this, places.ToArray()) { parameter = parameter };
}
