using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The hero: sunglasses, two guns and the tails of his coat, with eleven outfits to choose from.</summary>
sealed class GunHero : Generator
{
    const string Folder = "riveradazo/ruduvodururo/hero/";

    /// <summary>Where the sight looks in a leap, in degrees below the horizon, at shares of it: slowly down to whoever stands beyond the landing, and quickly over him.</summary>
    internal static readonly (double share, double down)[] Sweep = [(0, -62), (SightStart, -62), (0.7, 22), (SightEnd, 62), (1, 62)];
    internal const double SightStart = 0.14, SightEnd = 0.88;

    /// <summary>So many degrees his eyes run ahead of the line, as "run/hero.prefab" turns them.</summary>
    internal const double Lead = 12;

    static readonly string[] leaps = ["leap", "flip", "over", "spin", "hua"];

    static readonly (string name, Action<Figure> draw)[] pieces =
    [
        ("baijinnan", f =>
        {
            Hair(f, "#5a3420 #8a5634");
            Glasses(f, "#191327 #3c4257");
        }),
        ("skin1Hat", f =>
        {
            Hair(f, "#2b2438 #4a4262");
            GunFolk.Hat(f, "#1f8f7a #38c6a4", "#ffd24a");
            Glasses(f, "#191327 #3c4257");
        }),
        ("feixingyuanMaozi", f =>
        {
            f.Ball("head", [0, 1.69, -0.03], [0.5, 0.42, 0.48], "#8a4f2c #b97a44", [-12, 0, 0], count: 18);
            foreach (int s in new[] { -1, 1 })
            {
                f.Ball("head", [0.22 * s, 1.56, 0], [0.09, 0.22, 0.16], "#e9d8b8 #fff4dc", count: 10);
                f.Shape(Engine.ShapeKind.Ring, "head", [0.09 * s, 1.83, 0.16], [0.17, 0.05, 0.17], "#c9962a #ffe07a", [56, 0, 0], count: 14);
            }
        }),
        ("skin3Suit", f =>
        {
            Hair(f, "#d98a1e #ffc24a");
            f.Shape(Engine.ShapeKind.RoundedBox, "chest", [0, 1.18, -0.24], [0.3, 0.4, 0.16], "#d0484e #f47c6c", round: 0.05);
            foreach (int s in new[] { -1, 1 }) f.Shape(Engine.ShapeKind.Cone, "chest", [0.09 * s, 0.94, -0.26], [0.1, 0.14, 0.1], "#ffc24a #fff0b0", [180, 0, 0], count: 10);
        }),
        ("niuzaiMaozi", f =>
        {
            Hair(f, "#8a4f2c #b97a44");
            GunFolk.Hat(f, "#7a4a28 #b9804c", "#d0484e", wide: 0.78, tall: 0.24);
        }),
        ("yuhangyuan", f =>
        {
            f.Ball("head", [0, 1.64, -0.01], [0.6, 0.6, 0.58], "#d9deec #ffffff", count: 22);
            f.Ball("head", [0, 1.63, 0.1], [0.48, 0.4, 0.44], "#2a6fd0 #7fc4ff", count: 20);
        }),
        ("mianjunan", f =>
        {
            Hair(f, "#191327 #3a3350");
            f.Limb("head", "#d0484e #f47c6c", [[-0.19, 1.65, 0.1, 0.05], [0, 1.65, 0.2, 0.06], [0.19, 1.65, 0.1, 0.05]], count: 8);
        }),
        ("sunwukong", f =>
        {
            Hair(f, "#b3621c #f0a040");
            f.Limb("head", "#c9962a #ffe07a", [[-0.22, 1.75, 0, 0.03], [0, 1.75, 0.2, 0.035], [0.22, 1.75, 0, 0.03], [0, 1.76, -0.22, 0.03], [-0.22, 1.75, 0, 0.03]], count: 8);
            foreach (int s in new[] { -1, 1 }) f.Limb("head", "#d0484e #ff8a6a", [[0.05 * s, 1.78, 0.16, 0.03], [0.12 * s, 2.0, 0.1, 0.03], [0.2 * s, 2.24, -0.12, 0.008]], count: 8);
        }),
        ("mianjun", f =>
        {
            Hair(f, "#e9e6f2 #ffffff");
            f.Ball("head", [0, 1.62, 0.11], [0.36, 0.38, 0.24], "#e9e6f2 #ffffff", count: 16);
            Glasses(f, "#d0484e #f47c6c");
        }),
        ("zhutou", f =>
        {
            f.Ball("head", [0, 1.64, 0], [0.54, 0.5, 0.5], "#f08aa0 #ffb9c6", count: 20);
            f.Ball("head", [0, 1.58, 0.25], [0.22, 0.17, 0.12], "#e0607c #ff94a8", count: 12);
            foreach (int s in new[] { -1, 1 })
            {
                f.Ball("head", [0.045 * s, 1.58, 0.31], [0.04, 0.06, 0.03], "#8a2c44", lined: false, count: 8);
                f.Ball("head", [0.12 * s, 1.72, 0.22], [0.06, 0.08, 0.04], "#191327", lined: false, count: 8);
                f.Limb("head", "#f08aa0 #ffb9c6", [[0.15 * s, 1.84, 0, 0.08], [0.23 * s, 1.96, 0.05, 0.05], [0.27 * s, 1.94, 0.12, 0.01]], 0.6, count: 8);
            }
        }),
        ("jiangshi", f =>
        {
            Hair(f, "#191327 #3a3350");
            GunFolk.Hat(f, "#2a3f8f #4a63c9", "#c9962a", wide: 0.54, tall: 0.14);
            f.Shape(Engine.ShapeKind.RoundedBox, "head", [0, 1.6, 0.235], [0.13, 0.3, 0.012], "#ffd24a #fff0a0", round: 0.005);
        }),
    ];

