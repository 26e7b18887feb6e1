namespace Gallery;

/// <summary>Lists in lists, pages that snap, clicks that pass, and gestures beside the interface.</summary>
public sealed class GesturePage : MenuPage
{
    protected override string module => "sample_gestures";
}
