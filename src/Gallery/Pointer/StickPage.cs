namespace Gallery;

/// <summary>A joystick and a crosshair.</summary>
public sealed class StickPage : MenuPage
{
    protected override string module => "sample_stick";
}
