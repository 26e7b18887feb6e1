/*
 * Turns global Lua functions into separate tests by scanning the script text. Tests yields a file
 * and a function name for each match; Script loads the shared module 'test', runs that file in a
 * fresh runtime and calls the one function.
 */
using System.IO;
using System.Text.RegularExpressions;

namespace Engine.Tests.Scripts;

/// <summary>Runs the test functions of all <c>.lua</c> files below tests/scripts, each in a runtime of its own with a running host.</summary>
public class ScriptFileTests : Testing.EngineTest
{
    static readonly string folder = Path.Combine(Root(), "tests", "scripts");

    static string Root()
    {
        // The walk up ends at the folder holding Ostrel.slnx; without one, the path becomes null
        // at the root and Path.Combine throws.
        string at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "Ostrel.slnx"))) at = Path.GetDirectoryName(at);
        return at;
    }

    /// <summary>
    /// The pattern is anchored to the line start, so indented or local functions are not listed.
    /// </summary>
    public static IEnumerable<object[]> Tests() =>
        from file in Directory.GetFiles(folder, "*.lua", SearchOption.AllDirectories)
        from Match test in Regex.Matches(File.ReadAllText(file), @"^function (test\w*)\(", RegexOptions.Multiline)
        orderby file, test.Index
        select new object[] { Path.GetRelativePath(folder, file).Replace('\\', '/'), test.Groups[1].Value };

    [Theory, MemberData(nameof(Tests))]
    public void Script(string file, string test)
    {
        using var scripts = new ScriptRuntime();
        // Dots become folders: 'a.b' is looked up as a/b.lua.
        scripts.AddLoader(name => Path.Combine(folder, name.Replace('.', '/') + ".lua") is var path && File.Exists(path) ? File.ReadAllBytes(path) : null);
        scripts.Run("require 'test'");
        scripts.Run(File.ReadAllBytes(Path.Combine(folder, file)), file);
        try { scripts.Global<Action>(test)(); }
        catch (ScriptException e) { Assert.Fail(e.Message); }
    }
}
