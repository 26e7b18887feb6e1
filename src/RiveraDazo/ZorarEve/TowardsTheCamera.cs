namespace ZorarEve;

/// <summary>Turns a label in the world to whoever looks.</summary>
public class TowardsTheCamera : Component
{
    Camera _camera;

    /// <summary>Nothing reads it.</summary>
    public bool reversal;

    public override void Start() => _camera = GameManager.Instance.gameCamera;

    public override void Update()
    {
        Vector3 way = (transform.position - _camera.transform.position).normalized;
        transform.LookAt(transform.position + way, _camera.transform.up);
    }
}
