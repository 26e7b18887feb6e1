namespace Gallery;

/// <summary>Swipes, touches, the wheel and a turned device, all beside the interface.</summary>
public sealed class GesturePage : MenuPage
{
    protected override string module => "sample_gestures";
}
