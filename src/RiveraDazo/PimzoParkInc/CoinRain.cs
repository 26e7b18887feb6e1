/*
 * Drops copies of a coin around a goal and sends each through its own sequence of falling, lying
 * and flying. The callback runs once for each coin that arrives, not once for the whole rain, so a
 * count of 0 never calls it.
 */
namespace PimzoParkInc;

/// <summary>Coins that fall from above the picture, lie for a moment, and fly to where they are counted.</summary>
public class CoinRain : Component
{
    const float FallSeconds = 0.5f, LieSeconds = 0.25f, FlySeconds = 0.4f, Spread = 2.6f, AllWithin = 0.9f, Height = 13, Thickness = 0.1f;

    public GameObject coin;

    readonly List<GameObject> falling = new();

    public void Fall(int count, Transform goal, Action collected)
    {
        // A new rain removes the coins of the last one.
        Clear();
        for (int i = 0; i < count; i++)
        {
            Vector2 at = Chance.insideUnitCircle * Spread;
            Vector3 ground = new(goal.position.x + at.x, Thickness, goal.position.z + at.y);
            GameObject one = Copy(coin, ground + Vector3.up * Height, Chance.rotation, transform);
            falling.Add(one);
            Transform t = one.transform;
            // Spreads the starts: ten coins begin 0.09 seconds apart, the last at 0.81.
            Tweens.Sequence().Wait(AllWithin * i / count)
                .Append(t.TweenPosition(ground, FallSeconds).Ease(Ease.QuadIn)).Join(t.TweenRotation(new Vector3(90, Chance.Range(0f, 360), 0), FallSeconds))
                .Wait(LieSeconds)
                .Append(t.TweenPosition(goal.position, FlySeconds).Ease(Ease.QuadIn))
                .TiedTo(one).OnEnd(() =>
                {
                    // Only hidden here; the list keeps it until Clear destroys it.
                    one.SetActive(false);
                    collected();
                });
        }
    }

    public void Clear()
    {
        foreach (GameObject one in falling) Destroy(one);
        falling.Clear();
    }
}
