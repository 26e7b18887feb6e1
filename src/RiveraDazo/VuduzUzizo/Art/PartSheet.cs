using SkiaSharp;

namespace Art;

/// <summary>
/// Parts of puzzle pictures, drawn with <see cref="Toon"/>. Each class becomes a picture of its own, "riveradazo/vuduzuzizo/parts/NAME.png", whose
/// sprites have the parts' names.
/// </summary>
abstract class PartSheet : Generator
{
    /// <summary>Around each part, for lines and ears that stand out.</summary>
    const int Margin = 12;

    static Dictionary<string, Drawn> all;

    protected abstract string Name { get; }
    protected abstract IEnumerable<Drawn> Parts { get; }

    /// <param name="width">Like the height in hundredths of a metre: what <paramref name="paint"/> has to fill.</param>
    protected static Drawn Part(string name, int width, int height, Action<SKCanvas> paint) => new(name, (width + 2 * Margin) * 2, (height + 2 * Margin) * 2, canvas =>
    {
        canvas.Save();
        canvas.Scale(100f / (width + 2 * Margin), 100f / (height + 2 * Margin));
        canvas.Translate(Margin, Margin);
        paint(canvas);
        canvas.Restore();
    });

    internal static Drawn Find(string part)
    {
        all ??= typeof(PartSheet).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PartSheet)) && !type.IsAbstract)
            .SelectMany(type => ((PartSheet)Activator.CreateInstance(type)).Parts).ToDictionary(one => one.Name);
        return all.TryGetValue(part, out Drawn found) ? found : throw new KeyNotFoundException("No sheet has a part '" + part + "'");
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(Parts);
        yield return new GeneratedFile("riveradazo/vuduzuzizo/parts/" + Name + ".png", picture, description);
    }
}
