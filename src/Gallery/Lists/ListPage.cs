namespace Gallery;

/// <summary>Recycled lists in all directions.</summary>
public sealed class ListPage : MenuPage
{
    protected override string module => "sample_lists";
}
