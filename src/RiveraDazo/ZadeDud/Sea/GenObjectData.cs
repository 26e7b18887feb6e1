namespace RiveraDazo.ZadeDud;

/// <summary>A place for a bubble.</summary>
public class GenObjectData(Vector3 pos, bool isActive, Vector3 scale, GameObject ob)
{
    public Vector3 pos = pos, scale = scale;

    /// <summary>The bubble is there.</summary>
    public bool isActive = isActive;
    public GameObject ob = ob;
}
