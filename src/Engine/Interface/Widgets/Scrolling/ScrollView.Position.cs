/*
 * Translates between the content's place and a share of the scrollable way, separately for each
 * axis. Reading goes through Normalized and writing through SetNormalizedPosition, and both
 * refresh the bounds before they calculate. The share is not limited, so content pulled past an
 * edge reads below 0 or above 1. Writing moves the content at once and stops its motion on that
 * axis.
 */
namespace Engine;

public partial class ScrollView
{
    /// <summary>How far it is scrolled: 0 at the left and lower end, 1 at the right and upper one.</summary>
    public Vector2 normalizedPosition
    {
        get => new(horizontalNormalizedPosition, verticalNormalizedPosition);
        set
        {
            SetNormalizedPosition(value.x, 0);
            SetNormalizedPosition(value.y, 1);
        }
    }

    public float horizontalNormalizedPosition { get => Normalized(0); set => SetNormalizedPosition(value, 0); }
    public float verticalNormalizedPosition { get => Normalized(1); set => SetNormalizedPosition(value, 1); }

    public void SetHorizontalNormalizedPosition(float value) => SetNormalizedPosition(value, 0);
    public void SetVerticalNormalizedPosition(float value) => SetNormalizedPosition(value, 1);

    float Normalized(int axis)
    {
        UpdateBounds();
        // With the view from 0 to 100 and content from -150 to 250, low is 150 and room is 300,
        // which reads as 0.5.
        float low = viewBounds.min[axis] - contentBounds.min[axis], room = contentBounds.size[axis] - viewBounds.size[axis];
        // Content that fits has no way to divide by, so the answer is one of the two ends: 1 if it
        // reaches below the view, otherwise 0.
        if (room <= 0 || Maths.Approximately(contentBounds.size[axis], viewBounds.size[axis])) return low > 0 ? 1 : 0;
        return low / room;
    }

    /// <param name="value">0 to 1, or beyond.</param>
    /// <param name="axis">0 across, 1 upwards.</param>
    public virtual void SetNormalizedPosition(float value, int axis)
    {
        if (_content == null) return;
        EnsureLayout();
        UpdateBounds();
        float room = contentBounds.size[axis] - viewBounds.size[axis];
        // Where the content's lower edge should be, less where it is. With the view at 0, room 300
        // and value 0.5 it belongs at -150; from -300 that is a way of 150.
        float way = viewBounds.min[axis] - value * room - contentBounds.min[axis];
        // A way this small changes nothing, and the velocity is left as it is too.
        if (way is >= -0.01f and <= 0.01f) return;
        Vector3 at = _content.localPosition;
        at[axis] += way;
        _content.localPosition = at;
        // Otherwise motion left from a drag would carry the content away from the place just set;
        // the other axis keeps its speed.
        Vector2 speed = velocity;
        speed[axis] = 0;
        velocity = speed;
        // The content has moved, so bounds measured before no longer fit.
        UpdateBounds();
    }
}
