namespace Engine;

/// <summary>Fits a canvas that was drawn for one screen size to another.</summary>
[Requires(typeof(Canvas))]
public sealed class CanvasScaler : Component
{
    public enum Mode
    {
        /// <summary>Between the factors of width and height, by <see cref="match"/>.</summary>
        Match,
        /// <summary>The smaller of the two, so that all of the reference size shows.</summary>
        Expand,
        /// <summary>Always <see cref="pixels"/>.</summary>
        ConstantPixels,
    }

    public Mode mode;
    public Vector2 referenceSize = new(1080, 1920);

    /// <summary>0 follows the width, 1 the height.</summary>
    public float match;

    /// <summary>Pixels a canvas unit, for constant pixels.</summary>
    public float pixels = 1;
    public float referencePixelsPerUnit = 100;

    public override void OnEnable()
    {
        Canvas canvas = GetComponent<Canvas>();
        canvas.scaler = this;
        canvas.Place();
    }

    public override void OnDisable()
    {
        if (GetComponent<Canvas>() is { } canvas) canvas.scaler = null;
    }

    internal float Factor(Vector2 screen)
    {
        float wide = screen.x / referenceSize.x, high = screen.y / referenceSize.y;
        return mode switch
        {
            Mode.Match => MathF.Pow(wide, 1 - match) * MathF.Pow(high, match),
            Mode.Expand => MathF.Min(wide, high),
            _ => pixels,
        };
    }
}
