/*
 * Takes the lower left and upper right corners of the main camera's view in world space and moves
 * each wall to the x of its side, keeping its y and z. The walls do not follow the camera, so
 * SetAirWallBound has to run again after the view changes.
 */
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Puts the walls at the sides of the picture.</summary>
public class SpillAirWallAdjust : VorqMono
{
    public GameObject AirWallRight, AirWallLeft;
    [NotStored] public Vector2 StartPos, EndPos;

    public void SetAirWallBound()
    {
        StartPos = Camera.main.ViewportToWorldPoint(Vector3.zero);
        EndPos = Camera.main.ViewportToWorldPoint(Vector3.one);
        Place(AirWallRight, EndPos.x);
        Place(AirWallLeft, StartPos.x);
    }

    static void Place(GameObject wall, float x)
    {
        Vector3 place = wall.transform.position;
        wall.transform.position = new Vector3(x, place.y, place.z);
    }
}
