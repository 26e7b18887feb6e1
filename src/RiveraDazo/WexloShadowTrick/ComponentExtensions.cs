public static class ComponentExtensions
{
    /// <summary>The place on a canvas; null for what stands in the world.</summary>
    public static Rectangle rectTransform(this Component component) => component.transform as Rectangle;
}
