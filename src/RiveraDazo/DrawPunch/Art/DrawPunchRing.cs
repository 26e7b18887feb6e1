using System.Text;
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>
/// One ring, drawn from above: the first row is the far side. The line before it says its colours and which sides have ropes:
/// "blue NESW". Signs are two metres wide:
/// <code>
/// .  floor           P  the player         o  button: spikes    x  a box to punch away
///    nothing         b  bat                u  button: hammer    #  a wall
///                    p  plunger            j  button: ball
///                    g  gun                y  button: cannons
///                    c  crossbow           ^  spikes
///                    s  shield             h  hammer
///                    k  cannon             w  ball on a chain
///                    d  the boss           m  a cannon of the player's
/// </code>
/// Opponents in capitals stay where they are until the player comes near.
/// </summary>
sealed class DrawPunchRing
{
    const string Folder = "riveradazo/drawpunch/";
    const float Cell = 2;

    /// <summary>Metres that the ropes reach outwards. A quick fist or a long weapon would get behind thin ones, and hold its owner there.</summary>
    const float Beyond = 20;

    /// <summary>From the foot of a hammer to where it comes down.</summary>
    const float HammerLength = 5.2f;

    static readonly Dictionary<char, string> foes = new() { ['b'] = "BaseBall", ['p'] = "Plunger", ['g'] = "Gun", ['c'] = "CrossBow", ['s'] = "Shield", ['k'] = "Cannon", ['d'] = "DoubleAxe" };
    static readonly Dictionary<char, (string trap, char sign)> buttons = new() { ['o'] = ("stab", '^'), ['u'] = ("hammer", 'h'), ['j'] = ("bob", 'w'), ['y'] = ("cannons", 'm') };

    /// <summary>Floor, its pattern and the sides, by the name of the look.</summary>
    static readonly Dictionary<string, (string floor, string pattern, string side)> looks = new()
    {
        ["blue"] = ("#8fd6ff", "#b4e6ff", "#2f6fd0"), ["mint"] = ("#9be8c0", "#bdf4d6", "#1f9a7a"),
        ["sand"] = ("#ffe0a0", "#ffedc6", "#d9822e"), ["pink"] = ("#ffc2dc", "#ffd9ea", "#d0498c"),
        ["violet"] = ("#cdbdff", "#e0d5ff", "#6a45c9"),
    };

    public readonly int number;
    readonly string[] rows;
    readonly (string floor, string pattern, string side) look;
    readonly string ropes;
    readonly int width;

    public DrawPunchRing(int number, string[] lines)
    {
        this.number = number;
        string[] head = lines[0].Split(' ');
        (look, ropes) = (looks[head[0]], head.Length > 1 ? head[1] : "");
        rows = lines[1..];
        width = rows.Max(row => row.Length);
    }

    char At(int x, int z) => z < 0 || z >= rows.Length || x < 0 || x >= rows[z].Length ? ' ' : rows[z][x];

    /// <summary>The middle of a cell.</summary>
    (float x, float z) Place(int x, int z) => ((x - (width - 1) / 2f) * Cell, ((rows.Length - 1) / 2f - z) * Cell);

    IEnumerable<(char sign, float x, float z)> Signs()
    {
        for (int z = 0; z < rows.Length; z++)
            for (int x = 0; x < rows[z].Length; x++)
                if (rows[z][x] is not (' ' or '.')) yield return (rows[z][x], Place(x, z).x, Place(x, z).z);
    }

    /// <summary>The floor as few rectangles: middle and size.</summary>
    List<(float x, float z, float wide, float deep)> Floor()
    {
        var found = new List<(float, float, float, float)>();
        var taken = new HashSet<(int, int)>();
        bool IsFree(int x, int z) => At(x, z) != ' ' && !taken.Contains((x, z));
        for (int z = 0; z < rows.Length; z++)
            for (int x = 0; x < width; x++)
            {
                if (!IsFree(x, z)) continue;
                (int right, int below) = (x, z);
                while (IsFree(right + 1, z)) right++;
                while (Enumerable.Range(x, right - x + 1).All(i => IsFree(i, below + 1))) below++;
                for (int i = x; i <= right; i++) for (int j = z; j <= below; j++) taken.Add((i, j));
                (float left, float far) = Place(x, z);
                (float last, float near) = Place(right, below);
                found.Add(((left + last) / 2, (far + near) / 2, last - left + Cell, far - near + Cell));
            }
        return found;
    }

