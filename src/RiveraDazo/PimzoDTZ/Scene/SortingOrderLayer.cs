/*
 * Turns the height of an object into the sorting order of its sprite, so that a lower one gets a
 * higher order. The order is set as soon as the component is enabled; Repeating then renews it
 * every 0.2 seconds, and None drops the component after that one time.
 */
namespace vuskPimzoDTZEnter;

/// <summary>What stands lower on the screen is drawn in front.</summary>
public class SortingOrderLayer : Component
{
    public enum UPDATE_TYPE { None, Repeating, OnlyWhenEnabled }

    public UPDATE_TYPE updateType;
    public int offsetOrder;

    /// <summary>Metres for each step of the order.</summary>
    public float step = 0.05f;
    public SpriteRenderer spriteRenderer;
    public float yOffset = -0.5f;

    public override void OnEnable()
    {
        if (spriteRenderer == null) spriteRenderer = GetComponent<SpriteRenderer>();
        UpdateCo();
        if (updateType == UPDATE_TYPE.Repeating) CallLater(nameof(UpdateCo), 0.2f, every: 0.2f);
        else if (updateType == UPDATE_TYPE.None) Destroy(this);
    }

    public override void OnDisable() => CancelCalls();

    void UpdateCo()
    {
        // With the default step and yOffset, y = 1.5 gives -((1.5 - 0.5) / 0.05) = -20 and y = 0.5
        // gives 0, which is in front. offsetOrder is added after the rounding.
        if (spriteRenderer != null) spriteRenderer.sortingOrder = Maths.RoundToInt(-((transform.position.y + yOffset) / step)) + offsetOrder;
    }
}
