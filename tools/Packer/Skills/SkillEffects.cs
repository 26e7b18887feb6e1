/*
 * Builds the prefab text of the effects that blows leave. Effect numbers its parts and joins what
 * Part.Write makes of each under one root. Flash, Ring, Ground and Swipe go through One, which
 * holds what standing pictures have in common, while Sparks, Dust and Floating fill a Part
 * themselves. SkillGenerator writes each entry of All to Folder under its key, and
 * SkillText.Effect refers to it by that key, so a renamed key must change in the timelines too.
 */
namespace Packer.Skills;

/// <summary>
/// What blows leave on one actor: art/effects/skills/NAME.prefab. Each is some particle systems that play together, once. Spells
/// and what flies stand in art/effects/prefabs/skills/.
/// </summary>
static class SkillEffects
{
    /// <summary>
    /// SkillGenerator puts pictures, materials and prefabs here, and the texts below refer to them
    /// by this same path.
    /// </summary>
    public const string Folder = "art/effects/skills/";

    /// <summary>
    /// Already in the notation of the prefab, because Part.Write pastes it in unchanged.
    /// </summary>
    const string Chest = "[0, 1.1, 0]";

    /// <summary>Later parts cover earlier ones.</summary>
    public static readonly Dictionary<string, string> All = new()
    {
        ["hit"] = Effect(Dust(7, 1.6), Ring(3.2, 0.26, "#ff9a2e"), Flash("glow", 3.2, 0.16, "#ff8a1e"), Flash("burst", 3.4, 0.2, "#ffb01e"), Flash("burst", 2.3, 0.15, "#ffffff"), Sparks(14, "#ffc83c", 5, 10)),
        ["heavy"] = Effect(Ground(6, 0.45, "#ff9a2e"), Dust(18, 3.4), Ring(4.4, 0.3, "#ff7a1e"), Flash("glow", 5.4, 0.2, "#ff6a1e"), Flash("burst", 4.9, 0.26, "#ff7a1e"), Flash("burst", 3.7, 0.22, "#ffc83c"),
            Flash("burst", 2.5, 0.18, "#ffffff"), Sparks(30, "#ffb43c", 7, 15)),
        ["slash"] = Effect(Swipe(4.3, 0.24, "#1e8cff", -25), Swipe(4, 0.2, "#8fe0ff", -15), Swipe(3.6, 0.15, "#ffffff", -5)),
        ["claws"] = Effect(Swipe(3.3, 0.2, "#ff7a1e", 0), Swipe(2.9, 0.15, "#ffffff", 8), Swipe(3.3, 0.2, "#ff7a1e", 180, 0.08), Swipe(2.9, 0.15, "#ffffff", 188, 0.08)),
        ["charge"] = Effect(Ground(3.4, 0.45, "#ffc23c"), Flash("glow", 3.4, 0.5, "#ffc23c90"), new(Chest, 0.3, "cover",
            "shape: Sphere, radius: 1.7, speed: [-5, -3.6], lifetime: [0.3, 0.42], size: [0.12, 0.28], look: Stretched, stretch: 0.09, sprite: art/kit.png$glow, startColor: \"#ffe05a\"", 12, 12, 12)),
        ["fall"] = Effect(Dust(20, 2.6), Floating("glow", 10, "#dfe8ff")),
    };

    /// <summary>One particle system.</summary>
    /// <param name="place">Above the actor's feet.</param>
    /// <param name="material">"light" adds to what is behind, "cover" hides it, "dust" does so only where no body is before it.</param>
    /// <param name="bursts">How many particles come, a tenth of a second apart.</param>
    sealed record Part(string place, double seconds, string material, string values, params int[] bursts)
    {
        /// <summary>
        /// The order becomes the sortingOrder, which is what makes later parts cover earlier ones.
        /// Bursts are timed by their index: the 12, 12, 12 of "charge" come at 0, 0.1 and 0.2
        /// seconds. The inner text needs its own Invariant because it is formatted before the outer
        /// one sees it; a decimal comma would split the lists. The blank line at the end keeps the
        /// line break before the next part.
        /// </summary>
        public string Write(int order) => FormattableString.Invariant($$"""
              - at: {{place}}
                components: [{type: ParticleSystem, rate: 0, loop: false, duration: {{seconds}}, sortingLayer: Jumpout, sortingOrder: {{order}}, materials: [{{Folder}}{{material}}.mat], bursts: [{{string.Join(", ", bursts.Select((count, i) => FormattableString.Invariant($"{{time: {i * 0.1}, count: {count}}}")))}}], {{values}}}]

            """);
    }

