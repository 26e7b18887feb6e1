/*
 * Holds the speed of path movers; add it before them.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

public class MoveableData : AData
{
    /// <summary>Metres a second.</summary>
    public float Speed = 1;

    public MoveableData(int id) => this.id = id;
}
