namespace DiceMan;

/// <summary>Names the templates of four levels. As children they would wake with it, and their singletons would be in the way of the real ones.</summary>
public class LevelList : MonoSingleton<LevelList>
{
    public List<GameObject> levelList = new();
}
