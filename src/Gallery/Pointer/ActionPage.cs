namespace Gallery;

/// <summary>Functions that scripts offer to testers.</summary>
public sealed class ActionPage : MenuPage
{
    protected override string module => "sample_actions";
}
