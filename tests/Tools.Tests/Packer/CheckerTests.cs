/*
 * Spoils sample content, or adds wrong files beside it, and reads what the packer says about it.
 * Break plants a slip and returns the file and line at which the fault must appear, and Faults
 * packs and hands back the messages. The sample is written anew for each test, so slips do not add
 * up between them.
 */
using System.IO;
using Engine.Testing;
using Packer;

namespace Tools.Tests.Packer;

public sealed class CheckerTests : EngineTest
{
    readonly PackedFolder folder = SampleContent.Write(new PackedFolder());

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }

    /// <summary>Changes a text of a file and tells where it stood.</summary>
    string Break(string file, string old, string wrong)
    {
        // Only the first place where the text stands is changed, and a text that is missing fails
        // at once, so a changed sample cannot turn a slip into nothing.
        string path = folder.content + "/" + file, text = File.ReadAllText(path);
        int at = text.IndexOf(old, StringComparison.Ordinal);
        Assert.True(at >= 0, file + " has no " + old);
        File.WriteAllText(path, text[..at] + wrong + text[(at + old.Length)..]);
        return file + ":" + (text[..at].Count(c => c == '\n') + 1) + ": ";
    }

    IReadOnlyList<string> Faults()
    {
        // A run with faults must return false and leave no level bundle, even where the fault is
        // in another file.
        var packer = new ContentPacker(folder.content, folder.install) { WithGenerated = false };
        Assert.False(packer.Pack());
        Assert.False(File.Exists(folder.BundleFile("sample/level.prefab")));
        return packer.Faults;
    }

    [Fact]
    public void Ten_faults_are_named_with_file_and_line_in_one_run()
    {
        (string where, string hint)[] planted =
        [
            (Break("sample/hard.asset", "Sample.Balance", "Sample.Balanse"), "did you mean 'Sample.Balance'?"),
            (Break("sample/level.prefab", "speed:", "sped:"), "did you mean 'speed'?"),
            (Break("sample/level.prefab", "Wild", "Wildd"), "did you mean 'Wild'?"),
            (Break("sample/level.prefab", "bell: $start", "bell: $strat"), "did you mean 'start'?"),
            (Break("sample/level.prefab", "sample/ball.prefab", "sample/bal.prefab"), "did you mean 'sample/ball.prefab'?"),
            (Break("sample/level.prefab", "OpenLevel", "OpenLevl"), "did you mean 'OpenLevel'?"),
            (Break("sample/ball.prefab", "with: true", "with: yes"), "SetActive is there, but none that takes a String"),
            (Break("sample/level.prefab", "tag: Player", "tag: Payer"), "did you mean 'Player'?"),
            (Break("sample/swing.anim", "Strike", "Strik"), "did you mean 'Strike'?"),
        ];
        // This is the tenth fault, beside the nine planted: the path differs from
        // sample/ball.prefab in one capital.
        folder.Write("sample/Ball.prefab", "name: Other");

        IReadOnlyList<string> faults = Faults();
        Assert.All(planted, p => Assert.Contains(faults, f => f.StartsWith(p.where, StringComparison.Ordinal) && f.Contains(p.hint)));
        // Either of the two files may be the one that is named, so only the line is checked.
        Assert.Contains(faults, f => f.Contains(":1: ") && f.Contains("differs by case alone"));
        // The exact count shows that one slip does not bring further faults after it.
        Assert.True(faults.Count == 10, string.Join("\n", faults));
    }

    /// <summary>
    /// Each row has a file, its text, the line to be named and a part of the message. An empty
    /// part, as for the text that is no valid YAML, checks the place alone. Where a file points
    /// back at itself or repeats an id, the line is that of the reference or of the second use.
    /// </summary>
    [Theory]
    [InlineData("a.prefab", "name: A\nlayer: Uii", 2, "there is no layer 'Uii'; did you mean 'UI'?")]
    [InlineData("a.prefab", "name: A\nchildren:\n  - {id: x, name: B}\n  - {id: x, name: C}", 4, "the id 'x' is taken by a.prefab:3")]
    [InlineData("a.prefab", "from: a.prefab", 1, "would hold itself")]
    [InlineData("a.prefab", "name: A\ncolour: red", 2, "has no field 'colour'")]
    [InlineData("a.prefab", "name: A\n  tag: x: y", 2, "")]
    [InlineData("a.prefab", "name: A\ncomponents:\n  - type: Tools.Tests.Packer.CheckerTests+Needy", 3, "needs a Bell on the same object")]
    [InlineData("a.prefab", "name: A\ncomponents:\n  - type: Sample.Gate\n    bullet: sample/Words.de.txt", 4, "is no GameObject, as this field wants; the file holds a TextAsset")]
    [InlineData("a.prefab", "name: A\ncomponents:\n  - type: Sample.Bell\n    onTurn: [{to: $root.Sample.Gate, call: Strike}]", 4, "'$root.Sample.Gate' is no")]
    [InlineData("a.prefab", "name: A\ncomponents:\n  - type: Sample.Bell\n    onClick: [{to: $root}]", 4, "write {to: $id.Class, call: Method}")]
    [InlineData("a.asset", "type: Sample.Balance\nlives: 2.5", 2, "'2.5' is not a whole number")]
    [InlineData("a.scene", "settings:\n  fogg: true", 2, "scenes have no setting 'fogg'; did you mean 'fog'?")]
    [InlineData("lost.csv.yaml", "row: Sample.Prize", 1, "no such file lies beside it")]
    public void Wrong_content_is_explained(string file, string text, int line, string part)
    {
        folder.Write(file, text);
        Assert.Contains(Faults(), f => f.StartsWith(file + ":" + line + ": ", StringComparison.Ordinal) && f.Contains(part));
    }

    /// <summary>
    /// The content above names this nested class as reflection does, with a plus sign, and gives it
    /// no Bell.
    /// </summary>
    [Requires(typeof(Sample.Bell))]
    public class Needy : Component;

    [Fact]
    public void Described_tables_are_checked_cell_by_cell()
    {
        folder.Write("prizes.csv", "made by hand;;\r\nname;count;colour\r\n\"a;b\";2;\r\nc;many;red\r\n");
        folder.Write("prizes.csv.yaml", "row: Sample.Prize\nseparator: ;\nnames: 2\n");
        Assert.Equal(["prizes.csv:2: Sample.Prize has no field 'colour'", "prizes.csv:4: 'many' is not a whole number of the kind Int32 (count)"], Faults());
    }
}