    /// <summary>Straight edges of the floor, with the side they face: N is far from the player, O is a hole.</summary>
    List<(char side, float x0, float z0, float x1, float z1)> Edges()
    {
        var found = new List<(char, float, float, float, float)>();
        void Run(char side, int count, int length, Func<int, int, bool> isEdge, Func<int, int, (float, float)> point)
        {
            for (int row = 0; row < count; row++)
                for (int i = 0; i < length; i++)
                {
                    if (!isEdge(row, i)) continue;
                    int end = i;
                    while (end + 1 < length && isEdge(row, end + 1)) end++;
                    ((float x0, float z0), (float x1, float z1)) = (point(row, i), point(row, end + 1));
                    found.Add((side, x0, z0, x1, z1));
                    i = end;
                }
        }
        (float, float) Corner(int x, int z) => (Place(x, z).x - Cell / 2, Place(x, z).z + Cell / 2);
        Run('N', rows.Length, width, (z, x) => At(x, z) != ' ' && At(x, z - 1) == ' ', (z, x) => Corner(x, z));
        Run('S', rows.Length, width, (z, x) => At(x, z) != ' ' && At(x, z + 1) == ' ', (z, x) => Corner(x, z + 1));
        Run('W', width, rows.Length, (x, z) => At(x, z) != ' ' && At(x - 1, z) == ' ', (x, z) => Corner(x, z));
        Run('E', width, rows.Length, (x, z) => At(x, z) != ' ' && At(x + 1, z) == ' ', (x, z) => Corner(x + 1, z));
        // A hole within the ring has no ropes: things fall in.
        bool IsFloor(float x, float z) => At((int)MathF.Round(x / Cell + (width - 1) / 2f), (int)MathF.Round((rows.Length - 1) / 2f - z / Cell)) != ' ';
        bool IsHole((char side, float x0, float z0, float x1, float z1) e)
        {
            (int stepX, int stepZ) = e.side switch { 'N' => (0, 1), 'S' => (0, -1), 'W' => (-1, 0), _ => (1, 0) };
            return Enumerable.Range(1, 16).Any(i => IsFloor((e.x0 + e.x1) / 2 + stepX * (i * Cell + 1), (e.z0 + e.z1) / 2 + stepZ * (i * Cell + 1)));
        }
        return [.. found.Select(e => IsHole(e) ? e with { Item1 = 'O' } : e)];
    }

    public string Mesh()
    {
        var text = new StringBuilder();
        foreach ((float x, float z, float wide, float deep) in Floor())
        {
            text.Append(Invariant($"- {{shape: RoundedBox, at: [{x}, -1.1, {z}], size: [{wide + 0.5f}, 1.9, {deep + 0.5f}], round: 0.2, color: [\"{look.side}\", \"{look.side}\"]}}\n"));
            text.Append(Invariant($"- {{shape: Cube, at: [{x}, -0.14, {z}], size: [{wide}, 0.28, {deep}], color: \"{look.floor}\"}}\n"));
        }
        // A chequered floor shows how fast one flies.
        for (int z = 0; z < rows.Length; z++)
            for (int x = 0; x < width; x++)
                if (At(x, z) != ' ' && (x + z) % 2 == 0) text.Append(Invariant($"- {{shape: Cube, at: [{Place(x, z).x}, 0.005, {Place(x, z).z}], size: [2, 0.01, 2], color: \"{look.pattern}\"}}\n"));
        text.Append(Figures()).Append(Ways());
        foreach ((char side, float x0, float z0, float x1, float z1) in Edges())
        {
            if (!ropes.Contains(side))
            {
                text.Append(Stripes(x0, z0, x1, z1));
                continue;
            }
            foreach ((float y, string color) in new[] { (0.75f, "#ff5a4d"), (1.35f, "#ffffff"), (1.95f, "#3f8fff") })
                text.Append(Invariant($"- {{path: [[{x0}, {y}, {z0}, 0.09], [{x1}, {y}, {z1}, 0.09]], count: 8, color: \"{color}\"}}\n"));
        }
        foreach ((float x, float z) in Edges().Where(e => ropes.Contains(e.side)).SelectMany(e => new[] { (e.x0, e.z0), (e.x1, e.z1) }).Distinct())
        {
            text.Append(Invariant($"- {{shape: RoundedCylinder, at: [{x}, 1, {z}], size: [0.55, 2.6, 0.55], round: 0.1, color: [\"#c9202c\", \"#ff5a4d\"]}}\n"));
            text.Append(Invariant($"- {{shape: Sphere, at: [{x}, 2.4, {z}], size: [0.7, 0.6, 0.7], color: \"#ffcd38\"}}\n"));
        }
        return text.ToString();
    }

