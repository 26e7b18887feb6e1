namespace PimzoParkInc;

/// <summary>Coins that fall from above the camera, lie for a moment, and fly to where they are counted.</summary>
public class CoinRain : Component
{
    const float FallSeconds = 0.5f, LieSeconds = 0.25f, FlySeconds = 0.4f, Spread = 2.4f, AllWithin = 0.9f, Above = 3;

    public GameObject coin;

    readonly List<GameObject> falling = new();

    public void Fall(int count, Transform goal, Action collected)
    {
        Clear();
        Transform eye = CameraController.MainCamera.transform;
        for (int i = 0; i < count; i++)
        {
            Vector2 at = Chance.insideUnitCircle * Spread;
            Vector3 ground = goal.position + new Vector3(at.x, 0, at.y), start = Vector3.Lerp(ground, eye.position, 0.8f) + Vector3.up * Above;
            GameObject one = Copy(coin, start, Chance.rotation, transform);
            falling.Add(one);
            Transform t = one.transform;
            Tweens.Sequence().Wait(AllWithin * i / count)
                .Append(t.TweenPosition(ground, FallSeconds).Ease(Ease.QuadIn)).Join(t.TweenRotation(new Vector3(0, Chance.Range(0f, 360), 0), FallSeconds))
                .Wait(LieSeconds)
                .Append(t.TweenPosition(goal.position + Vector3.up, FlySeconds).Ease(Ease.QuadIn))
                .TiedTo(one).OnEnd(() =>
                {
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
