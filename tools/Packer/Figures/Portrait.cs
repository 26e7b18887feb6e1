using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Engine;
using SkiaSharp;

namespace Packer.Figures;

/// <summary>
/// Takes pictures of the battle's actors, as their models stand there, so that bubbles and cut-scenes show the same faces as
/// the stage.
/// </summary>
static partial class Portrait
{
    /// <summary>Points of the drawing in a pixel, each way.</summary>
    const int Fine = 3;

    /// <summary>As on the stage.</summary>
    const float Line = 0.016f;

    static readonly Vector3 sun = new Vector3(-0.4f, 0.7f, 0.65f).normalized;

    /// <summary>Head and shoulders. A picture that is wider than high also shows what hangs beside the head.</summary>
    /// <param name="hero">Who.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="shouts">With an open mouth.</param>
    /// <param name="turn">Degrees.</param>
    /// <param name="fits">Whoever is too wide gets smaller, so that no shoulder ends at the edge.</param>
    public static SKImage Face(Hero hero, int width, int height, bool shouts = false, float turn = -14, bool fits = false)
    {
        Vector3 head = hero.Make().Place("head");
        float low = head.y - 0.22f, high = (float)hero.Height + 0.1f;
        return Take(hero, width, height, new Vector2(0, (low + high) / 2), high - low, turn, shouts, fits);
    }

    /// <summary>The whole figure; its feet stand a little above the lower edge.</summary>
    public static SKImage Whole(Hero hero, int size, bool shouts = false, float turn = -25) =>
        Take(hero, size, size, new Vector2(0, (float)hero.Height / 2), (float)hero.Height * 1.12f, turn, shouts);

