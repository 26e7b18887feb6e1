namespace DrawPunchEnter;

/// <summary>How strongly a muscle pulls; the most torque has no limit.</summary>
public readonly record struct JointDrive(float spring, float damper = 0);
