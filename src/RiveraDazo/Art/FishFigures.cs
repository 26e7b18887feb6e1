using System.Globalization;
using System.Text;
using Engine;
using SkiaSharp;

namespace Art;

/// <summary>A fish that a game can copy.</summary>
/// <param name="Name">Of its template.</param>
/// <param name="Size">1 is as the kind was drawn.</param>
/// <param name="Tint">Multiplied with the colours of body and fins.</param>
public sealed record FishSkin(string Name, Fish Look, float Size = 1, string Tint = "white");

/// <summary>
/// Makes the fish of a game: a template for each skin, with a <see cref="BoneFigure"/> and an <see cref="Animator"/> beside it, and the clips
/// that all of them share. The body hangs below it, so the game may move, turn and size the copy itself.
/// </summary>
public abstract class FishFigures : Generator
{
    const string Still = "throat* 1 0 1; lid* 1 0 1";

    /// <summary>Below the content root, with a slash at its end.</summary>
    protected abstract string Folder { get; }
    protected abstract IEnumerable<FishSkin> Skins { get; }

    /// <summary>Their names are those of the files, and of the states; the first one plays at the start.</summary>
    protected virtual IEnumerable<Motion> Motions => [Swim(), Open(), Bite(), Sip(), Switch()];

    /// <summary>
    /// What leads from one clip to the next. The usual plan opens the mouth while "Open" is true and snaps when it ends, sips while "IsBubble" is,
    /// and plays "Switch" when it is told to. An empty text leaves the clips to the figure: <c>figure.Play("Bite")</c>.
    /// </summary>
    protected virtual string Plan => """
        parameters: {Open: false, IsBubble: false}
        layers:
          - states:
              - {name: Swim, clip: FOLDERSwim.anim, to: [{state: Open, when: [Open], fade: 0.06}, {state: Sip, when: [IsBubble], fade: 0.15}]}
              - {name: Open, clip: FOLDEROpen.anim, to: [{state: Bite, when: ["!Open"], fade: 0.04}]}
              - {name: Bite, clip: FOLDERBite.anim, to: [{state: Open, when: [Open], fade: 0.06}, {state: Swim, after: 1, fade: 0.1}]}
              - {name: Sip, clip: FOLDERSip.anim, to: [{state: Open, when: [Open], fade: 0.06}, {state: Swim, when: ["!IsBubble"], fade: 0.15}]}
              - {name: Switch, clip: FOLDERSwitch.anim, to: [{state: Swim, after: 1, fade: 0.1}]}

        """;

    /// <summary>Calm, with a blink now and then.</summary>
    public static Motion Swim(string name = "Swim") => new(name, true, [.. Beats(2.4, 3, "").Select((f, i) => (f.at, f.posture + (i == 9 ? "; lid* 1 1 1" : "")))]);

    /// <summary>Wide open, as long as it lasts.</summary>
    public static Motion Open(string name = "Open") => new(name, true, [.. Beats(0.5, 1, "; jaw 0 0 -38; throat* 1; body 0 0 7; pupil+ 0.02 0 0")]);

    /// <summary>A big snap, and a gulp that runs down the body.</summary>
    public static Motion Bite(string name = "Bite") => new(name, false,
        (0, "jaw 0 0 -38; throat* 1; body 0 0 7; tail* 0.7 1.1 1"), (0.08, "jaw 0 0 -46; throat* 1.05 1.15 1; body 0 0 9; body* 1.06 0.97 1; tail* 1.1 0.9 1"),
        (0.16, "body 0 0 -4; body* 0.9 1.12 1; lid* 1 1 1; tail* 0.8 1.1 1"), (0.28, "body* 1.1 0.93 1; lid* 1 0.8 1; tail* 1.1 1 1"), (0.4, "body* 0.97 1.03 1; tail* 0.75 1 1"), (0.5, ""));

    /// <summary>Round lips that draw something in.</summary>
    public static Motion Sip(string name = "Sip") => new(name, true,
        [.. Beats(0.6, 2, "; throat* 1 0.45 1").Select((f, i) => (f.at, f.posture + (i % 2 == 0 ? "; jaw 0 0 -13; body* 1.02 0.98 1" : "; jaw 0 0 -20; body* 0.98 1.03 1")))]);

    /// <summary>It bursts into a new body.</summary>
    public static Motion Switch(string name = "Switch") => new(name, false,
        (0, "body* 0.6 0.6 1; lid* 1 1 1"), (0.14, "body* 1.25 1.15 1; fin 0 0 40"), (0.26, "body* 0.9 0.96 1; fin 0 0 -20"), (0.38, "body* 1.05 1.02 1"), (0.5, ""));

