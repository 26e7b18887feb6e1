/*
 * Gives PathCar what differs for slot 2: the list of points and the drawn flag.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class Car2 : PathCar
{
    public List<Vector3> car2pos = new();
    public bool car2move;

    protected override int slot => 2;
    protected override List<Vector3> way => car2pos;
    protected override bool isDrawn { get => car2move; set => car2move = value; }
}
