namespace Engine;

/// <summary>One living particle, as callers may read and write it.</summary>
public struct Particle
{
    /// <summary>In the world, or in the system's own space when it is a local one.</summary>
    public Vector3 position, velocity;

    /// <summary>Seconds since the birth, and seconds at which it ends.</summary>
    public float age, lifetime;

    /// <summary>At birth; the course over the lifetime comes on top.</summary>
    public float size;
    public Color32 color;

    /// <summary>Degrees, and degrees a second.</summary>
    public float turn, spin;

    /// <summary>Its own number, from which all that differs later is taken.</summary>
    public uint chance;

    /// <summary>Whether it was in one of the system's triggers at the last look.</summary>
    internal bool isInside;
}
