namespace Engine;

/// <summary>Where the device is. A desktop has no such service, so it answers as a phone whose player switched it off.</summary>
public static class Location
{
    // Set by whoever knows the place; tests play the phone.
    public static bool isEnabledByUser { get; set; }
    public static LocationState state { get; set; }

    /// <summary>Degrees: x north, y east.</summary>
    public static Vector2 last { get; set; }

    /// <param name="accuracy">Metres, as is the distance after which the place is told anew.</param>
    public static void Start(float accuracy, float distance) => state = isEnabledByUser ? LocationState.Starting : LocationState.Failed;

    public static void Stop() => state = LocationState.Stopped;

    internal static void Reset() => (isEnabledByUser, state, last) = (false, LocationState.Stopped, default);
}
