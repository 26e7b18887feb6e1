namespace ZizedOzoziru.QoppGame;

public class EnemyStatic : StaticTable<EnemyStatic, EnemyStaticItem>
{
    protected override string fileName => "enemy";

    /// <summary>The level's targets in their order. Numbers without a row are passed over, and so is a level that does not exist.</summary>
    public static IEnumerable<EnemyStaticItem> OfLevel(LevelStaticItem level) =>
        level is null ? [] : level.listTarget.Select(I.GetById).Where(enemy => enemy is not null);
}
