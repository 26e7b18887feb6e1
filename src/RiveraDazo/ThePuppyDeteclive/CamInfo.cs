namespace ThePuppyDeteclive;

/// <summary>A camera, by the name of its object.</summary>
[Serializable]
public class CamInfo
{
    public string CamObjName;
    public GameObject CamObj;
    public Camera CamSelf;
}
