/*
 * Bundles the numbers of a body, a gun and a trail, so that SkinMgr can hand out or try on an
 * outfit as one; without arguments each is 1.
 */
namespace RunAndShootEnter;

/// <summary>A whole outfit.</summary>
[Serializable]
public class SkinDataId(int body, int gun, int trail)
{
    public int playBodyID = body, gunID = gun, trailingID = trail;

    public SkinDataId() : this(1, 1, 1) { }
}
