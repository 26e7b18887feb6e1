namespace Engine;

/// <summary>What moves a flat body.</summary>
public enum BodyKind
{
    /// <summary>Gravity, forces and touches.</summary>
    Dynamic,
    /// <summary>Code, by speed or by place; it pushes others.</summary>
    Kinematic,
    /// <summary>Nothing.</summary>
    Static,
}
