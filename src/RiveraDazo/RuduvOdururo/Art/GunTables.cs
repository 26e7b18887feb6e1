using System.Text;

namespace Art;

/// <summary>The table of guns, and where the muzzle of each lies.</summary>
sealed class GunTables : Generator
{
    const string Folder = "riveradazo/ruduvodururo/frame/", Space = "RuduvOdururoEnter.";

    // How many bullets there are is the road's alone, so the first bar of a gun is its grade.

    /// <summary>Bullets at once, bullets in a row and the seconds between them: what each kind does with one press.</summary>
    static (int wide, int row, double pause) Fire(int gun) => GunPlan.Type(gun) switch
    {
        "CFQ" => (1, gun < 8 ? 2 : 3, 0.12),
        "XDQ" => (gun < 11 ? 2 : 3, 1, 0),
        "BQ" => (1, 3, 0.1),
        "JJQ" => (1, 1, 0),
        "JTL" => (1, gun < 19 ? 5 : 6, 0.06),
        "LDQ" => (5, 1, 0),
        _ => (1, 1, 0),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        var guns = new StringBuilder("type: " + Space + "TankConfig\ninfos:\n");
        var muzzles = new StringBuilder("type: " + Space + "Assets_GunConfig\nlist_ShootPos:\n");
        for (int gun = 1; gun <= GunPlan.Count; gun++)
        {
            (int wide, int row, double pause) = Fire(gun);
            guns.Append($"  - {{id: {gun}, name: \"{gun}\", tankPrefab: gun{gun}, diamonds: {20 + 15 * gun}, rongliang: {gun}, fanwei: {wide}, danshu: {row}, cd: {Figure.Text(pause)}, type: {GunPlan.Type(gun)}, price: {50 * gun}}}\n");
            muzzles.Append($"  - [0, 0, {Figure.Text(0.55 + GunPlan.Of(gun).Length)}]\n");
        }
        yield return new(Folder + "guns.asset", guns.ToString());
        yield return new(Folder + "muzzles.asset", muzzles.ToString());
    }
}
