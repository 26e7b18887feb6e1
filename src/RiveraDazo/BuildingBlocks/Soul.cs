/*
 * Queues two steps on start, each rising and scaling together: to 0.2 and then to 0.6 above the
 * first height.
 */
namespace BuildingBlocks;

/// <summary>Rises from the bear, in two breaths.</summary>
public class Soul : Component
{
    public override void Start()
    {
        float y = transform.position.y;
        Tweens.Sequence()
            .Append(transform.TweenPositionAxis(1, y + 0.2f, 0.5f)).Join(transform.TweenScale(0.5f, 0.5f))
            .Append(transform.TweenPositionAxis(1, y + 0.6f, 1)).Join(transform.TweenScale(0.8f, 0.5f)).TiedTo(gameObject);
    }
}
