namespace RuduvOdururoEnter;

/// <summary>Row n - 1 belongs to level n.</summary>
public class PointBulletConfig : RowConfig<BulletNumInfo>
{
    protected override BulletNumInfo Read(List<string> c) => new() { id = c[0], bulletNum = Numbers(c[1]), gunLv = Whole(c[2]), isBoss = Whole(c[3]) };
}
