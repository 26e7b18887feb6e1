namespace vusk.MiniGameBase;

/// <summary>Gives objects of a template their tags when it is copied.</summary>
public class RiveraDazoTag : Component
{
    public List<RiveraDazoTagObject> mObjects = new();

    public override void Awake()
    {
        foreach (RiveraDazoTagObject tagged in mObjects) tagged.Object.tag = tagged.Tag;
        Destroy(this);
    }
}
