using System.Text;

namespace Art;

/// <summary>
/// The levels of both rope games, from their "levels.map": what each place wants, the ropes from left to right with colour and
/// place (! is locked, ? opens it, *2 has a bomb for two moves), their order from the board towards the player, and how many
/// steps there are beyond the shortest answer.
/// </summary>
sealed class RopeLevels : Generator
{
    /// <summary>As the game numbers its colours; the first is for places that take all ropes.</summary>
    const string Colors = "_rybgpo";

    public override IEnumerable<GeneratedFile> Make() =>
        Levels("zivararurizu", 0.74f, """{"ID":0,"pos":{"x":0,"y":3.8,"z":0}}""", 3.76f).Concat(Levels("zivararurizudoll", 0.95f, """{"ID":2,"pos":{"x":0,"y":-0.6,"z":0}}""", 0.5f));

    IEnumerable<GeneratedFile> Levels(string game, float apart, string hanger, float lockHeight) => LevelMaps("riveradazo/" + game + "/").Select((rows, i) =>
        new GeneratedFile("riveradazo/" + game + "/game/art/levels/level" + (i + 1) + ".json", Write(i + 1, new RopeRules(rows), apart, hanger, lockHeight)));

    static string Write(int level, RopeRules rules, float apart, string hanger, float lockHeight)
    {
        int steps = (rules.Solve() ?? throw new FormatException("Rope level " + level + " has no answer")).Count + rules.spare;
        string locked = string.Join(",", rules.ropes.Index().Where(r => r.Item.isLocked).Select(r => r.Index));
        int key = Array.FindIndex(rules.ropes, r => r.hasKey);
        (int ID, char color)[] places = [.. rules.places.Index().Where(p => p.Item != 'x')];
        var text = new StringBuilder("{\"_levelRope\":[");
        text.AppendJoin(",\n", rules.order.Select(i =>
        {
            RopeRules.Rope rope = rules.ropes[i];
            string isLocked = rope.isLocked ? "true" : "false", opens = rope.hasKey ? locked : "";
            return $$$"""{"ID":{{{i}}},"colorID":{{{Colors.IndexOf(rope.color)}}},"pluggerID":{{{rope.place}}},"ropeLock":{"isLocking":{{{isLocked}}},"indexs":[{{{opens}}}]},"explosionCountdown":{{{rope.bomb}}}}""";
        }));
        text.Append($"],\n\"_numberOfRope\":{rules.ropes.Length},\"_numberOfPlugPlace\":{places.Length},\"_levelPlugPlace\":[");
        text.AppendJoin(",\n", places.Select((place, i) => $$$"""{"colorID":{{{Colors.IndexOf(place.color)}}},"ID":{{{place.ID}}},"pos":{"x":{{{(i - (places.Length - 1) / 2f) * apart}}},"y":0,"z":0}}"""));
        text.Append($"],\n\"_numberOfSteps\":{steps},\"_levelHanger\":{hanger}");
        if (key >= 0) text.Append($$$""","_levelLock":{"ID":{{{key}}},"pos":{"x":{{{Middle(rules)}}},"y":{{{lockHeight}}},"z":-0.4}}""");
        return text.Append('}').ToString();
    }

    /// <summary>The padlock hangs before the nut of the rope that it locks.</summary>
    static float Middle(RopeRules rules) => (Array.FindIndex(rules.ropes, r => r.isLocked) - (rules.ropes.Length - 1) / 2f) * 0.4f;
}
