/// <summary>How a tool scatters one template.</summary>
[Serializable]
public class ScatteredObject
{
    public bool enabled = true;
    public GameObject prefab;
    public bool randomScale, randomRotation;
    public Vector3 minScale = Vector3.one, maxScale = Vector3.one, minRotation, maxRotation, offset;
    public bool showPreview, lockPreview;
}
