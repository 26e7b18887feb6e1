/*
 * Describes one named item by its type, path and position. The constructor takes no value for
 * show: it starts false until someone sets it.
 */
namespace Revarovo;

public struct PointsInfo
{
    public string name;
    public POINTTYPE type;
    public string path;
    public Vector3 pos;
    public bool show;

    public PointsInfo(POINTTYPE type, string name, string path, Vector3 pos)
    {
        this.type = type;
        this.name = name;
        this.path = path;
        this.pos = pos;
        show = false;
    }
}
