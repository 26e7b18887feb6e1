using System.Globalization;

namespace Art;

/// <summary>All fish of the game: their looks, and the templates with collider and mouth that its table names.</summary>
static class TinyFishKinds
{
    public const string Game = "riveradazo/tinyfish/";

    static Fish Hero(Fish kind, string name) => kind with { Name = name, Coat = "lime", FinHue = "yellow", Belly = "yellow-light" };

    /// <summary>At a size of 100 percent each kind is about 1.4 metres long.</summary>
    public static readonly FishSkin[] Heroes =
    [
        new("hero1", Hero(Fish.Small, "hero1"), 0.78f), new("hero2", Hero(Fish.Puffer, "hero2"), 0.74f), new("hero3", Hero(Fish.Tang, "hero3"), 0.76f),
        new("hero4", Hero(Fish.Angler, "hero4"), 0.7f), new("hero5", Hero(Fish.Shark, "hero5"), 0.46f),
        new("hero6", Hero(Fish.Whale, "hero6"), 0.46f),
    ];

    public static readonly FishSkin[] Others =
    [
        new("minnow", Fish.Small with { Name = "minnow", Coat = "pink", FinHue = "violet", Belly = "pink-light" }, 0.78f),
        new("clown", Fish.Clown, 0.74f), new("tang", Fish.Tang, 0.76f), new("puffer", Fish.Puffer, 0.74f),
        new("piranha", Fish.Angler with { Name = "piranha", Coat = "red", FinHue = "orange", Belly = "orange-light" }, 0.7f),
        new("barracuda", Fish.Barracuda, 0.48f), new("angler", Fish.Angler, 0.7f), new("shark", Fish.Shark, 0.46f), new("whale", Fish.Whale, 0.46f),
        new("orca", Fish.Whale with { Name = "orca", Coat = "slate", FinHue = "slate", Frown = 16, Teeth = 12 }, 0.46f), new("hunter", Fish.Shark with { Name = "hunter", Coat = "red", FinHue = "red-dark", Belly = "orange-light" }, 0.46f),
    ];

    /// <summary>A clip in another time.</summary>
    public static Motion In(double seconds, Motion motion) => motion with { frames = [.. motion.frames.Select(f => (f.at * seconds / motion.Length, f.posture))] };

    /// <summary>Metres: an average fish, which the player meets in all his bodies.</summary>
    const float Length = 1.15f, Height = 1;

    /// <param name="figures">The folder of its body.</param>
    /// <param name="isHero">One of the player's.</param>
    public static string Template(FishSkin skin, string figures, bool isHero)
    {
        Fish look = skin.Look;
        using SkiaSharp.SKPath body = SkiaSharp.SKPath.ParseSvgPathData(look.Body);
        float unit = skin.Size / 100, x = (look.Hinge.X + look.Lip.end.X) / 200, y = -(look.Hinge.Y + look.Lip.bend.Y) / 200;
        // Two fish meet when their middles are nearer than this whole size. The player eats whatever touches him; the others have to come closer.
        float width = body.TightBounds.Width * unit, height = body.TightBounds.Height * unit;
        (width, height) = isHero ? ((width + Length) / 2, (height + Height) / 2) : (width * 0.74f, height * 0.8f);
        return string.Create(CultureInfo.InvariantCulture, $$"""
            name: {{skin.Name}}
            components: [{type: BoxCollider2D, isTrigger: true, size: [{{width:0.##}}, {{height:0.##}}]}]
            children:
              - name: fish
                children:
                  - {from: {{figures}}{{skin.Name}}.prefab, children: [{name: mouth, at: [{{x:0.##}}, {{y:0.##}}, 0]}]}

            """);
    }
}
