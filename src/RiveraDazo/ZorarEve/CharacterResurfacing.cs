namespace ZorarEve;

/// <summary>What a fighter may wear.</summary>
public class CharacterResurfacing : Component
{
    public List<Mesh> closeList = new();
}
