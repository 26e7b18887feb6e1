/*
 * Keeps the light presets and, in oldEv, the values that SetEnvironment saves before it applies
 * one of them. Dusk builds a preset from what differs and adds what they share: ambient light of
 * one colour, and linear fog that ends at 150. Shadow settings and sky are left unset, as
 * SetEnvironment does not read them from a preset.
 */
namespace VuskShadowPuncture;

/// <summary>The lights that levels choose from, and the one from before the level.</summary>
public static class EvValueType
{
    public static Environment oldEv = new();

    /// <summary>
    /// EnvironmentType picks by position, so a changed order would change the light of existing
    /// levels.
    /// </summary>
    public static readonly Environment[] _environmentList =
    [
        Dusk("#6B7AA0", 1, new(0.5919118f, 0.6507353f, 0.75f), true, "#6F7178", 80),
        Dusk("#6B7AA0", 1, new(0.5200524f, 0.5707068f, 0.645f), true, "#898989", 80),
        Dusk("#A0A0A0", 0.15f, new(0.6632353f, 0.6994117f, 0.82f), false, "#6F7178", 80),
        Dusk("#6B7AA0", 1, new(0.7023529f, 0.7088562f, 0.7803922f), false, "#6F7178", 80),
        Dusk("#6BA0A0", 1, new(0.6408377f, 0.6994765f, 0.8f), true, "#949494", 100),
        Dusk("#6B7AA0", 1, new(0.642377f, 0.7322199f, 0.858f), true, "#808080", 110),
    ];

    static Environment Dusk(string shadow, float reflections, Color ambient, bool isFog, string fog, float start) => new()
    {
        realtimeShadowColor = ToColor(shadow), intensityMutiplier = reflections, lightMode = AmbientKind.Color, ambientColor = ambient,
        isFog = isFog, fogColor = ToColor(fog), fogStart = start, fogEnd = 150, fogMode = FogKind.Linear,
    };

    /// <param name="text">Such as "#6B7AA0"; what is no colour is invisible.</param>
    public static Color ToColor(string text) => Color.TryParse(text, out Color color) ? color : default;
}
