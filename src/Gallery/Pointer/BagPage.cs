namespace Gallery;

/// <summary>Things to drag, swap and copy.</summary>
public sealed class BagPage : MenuPage
{
    protected override string module => "sample_bag";
}
