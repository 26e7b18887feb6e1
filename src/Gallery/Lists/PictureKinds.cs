namespace Gallery;

/// <summary>Pictures in other shapes and colours.</summary>
public sealed class PictureKinds : MenuPage
{
    protected override string module => "sample_pictures";
}