    /// <summary>
    /// The root's own system has rate 0 and no bursts, so what is seen comes from the children. The
    /// six parts of "hit" get the orders 0 to 5, with the sparks on top.
    /// </summary>
    static string Effect(params Part[] parts) => "name: effect\ncomponents: [{type: ParticleSystem, rate: 0, loop: false, duration: 0.5}]\nchildren:\n" + string.Concat(parts.Select(static (part, i) => part.Write(i)));

    /// <summary>
    /// The four names are files that SkillGenerator draws into Folder; another name is taken from
    /// the kit, so "glow" becomes art/kit.png$glow. A new picture of its own must be added here as
    /// well.
    /// </summary>
    static string Picture(string name) => name is "burst" or "wave" or "low" or "slash" ? Folder + name + ".png" : "art/kit.png$" + name;

    /// <summary>
    /// The turn may be anything in the full circle, where Swipe pins it by giving the same number
    /// twice. The picture reaches its full size at 0.3 of its life and then shrinks to 0.55 of it.
    /// </summary>
    static Part Flash(string picture, double size, double seconds, string color) => One(Chest, picture, size, seconds, color, "turn: [0, 360], sizeOverLife: [[0, 0.35, 0, 9], [0.3, 1, 0, 0], [1, 0.55, 0, 0]]");
    /// <summary>
    /// The size is the one reached at the end: a ring of 3.2 begins at 0.2 of that, 0.64.
    /// </summary>
    static Part Ring(double size, double seconds, string color) => One(Chest, "wave", size, seconds, color, "sizeOverLife: [[0, 0.2, 0, 4], [1, 1, 0, 0]]");

    /// <summary>A ring that lies flat, as the battle's camera sees it.</summary>
    static Part Ground(double size, double seconds, string color) => One("[0, 0.1, 0]", "low", size, seconds, color, "sizeOverLife: [[0, 0.15, 0, 4], [1, 1, 0, 0]]");

    /// <summary>A blade went through here.</summary>
    static Part Swipe(double size, double seconds, string color, double turn, double delay = 0) =>
        One(Chest, "slash", size, seconds, color, FormattableString.Invariant($"delay: {delay}, turn: [{turn}, {turn}], spin: [-500, -500], sizeOverLife: [[0, 0.75, 0, 2], [1, 1.1, 0, 0]]"));

    /// <summary>A picture that stands where it is born, and fades.</summary>
    static Part One(string place, string picture, double size, double seconds, string color, string values) => new(place, 0.1, picture == "glow" ? "light" : "cover", FormattableString.Invariant(
        $"radius: 0, speed: [0, 0], colorOverLife: [[0, white], [0.5, white], [1, \"#ffffff00\"]], {values}, lifetime: [{seconds}, {seconds}], size: [{size}, {size}], sprite: {Picture(picture)}, startColor: \"{color}\""), 1);

    /// <summary>
    /// All come in one burst, at speeds between slow and fast. They have no colorOverLife and
    /// vanish by shrinking to nothing.
    /// </summary>
    static Part Sparks(int count, string color, double slow, double fast) => new(Chest, 0.1, "cover", FormattableString.Invariant(
        $"look: Stretched, stretch: 0.07, shape: Sphere, radius: 0.2, speed: [{slow}, {fast}], gravity: 1.6, lifetime: [0.18, 0.42], size: [0.14, 0.3], sprite: art/kit.png$glow, startColor: \"{color}\", sizeOverLife: [[0, 1], [1, 0]]"), count);

    /// <summary>
    /// The slightly negative gravity lets it rise, while it grows from 0.5 to 1.4 of its size and
    /// fades out.
    /// </summary>
    static Part Dust(int count, double fast) => new("[0, 0.2, 0]", 0.1, "dust", FormattableString.Invariant(
        $"shape: Sphere, radius: 0.5, speed: [0.6, {fast}], gravity: -0.06, lifetime: [0.35, 0.7], size: [0.35, 0.9], sprite: art/kit.png$glow, startColor: \"#fff6e0c0\", sizeOverLife: [[0, 0.5], [1, 1.4]], colorOverLife: [[0, white], [1, \"#ffffff00\"]]"), count);

    /// <summary>
    /// Half come at once and the rest a tenth of a second later. The subtraction keeps the sum for
    /// odd counts: 7 would give 3 and 4.
    /// </summary>
    static Part Floating(string picture, int count, string color) => new(Chest, 0.3, "cover", FormattableString.Invariant(
        $"shape: Box, box: [1.4, 1.2, 1], speed: [0, 0.1], gravity: -0.25, lifetime: [0.5, 1], size: [0.16, 0.42], sprite: {Picture(picture)}, startColor: \"{color}\", sizeOverLife: [[0, 0], [0.25, 1], [1, 0]]"), count / 2, count - count / 2);
}
