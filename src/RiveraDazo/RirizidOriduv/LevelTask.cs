using TinyStaticData;

namespace RirizidOriduv;

/// <summary>Says what is new in this level, or else what the game is about.</summary>
public class LevelTask : Component
{
    const int General = 19010001, OfLevels = 19010100;

    public override void Start()
    {
        string own = TinyLang.Get(OfLevels + RirizidOriduvEnter.Instance.levelId);
        GetComponent<Label>().text = own != "" ? own : TinyLang.Get(General);
    }
}
