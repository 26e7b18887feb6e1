namespace ZirovUdaravuriru;

/// <summary>Alike things in the bar.</summary>
public class ThingType
{
    public readonly List<Transform> transList = new();
    public int groupIndex, typeIndex, currCount;
}
