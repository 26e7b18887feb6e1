/*
 * Loads two assemblies made on the spot, both with a class Piece, and packs a prefab that uses it
 * in each game's folder. The first packing shows that each folder reaches its own Piece. The
 * second must fail, once where no game's folder is around the prefab and once where the field
 * belongs to the other game.
 */
using System.IO;
using System.Reflection;
using Engine.Testing;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Packer;

namespace Tools.Tests.Content;

/// <summary>Two games may have a class of the same name; content finds that of the game whose folder it lies in.</summary>
public sealed class GameClassTests : EngineTest
{
    static void Compile(string game, string field)
    {
        // The compiler gets the paths of the assemblies that this process runs on, so
        // Engine.Component resolves without a project.
        MetadataReference[] references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")).Split(Path.PathSeparator).Select(f => (MetadataReference)MetadataReference.CreateFromFile(f)).ToArray();
        using var bytes = new MemoryStream();
        Assert.True(CSharpCompilation.Create(game, [CSharpSyntaxTree.ParseText("public class Piece : Engine.Component { public int " + field + "; }")], references, new(OutputKind.DynamicallyLinkedLibrary)).Emit(bytes).Success);
        Assembly.Load(bytes.ToArray());
    }

    [Fact]
    public void Classes_come_from_the_folders_own_game()
    {
        // The assembly is TestChess and the folder testchess, so the two are matched without
        // regard to case.
        Compile("TestChess", "rank");
        Compile("TestCards", "suit");
        using var folder = new PackedFolder();
        folder.Write("names.yaml", "games: games");
        folder.Write("games/testchess/a.prefab", "name: A\ncomponents: [{type: Piece, rank: 1}]");
        folder.Write("games/testcards/a.prefab", "name: A\ncomponents: [{type: Piece, suit: 1}]");
        folder.Pack();

        folder.Write("a.prefab", "name: A\ncomponents: [{type: Piece, rank: 1}]");
        folder.Write("games/testcards/a.prefab", "name: A\ncomponents: [{type: Piece, rank: 1}]");
        var packer = new ContentPacker(folder.content, folder.install) { WithGenerated = false };
        Assert.False(packer.Pack());
        // What follows the semicolon in a fault is cut off before comparing.
        Assert.Equal(["a.prefab:2: there is no class 'Piece'", "games/testcards/a.prefab:2: Piece has no field 'rank'"], packer.Faults.Select(f => f.Split(';')[0]));
    }
}
