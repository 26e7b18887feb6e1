/*
 * At the start, copies each listed skin and lets GenerateAllDirection fill the copy, because that
 * method adds to the skin it is called on and the listed ones shall stay unchanged.
 */
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The skins that worms choose from.</summary>
public class WormSkinMgr : VorqMonoSingleton<WormSkinMgr>
{
    public List<WormSkinSo> soList = new();

    /// <summary>Copies of them, complete.</summary>
    [NotStored] public List<WormSkinSo> soList2 = new();

    public override void Start()
    {
        foreach (WormSkinSo skin in soList)
        {
            WormSkinSo whole = Copy(skin);
            whole.GenerateAllDirection();
            soList2.Add(whole);
        }
    }
}
