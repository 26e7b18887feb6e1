/*
 * Clamps a value to 0..max and scales the fill by its share.
 */
namespace DovoriDozezoriEnter;

/// <summary>A bar above somebody. It shrinks towards its left end.</summary>
public class HealthBar : Component
{
    public Transform fill;
    [NotStored] public float max = 1;
    float _value = 1;

    public float value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, max);
            if (fill != null) fill.localScale = new Vector3(_value / max, 1, 1);
        }
    }

    public void SetUp(float max)
    {
        // At least 1, so SetUp(0) divides 0 by 1: an empty bar.
        this.max = Math.Max(max, 1);
        value = max;
    }
}
