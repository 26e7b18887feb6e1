namespace Gallery;

/// <summary>A guide that leaves one button open, and a hole in a picture.</summary>
public sealed class GuidePage : MenuPage
{
    protected override string module => "sample_guide";
}
