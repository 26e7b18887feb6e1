namespace Gallery;

/// <summary>Texts with links, dots, spacing, HTML, and those that move.</summary>
public sealed class TextKinds : MenuPage
{
    protected override string module => "sample_texts";
}
