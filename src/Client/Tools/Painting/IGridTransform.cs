namespace Dovvin.GOP;

public interface IGridTransform
{
    Vector3 Position { get; set; }
    Vector3 Offset { get; set; }
    int SizeX { get; set; }
    int SizeY { get; set; }
    int SizeZ { get; set; }
}
