namespace Gallery;

/// <summary>Lists in lists, and pages that come to rest.</summary>
public sealed class ScrollPage : MenuPage
{
    protected override string module => "sample_scrolls";
}
