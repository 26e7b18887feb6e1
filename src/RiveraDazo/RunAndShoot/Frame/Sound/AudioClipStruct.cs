namespace RunAndShootEnter;

[Serializable]
public class AudioClipStruct
{
    public SoundClip clip;
    public float volume = 1;

    /// <summary>0 sounds everywhere alike, 1 from its place.</summary>
    public float blend;
}
