/// <summary>
/// Tells for which way of holding the screen a UILayoutData is meant; Normal is the default.
/// </summary>
public enum LayoutType { Normal, Landscape, Portrait }
