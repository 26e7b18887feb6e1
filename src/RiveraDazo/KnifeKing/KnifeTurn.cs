namespace KnifeKing;

/// <summary>A range of turns about the x axis, told by the x and w of a rotation. At 0 degrees the tip points up and the edge forward.</summary>
public readonly record struct KnifeTurn(float leastX, float mostX, float leastW, float mostW)
{
    /// <summary>30 to 45 degrees: the fast part of a somersault ends.</summary>
    public static readonly KnifeTurn SlowDown = new(0.259f, 0.383f, 0.924f, 0.966f);

    /// <summary>80 to 95 degrees: the edge points down, and a spin from a bounce is braked.</summary>
    public static readonly KnifeTurn Brake = new(0.64f, 0.74f, 0.676f, 0.77f);

    /// <summary>170 to 175 degrees: the next somersault begins.</summary>
    public static readonly KnifeTurn NextSpin = new(0.996f, 0.999f, -0.0436f, 0.087f);

    /// <summary>-106 to 0 degrees: the blade goes through and the knife flies on.</summary>
    public static readonly KnifeTurn CutsThrough = new(0, 0.8f, -1, -0.6f);

    /// <summary>52 to 180 degrees: what the blade cuts stops the knife.</summary>
    public static readonly KnifeTurn Stops = new(0.34f, 1.001f, 0, 0.9f);

    /// <summary>-106 to -74 degrees: it falls on its back.</summary>
    public static readonly KnifeTurn Flat = new(0.6f, 0.8f, -0.8f, -0.6f);

    /// <summary>74 to 106 degrees: the handle springs up from what lies below it.</summary>
    public static readonly KnifeTurn High = new(0.6f, 0.8f, 0.6f, 0.8f);

    /// <summary>A rotation and its negation are the same turn.</summary>
    public bool Contains(Rotation turn) => Has(turn.x, turn.w) || Has(-turn.x, -turn.w);

    bool Has(float x, float w) => x > leastX && x < mostX && w > leastW && w < mostW;
}
