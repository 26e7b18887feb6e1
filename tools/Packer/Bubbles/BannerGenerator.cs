/*
 * Makes the ribbon pictures, two movements and the three prefabs that show a skill's name on them.
 * Make paints the ribbons into one atlas, then writes clips, the animators that play them, the
 * prefabs from Banner, and two lists that name the ribbons and prefabs. The files find each other
 * by path and name only, so a name changed in one text must change in the others too.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer.Bubbles;

/// <summary>The banners with the names of skills, and the ribbons behind the names.</summary>
sealed class BannerGenerator : Generator
{
    const string Folder = "art/battle/banners/";

    /// <summary>
    /// The names become sprite names in the atlas and are listed again in ribbons.asset, both from
    /// this array and in its order.
    /// </summary>
    static readonly (string name, SKColor from, SKColor to)[] ribbons =
    [
        ("ribbon", new(30, 26, 74), new(84, 74, 190)),
        ("ribbon-red", new(92, 12, 44), new(244, 76, 66)),
        ("ribbon-gold", new(110, 52, 10), new(255, 190, 60)),
        ("ribbon-green", new(8, 70, 66), new(70, 214, 140)),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(ribbons.Select(r => new Drawn(r.name, 1000, 220, canvas => Ribbon(canvas, r.from, r.to))));
        yield return new GeneratedFile(Folder + "ribbons.png", picture, description);
        yield return File("ribbons.asset", "type: Ostrel.UI.SpriteAssets\nm_SpriteList: [" + string.Join(", ", ribbons.Select(r => Folder + "ribbons.png$" + r.name)) + "]\n");
        // The band shrinks from 1.8 times its size to slightly below 1 and settles at 0.22, tilted
        // by 2. The path must match the child called band in Banner's prefab.
        yield return File("slam.anim", """
            tracks:
              - {path: band, field: scale.x, keys: [[0, 1.8, -9, -9], [0.13, 0.94, 0, 0], [0.22, 1, 0, 0]]}
              - {path: band, field: scale.y, keys: [[0, 1.8, -9, -9], [0.13, 0.94, 0, 0], [0.22, 1, 0, 0]]}
              - {path: band, field: turn.z, keys: [[0, -9, 60, 60], [0.13, 3, 0, 0], [0.22, 2, 0, 0]]}
            """);
        // The band comes in from 1100 to the left, overshoots to 26, returns to 0 and then drifts
        // on to 34 until 1.7.
        yield return File("sweep.anim", """
            tracks:
              - {path: band, field: at.x, keys: [[0, -1100, 9000, 9000], [0.2, 26, 0, 0], [0.32, 0, 0, 0], [1.7, 34, 24, 24]]}
              - {path: band, field: scale.y, keys: [[0, 0.5, 4, 4], [0.2, 1.08, 0, 0], [0.32, 1, 0, 0]]}
            """);
        // Banner builds the same file names from its movement argument, so a new movement needs
        // its clip above and its name in this list.
        foreach (string movement in new[] { "slam", "sweep" }) yield return File(movement + ".animator", "layers: [{name: Base, states: [{name: play, clip: " + Folder + movement + ".anim}]}]\n");
        yield return Banner("skillinfo_follow", "slam", 400, 90, 42, 1.25f, follows: true);
        yield return Banner("skillinfo_small", "slam", 400, 90, 42, 1.25f, follows: true);
        yield return Banner("skillinfo_boss", "sweep", 1080, 238, 104, 1.9f, follows: false);
        yield return File("banners.asset", "type: Ostrel.UI.PrefabAssets\nm_PrefabList: [" + string.Join(", ", new[] { "follow", "small", "boss" }.Select(name => Folder + "skillinfo_" + name + ".prefab")) + "]\n");
    }

    /// <summary>A brush stroke that gets lighter, with sparks along it.</summary>
    static void Ribbon(SKCanvas canvas, SKColor from, SKColor to)
    {
        // Runs across x from 0 to 100: fades in over the first fifth, blends from the first colour
        // to the second up to 72, then fades out.
        SKPaint Fading(byte opacity) => new()
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(100, 0), [from.WithAlpha(0), from.WithAlpha(opacity), to.WithAlpha(opacity), to.WithAlpha(0)], [0, 0.2f, 0.72f, 1], SKShaderTileMode.Clamp),
        };
        // The larger, half transparent stroke goes first; the smaller opaque one covers its
        // middle, which leaves a soft rim.
        canvas.Path("M0 60 C8 26 20 16 34 15 L100 4 C96 34 90 62 78 82 L12 94 C4 92 1 78 0 60 Z", Fading(150));
        canvas.Path("M4 58 C12 32 24 25 36 24 L97 15 C92 42 86 60 74 74 L16 84 C8 82 4 72 4 58 Z", Fading(255));
        // The fixed seed puts the same sparks on each ribbon. Drawing numbers in another order
        // would move them all.
        var random = new Random(5);
        for (int i = 0; i < 22; i++)
        {
            float x = 12 + 76 * random.NextSingle(), y = 18 + 64 * random.NextSingle(), length = 5 + 22 * random.NextSingle();
            // The right end stops at 97: a spark from 85 with length 20 ends there, not at 105,
            // but still rises the full 2.2.
            canvas.DrawLine(x, y, Math.Min(97, x + length), y - length * 0.11f, Plain(SKColors.White.WithAlpha((byte)random.Next(18, 70))).Pen(0.5f + random.NextSingle()));
        }
    }

    /// <summary>
    /// Formatted invariantly, or a culture with decimal commas would write 1.25 seconds as 1,25.
    /// The flag is spelled out because a bool would print as True. References such as $plain.Label
    /// point to the children's ids below.
    /// </summary>
    static GeneratedFile Banner(string name, string movement, int width, int height, int fontSize, float seconds, bool follows) => File(name + ".prefab", FormattableString.Invariant($$"""
        name: {{name}}
        anchors: [0, 0, 1, 1]
        size: [0, 0]
        components:
          - {type: CanvasGroup, blocksRaycasts: false}
          - {type: Animator, plan: {{Folder}}{{movement}}.animator}
          - type: Ostrel.Battle.BattleSkillName
            text_Name: $plain.Label
            text_NameTmp: $shown.RichLabel
            img_Background: $ribbon.Image
            outline_Name: $plain.Outline
            gradient_Name: $plain.Ostrel.UI.Gradient
            bg_Alpha: $root.CanvasGroup
            openFollow: {{(follows ? "true" : "false")}}
            followCardOffsetPos: [0, 300, 0]
            openAnim: true
            animator: $root.Animator
            showDuring: {{seconds}}
            alphaCurve: [[0, 0.2, 12, 12], [0.07, 1, 0, 0], [0.82, 1, 0, 0], [1, 0, -8, -8]]
        children:
          - name: band
            size: [{{width}}, {{height}}]
            children:
              - {id: ribbon, name: ribbon, anchors: [0, 0, 1, 1], size: [0, 0], components: [{type: Image, raycastTarget: false}]}
              - {id: plain, name: plain, anchors: [0, 0, 1, 1], size: [0, 0], components: [{type: Label, fontSize: {{fontSize}}, style: Bold, alignment: MiddleCenter, wrap: false, raycastTarget: false}, {type: Ostrel.UI.Gradient}, {type: Outline, distance: [2, -2]}]}
              - {id: shown, name: shown, anchors: [0, 0, 1, 1], size: [0, 0], components: [{type: RichLabel, fontSize: {{fontSize}}, style: Bold, alignment: MiddleCenter, wrap: false, outlineWidth: 0.5, raycastTarget: false}]}
        """));

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
