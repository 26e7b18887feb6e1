namespace BrickTower;

/// <summary>Whoever runs behind a tower stays in sight: the towers grow thin before him.</summary>
public class BehindTower : Component
{
    /// <summary>Metres: of the thin place, of the height to which one looks, and so far a tower may stand before him.</summary>
    const float Thin = 1.2f, Middle = 0.7f, Near = 8;

    /// <summary>What the towers' material reads: his middle, and how wide the thin place is.</summary>
    const string Value = "_BehindTower";

    float width, speed;

    /// <summary>The one that stands between him and the camera, or null.</summary>
    public Tower hiding
    {
        get
        {
            Vector3 here = transform.position + Vector3.up * Middle;
            return Physics.Raycast(new Ray(here, CameraManager.instance.main.transform.position - here), out RayHit hit, Near, Data_LAYER.LAYER_Tower, triggers: false)
                ? hit.collider.GetComponent<Tower>() : null;
        }
    }

    public override void LateUpdate()
    {
        width = Follow.Value(width, hiding != null ? Thin : 0, ref speed, 0.08f);
        Vector3 here = transform.position + Vector3.up * Middle;
        Shader.global.SetVector(Value, new Vector4(here.x, here.y, here.z, width < 0.1f ? 0 : width));
    }

    public override void OnDisable() => Shader.global.SetVector(Value, Vector4.zero);
}
