namespace Art;

/// <summary>One tile of a garden. Turns are quarters, clockwise.</summary>
/// <param name="Template">The file of its template.</param>
/// <param name="Start">How it lies at first.</param>
/// <param name="Taps">So many turn it the right way.</param>
/// <param name="Look">The colour of a spring or tree, by its letter in the map.</param>
public sealed record PipeTile(int Row, int Column, string Template, int Start, int Taps, bool IsFixed, char Look)
{
    public string Color => Look switch { 'p' => "#ff5c9e", 'b' => "#2fa9ff", _ => "#ffb81f" };
}
