namespace ZAZIzeves.Scripts.Items;

/// <summary>An object from the pool has its parts where they were at first.</summary>
public class SaveTransformPositions : Component
{
    public Vector3[] childTransforms = [];

    public override void Awake()
    {
        childTransforms = new Vector3[transform.childCount];
        for (int i = 0; i < childTransforms.Length; i++) childTransforms[i] = transform.GetChild(i).localPosition;
    }

    public override void OnEnable()
    {
        for (int i = 0; i < childTransforms.Length; i++) transform.GetChild(i).localPosition = childTransforms[i];
    }
}
