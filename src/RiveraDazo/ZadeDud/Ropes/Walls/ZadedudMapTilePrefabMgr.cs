namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the templates: nothing fills it.</summary>
public class ZadedudMapTilePrefabMgr : Component
{
    [NotStored] public Dictionary<string, List<Sprite>> dict = new();

    public Sprite GetRandomSpritebyType(string type) => dict.TryGetValue(type, out List<Sprite> found) ? found[Chance.Range(0, found.Count)] : null;
}
