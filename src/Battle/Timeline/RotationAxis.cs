/// <summary>An axis of a bone; the last three point the other way.</summary>
public enum RotationAxis { X, Y, Z, NegativeX, NegativeY, NegativeZ }
