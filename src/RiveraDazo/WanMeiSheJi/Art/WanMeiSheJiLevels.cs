/*
 * Generates a prefab for each level's board, the lawn and the sounds, all under one folder. Make
 * asks BoardMaker for a board that can be won, and Board writes it as text: walls first, then
 * pieces, each with the component that puts its figure there at the start. Numbers are written in
 * the invariant culture, since a decimal comma would split the lists.
 */
using System.Text;
using Engine;
using WanMeiSheJi;

namespace Art;

/// <summary>The 48 boards, the lawn they stand on, and sounds of bows.</summary>
sealed class WanMeiSheJiLevels : Generator
{
    const string Folder = "riveradazo/wanmeisheji/";

    const int FirstChief = 39;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (Levels level in LevelData.dataList) yield return File("prefab/levelcomponents/xcj" + level.levelID + ".prefab", Board(BoardMaker.Make(level), level.levelID >= FirstChief));
        yield return File("lawn.mesh", Lawn());
        yield return Sound("bow", new Synth(0.3f).Tone(0, 0.2f, 300, 150, 1, 0.002f, 0.5f).Rush(0.02f, 0.24f, 3200, 900, 0.6f, 0.01f), 0.35f);
        yield return Sound("clank", new Synth(0.4f).Tone(0, 0.35f, 1900, 1850, 0.7f, 0.001f, 0.6f).Tone(0, 0.25f, 2750, 2700, 0.4f, 0.001f, 0.5f), 0.3f);
        yield return Sound("ouch", new Synth(0.5f).Tone(0, 0.12f, 520, 380, 1, 0.005f, 0.7f).Tone(0.1f, 0.35f, 430, 150, 0.9f, 0.02f, 0.8f), 0.4f);
        yield return Sound("thud", new Synth(0.6f).Tone(0, 0.4f, 170, 60, 1, 0.004f, 0.8f).Rush(0, 0.2f, 900, 300, 0.6f, 0.002f), 0.5f);
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
    static GeneratedFile Sound(string name, Synth synth, float peak) => new(Folder + name + ".wav", synth.Finish(peak));

    /// <param name="isChief">Its guards have their chief's look.</param>
    static string Board(ArrowBoard board, bool isChief)
    {
        var text = new StringBuilder("name: Board\nchildren:\n");
        foreach (BoardWall wall in board.walls)
        {
            // Told by size alone, so the limits must fit BoardMaker: sides are 9.8 deep, ends 6
            // wide, bars 1.5 and bales 0.9 wide.
            string shape = wall.deep > 5 ? "side" : wall.wide > 5 ? "end" : wall.wide > 1 ? "bar" : "bale";
            text.Append(FormattableString.Invariant($"  - {{from: {Folder}walls/{(wall.isSteel ? "steel" : "straw")}{shape}.prefab, at: [{wall.x:0.###}, 0, {wall.z:0.###}], turn: [0, {wall.turn}, 0]}}\n"));
        }
        foreach ((int i, BoardPiece piece) in board.pieces.Index())
        {
            // Only a hostage can have a goal. Its id carries the piece's index, so two hostages on
            // one board keep separate goals; without one she gets no points to walk to.
            BoardPiece goal = piece.kind == BoardKind.Hostage ? board.Walk(i) : null;
            if (goal is not null) text.Append(FormattableString.Invariant($"  - {{id: goal{i}, name: Goal, at: [{goal.x:0.###}, 0, {goal.z:0.###}]}}\n"));
            // The kind's number goes out as dangqiantype, by which ChanChuObj picks its template
            // (0, 1 or 2), so renumbering BoardKind would change who appears.
            string what = piece.kind switch
            {
                BoardKind.Player or BoardKind.Archer or BoardKind.Twin => $"ChanChuObj, dangqiantype: {(int)piece.kind}, xuhao: {piece.number}",
                BoardKind.Guard => "ChanJinZhan" + (isChief ? ", isboss: true" : ""),
                BoardKind.Hostage => "ChanRenZhi" + (goal is null ? "" : $", dianobgs: [$goal{i}]"),
                BoardKind.Box => "ChanBombBox",
                _ => "ChanXianjing",
            };
            text.Append(FormattableString.Invariant($"  - {{name: {piece.kind}, at: [{piece.x:0.###}, 0, {piece.z:0.###}], turn: [0, {piece.turn}, 0], components: [{{type: WanMeiSheJi.{what}}}]}}\n"));
        }
        return text.ToString();
    }

    /// <summary>Mown in squares.</summary>
    static string Lawn()
    {
        var text = new StringBuilder("- {shape: Cube, at: [0, -0.3, 0], size: [30, 0.4, 40], color: \"#7cc460\"}\n");
        // Six by nine tiles cover the field of BoardMaker: x runs from -3 to 3, and 9 * 1.0223 is
        // about 9.2, twice High. Their tops lie at 0, the lawn's at -0.1.
        for (int x = 0; x < 6; x++)
            for (int z = 0; z < 9; z++)
                text.Append(FormattableString.Invariant($"- {{shape: Cube, at: [{x - 2.5f}, -0.06, {(z - 4) * 1.0223f:0.###}], size: [1, 0.12, 1.0223], color: \"{((x + z) % 2 == 0 ? "#f3dfae" : "#eace95")}\"}}\n"));
        return text.ToString();
    }
}
