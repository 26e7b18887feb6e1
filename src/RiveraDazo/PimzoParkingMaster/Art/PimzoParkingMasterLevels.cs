using System.Text;

namespace Art;

/// <summary>
/// Builds the levels from "levels.map". The first line names the rug; "truck2" makes car 2 a truck, which nothing stops: its rug has no walls. Then a dot is free, # a crayon or a
/// block, $ a coin, o a ball, i a skittle. A car is its number with an arrow for its nose, its spot the letter of the same place, twice.
/// </summary>
sealed class PimzoParkingMasterLevels : Generator
{
    internal const string Folder = "riveradazo/pimzoparkingmaster/";
    const int Columns = 8, Rows = 12;

    /// <summary>Metres of a cell, and the middle of the rug, which is in sight as a whole.</summary>
    const float Cell = 0.95f, MiddleZ = 0.7f;

    /// <summary>Fingers and cars have a little more room than one sees. Lower than where cars feel for obstacles.</summary>
    const float Thick = 0.78f, High = 0.45f;

    static readonly Dictionary<char, string> things = new() { ['$'] = "coin", ['o'] = "ball", ['i'] = "skittle" };
    static readonly string[] colors = ["\"#e0413a\", \"#ff7a66\"", "\"#2f7fe0\", \"#6db6ff\"", "\"#f0a010\", \"#ffd24a\"", "\"#3aa64a\", \"#86d96a\"", "\"#8a55d0\", \"#bd92f5\"", "\"#ec5f9b\", \"#ff9cc6\""];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, string[] map) in LevelMaps(Folder).Index())
        {
            int number = i + 1;
            string[] words = map[0].Split(' ');
            string[] rows = map[1..];
            if (rows.Length != Rows || rows.Any(r => r.Length != Columns)) throw new InvalidOperationException($"level {number} of the parking paths: a rug has {Rows} rows of {Columns} signs");
            if (words.Length > 1 && rows.Any(r => r.Contains('#'))) throw new InvalidOperationException($"level {number} of the parking paths: a truck drives through walls; stand skittles there");
            var text = new StringBuilder($"from: {Folder}rug.prefab\nname: Level {number}\nset: {{$rug.MeshRenderer: {{materials: [{Folder}colors/{words[0]}.mat]}}}}\nchildren:\n");
            if (number == 1) text.Append(T($"  - {{id: goal, name: goal, at: [{X(1.5f)}, 0, {Z(1)}]}}\n  - {{id: from, name: from, at: [{X(1.5f)}, 0, {Z(9)}], children: [{{name: corner, at: [{X(6.6f) - X(1.5f)}, 0, {Z(7) - Z(9)}]}}, {{name: corner, at: [{X(6.6f) - X(1.5f)}, 0, {Z(3) - Z(9)}]}}]}}\n  - {{from: {Folder}guide.prefab, set: {{$root.PimzoParkingMaster.GuidanceHand: {{startPosi: $from.Transform, endPosi: $goal.Transform}}}}}}\n"));
            (string mesh, string boxes) = Walls(rows, number);
            if (mesh.Length > 0)
            {
                yield return Text($"level/walls{number}.mesh", mesh);
                text.Append($"  - name: walls\n    tag: Obstacles\n    components:\n      - {{type: MeshRenderer, mesh: {Folder}level/walls{number}.mesh, materials: [art/white.mat]}}\n{boxes}");
            }
            Things(rows, words, text);
            yield return Text($"level/level{number}.prefab", text.ToString());
        }
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);
    static string T(FormattableString text) => FormattableString.Invariant(text);
    static float X(float column) => (column - (Columns - 1) / 2f) * Cell;
    static float Z(float row) => MiddleZ + ((Rows - 1) / 2f - row) * Cell;

    static void Things(string[] rows, string[] words, StringBuilder text)
    {
        char At(int row, int column) => row >= 0 && row < Rows && column >= 0 && column < Columns ? rows[row][column] : ' ';
        void Add(string template, float row, float column, int turn = 0) => text.Append(T($"  - {{from: {Folder}{template}.prefab, at: [{X(column)}, 0, {Z(row)}], turn: [0, {turn}, 0]}}\n"));
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                char sign = rows[row][column];
                if (things.TryGetValue(sign, out string thing)) Add(thing, row, column);
                else if (sign is >= 'a' and <= 'd')
                {
                    int slot = sign - 'a' + 1;
                    if (At(row, column + 1) == sign) Add("spot" + slot, row, column + 0.5f, 90);
                    else if (At(row + 1, column) == sign) Add("spot" + slot, row + 0.5f, column);
                }
                else if (sign is >= '1' and <= '4')
                {
                    (int down, int right, int turn) = At(row - 1, column) == '^' ? (-1, 0, 0) : At(row, column + 1) == '>' ? (0, 1, 90) : At(row + 1, column) == 'v' ? (1, 0, 180) : (0, -1, 270);
                    Add("start" + sign, row + down / 2f, column + right / 2f, turn);
                    Add((words.Contains("truck" + sign) ? "truck" : "car") + sign, row + down / 2f, column + right / 2f, turn);
                }
            }
    }

    /// <summary>Crayons along rows of walls, blocks where one stands alone.</summary>
    static (string mesh, string boxes) Walls(string[] rows, int number)
    {
        StringBuilder mesh = new(), boxes = new();
        var taken = new bool[Rows, Columns];
        bool IsFree(int row, int column) => row < Rows && column < Columns && rows[row][column] == '#' && !taken[row, column];
        int color = number;
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                if (!IsFree(row, column)) continue;
                int wide = 0, high = 0;
                while (IsFree(row, column + wide)) wide++;
                while (IsFree(row + high, column)) high++;
                bool lies = wide >= high;
                int length = lies ? wide : high;
                for (int k = 0; k < length; k++) taken[row + (lies ? 0 : k), column + (lies ? k : 0)] = true;
                float x = X(column + (lies ? (length - 1) / 2f : 0)), z = Z(row + (lies ? 0 : (length - 1) / 2f)), size = length * Cell - 0.1f;
                mesh.Append(length == 1 ? Block(x, z, color) : Crayon(x, z, size, lies, color));
                boxes.Append(T($"      - {{type: BoxCollider, center: [{x}, {High / 2}, {z}], size: [{(lies ? size : Thick)}, {High}, {(lies ? Thick : size)}]}}\n"));
                color++;
            }
        return (mesh.ToString(), boxes.ToString());
    }

    static string Crayon(float x, float z, float length, bool lies, int color)
    {
        const float tip = 0.42f, flat = 0.12f;
        string paint = colors[color % colors.Length];
        // Every other one points the other way.
        int way = color % 2 == 0 ? 1 : -1;
        string Part(string shape, float along, float size, float thick, string hue) =>
            T($"- {{shape: {shape}, size: [{thick}, {size}, {thick}], at: {Figure.Text([lies ? x + along * way : x, 0.38, lies ? z : z + along * way])}, turn: [{(lies ? 0 : 90 * way)}, 0, {(lies ? -90 * way : 0)}], count: 20, color: [{hue}]}}\n");
        float body = length - tip - flat;
        return Part("RoundedCylinder", -tip / 2 + flat / 2, body + flat, 0.76f, paint)
            + Part("Cylinder", -tip / 2, body * 0.7f, 0.79f, "\"#fff6e4\", \"#ffffff\"")
            + Part("Cylinder", -tip / 2, body * 0.58f, 0.81f, paint)
            + Part("Cone", length / 2 - tip / 2, tip, 0.6f, paint);
    }

    static string Block(float x, float z, int color) =>
        T($"- {{shape: RoundedBox, size: [0.84, 0.8, 0.84], round: 0.1, at: [{x}, 0.4, {z}], color: [\"#e8b878\", \"#ffdfae\"]}}\n- {{shape: RoundedBox, size: [0.62, 0.06, 0.62], round: 0.03, at: [{x}, 0.8, {z}], color: [{colors[color % colors.Length]}]}}\n")
        + T($"- {{shape: {(color % 2 == 0 ? "Star" : "Heart")}, size: [0.4, 0.4, 0.06], at: [{x}, 0.84, {z}], turn: [90, 0, 0], color: \"#ffffff\"}}\n");
}
