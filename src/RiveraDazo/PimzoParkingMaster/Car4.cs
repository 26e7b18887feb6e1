/*
 * Serves slot 4 of PathCar, though its points lie in car2pos and its flag in car3move.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class Car4 : PathCar
{
    public List<Vector3> car2pos = new();
    public bool car3move;

    protected override int slot => 4;
    protected override List<Vector3> way => car2pos;
    protected override bool isDrawn { get => car3move; set => car3move = value; }
}
