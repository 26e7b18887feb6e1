using System.Text;

namespace Art;

/// <summary>
/// Writes the groups of things on the road, from "ItemGroup_001" on. No group costs more blocks than it brings, so that roads drawn
/// by chance can all be won.
/// </summary>
sealed class LadderItems : Generator
{
    /// <summary>Where wheels are: legs nearly closed, half open, wide open. Rails lie there, too.</summary>
    const double Closed = 1, Half = 1.75, Open = 2.5;

    /// <summary>Between two coins over a gap.</summary>
    const float CoinStep = 2.75f;

    /// <summary>The coins on a piece's rails, which lead the wheels along.</summary>
    public static string OnRails(LadderPiece piece) => piece.name.Replace("Road", "Coins");

    sealed class Group(double length)
    {
        public readonly StringBuilder text = new();

        public readonly double length = length;

        Group Add(string template, double x, double z, double width = 0)
        {
            text.Append(FormattableString.Invariant($"      - {{from: {LadderRoads.Folder}{template}.prefab, at: [{x:0.##}, 0, {z:0.##}]}}\n"));
            return this;
        }

        Group Both(string template, double x, double z) => Add(template, -x, z).Add(template, x, z);

        /// <summary>Coins for both wheels, which lead from one width to another.</summary>
        public Group Coins(double from, double to, double first, double last)
        {
            int count = (int)Math.Round((last - first) / 3);
            for (int i = 0; i <= count; i++) Both("coin", from + (to - from) * i / count, first + (last - first) * i / count);
            return this;
        }

        /// <summary>Twenty units, which are one block, or less of them.</summary>
        public Group Grow(double z, string template = "grow", int quarters = 4)
        {
            for (int i = 0; i < quarters; i++) Add(template, 0, z + 2.5 + 5 * i);
            return this;
        }

        /// <summary>These help only wheels that are far apart, or close together.</summary>
        public Group GrowOut(double z, int quarters = 4) => Grow(z, "growout", quarters);
        public Group GrowIn(double z, int quarters = 4) => Grow(z, "growin", quarters);

        public Group SpikesIn(double z) => Add("spikesin", 0, z);
        public Group SpikesOut(double z) => Both("spikesout", 3.05, z);
        public Group SawIn(double z) => Add("saw", 0, z);
        public Group SawsOut(double z) => Both("saw", 3.2, z);
        public Group Step(double z) => Add("step", 0, z);
    }

    static readonly Group[] groups =
    [
        new Group(24).Coins(Closed, Closed, 3, 21), new Group(24).Coins(Open, Open, 3, 21), new Group(27).Coins(Closed, Open, 3, 24), new Group(27).Coins(Open, Closed, 3, 24),
        new Group(45).Coins(Closed, Open, 3, 21).Coins(Open, Closed, 24, 42),
        // 6
        new Group(26).Grow(3), new Group(26).Grow(3).Coins(Open, Open, 5, 23),
        new Group(24).SpikesIn(12).Coins(Half, Half, 16, 22), new Group(24).SpikesOut(12).Coins(Closed, Closed, 16, 22),
        new Group(42).SpikesIn(10).SpikesOut(32), new Group(42).SpikesOut(10).SpikesIn(32),
        // 12
        new Group(48).SpikesIn(10).Coins(Open, Open, 13, 19).SpikesIn(22).SpikesOut(40), new Group(44).Grow(2).Step(36), new Group(26).SawsOut(14).Coins(Closed, Closed, 5, 20),
        new Group(26).SawIn(14).Coins(Open, Open, 8, 20), new Group(46).SawIn(12).SawsOut(36), new Group(46).SawsOut(12).SawIn(36),
        // 18
        new Group(50).Grow(3).SawsOut(40), new Group(50).Grow(3).SawIn(40), new Group(50).Grow(3).SpikesOut(32).SpikesIn(46), new Group(68).Grow(2).Grow(22).Step(50).Step(62),
        new Group(40).SpikesIn(8).SpikesIn(20).SpikesIn(32).Coins(Open, Open, 10, 31), new Group(40).SpikesOut(8).SpikesOut(20).SpikesOut(32).Coins(Closed, Closed, 10, 31),
        new Group(70).SawIn(12).SawsOut(36).SawIn(60), new Group(46).GrowOut(3).GrowIn(23),
        // 26 to 28 come again and again.
        new Group(20).Coins(Half, Half, 4, 16), new Group(24).Grow(2), new Group(20).Coins(Closed, Half, 4, 16),
        // 29
        new Group(52).SpikesIn(8).SawsOut(26).SpikesIn(44), new Group(52).SpikesOut(8).SawIn(26).SpikesOut(44), new Group(46).Coins(Open, Closed, 3, 24).SawsOut(36), new Group(46).Coins(Closed, Open, 3, 24).SawIn(36),
        new Group(72).Grow(2).Step(34).SpikesIn(48).SpikesOut(64), new Group(60).SawsOut(10).SawsOut(22).SawIn(46), new Group(60).SawIn(10).SawIn(22).SawsOut(46),
        // 36
        new Group(56).Grow(3).Coins(Open, Closed, 26, 38).SawsOut(48), new Group(72).SawsOut(12).SpikesIn(34).SawsOut(58), new Group(72).SawIn(12).SpikesOut(34).SawIn(58),
        new Group(76).Grow(3).Grow(23).Step(54).SawsOut(68), new Group(60).Coins(Half, Open, 3, 18).Coins(Open, Closed, 21, 36).Coins(Closed, Open, 39, 54),
        // 41: from here on only written levels have them. Who follows the arrows comes to the stairs on a longer ladder.
        new Group(24).GrowOut(2), new Group(24).GrowIn(2), new Group(57).GrowOut(2, 3).GrowIn(22, 3).GrowOut(42, 3), new Group(57).GrowIn(2, 3).GrowOut(22, 3).GrowIn(42, 3),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        var text = new StringBuilder("name: Item\nchildren:\n");
        for (int i = 0; i < groups.Length; i++)
            text.Append(FormattableString.Invariant($"  - name: ItemGroup_{i + 1:000}\n    components: [{{type: StackLadderEnter.StackRollerItem}}]\n    children:\n      - {{name: finalPoint, at: [0, 0, {groups[i].length}]}}\n"))
                .Append(groups[i].text);
        foreach (LadderPiece piece in LadderPiece.All.Where(p => p.gaps is not null))
        {
            text.Append("  - name: ").Append(OnRails(piece)).Append("\n    components: [{type: StackLadderEnter.StackRollerItem}]\n    children:\n");
            foreach ((float from, float to) in piece.gaps)
                for (float z = from + 1; z < to; z += CoinStep)
                    foreach (int side in new[] { -1, 1 })
                        text.Append(FormattableString.Invariant($"      - {{from: {LadderRoads.Folder}coin.prefab, at: [{side * piece.rail(z / piece.length):0.##}, 0, {z:0.##}]}}\n"));
        }
        // Drawn roads may have gates; as long as the generator allows none, no road has one.
        text.Append("  - name: Item_point01\n    components: [{type: StackLadderEnter.StackRollerItem}]\n    children:\n      - {name: finalPoint, at: [0, 0, 4]}\n")
            .Append("      - {from: ").Append(LadderRoads.Folder).Append("gate.prefab, at: [0, 0, 2]}\n");
        yield return LadderRoads.File("items.prefab", text);
    }
}
