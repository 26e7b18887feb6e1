/*
 * Gives PathCar what differs for slot 1: the list of points and the drawn flag.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class Car1 : PathCar
{
    public List<Vector3> car1pos = new();
    public bool car1move;

    protected override int slot => 1;
    protected override List<Vector3> way => car1pos;
    protected override bool isDrawn { get => car1move; set => car1move = value; }
}
