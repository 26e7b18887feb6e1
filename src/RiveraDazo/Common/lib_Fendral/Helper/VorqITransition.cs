namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>Holds something to play, for the scripts.</summary>
public class VorqITransition : Component
{
    public MixerTransition transition;
}
