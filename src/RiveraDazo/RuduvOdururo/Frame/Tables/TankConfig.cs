/*
 * Turns sheet rows of fifteen cells into TankInfo.
 */
namespace RuduvOdururoEnter;

public class TankConfig : RowConfig<TankInfo>
{
    /// <summary>
    /// Only cells 8 and 12 may hold fractions; one in another numeric cell throws.
    /// </summary>
    protected override TankInfo Read(List<string> c) => new()
    {
        id = Whole(c[0]), name = c[1], tankPrefab = c[2], diamonds = Whole(c[3]), bloodVolume = Whole(c[4]), tankeHurt = Whole(c[5]), shootingSpeed = Whole(c[6]), shootingDistance = Whole(c[7]),
        bomb = Real(c[8]), rongliang = Whole(c[9]), fanwei = Whole(c[10]), danshu = Whole(c[11]), cd = Real(c[12]), type = c[13], price = Whole(c[14]),
    };

    /// <summary>
    /// Searches by id, whereas UIManager indexes infos by position from 0.
    /// </summary>
    public TankInfo GetTankInfo(int id) => infos.Find(i => i.id == id);
}
