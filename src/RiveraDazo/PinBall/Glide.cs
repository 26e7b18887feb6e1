namespace PinBall;

/// <summary>Glides to and fro by the clock: doors of a row keep their distance, whenever each was shown.</summary>
public class Glide : Component
{
    /// <summary>Metres to each side; below 0 it begins to the left.</summary>
    public float reach = 1;

    /// <summary>There and back.</summary>
    public float seconds = 3;
    Vector3 middle;

    public override void Awake() => middle = transform.localPosition;

    public override void Update() => transform.localPosition = middle + reach * MathF.Sin(Clock.time * MathF.Tau / seconds) * Vector3.right;
}
