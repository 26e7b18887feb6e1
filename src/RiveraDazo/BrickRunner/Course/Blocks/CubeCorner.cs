/// <summary>Turns the runner who stops here.</summary>
public class CubeCorner : Component
{
    /// <summary>From 0 to 3: two sides of the cell are open.</summary>
    public int dir;

    public void ChangeDir() { }
}
