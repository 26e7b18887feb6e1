/*
 * Turns sheet rows into LevelInfo and finds them by id.
 */
namespace RuduvOdururoEnter;

/// <summary>Aims of levels; the game goes by <see cref="PointBulletConfig"/>.</summary>
public class LevelConfig : RowConfig<LevelInfo>
{
    /// <summary>
    /// Cell 4 is not read, yet it counts: a row needs eleven cells, or reading it throws.
    /// </summary>
    protected override LevelInfo Read(List<string> c) => new()
    {
        id = Whole(c[0]), target = c[1], describe = c[2], tip = c[3], sceneId = Whole(c[5]), tipGun = Whole(c[6]), bullet = Whole(c[7]), runBullet = Whole(c[8]), killPeople = Whole(c[9]), overTime = Whole(c[10]),
    };

    public LevelInfo GetTankInfo(int id) => infos.Find(i => i.id == id);
}
