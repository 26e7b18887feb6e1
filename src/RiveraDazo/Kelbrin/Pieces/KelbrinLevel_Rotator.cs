namespace RiveraDazo.Kelbrin;

/// <summary>A bar around a hinge. Its parts do what they do by themselves.</summary>
public class KelbrinLevel_Rotator : KelbrinLevel_Base
{
    public Vector2 pointFrom, pointTo;
    public Transform piviotTran, pinTran;

    /// <summary>Lays its parts out.</summary>
    public void UpdateView()
    {
        Vector2 middle = (pointFrom + pointTo) / 2, way = pointTo - pointFrom;
        piviotTran.position = transform.TransformPoint(middle);
        BarLayout.Place(pinTran, transform, middle, way);
        pinTran.localScale = BarLayout.Bar(way.magnitude);
    }
}