    static void Hair(Figure f, string hue)
    {
        f.Ball("head", [0, 1.68, -0.045], [0.46, 0.4, 0.43], hue, [-16, 0, 0], count: 18);
        foreach ((double x, double y, double z) in new[] { (0.0, 0.3, 0.1), (-0.12, 0.27, 0.06), (0.13, 0.27, 0.05), (0.0, 0.24, -0.2), (-0.16, 0.12, -0.24), (0.16, 0.12, -0.24) })
            f.Limb("head", hue, [[x * 0.4, 1.68 + y * 0.3, z * 0.5, 0.12], [x, 1.67 + y * 0.8, z, 0.07], [x * 1.3, 1.68 + y, z * 1.5, 0.01]], count: 8);
    }

    static void Glasses(Figure f, string hue)
    {
        foreach (int s in new[] { -1, 1 })
        {
            f.Ball("head", [0.09 * s, 1.645, 0.185], [0.155, 0.11, 0.06], hue, [0, 18 * s, 0], lined: false, count: 12);
            f.Ball("head", [0.06 * s + 0.03, 1.665, 0.215], [0.05, 0.02, 0.01], "#b9c6ff", [0, 0, 24], lined: false, count: 8);
        }
        f.Limb("head", hue, [[-0.2, 1.66, 0.05, 0.012], [0, 1.66, 0.205, 0.014], [0.2, 1.66, 0.05, 0.012]], lined: false, count: 6);
    }

