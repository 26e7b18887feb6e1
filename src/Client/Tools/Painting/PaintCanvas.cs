namespace Dovvin.GOP;

/// <summary>Marks a surface that can be painted on.</summary>
public class PaintCanvas : Component;
