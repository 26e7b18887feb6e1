namespace RiveraDazo.Kits.Teleport;

/// <summary>Levels side by side, for whoever builds them.</summary>
public class ListOfLevel : Component
{
    public List<GameObject> list = new();
}
