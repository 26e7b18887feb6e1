namespace Dovvin.Utils;

/// <summary>Says what should happen to an object at start.</summary>
public class Marker : Component
{
    public MarkerCode typeCode;
}
