namespace Engine;

/// <summary>Clips along a line: a number chooses the two next to it and how they share.</summary>
public sealed class LinearTransition : MixerTransition
{
    [Serializable]
    public class Place
    {
        public Clip clip;
        public float at;
    }

    public List<Place> places = new();
    public float parameter;

    internal override MixerState Make(ClipMixer mixer) => new LinearMixerState(mixer, this, places.OrderBy(p => p.at).ToArray()) { parameter = parameter };
}
