namespace StackLadderEnter;

/// <summary>A place on the road, and the way the road runs there.</summary>
public class PointData
{
    public Vector3 pos, euler, dir;
    public string desc = "";

    public PointData() { }
    public PointData(Vector3 pos, Vector3 euler) => (this.pos, this.euler) = (pos, euler);
}