    static Figure Body()
    {
        Figure f = GunFolk.Bare();
        GunFolk.Suit(f, "#2c3358 #4d5a92", "#23283f #39426a");
        f.Limb("chest", GunFolk.White, [[0, 1.4, 0.075, 0.05], [0, 1.24, 0.135, 0.05], [0, 1.08, 0.13, 0.01]], 0.6, lined: false, count: 8);
        f.Limb("chest", "#c22f3f #ff5a5a", [[0, 1.37, 0.125, 0.026], [0, 1.22, 0.172, 0.03], [0, 1.06, 0.15, 0.012]], 0.6, lined: false, count: 6);
        GunFolk.Limbs(f);
        GunFolk.Head(f);
        GunFolk.Eyes(f, 0.01);
        f.Limb("head", "#8a2c3c", [[-0.03, 1.51, 0.186, 0.007], [0.03, 1.505, 0.188, 0.01], [0.08, 1.525, 0.172, 0.006]], lined: false, count: 6);
        return f;
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string values) in new[] { ("normal", ""), ("skin1", ", _Color: \"#b4ffd9\""), ("pilot", ", _Color: \"#ffd9a0\""), ("denim", ", _Color: \"#a8c8ff\"") })
            yield return File(name + ".mat", "shader: Figure\nvalues: {_Outline: 0.016" + values + "}\n");
        Figure body = Body();
        yield return File("body.mesh", body.Mesh());
        foreach ((string name, Action<Figure> draw) in pieces)
        {
            Figure f = GunFolk.Bare();
            draw(f);
            yield return File(name + ".mesh", f.Mesh());
        }
        for (int gun = 1; gun <= GunPlan.Count; gun++) yield return File("guns/" + gun + ".mesh", GunPlan.Of(gun).Mesh());

        // All clips together, so that each sets whatever another one moves.
        var moves = new List<Motion>(GunMoves.Ground());
        for (int seconds = 1; seconds <= 2; seconds++) moves.AddRange(GunMoves.Leaps(seconds));
        foreach ((string name, string text) in ClipText.Write(body, "", moves)) yield return File("clips/" + name + ".anim", text + Sight(name, moves.Find(m => m.name == name).Length));
        yield return File("hero.animator", Plan());
        yield return File("body.prefab", Template(body));
    }

    /// <summary>In a leap the sight sweeps, and the clip says when he aims.</summary>
    static string Sight(string name, double length)
    {
        if (!leaps.Any(l => name.StartsWith(l, StringComparison.Ordinal))) return "  - {path: sight, field: turn.x, keys: [[0, 0]]}\n";
        double start = SightStart * length, end = SightEnd * length;
        return Invariant($"  - {{path: sight, field: turn.x, keys: [{string.Join(", ", Sweep.Select(s => Invariant($"[{s.share * length}, {s.down}]")))}], smooth: false}}\n") +
            Invariant($"events: [{{at: {start}, call: TakeShoot}}, {{at: {end}, call: CloseShoot}}]\n");
    }

    /// <summary>Markers name a leap, the look with which his eyes run ahead downwards (1 when he has turned round, otherwise 2), and its seconds.</summary>
    static string Plan()
    {
        var text = new StringBuilder("parameters: {Run: trigger}\nlayers:\n  - name: Base\n    states:\n");
        void State(string name, string clip, string then = "") => text.Append($"      - {{name: {name}, clip: {Folder}clips/{clip}.anim{then}}}\n");
        State("stand", "stand");
        State("run", "run");
        State("huandan", "huandan", ", to: [{state: run, after: 1, fade: 0.05}]");
        foreach (string still in new[] { "winner0", "winner1", "winner2", "die" }) State(still, still);
        foreach (string leap in leaps)
            for (int seconds = 1; seconds <= 2; seconds++)
                foreach (int look in new[] { 1, 2 }) State($"{leap}{look}_{seconds}", leap + seconds, ", to: [{state: run, after: 1, fade: 0.05}]");
        return text.Append("    any: [{state: run, when: [Run]}]\n").ToString();
    }

    static string Skin(Figure figure, string mesh, string material = "normal") =>
        $"{{type: SkinnedMeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [{Folder}{material}.mat], rootBone: $hips, bones: [{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}]}}";

    static string Template(Figure figure)
    {
        var text = new StringBuilder("name: body\nchildren:\n  - id: body\n    name: body\n    components: [" + Skin(figure, "body") + "]\n");
        foreach ((string name, _) in pieces) text.Append($"  - {{id: {name}, name: {name}, components: [{Skin(figure, name)}]}}\n");
        string tree = figure.Tree();
        foreach (string side in new[] { "left", "right" }) tree = Hold(tree, side);
        return text.Append(tree).ToString();
    }

    /// <summary>A gun for each rank in a hand, along the arm; the game shows one.</summary>
    static string Hold(string tree, string side)
    {
        string guns = string.Join(", ", Enumerable.Range(1, GunPlan.Count).Select(i => $"{{name: gun{i}, components: [{{type: MeshRenderer, mesh: {Folder}guns/{i}.mesh, materials: [{Folder}normal.mat]}}]}}"));
        return GunFolk.Put(tree, "hand_" + side, $"{{id: guns_{side}, name: guns, at: [0, -0.05, 0.02], turn: [0, -90, -90], children: [{{name: all, children: [{guns}]}}]}}");
    }
}
