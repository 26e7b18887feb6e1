namespace BrickRunnerEnter;

[Serializable]
public class SoundInfo
{
    public SoundId id;
    public SoundType type;
    public SoundClip clip;
}
