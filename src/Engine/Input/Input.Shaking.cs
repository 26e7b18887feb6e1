namespace Engine;

public static partial class Input
{
    /// <summary>Pixels a second, to and fro, that shake a phone as strongly as its own weight.</summary>
    const float SpeedPerG = 1500;

    internal const float ShakeStrength = 3;
    const float LostPerSecond = 6, MeasuredSeconds = 0.15f;

    static float pathSpeed, jolt;
    static Vector2 waySpeed;

    /// <summary>
    /// How strongly the phone is being shaken: 0 at rest, about 3 for a hand that means it. On a desktop the space key shakes it,
    /// or the mouse, moved quickly to and fro.
    /// </summary>
    public static float shaking { get; private set; }

    /// <summary>What the phone feels, in parts of its weight: (0, -1, 0) at rest. While it is shaken one of x and y is always as much as <see cref="shaking"/>.</summary>
    public static Vector3 acceleration =>
        shaking <= 0 ? Vector3.down : Clock.frameCount % 2 == 0 ? new Vector3(shaking, -1, 0) : new Vector3(-shaking, shaking, 0);

    static void FeelShaking()
    {
        float seconds = Clock.unscaledDeltaTime;
        if (seconds <= 0) return;
        // A straight way is no shaking, however fast: only what the hand takes back counts.
        float share = Math.Min(seconds / MeasuredSeconds, 1);
        Vector2 speed = (mousePosition - lastPosition) / seconds;
        pathSpeed = Maths.Lerp(pathSpeed, speed.magnitude, share);
        waySpeed = Vector2.Lerp(waySpeed, speed, share);
        float felt = Math.Max((pathSpeed - waySpeed.magnitude) / SpeedPerG, jolt);
        jolt = 0;
        if (textField is null && keysHeld.Contains(Key.Space)) felt = Math.Max(felt, ShakeStrength);
        shaking = Math.Max(felt < 0.5f ? 0 : felt, shaking - LostPerSecond * seconds);
    }

    static void ResetShaking()
    {
        shaking = pathSpeed = jolt = 0;
        waySpeed = default;
    }
}
