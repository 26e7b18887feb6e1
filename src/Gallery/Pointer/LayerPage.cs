namespace Gallery;

/// <summary>Touches that pass through and touches on nothing; stickers and pictures with several faces.</summary>
public sealed class LayerPage : MenuPage
{
    protected override string module => "sample_layers";
}
