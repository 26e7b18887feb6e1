namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>An axis along which an object does not look.</summary>
public enum AxisConstraint { None, X, Y, Z }
