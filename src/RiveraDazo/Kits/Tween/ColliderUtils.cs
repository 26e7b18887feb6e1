namespace RiveraDazo.Kits.Tweening;

public class ColliderUtils
{
    /// <summary>Anywhere in the upright box around it, so beside a turned one too.</summary>
    public static Vector3 RandomPoint(BoxCollider boxCollider)
    {
        Bounds box = boxCollider.bounds;
        return new Vector3(Chance.Range(box.min.x, box.max.x), Chance.Range(box.min.y, box.max.y), Chance.Range(box.min.z, box.max.z));
    }
}
