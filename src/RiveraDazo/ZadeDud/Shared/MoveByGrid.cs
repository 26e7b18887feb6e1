namespace RiveraDazo.ZadeDud;

/// <summary>A mark of a level that stands on its grid. In play it does nothing.</summary>
public class MoveByGrid : Component
{
    public float snapValue = 0.5f;
    public bool snapX = true, snapY = true, snapZ = true;

    /// <summary>For the tools: to the nearest point of the grid, and from the middle between two to the even one.</summary>
    public void Snap()
    {
        float Nearest(float value, bool isOn) => isOn ? MathF.Round(value / snapValue) * snapValue : value;
        Vector3 place = transform.position;
        transform.position = new Vector3(Nearest(place.x, snapX), Nearest(place.y, snapY), Nearest(place.z, snapZ));
    }
}
