using System.IO;
using Engine.Testing;
using Packer;

namespace Tools.Tests.Packer;

public sealed class GeneratedFilesTests : EngineTest
{
    [Fact]
    public void A_changed_map_makes_the_levels_of_its_game_anew_and_nothing_else()
    {
        const string Game = "riveradazo/daduderu/", Map = Game + "levels.map";
        using var folder = new PackedFolder();
        // Trimmed, so that a blank line and another level can be added without an empty level
        // between.
        string generated = folder.install + "/generated", text = File.ReadAllText(ProjectContent.Folder + "/" + Map).Trim();
        string[] levels = text.Split("\n\n");
        // Levels count from 1: with three in the map, the added one is level4.txt.
        string added = generated + "/" + Game + "level" + (levels.Length + 1) + ".txt";
        // As if all had been made here from the same maps; empty files show what is made from now on.
        foreach (string map in Directory.GetFiles(ProjectContent.Folder, "*.map", SearchOption.AllDirectories))
            folder.Write(Path.GetRelativePath(ProjectContent.Folder, map), File.ReadAllText(map));
        foreach (string made in Directory.GetFiles(ProjectContent.InstallFolder + "/generated", "*", SearchOption.AllDirectories))
            folder.Write(Path.GetRelativePath(folder.content, folder.install) + "/" + Path.GetRelativePath(ProjectContent.InstallFolder, made), "");
        // The record lies beside the generated folder, not in it, and must come along for the
        // files to pass as already made.
        File.Copy(ProjectContent.InstallFolder + "/generated.json", generated + ".json");

        Make(text + "\n\n" + levels[0]);
        Assert.True(File.Exists(added));
        Assert.All(Directory.GetFiles(generated, "*", SearchOption.AllDirectories).Where(file => new FileInfo(file).Length > 0), file => Assert.Contains(Game, file));
        // A map with a slip in it makes nothing, so putting it right is enough.
        Make(text + "\n\n" + levels[1] + "\n\nslip", Map + ":" + (text + "\n\n" + levels[1] + "\n\nslip").Split('\n').Length);
        Make(text + "\n\n" + levels[0]);
        Assert.Equal(File.ReadAllText(generated + "/" + Game + "level1.txt"), File.ReadAllText(added));
        // Without its level in the map, the file made for it is deleted.
        Make(text);
        Assert.False(File.Exists(added));

        void Make(string map, params string[] expected)
        {
            folder.Write(Map, map);
            var faults = new List<string>();
            GeneratedFiles.Make(folder.content, generated, faults);
            // Keeps the file and line before the first colon and space; with nothing expected,
            // there must be no fault.
            Assert.Equal(expected, faults.Select(fault => fault[..fault.IndexOf(": ")]));
        }
    }
}