    /// <param name="hero">Who.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="middle">Metres from the feet.</param>
    /// <param name="span">Metres from the lower to the upper edge.</param>
    /// <param name="turn">Degrees; 0 looks at the viewer, above 0 to the right.</param>
    /// <param name="shouts">With an open mouth.</param>
    /// <param name="fits">Shows more, on the same lower edge, when the figure is wider than the picture.</param>
    static SKImage Take(Hero hero, int width, int height, Vector2 middle, float span, float turn, bool shouts, bool fits = false)
    {
        Mesh mesh = Read(hero, shouts);
        int w = width * Fine, h = height * Fine;
        var picture = new Canvas(w, h);
        Rotation stand = Rotation.Euler(0, turn, 0);
        Vector3[] at = mesh.vertices, normals = mesh.normals;
        Color32[] colors = mesh.colors;
        for (int i = 0; i < at.Length; i++)
        {
            // Seen from the front, the figure's right is on the left.
            (Vector3 p, Vector3 n) = (stand * at[i], stand * normals[i]);
            (at[i], normals[i]) = (new Vector3(-p.x, p.y, p.z), new Vector3(-n.x, n.y, n.z));
        }
        if (fits)
        {
            float low = middle.y - span / 2, half = at.Where(p => p.y > low).Max(p => MathF.Abs(p.x)) + 2 * Line;
            span = MathF.Max(span, 2 * half * height / width);
            middle.y = low + span / 2;
        }
        float scale = h / span;
        Vector3 OnPicture(Vector3 p) => new(w / 2f + (p.x - middle.x) * scale, h / 2f - (p.y - middle.y) * scale, p.z);

        int[] triangles = mesh.triangles;
        for (int i = 0; i < triangles.Length; i += 3)
        {
            (int a, int b, int c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            if (normals[a].z + normals[b].z + normals[c].z > 0)
                picture.Fill(OnPicture(at[a]), OnPicture(at[b]), OnPicture(at[c]), share => Lit(
                    (normals[a] * share.x + normals[b] * share.y + normals[c] * share.z).normalized,
                    (Vector3)Plain(colors[a]) * share.x + Plain(colors[b]) * share.y + Plain(colors[c]) * share.z));
            else if (colors[a].a > 127)
                // The line around it is the inside of a slightly larger figure.
                picture.Fill(OnPicture(at[a] + normals[a] * Line), OnPicture(at[b] + normals[b] * Line), OnPicture(at[c] + normals[c] * Line), _ => new Vector3(0.13f, 0.1f, 0.2f));
        }
        return picture.Shrunk(width, height);
    }

    static Vector3 Plain(Color32 c) => new(c.r / 255f, c.g / 255f, c.b / 255f);

    static Vector3 Lit(Vector3 normal, Vector3 color)
    {
        float lit = Maths.SmoothStep(0, 1, Maths.Clamp01((Vector3.Dot(normal, sun) + 0.25f) / 0.8f)), shade = 0.62f + 0.1f * normal.y;
        Vector3 shaded = Vector3.Scale(color, color * 0.35f + Vector3.one * 0.7f) * shade, full = color * (shade + 0.42f);
        float rim = Maths.SmoothStep(0, 1, Maths.Clamp01((0.45f - normal.z) / 0.4f)) * (0.06f + 0.16f * MathF.Max(normal.y, 0));
        return Vector3.Lerp(shaded, full, lit) + Vector3.one * rim;
    }

    /// <summary>The model without the parts that a clip would hide: squeezed eyes, and one of the two mouths.</summary>
    static Mesh Read(Hero hero, bool shouts)
    {
        string hidden = shouts ? "mouth" : "shout";
        string text = string.Join('\n', hero.Make().Mesh().Split('\n').Where(line => OnlyBone().Match(line) is not { Success: true } bone || (bone.Groups[1].Value != "wince" && bone.Groups[1].Value != hidden)));
        return (Mesh)new MeshReader().Read(new AssetSource { path = hero.Name + ".mesh", node = YamlText.Read(text, hero.Name) });
    }

    [GeneratedRegex(@"bone: \[?(\w+)[,\]]")]
    private static partial Regex OnlyBone();

    /// <summary>Points with their depth.</summary>
    sealed class Canvas(int width, int height)
    {
        readonly float[] depth = [.. Enumerable.Repeat(float.NegativeInfinity, width * height)];
        readonly Vector3[] colors = new Vector3[width * height];

        public void Fill(Vector3 a, Vector3 b, Vector3 c, Func<Vector3, Vector3> color)
        {
            float area = Cross(a, b, c.x, c.y);
            if (area == 0) return;
            int left = Math.Max(0, (int)MathF.Min(a.x, MathF.Min(b.x, c.x))), right = Math.Min(width - 1, (int)MathF.Max(a.x, MathF.Max(b.x, c.x)) + 1);
            int top = Math.Max(0, (int)MathF.Min(a.y, MathF.Min(b.y, c.y))), bottom = Math.Min(height - 1, (int)MathF.Max(a.y, MathF.Max(b.y, c.y)) + 1);
            for (int y = top; y <= bottom; y++)
                for (int x = left; x <= right; x++)
                {
                    var share = new Vector3(Cross(b, c, x + 0.5f, y + 0.5f) / area, Cross(c, a, x + 0.5f, y + 0.5f) / area, 0);
                    share.z = 1 - share.x - share.y;
                    if (share.x < 0 || share.y < 0 || share.z < 0) continue;
                    float z = share.x * a.z + share.y * b.z + share.z * c.z;
                    int i = y * width + x;
                    if (z <= depth[i]) continue;
                    (depth[i], colors[i]) = (z, color(share));
                }
        }

        static float Cross(Vector3 a, Vector3 b, float x, float y) => (b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x);

        public SKImage Shrunk(int toWidth, int toHeight)
        {
            var pixels = new byte[toWidth * toHeight * 4];
            for (int i = 0; i < toWidth * toHeight; i++)
            {
                Vector3 sum = Vector3.zero;
                int seen = 0;
                for (int j = 0; j < Fine * Fine; j++)
                {
                    int from = (i / toWidth * Fine + j / Fine) * width + i % toWidth * Fine + j % Fine;
                    if (float.IsNegativeInfinity(depth[from])) continue;
                    sum += colors[from];
                    seen++;
                }
                for (int k = 0; k < 3; k++) pixels[i * 4 + k] = (byte)MathF.Round(Maths.Clamp01(sum[k] / (Fine * Fine)) * 255);
                pixels[i * 4 + 3] = (byte)MathF.Round(255f * seen / (Fine * Fine));
            }
            return SKImage.FromPixelCopy(new SKImageInfo(toWidth, toHeight, SKColorType.Rgba8888, SKAlphaType.Premul), MemoryMarshal.AsBytes(pixels.AsSpan()));
        }
    }
}
