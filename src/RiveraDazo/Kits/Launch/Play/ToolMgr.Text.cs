using System.Globalization;

namespace RiveraDazo.Kits.Launch;

public partial class ToolMgr<TSelf, TCopy>
{
    /// <summary>Minutes and seconds.</summary>
    /// <param name="containZero">No time is "00:00", not "--:--".</param>
    public string GetTimeDesc(float seconds, bool containZero)
    {
        int whole = (int)seconds;
        return seconds == 0 && !containZero ? "--:--" : $"{whole / 60:00}:{whole % 60:00}";
    }

    /// <summary>A language's name for itself. Kept: Romanian and Serbo-Croatian stand for a second Portuguese and Spanish.</summary>
    public string GetLangDesc(Language lang) => lang switch
    {
        Language.Chinese => "中文",
        Language.Dutch => "Nederlands",
        Language.French => "Français",
        Language.German => "Deutsch",
        Language.Greek => "Ελληνικά",
        Language.Italian => "Italiano",
        Language.Japanese => "日本語",
        Language.Korean => "한국의",
        Language.Portuguese => "Português (BR)",
        Language.Romanian => "Português (PT)",
        Language.Russian => "Русский",
        Language.SerboCroatian => "Español (AL)",
        Language.Spanish => "Español (ES)",
        Language.Turkish => "Türk",
        Language.Ukrainian => "Українська",
        _ => "English",
    };

    /// <summary>Short, with one digit after the point: "1.5k".</summary>
    public string AcCoin(long amount) => amount switch
    {
        < 1_000 => amount.ToString(),
        < 1_000_000 => (amount / 1e3f).ToString("0.0") + "k",
        < 1_000_000_000 => (amount / 1e6f).ToString("0.0") + "m",
        < 1_000_000_000_000 => (amount / 1e9f).ToString("0.0") + "b",
        _ => (amount / 1e12f).ToString("0.0") + "t",
    };

    /// <summary>Eight digits, the last two for alpha.</summary>
    public virtual string ColorToHex(Color color) => string.Concat(new[] { color.r, color.g, color.b, color.a }.Select(v => ((int)MathF.Round(v * 255)).ToString("X2")));

    public virtual Color HexToColor(string hex)
    {
        float Part(int at) => byte.Parse(hex.AsSpan(at, 2), NumberStyles.HexNumber) / 255f;
        return new Color(Part(0), Part(2), Part(4), Part(6));
    }
}
