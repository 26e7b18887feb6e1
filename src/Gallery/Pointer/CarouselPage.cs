namespace Gallery;

/// <summary>A carousel, pictures that step forward, a jumping ball.</summary>
public sealed class CarouselPage : MenuPage
{
    protected override string module => "sample_carousel";
}
