namespace Dovvin.GOP;

/// <summary>An object that fills cells of a grid.</summary>
public class GridTransform : Component, IGridTransform
{
    public Vector3 offset = new(-0.5f, -0.5f, -0.5f);
    public int sizeX = 1, sizeY = 1, sizeZ = 1;

    public Vector3 Position { get => transform.position + offset; set => transform.position = value - offset; }
    public Vector3 Offset { get => offset; set => offset = value; }
    public int SizeX { get => sizeX; set => sizeX = value; }
    public int SizeY { get => sizeY; set => sizeY = value; }
    public int SizeZ { get => sizeZ; set => sizeZ = value; }
}
