/*
 * Turns sheet rows into BuildInfo; cells 1 to 3 are lists split at semicolons, and AppData
 * compares buildNums spot by spot.
 */
namespace RuduvOdururoEnter;

public class BuildConfig : RowConfig<BuildInfo>
{
    protected override BuildInfo Read(List<string> c) => new() { id = Whole(c[0]), buildIndex = Numbers(c[1]), buildNums = Numbers(c[2]), prices = Numbers(c[3]) };

    public BuildInfo GetBuildInfo(int id) => infos.Find(i => i.id == id);
}
