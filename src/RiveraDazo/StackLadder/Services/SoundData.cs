namespace StackLadderEnter;

/// <summary>Carries a sound inside the game's template.</summary>
public class SoundData : Component
{
    public SoundClip audioClip;
}
