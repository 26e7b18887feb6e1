using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the houses from "levels.map": first the land, then rows of rooms. A room has three places, a big one six; a "!" in front
/// chains it up. What stands there, the table below tells; ">" and "&lt;" are the man and where he looks.
/// </summary>
sealed class FindToiletLevels : Generator
{
    const string Folder = "riveradazo/findtoilet/", Pieces = Folder + "prefab/pieces/", Namespace = "FindToilet.";

    /// <summary>A room on the canvas, how high its floor lies in it, and the man's middle above the floor.</summary>
    const int Width = 330, Height = 220, Floor = 14, Walker = 28;

    const int Wallpapers = 8;

    static readonly int[] places = [58, 165, 272];

    /// <summary>Each piece with its template, how high it hangs above the floor, and what is set in it.</summary>
    static readonly Dictionary<char, (string template, int above, string set)> pieces = new()
    {
        ['L'] = ("ladder", 100, null), ['/'] = ("stairs", 23, null), ['\\'] = ("stairs", 23, null),
        ['o'] = ("hole", 0, null), ['p'] = ("hatch", 0, null), ['f'] = ("cracks", 0, null), ['u'] = ("slide", 0, null),
        ['|'] = ("shelf", 0, null), ['s'] = ("spikes", 0, null), ['c'] = ("cogs", 0, null), ['x'] = ("trap", 0, null),
        ['r'] = ("snare", 0, "isRed: true"), ['g'] = ("snare", 0, "isRed: false"), ['R'] = ("plate", 0, "isRed: true"), ['G'] = ("plate", 0, "isRed: false"),
        ['1'] = ("portal", 53, "isRed: true"), ['2'] = ("portal", 53, "isRed: false"),
        ['k'] = ("key", 40, null), ['T'] = ("toilet", 0, null),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        for (int i = 0; i < levels.Length; i++) yield return Text($"prefab/levels/level{i + 1}.prefab", Level(i + 1, levels[i]));
        yield return Text("data/level.csv", ",,id,text\n\n\n\n" + string.Concat(Enumerable.Range(1, levels.Length).Select(n => $",,{n},{n}\n")));
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    sealed record Room(string places, int x, int y, bool isFixed)
    {
        public bool isBig => places.Length > FindToiletLevels.places.Length;
    }

    static string Level(int number, string[] lines)
    {
        int rows = lines.Length - 1;
        var rooms = new List<Room>();
        for (int row = 0; row < rows; row++)
        {
            int x = -Width;
            foreach (string token in lines[row + 1].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var room = new Room(token.TrimStart('!'), x, (rows - row) * Height - rows * Height / 2 - Height, token[0] == '!');
                if (room.places.Length is not (3 or 6)) throw new InvalidOperationException($"level {number}: the room '{token}' has neither three places nor six");
                rooms.Add(room);
                x += room.isBig ? 2 * Width : Width;
            }
            if (x != Width) throw new InvalidOperationException($"level {number}: row {row + 1} is not two rooms wide");
        }

        string all = string.Concat(rooms.Select(r => r.places));
        int keys = all.Count(c => c == 'k');
        float top = rows * Height / 2f;
        var text = new StringBuilder();
        void Line(FormattableString line) => text.Append(line.ToString(CultureInfo.InvariantCulture)).Append('\n');

        Line($"name: Level {number}");
        Line($"layer: UI");
        Line($"size: [{Width * 2}, {rows * Height}]");
        Line($"components:");
        Line($"  - {{type: {Namespace}Level, slotType: {(rows == 2 ? "Small" : rows == 3 ? "Middle" : "Big")}, mapType: {char.ToUpperInvariant(lines[0][0]) + lines[0][1..]}}}");
        Line($"  - {{type: {Namespace}Obstacle}}");
        foreach (int side in new[] { -1, 1 }) Line($"  - {{type: BoxCollider2D, isTrigger: true, offset: [{side * (Width + 20)}, 100], size: [40, {rows * Height + 300}]}}");
        Line($"children:");
        Line($"  - {{from: {Pieces}house.prefab, size: [{Width * 2}, {rows * Height}]}}");
        string walker = null;
        for (int i = 0; i < rooms.Count; i++)
        {
            Room room = rooms[i];
            string picture = room.places.Contains('T') ? room.isBig ? "bigbath" : "bath" : room.isBig ? "big" + i % 2 : "room" + (i * 3 + number) % Wallpapers;
            Line($"  - id: room{i}");
            Line($"    from: {Pieces}{(room.isBig ? "bigroom" : "room")}.prefab");
            Line($"    at: [{room.x}, {room.y}]");
            Line($"    set: {{$root.Image: {{sprite: {Folder}{picture}.png}}, $root.{Namespace}Wall: {{canMove: {(room.isFixed ? "false" : "true")}}}{(room.isFixed ? ", $sign: {at: [0, 84]}" : "")}}}");
            text.Append("    children:\n");
            // An empty list would be none at all.
            Line($"      - {{name: end, size: [0, 0]}}");
            for (int place = 0; place < room.places.Length; place++)
            {
                char c = room.places[place];
                int x = places[place % 3] + place / 3 * Width;
                if (c == '.') continue;
                if (c is '>' or '<')
                {
                    walker = FormattableString.Invariant($"at: [{room.x + x}, {room.y + Floor + Walker}], set: {{$root.{Namespace}Player: {{dir: {(c == '>' ? 1 : -1)}, inWall: $room{i}}}}}");
                    continue;
                }
                if (!pieces.TryGetValue(c, out var piece)) throw new InvalidOperationException($"level {number}: nothing is called '{c}'");
                string set = piece.set is null ? "" : piece.set, id = "";
                string component = char.ToUpperInvariant(piece.template[0]) + piece.template[1..];
                if (c is 'r' or 'g') id = $"id: snare{i}{place}, ";
                if (c is '1' or '2')
                {
                    (int room, int place) other = Others(rooms, c).First(o => o != (i, place));
                    id = $"id: portal{i}{place}, ";
                    set += $", sidePortal: $portal{other.room}{other.place}";
                }
                if (c is 'R' or 'G')
                {
                    component = "TouchObject";
                    set += ", snares: [" + string.Join(", ", Others(rooms, char.ToLowerInvariant(c)).Select(o => $"$snare{o.room}{o.place}.{Namespace}Snare")) + "]";
                }
                string template = c == 'T' && keys > 0 ? "lockedtoilet" : piece.template;
                // Stairs start at their foot, which lies to one side.
                if (c == '/') x -= 23;
                if (c == '\\') x += 23;
                Line($"      - {{{id}from: {Pieces}{template}.prefab, at: [{x}, {Floor + piece.above}]{(c == '\\' ? ", scale: [-1, 1, 1]" : "")}{(set == "" ? "" : $", set: {{$root.{Namespace}{component}: {{{set}}}}}")}}}");
                for (int key = 0; c == 'T' && key < keys; key++) Line($"      - {{from: {Pieces}lock.prefab, at: [{x + (key - (keys - 1) / 2f) * 44}, {Floor + 62}]}}");
            }
        }
        Line($"  - {{from: {Pieces}roof.prefab, at: [{-Width}, {top}]}}");
        if (walker is null) throw new InvalidOperationException($"level {number} has nobody who needs a toilet");
        Line($"  - {{from: {Pieces}player.prefab, {walker}}}");
        return text.ToString();
    }

    /// <summary>Where a piece stands.</summary>
    static IEnumerable<(int room, int place)> Others(List<Room> rooms, char piece) =>
        from room in Enumerable.Range(0, rooms.Count) from place in Enumerable.Range(0, rooms[room].places.Length) where rooms[room].places[place] == piece select (room, place);
}
