/*
 * Holds the block and text effect templates, which other code reaches through the instance that
 * woke last.
 */
namespace FallingUnblock;

public class PrefabManager : Component
{
    public static PrefabManager instance { get; private set; }

    /// <summary>By width, from one cell.</summary>
    public List<GameObject> blocks = new();
    public GameObject textEffectPrefab;

    public override void Awake() => instance = this;
}
