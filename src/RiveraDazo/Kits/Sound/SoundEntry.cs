namespace RiveraDazo.Kits;

/// <summary>A sound under the number and the kind that a game gives it.</summary>
[Serializable]
public class SoundEntry<TId, TType> where TId : struct, Enum where TType : struct, Enum
{
    public TId id;
    public TType type;
    public SoundClip clip;
}