    /// <summary>An open edge. From above a line would look like one more rope.</summary>
    static string Stripes(float x0, float z0, float x1, float z1)
    {
        const float length = 1, width = 0.5f;
        var text = new StringBuilder();
        int count = (int)MathF.Round((MathF.Abs(x1 - x0) + MathF.Abs(z1 - z0)) / length);
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count;
            text.Append(Invariant($"- {{shape: Cube, at: [{x0 + (x1 - x0) * share}, 0.01, {z0 + (z1 - z0) * share}], size: [{(x0 == x1 ? width : length)}, 0.04, {(x0 == x1 ? length : width)}], color: \"{(i % 2 == 0 ? "#ffcd38" : "#4a3550")}\"}}\n"));
        }
        return text.ToString();
    }

    /// <summary>Dots that lead from each button to the place where its trap strikes.</summary>
    string Ways()
    {
        (char sign, float x, float z)[] signs = [.. Signs()];
        var text = new StringBuilder();
        foreach ((char sign, float x, float z) in signs)
        {
            if (!buttons.TryGetValue(sign, out (string trap, char sign) button)) continue;
            (_, float endX, float endZ) = Trap(button.sign, x, z, signs);
            if (button.trap == "hammer") endZ -= HammerLength;
            // The ball hangs high above the strip that it sweeps.
            if (button.trap == "bob") text.Append(Invariant($"- {{shape: RoundedBox, at: [{endX}, 0.005, {endZ}], size: [10, 0.03, 3], round: 0.01, color: \"#ff9a86\"}}\n"));
            float length = MathF.Sqrt((endX - x) * (endX - x) + (endZ - z) * (endZ - z));
            for (float at = 1.8f; at < length - 1.8f; at += 0.9f)
                text.Append(Invariant($"- {{shape: Cylinder, at: [{x + (endX - x) * at / length}, 0.02, {z + (endZ - z) * at / length}], size: [0.42, 0.03, 0.42], count: 12, color: \"#ff5a4d\"}}\n"));
        }
        return text.ToString();
    }

    /// <summary>What a button sets off is the nearest trap of its kind.</summary>
    static (char sign, float x, float z) Trap(char sign, float x, float z, (char sign, float x, float z)[] signs) =>
        signs.Where(s => s.sign == sign).MinBy(s => MathF.Abs(s.x - x) + MathF.Abs(s.z - z));

    /// <summary>The three figures that one can draw, painted around the place where the player begins.</summary>
    string Figures()
    {
        (_, float x, float z) = Signs().Single(s => s.sign == 'P');
        var text = new StringBuilder();
        void Line(IEnumerable<(float x, float z)> points) =>
            text.Append($"- {{path: [{string.Join(", ", points.Select(p => Invariant($"[{p.x}, 0, {p.z}, 0.1]")))}], count: 8, color: \"#ffffff\"}}\n");
        Line(Enumerable.Range(0, 25).Select(i => (x + 1.5f * MathF.Sin(i * MathF.PI / 12), z + 1.5f * MathF.Cos(i * MathF.PI / 12))));
        foreach ((float middle, int up) in new[] { (x - 4, 1), (x + 4, -1) })
        {
            (float, float)[] corners = [(middle, z + 1.5f * up), (middle + 1.5f, z - 1.2f * up), (middle - 1.5f, z - 1.2f * up)];
            // A single path would be round at the corners.
            for (int i = 0; i < 3; i++) Line([corners[i], corners[(i + 1) % 3]]);
        }
        return text.ToString();
    }

    public string Template()
    {
        var text = new StringBuilder(Invariant($"name: Level_{number}\nchildren:\n  - {{name: floor, components: [{{type: MeshRenderer, mesh: {Folder}rings/ring{number}.mesh, materials: [art/white.mat]}}]}}\n"));
        foreach ((float x, float z, float wide, float deep) in Floor())
            text.Append(Invariant($"  - {{name: ground, layer: Water, at: [{x}, -1, {z}], components: [{{type: BoxCollider, size: [{wide}, 2, {deep}], friction: 0.6}}]}}\n"));
        foreach ((char side, float x0, float z0, float x1, float z1) in Edges().Where(e => ropes.Contains(e.side)))
        {
            (int outX, int outZ) = side switch { 'N' => (0, 1), 'S' => (0, -1), 'W' => (-1, 0), _ => (1, 0) };
            // So high that nobody who is punched into the air comes down on them and stays there; and as deep, because what is in them is
            // pushed away from their middle.
            text.Append(Invariant($"  - {{name: ropes, layer: Ignore Raycast, at: [{(x0 + x1) / 2 + outX * Beyond / 2}, 0, {(z0 + z1) / 2 + outZ * Beyond / 2}], components: [{{type: BoxCollider, size: [{MathF.Abs(x1 - x0) + Beyond}, 160, {MathF.Abs(z1 - z0) + Beyond}], friction: 0, bounce: 0.5}}, {{type: DrawPunchEnter.Ropes, inward: [{-outX}, 0, {-outZ}]}}]}}\n"));
        }
        (char sign, float x, float z)[] signs = [.. Signs()];
        foreach ((char sign, float x, float z) in signs)
        {
            if (sign == 'P') text.Append(Invariant($"  - {{name: PlayerRoot, at: [{x}, 0, {z}]}}\n"));
            else if (sign == 'x') text.Append(Invariant($"  - {{from: {Folder}traps/box.prefab, at: [{x}, 0.9, {z}]}}\n"));
            else if (sign == '#') text.Append(Invariant($"  - {{from: {Folder}traps/wall.prefab, at: [{x}, 0, {z}]}}\n"));
            else if (buttons.TryGetValue(sign, out (string trap, char sign) button)) text.Append(Button(button, x, z, signs));
        }
        text.Append("  - name: EnemyRoot\n    children:\n");
        (_, float playerX, float playerZ) = signs.Single(s => s.sign == 'P');
        foreach ((char sign, float x, float z) in signs)
        {
            if (sign == 'P' || !foes.TryGetValue(char.ToLowerInvariant(sign), out string weapon)) continue;
            float turn = MathF.Atan2(playerX - x, playerZ - z) * Maths.ToDegrees;
            text.Append(Invariant($"      - {{name: {weapon}, at: [{x}, 0, {z}], turn: [0, {turn:0.#}, 0], components: [{{type: DrawPunchEnter.EnemyCreate, EnemyWeaponType: {weapon}, IsCanMove: {(char.IsLower(sign) ? "true" : "false")}}}]}}\n"));
        }
        return text.ToString();
    }

    /// <summary>A button and all that it sets off: whatever has its sign.</summary>
    static string Button((string trap, char sign) button, float x, float z, (char sign, float x, float z)[] signs)
    {
        (_, float trapX, float trapZ) = Trap(button.sign, x, z, signs);
        // Cannons aim at the nearest opponent.
        (_, float aimX, float aimZ) = signs.Where(s => s.sign != 'P' && foes.ContainsKey(char.ToLowerInvariant(s.sign))).MinBy(s => MathF.Abs(s.x - trapX) + MathF.Abs(s.z - trapZ));
        string turn = button.trap == "cannons" ? Invariant($", turn: [0, {MathF.Atan2(aimX - trapX, aimZ - trapZ) * Maths.ToDegrees:0.#}, 0]") : "";
        string id = Invariant($"{button.trap}{(int)(x * 2 + 100)}a{(int)(z * 2 + 100)}");
        // What comes out of the floor, or down on it, is marked there.
        string mark = button.trap is "stab" or "hammer" ? Invariant($"  - {{name: mark, at: [{trapX}, 0, {trapZ}], components: [{{type: MeshRenderer, mesh: {Folder}traps/{button.trap}mark.mesh, materials: [art/white.mat]}}]}}\n") : "";
        return mark + Invariant($"  - {{id: {id}, from: {Folder}traps/{button.trap}.prefab, at: [{trapX}, {(button.trap == "bob" ? 11.6f : 0)}, {trapZ}]{turn}}}\n  - {{from: {Folder}traps/button.prefab, at: [{x}, 0, {z}], set: {{$root.DrawPunchEnter.TrapButton: {{trapProxy: ${id}.DrawPunchEnter.{button.trap switch { "stab" => "StabTrap", "hammer" => "HammerTrap", "bob" => "BobTrap", _ => "CannonTrap" }}}}}}}}\n");
    }
}
