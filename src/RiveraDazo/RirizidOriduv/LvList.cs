/*
 * Serializable holder for a list of lvInfo, empty at first.
 */
namespace RirizidOriduv;

[Serializable]
public class LvList
{
    public List<lvInfo> mLvInfo = new();
}
