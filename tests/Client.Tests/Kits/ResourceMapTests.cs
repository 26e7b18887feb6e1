/*
 * Checks how resource names are turned into paths by a packed ResMap.txt, and what a line without
 * a path does. ResourceManager<Copy> is static, so the order of the calls matters: the first one
 * throws, and later ones answer from the lines read before the bad one.
 */
using System.IO;
using System.Text;
using Engine.Testing;
using RiveraDazo.Kits.Launch;

namespace Client.Tests.Kits;

/// <summary>Short names for built-in resources.</summary>
public sealed class ResourceMapTests() : EngineTest(new() { installFolder = folder = Pack() })
{
    // Static because it is assigned while the base constructor's argument is built, when no
    // instance field can be used yet.
    static string folder;

    static string Pack() => SmallPackage.Pack(("resources/ResMap.txt", "a=b=c\nbox=toys/box\nbad\n"), ("resources/toys/box.txt", "wood"));

    class Copy : ILaunchCopy
    {
        public static GameObject pool => null;
        public static Action<string, Action<EngineObject>> loader => null;
    }

    [Fact]
    public void A_bad_line_fails_the_first_use_and_costs_only_what_follows()
    {
        Assert.Contains("'bad' has no path", Assert.Throws<InvalidDataException>(() => ResourceManager<Copy>.GetValue("a")).Message);
        // Of "a=b=c" just the part between the first two equals signs is the path.
        Assert.Equal(("b", null), (ResourceManager<Copy>.GetValue("a"), ResourceManager<Copy>.GetValue("none")));
        Assert.Equal("wood", Encoding.UTF8.GetString(ResourceManager<Copy>.Load<TextAsset>("box").bytes));
        Assert.Null(ResourceManager<Copy>.Load<TextAsset>("none"));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Path.GetDirectoryName(folder), true);
    }
}
