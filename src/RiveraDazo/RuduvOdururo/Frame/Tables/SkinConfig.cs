/*
 * Turns sheet rows into SkinInfo; GetSkinInfo searches by id, whereas UIManager indexes infos by
 * position.
 */
namespace RuduvOdururoEnter;

public class SkinConfig : RowConfig<SkinInfo>
{
    protected override SkinInfo Read(List<string> c) => new() { id = Whole(c[0]), name = c[1], isLock = Whole(c[2]), info = c[3], isAD = Whole(c[4]) };

    public SkinInfo GetSkinInfo(int id) => infos.Find(i => i.id == id);
}
