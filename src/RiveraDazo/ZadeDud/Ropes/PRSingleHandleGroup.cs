namespace RiveraDazo.ZadeDud;

/// <summary>For the tools: moves several ends of ropes together.</summary>
public class PRSingleHandleGroup : Component
{
    public const float gridSize = 0.5f;

    public void UpdateView() { }

    /// <summary>To the nearest point of the grid, and from the middle between two to the even one.</summary>
    public void Snap() => Snap(transform);

    internal static void Snap(Transform one)
    {
        Vector3 place = one.localPosition;
        one.localPosition = new Vector3(MathF.Round(place.x / gridSize) * gridSize, MathF.Round(place.y / gridSize) * gridSize, place.z);
    }
}
