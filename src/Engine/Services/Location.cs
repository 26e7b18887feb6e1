namespace Engine;

/// <summary>Where the device is. A desktop has no such service, so it answers as a phone whose player switched it off.</summary>
public static class Location
{
    public static bool isEnabledByUser => false;
}
