/*
 * Passes short calls on to the engine's tweens, and reads and writes the alpha of a graphic.
 * TweenAnimatior hands GetAlpha and SetAlpha to its fades as getter and setter.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>Reads a number that is tweened.</summary>
public delegate float GetFloat();

/// <summary>Writes it.</summary>
public delegate void SetFloat(float f);

/// <summary>Short forms for colours and places.</summary>
public static class TweenEx
{
    /// <summary>
    /// The property name goes last in the call beneath.
    /// </summary>
    public static Tween DoColor(this Material material, string propertyInShader, Color end, float duration) => material.TweenColor(end, duration, propertyInShader);
    /// <summary>
    /// Calls the material's own method of that name, not itself.
    /// </summary>
    public static void SetColor(Material material, string propertyInShader, Color color) => material.SetColor(propertyInShader, color);
    public static Tween DoColor(this Graphic graphic, Color end, float duration) => graphic.TweenColor(end, duration);
    public static Tween DoAlpha(this Graphic graphic, float end, float duration) => graphic.TweenAlpha(end, duration);
    public static Tween DoAlpha(this CanvasGroup group, float end, float duration) => group.TweenAlpha(end, duration);
    public static Tween DoAnchoredPositionV2(this Rectangle rectangle, Vector2 end, float duration) => rectangle.TweenAnchoredPosition(end, duration);
    /// <summary>
    /// Sets the whole colour again with only the alpha changed, so red, green and blue stay.
    /// </summary>
    public static void SetAlpha(this Graphic graphic, float alpha) => graphic.color = graphic.color with { a = alpha };
    public static float GetAlpha(this Graphic graphic) => graphic.color.a;
}
