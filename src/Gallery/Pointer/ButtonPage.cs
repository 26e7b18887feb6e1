namespace Gallery;

/// <summary>Every kind of button.</summary>
public sealed class ButtonPage : MenuPage
{
    protected override string module => "sample_buttons";
}
