namespace DriftPark;

/// <summary>Beside a car's renderer: the car moves only while a camera sees it.</summary>
public class DriftParkRenderCar : Component
{
    public Body rb;

    public override void OnBecameVisible() => Free(true);
    public override void OnBecameInvisible() => Free(false);

    void Free(bool isFree)
    {
        rb.useGravity = isFree;
        rb.isKinematic = !isFree;
    }
}
