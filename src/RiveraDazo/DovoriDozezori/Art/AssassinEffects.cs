/*
 * Writes a prefab as text for each effect number from 0 to Last. Make puts the name line first and
 * asks Parts for the rest; Parts picks a recipe by number, and Only, Burst, Blast and Mark turn it
 * into the lines that describe the components. No state is kept between numbers, so a recipe can
 * change alone, save where one case serves several numbers.
 */
namespace Art;

/// <summary>The templates of all effects by their numbers: run/effects/0.prefab and on.</summary>
sealed class AssassinEffects : Generator
{
    const string Folder = "riveradazo/dovoridozezori/", Item = "DovoriDozezoriEnter.EfItem", Glow = "art/kit.png$glow", Circle = "art/kit.png$circle", Star = "art/kit.png$star";

    /// <summary>Highest number in use.</summary>
    const int Last = 24;

    public override IEnumerable<GeneratedFile> Make()
    {
        // The upper end is included: with Last at 24 this gives 25 files.
        for (int i = 0; i <= Last; i++) yield return new($"{Folder}run/effects/{i}.prefab", $"name: effect{i}\n{Parts(i)}\n");
    }

    /// <summary>
    /// One shot of particles and no more, as rate is 0 and loop is off. Speed, size and seconds are
    /// upper ends, and the lower ends follow from them: speed 4 gives [1.4, 4] and size 0.7 gives
    /// [0.35, 0.7]. Colours must come already quoted. The invariant format keeps the decimal point
    /// in every culture; a decimal comma would split one number into two within these lists.
    /// </summary>
    static string Burst(int count, string colors, float speed, float size, float gravity = 0, string sprite = Glow, float seconds = 0.5f, string shape = "Sphere") =>
        FormattableString.Invariant($"{{type: ParticleSystem, loop: false, rate: 0, bursts: [{{count: {count}}}], lifetime: [{seconds * 0.5f}, {seconds}], speed: [{speed * 0.35f}, {speed}], size: [{size * 0.5f}, {size}], ") +
        FormattableString.Invariant($"gravity: {gravity}, colors: [{colors}], colorOverLife: [[0, \"#ffffff\"], [1, \"#ffffff00\"]], sprite: {sprite}, shape: {shape}, radius: 0.15}}");

    static string Only(params string[] components) => $"components: [{{type: {Item}}}, {string.Join(", ", components)}]";

    /// <summary>A flash on the ground that hurts who stands in it.</summary>
    static string Blast(float radius) => FormattableString.Invariant($$"""
        layer: L14
        components: [{type: {{Item}}, box: $root.SphereCollider}, {type: SphereCollider, isTrigger: true, radius: {{radius}}}, {type: Body, isKinematic: true}, {{Burst(26, "\"#ffcd56\", \"#ff7a3c\", \"#ffffff\"", 5, 0.9f, 0.4f)}}]
        """);

    /// <summary>A ring on the ground that stays until it is taken away.</summary>
    static string Mark(string size) => $$"""
        components: [{type: {{Item}}, yesTime: false}]
        children: [{name: mark, at: [0, 0.03, 0], turn: [90, 0, 0], scale: [{{size}}, {{size}}, {{size}}], components: [{type: SpriteRenderer, sprite: art/kit.png$ring, color: "#ff3b4e"}]}]
        """;

    /// <summary>
    /// Number 12 has no case of its own and gets the small white burst of the last arm, as would a
    /// new number after raising Last. Each text starts at the left margin, because it stands
    /// directly below the name line.
    /// </summary>
    static string Parts(int index) => index switch
    {
        // Who falls leaves a puff of smoke.
        0 => Only(Burst(18, "\"#ffffff\", \"#dfe4f2\", \"#ff5a6e\"", 3.4f, 0.8f, -0.1f, seconds: 0.7f)),
        1 or 17 => Only(Burst(12, "\"#ffffff\", \"#fff3b0\"", 6, 0.3f, sprite: Star, seconds: 0.25f)),
        2 or 3 => "components: [{type: " + Item + "}, {type: SpriteRenderer, sprite: art/kit.png$coin, sortingOrder: 20}]",
        4 or 5 => "components: [{type: " + Item + ", bloodLossItem: $root.TextMesh}, {type: TextMesh, anchor: MiddleCenter, characterSize: 0.017, fontSize: 60, style: Bold}]",
        6 => Only(Burst(10, "\"#7dff9a\"", 2, 0.3f, -0.4f)),
        7 => "components: [{type: " + Item + ", yesTime: false}, {type: ParticleSystem, rate: 8, lifetime: [0.5, 0.9], speed: [0.4, 0.8], size: [0.12, 0.24], startColor: \"#8ee04f\", sprite: " + Circle + "}]",
        // Where a missile or a bomb will land.
        8 => Mark("1.3"),
        9 or 24 => Blast(0.75f),
        10 or 11 => Only(Burst(14, "\"#d9f4ff\", \"#8fd0ff\"", 3, 0.3f, 1)),
        13 => Only(Burst(20, "\"#ffcd56\", \"#ffffff\"", 4, 0.7f)),
        14 or 15 or 16 => Only(Burst(16, "\"#ffe27a\"", 2.5f, 0.35f, -0.5f, Star, 0.8f)),
        18 or 20 => Only(Burst(14, "\"#a5683f\", \"#d29a63\"", 4, 0.32f, 1.6f, "art/kit.png$panel-small", 0.7f)),
        19 => Only(Burst(16, "\"#ffd54a\", \"#ffffff\", \"#d29a63\"", 4.2f, 0.4f, 1.2f, Star, 0.7f)),
        21 => Only(Burst(6, "\"#fff0a0\"", 3, 0.35f, seconds: 0.15f)),
        22 => Only(Burst(34, "\"#ffcd56\", \"#ff7a3c\", \"#ffffff\"", 6.5f, 1.2f, 0.3f, seconds: 0.8f)),
        23 => Mark("1.5"),
        _ => Only(Burst(8, "\"#ffffff\"", 2, 0.3f)),
    };
}
