namespace RiveraDazo.Kits.Pursuit;

/// <summary>All points of a level.</summary>
public class PointManager : SingletonMono<PointManager>
{
    public List<MovePoint> allPoint = new(), endPoint = new();

    /// <summary>The nearest exit that the thief can reach, or none. Of two as near, the first in the list.</summary>
    public MovePoint GetNextPoint() => endPoint.Where(p => p.step != 0).MinBy(p => p.step);

    public void ClearAllPoint()
    {
        foreach (MovePoint point in allPoint)
        {
            point.step = 0;
            point.canMovePointList.Clear();
        }
    }
}
