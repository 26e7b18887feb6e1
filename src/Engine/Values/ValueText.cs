using System.Globalization;

namespace Engine;

/// <summary>Numbers inside the text forms of vectors and colours: at least one decimal, and none lost on the way back.</summary>
static class ValueText
{
    public static string Of(float number) => number.ToString("0.0########", CultureInfo.InvariantCulture);
    public static string Share(float number) => number.ToString("0.000######", CultureInfo.InvariantCulture);
}
