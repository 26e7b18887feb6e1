namespace FlexyRing;

/// <summary>Metres of the band that all rings are made of.</summary>
public static class GameData
{
    /// <summary>Inside the band, from end to end.</summary>
    public const float RingMaxLength = 2.154575f, RingMinLength = 0.106976f;

    /// <summary>How thick it is. Nothing reads it.</summary>
    public const float RingHoudu = 0.068f;

    /// <summary>By so much a band is shorter for each percent that one of its ends has contracted.</summary>
    public const float GetRatio = (RingMaxLength - RingMinLength) / 100;
}
