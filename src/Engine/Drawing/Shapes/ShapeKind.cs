namespace Engine;

/// <summary>The bodies that <see cref="Shapes"/> makes. Each fills a box of its size around its own middle.</summary>
public enum ShapeKind
{
    Cube, Sphere,
    /// <summary>Upright, like all round bodies here.</summary>
    Capsule, Cylinder,
    /// <summary>Lies and looks up.</summary>
    Plane,
    /// <summary>Stands and looks along -z.</summary>
    Quad,
    RoundedBox, RoundedCylinder, Cone,
    /// <summary>Lies flat, like a tyre on the ground.</summary>
    Ring,
    Tube,
    /// <summary>A ramp that rises along z.</summary>
    Wedge,
    /// <summary>Steps that rise along z.</summary>
    Stairs,
    /// <summary>A gate that one walks through along z.</summary>
    Arch,
    Disc,
    /// <summary>Stands and looks along -z, like star, heart, arrow and gear.</summary>
    Coin,
    Star, Heart, Gem,
    /// <summary>Points up.</summary>
    Arrow,
    Gear, Rock,
}
