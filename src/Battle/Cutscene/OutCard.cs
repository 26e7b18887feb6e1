/// <summary>What a card of the battle knows, for models in scenes of ultimate skills. Only data: scripts may read it.</summary>
public class OutCard : Component
{
    public List<Material> shadowMaterials = new();
    public bool isBattleCard = true;
    public bool isOffline;
    public int sortingOffset;
    public GameObject standEffectObject;
    public bool isTransDirt;
}
