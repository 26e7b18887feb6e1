namespace Engine;

/// <summary>Where particles are born, and which way they fly.</summary>
public enum EmitterShape
{
    /// <summary>From a disc, forward, spread by the angle.</summary>
    Cone,
    /// <summary>Outwards from anywhere inside.</summary>
    Sphere,
    /// <summary>Forward from anywhere inside.</summary>
    Box,
    /// <summary>Outwards from a ring in the object's own x-y plane.</summary>
    Circle,
    /// <summary>Upwards from a line along x.</summary>
    Edge,
}
