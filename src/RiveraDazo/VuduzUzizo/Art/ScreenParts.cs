namespace Art;

/// <summary>Marks and signs around the puzzles.</summary>
sealed class ScreenParts : PartSheet
{
    protected override string Name => "screens";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("mark-right", 130, 120, c => c.Limb("M22 62 L52 94 L108 24", 30, Toon.Hue("green"))),
        Part("mark-wrong", 120, 120, c =>
        {
            // One outline around both strokes.
            c.Stroke("M24 24 L96 96 M96 24 L24 96", 36);
            c.Stroke("M24 24 L96 96 M96 24 L24 96", 24, Toon.Hue("red"));
        }),
    ];
}
