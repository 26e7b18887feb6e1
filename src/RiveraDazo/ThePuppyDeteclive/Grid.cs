/*
 * Pairs a position with an occupied flag; assigning it copies both.
 */
namespace ThePuppyDeteclive;

public struct Grid
{
    public Vector3 GridPos;
    public bool GridOccupied;
}
