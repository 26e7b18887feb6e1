namespace vusk.MiniGameBase;

/// <summary>A clip with the name that the game calls it by.</summary>
[Serializable]
public class SoundItem
{
    public string Name;
    public SoundClip audioClip;
}