    /// <summary>The tail of a fish that is seen from the side grows short and long again.</summary>
    static IEnumerable<(double at, string posture)> Beats(double length, int beats, string rest)
    {
        for (int i = 0; i <= beats * 4; i++)
            yield return (length * i / (beats * 4), (i % 4) switch
            {
                0 => "tail* 1 1 1; tail 0 0 5; fin 0 0 12; body+ 0 0.015 0", 1 => "tail* 0.72 1.04 1; fin 0 0 0; body+ 0 0 0",
                2 => "tail* 0.5 1.08 1; tail 0 0 -5; fin 0 0 -14; body+ 0 -0.015 0", _ => "tail* 0.74 1.04 1; fin 0 0 0; body+ 0 0 0",
            } + rest);
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        Fish[] looks = [.. Skins.Select(s => s.Look).Distinct()];
        (byte[] picture, string description) = Atlas.Paint(looks.SelectMany(Sprites));
        yield return new(Folder + "fish.png", picture, description);
        foreach ((string name, string text) in ClipText.Write(Bones(looks[0]), Still, Motions)) yield return Text(name + ".anim", text);
        if (Plan.Length > 0) yield return Text("fish.animator", Plan.Replace("FOLDER", Folder));
        foreach (FishSkin skin in Skins) yield return Text(skin.Name + ".prefab", Template(skin));
    }

    GeneratedFile Text(string name, string text) => new(Folder + name, text);

    /// <summary>With room for the pen around each.</summary>
    static SKRect Padded(SKRect area) => SKRect.Inflate(area, 6, 6);

    static IEnumerable<Drawn> Sprites(Fish fish) => fish.Parts().Select(part =>
    {
        SKRect area = Padded(part.area);
        const float Scale = Drawn.PixelsPerUnit / 100f;
        int width = (int)MathF.Ceiling(area.Width * Scale), height = (int)MathF.Ceiling(area.Height * Scale);
        return new Drawn(fish.Name + "_" + part.name, width, height, c =>
        {
            c.Scale(100f / width * Scale, 100f / height * Scale);
            c.Translate(-area.Left, -area.Top);
            part.paint(c);
        });
    });

    /// <summary>All clips write the same paths, whatever the fish.</summary>
    static Figure Bones(Fish fish)
    {
        var figure = new Figure();
        void Bone(string name, string parent, SKPoint at) => figure.Bone(name, parent, at.X / 100, -at.Y / 100, 0);
        Bone("body", "", default);
        Bone("tail", "body", fish.Tail.at);
        Bone("throat", "body", fish.Hinge);
        Bone("jaw", "body", fish.Hinge);
        Bone("fin", "body", fish.Fin.at);
        Bone("eye", "body", new(fish.Eye.x, fish.Eye.y));
        Bone("pupil", "eye", new(fish.Eye.x + fish.Eye.size * 0.24f, fish.Eye.y));
        Bone("lid", "eye", new(fish.Eye.x, fish.Eye.y - fish.Eye.size));
        return figure;
    }

    string Template(FishSkin skin)
    {
        Figure bones = Bones(skin.Look);
        var text = new StringBuilder();
        string clips = Plan.Length > 0 ? "" : ", clips: [" + string.Join(", ", Motions.Select(m => Folder + m.name + ".anim")) + "], clip: " + Folder + Motions.First().name + ".anim";
        string animator = Plan.Length > 0 ? ", {type: Animator, plan: " + Folder + "fish.animator}" : "";
        text.Append($"name: {skin.Name}\ncomponents: [{{type: SortingGroup}}, {{type: ClipPlayer{clips}}}, {{type: BoneFigure}}{animator}]\n");
        text.Append(CultureInfo.InvariantCulture, $"scale: [{skin.Size}, {skin.Size}, 1]\nchildren:\n");
        var parts = skin.Look.Parts().Select((part, order) => (part.bone, part.name, area: Padded(part.area), order)).ToArray();
        Write("", "  ");
        return text.ToString();

        void Write(string parent, string indent)
        {
            foreach ((string bone, _, Vector3 place) in bones.Bones.Where(b => b.parent == parent))
            {
                Vector3 at = parent.Length == 0 ? place : place - bones.Place(parent);
                text.Append($"{indent}- name: {bone}\n{indent}  at: {Figure.Text(at)}\n{indent}  children:\n");
                foreach ((_, string name, SKRect area, int order) in parts.Where(p => p.bone == bone))
                {
                    string tint = name is "eye" or "pupil" or "teeth" or "fangs" or "throat" ? "white" : skin.Tint;
                    var middle = new Vector3(area.MidX / 100 - place.x, -area.MidY / 100 - place.y, 0);
                    text.Append($"{indent}    - {{at: {Figure.Text(middle)}, components: [{{type: SpriteRenderer, sprite: {Folder}fish.png${skin.Look.Name}_{name}, color: {tint}, sortingOrder: {order}}}]}}\n");
                }
                Write(bone, indent + "    ");
            }
        }
    }
}
