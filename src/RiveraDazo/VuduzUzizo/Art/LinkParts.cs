/*
 * Paints the parts for the linking puzzles: a price sign in two halves, a computer, and cards that
 * Card builds around a part fetched by name, so each thing needs a part called the same.
 */
using SkiaSharp;

namespace Art;

/// <summary>What more puzzles need in which one connects, cuts, types, or leafs through cards.</summary>
sealed class LinkParts : PartSheet
{
    protected override string Name => "link";

    protected override IEnumerable<Drawn> Parts =>
    [
        // Two halves of one sign: 1 | 00.
        Part("link-price-one", 130, 180, c =>
        {
            c.Box(5, 5, 150, 170, 18, Toon.Hue("yellow"));
            c.Stroke("M44 62 L70 40 V140", 20);
        }),
        Part("link-price-zeros", 250, 180, c =>
        {
            // Starts left of the part, as the other half runs out to the right, so that the two
            // can meet without an edge between them.
            c.Box(-30, 5, 275, 170, 18, Toon.Hue("yellow"));
            foreach (int x in new[] { 65, 173 }) c.Stroke($"M{x} 42 a34 48 0 1 0 0.1 0 Z", 20);
        }),
        Part("link-computer", 460, 360, c =>
        {
            c.Shape("M180 280 H280 L300 346 H160 Z", Toon.Hue("grey"));
            c.Box(6, 6, 448, 280, 26, Toon.Hue("cream"));
            c.Box(34, 34, 392, 224, 12, Toon.Hue("sky-light"));
        }),
        Card("balloon", "sky-light"),
        Card("rocket", "purple-light"),
        Card("sun", "green-light"),
        Card("cake", "pink-light"),
        Card("apple", "lime-light"),
        Card("pizza", "orange-light"),
        Card("hole", "teal-light"),
        Card("bucket", "yellow-light"),
    ];

    static Drawn Card(string thing, string ground) => Part("link-card-" + thing, 240, 300, c =>
    {
        c.Box(4, 4, 232, 292, 24, Toon.White);
        c.Box(22, 22, 196, 256, 14, Toon.Hue(ground), 0);
        // (120, 150) is the middle of the card of 240 by 300.
        c.Put(thing, 120, 150, 1.2f);
    });
}
