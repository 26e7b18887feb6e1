/*
 * Prepares a folder that two mirrors serve and points the client's static settings at them. The
 * constructor copies the bundles first and only then ages the package's list, because the mirrors
 * must keep the newer one. Both mirrors read the same folder, so a file changed through Served
 * changes for both.
 */
using System.IO;
using System.Text.Json.Nodes;
using Ostrel.Base;
using Server;

namespace Client.Tests.Bundles;

/// <summary>Two mirrors offer newer bundles than the package has.</summary>
public abstract class ServedBundleTest : BundleTest
{
    const string Place = "files-of-the-game";

    readonly string served = Directory.CreateTempSubdirectory("served-").FullName;
    protected readonly Mirror first, second;

    protected ServedBundleTest(params (string path, string text)[] more) : base(more)
    {
        string folder = served + "/" + Place + "/current/";
        Directory.CreateDirectory(folder);
        foreach (string file in Directory.GetFiles(bundles, "*", SearchOption.AllDirectories))
        {
            string copy = folder + Path.GetRelativePath(bundles, file);
            Directory.CreateDirectory(Path.GetDirectoryName(copy));
            File.Copy(file, copy);
        }
        // The package has an older list, in which these bundles differ.
        JsonNode old = JsonNode.Parse(File.ReadAllText(bundles + "files.txt"));
        // The changed field makes these four entries differ from the served list, while the others
        // stay equal.
        foreach (string changed in new[] { "words/hello.txt", "words/long.txt", "luascript.zip", "rooms/one.prefab" }) old["list"][changed][3] = "1";
        File.WriteAllText(bundles + "files.txt", old.ToJsonString());
        (first, second) = (new Mirror(served), new Mirror(served));
        AssetBundleManager.s_IsLocalReviewing = false;
        AssetBundleManager.s_IsEnableHttpsocket2Rewww = false;
        // The addresses contain the mirrors' ports, so the mirrors must exist before these lines.
        AssetBundleManager.DNS_LIST = [Address(first), Address(second)];
        AssetBundleManager.serverUpdateJson = Version(first, second).ToJsonString();
    }

    /// <summary>What a version file says that names these mirrors.</summary>
    protected static JsonObject Version(params Mirror[] mirrors) => new()
    {
        ["files_url"] = Address(mirrors[0]) + "current/files.txt", ["resource_url"] = Address(mirrors[0]) + "$file_ver/",
        ["update_url"] = Address(mirrors[0]) + "update.json", ["update_urls"] = new JsonArray([.. mirrors.Select(m => JsonValue.Create(Address(m) + "update.json"))]),
    };

    /// <summary>
    /// The slash at the end is needed, since callers append relative paths directly.
    /// </summary>
    static string Address(Mirror mirror) => "http://127.0.0.1:" + mirror.port + "/" + Place + "/";

    /// <summary>A file that the mirrors offer.</summary>
    protected string Served(string name) => served + "/" + Place + "/" + name;

    public override void Dispose()
    {
        // The mirrors serve from the folder, so it is deleted after they have stopped.
        base.Dispose();
        first.Dispose();
        second.Dispose();
        Directory.Delete(served, true);
    }

    /// <summary>
    /// Lists the first mirror's requests before the second's, not in order of time. The prefix is
    /// cut by length: "files-of-the-game/current/luascript.zip" becomes "luascript.zip".
    /// </summary>
    protected string[] Downloads => first.requests.Concat(second.requests).Where(r => !r.EndsWith("files2.txt")).Select(r => r[(Place + "/current/").Length..]).ToArray();
}
