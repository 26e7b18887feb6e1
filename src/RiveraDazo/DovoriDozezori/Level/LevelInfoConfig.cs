/*
 * Rebuilds its whole list from the cells at each ReSet, and finds a level by its id as text.
 */
namespace DovoriDozezoriEnter;

/// <summary>What each level limits.</summary>
public class LevelInfoConfig : BaseConfig
{
    public List<LevelInfo> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) =>
        infos = data.Select(row => new LevelInfo { id = row[0], allTime = int.Parse(row[1]), steps = int.Parse(row[2]) }).ToList();

    /// <summary>
    /// Null when no row has the id; ScenesInfo then takes 0 seconds.
    /// </summary>
    public LevelInfo GetInfo(string id) => infos.Find(i => i.id == id);
}
