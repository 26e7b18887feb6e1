namespace Gallery;

/// <summary>Things in the scene that fingers push, beside the interface or through it.</summary>
public sealed class IslandPage : MenuPage
{
    protected override string module => "sample_island";
}
