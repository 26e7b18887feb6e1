namespace RiveraDazo.DadUderu.UI;

/// <summary>How slender the picture is, beside the 16:9 that the game was laid out for.</summary>
static class ScreenShape
{
    const float Usual = 1.7777778f;

    /// <summary>1 on the usual picture, more on a taller one.</summary>
    public static float tallness => (float)Screen.height / Screen.width / Usual;
}
