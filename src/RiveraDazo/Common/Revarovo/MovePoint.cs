/*
 * Lists the points joined to this one; nothing here makes a link mutual.
 */
namespace Revarovo;

public class MovePoint : Component
{
    public List<MovePoint> connectPointList = new();
}
