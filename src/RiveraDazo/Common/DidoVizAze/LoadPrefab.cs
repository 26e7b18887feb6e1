namespace vusk.DidoVizAze;

/// <summary>Puts a copy of a template below its object.</summary>
public class LoadPrefab : Component
{
    public GameObject m_ObjPre;

    public override void Start()
    {
        Transform made = Copy(m_ObjPre, transform).transform;
        made.SetLocalPose(Vector3.zero, Rotation.identity);
        made.localScale = Vector3.one;
    }
}
