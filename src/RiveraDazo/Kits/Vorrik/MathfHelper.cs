using System.Globalization;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Short texts for large numbers, cut off and never rounded up, and a little arithmetic.</summary>
public abstract class MathfHelper
{
    const float Million = 1000000, Thousand = 1000;

    public static string KMFormart0(float value) => Short(value, 1, "");
    public static string KMFormart1(float value) => Short(value, 10, "");
    public static string KMFormart2(float value) => Short(value, 100, "");
    public static string KMFormart2Vriant(float value) => Short(value, 100, " ");

    /// <param name="parts">Into how many parts a thousand or a million is told apart.</param>
    static string Short(float value, float parts, string blank)
    {
        string text = value > Million ? Number(MathF.Floor(value / (Million / parts)) / parts) + blank + "M"
            : value > Thousand ? Number(MathF.Floor(value / (Thousand / parts)) / parts) + blank + "K"
            : Number(value);
        return text.Replace('.', ',');
    }

    static string Number(float value) => value.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>Rounded down to a whole number of sections.</summary>
    public static int NumFormat(float value, float mult, int Section) => Section == 0 ? 0 : Section * (int)MathF.Floor(value * mult / Section);

    /// <summary>The root, with the sign of the number.</summary>
    public static float Root(float d, float intensity) => MathF.CopySign(MathF.Pow(MathF.Abs(d), 1 / intensity), d);
}
