namespace Engine;

/// <summary>How surfaces are drawn: declared values with defaults, and passes with their states.</summary>
public sealed partial class Shader : EngineObject;
