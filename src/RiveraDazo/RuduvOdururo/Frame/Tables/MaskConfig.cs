/*
 * Turns sheet rows of at least six cells into Constants.Mask, and finds the first one with a given
 * id.
 */
namespace RuduvOdururoEnter;

public class MaskConfig : RowConfig<Constants.Mask>
{
    protected override Constants.Mask Read(List<string> c) => new() { id = Whole(c[0]), maskName = c[1], maskInfo = c[2], maskNum = Whole(c[3]), diaNum = Whole(c[4]), coinNum = Whole(c[5]) };

    public Constants.Mask GetSkinInfo(int id) => infos.Find(i => i.id == id);
}
