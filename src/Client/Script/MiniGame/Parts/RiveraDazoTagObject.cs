/*
 * Pairs one object with the tag that RiveraDazoTag.Awake writes to it.
 */
namespace vusk.MiniGameBase;

[Serializable]
public class RiveraDazoTagObject
{
    public GameObject Object;
    public string Tag;
}
