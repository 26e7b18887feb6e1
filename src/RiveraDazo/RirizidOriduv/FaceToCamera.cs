namespace RirizidOriduv;

/// <summary>Turns its back on the camera, upright: so its picture faces it.</summary>
public class FaceToCamera : Component
{
    public override void Update() => Face();

    protected void Face()
    {
        if (!Camera.main.Exists(out Camera camera)) return;
        Vector3 way = transform.position - camera.transform.position;
        way.y = 0;
        if (way != Vector3.zero) transform.forward = way;
    }
}
