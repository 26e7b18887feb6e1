namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Where so many things stand side by side.</summary>
public class PosInfo(List<Vector3> vector3s)
{
    public List<Vector3> vector3s = vector3s;
}
