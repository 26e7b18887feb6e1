namespace Packer.Hud;

/// <summary>What floats over the battle's actors: the pictures of the bars, the buff icons, and the styles of texts.</summary>
sealed class HudGenerator : Generator
{
    const string Folder = "art/battle/hud/", Pictures = Folder + "hud.png";

    /// <summary>Name, clip, size, colours at the top and the foot, and what else it has.</summary>
    static readonly (string name, string move, int size, string top, string foot, string more)[] styles =
    [
        ("normal", "hit", 46, "#ffffff", "#ffb24a", ""),
        ("crit", "crit", 68, "#ffffff", "#ffe23a", "identifyingName: crit\n"),
        // For quick rows of hits, which scatter them by their offsets.
        ("hits", "hit", 38, "#ffffff", "#ffa040", ""),
        ("heal", "heal", 38, "#f2ffd0", "#5ae04a", ""),
        ("buff_en", "word", 36, "#ffffff", "#ffffff", "this.type: buff\n"),
        ("skill_name", "call", 36, "#ffffff", "#9fe8ff", ""),
        // Grows with the hits that it counts.
        ("total", "total", 52, "#fff4b0", "#ff7a1a", """
            animationInfo: {durationType: FixedTime, duration: 3}
            scaleInfos:
              - {playerProperty: Segment, enable: true, scaleRanges: [{max: 0, scale: 0.85}, {max: 1, scale: 1}, {max: 2, scale: 1.15}, {max: 3, scale: 1.3}]}

            """),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(HudSprites.All);
        yield return new GeneratedFile(Pictures, picture, description);
        yield return File("buffs.asset", "type: Ostrel.UI.SpriteAssets\nm_SpriteList: [" + string.Join(", ", HudSprites.BuffNames.Select(name => Pictures + "$" + name)) + "]\n");
        foreach (string move in FloatTextMoves.all.Keys) yield return File("texts/" + move + ".anim", FloatTextMoves.Text(move));
        foreach ((string name, string move, int size, string top, string foot, string more) in styles)
            yield return File("texts/" + name + ".asset", $"type: Ostrel.Battle.BattleFloatTextStyle\nstyleName: {name}\nanimation: {Folder}texts/{move}.anim\nfontSize: {size}\nfontStyle: BoldAndItalic\ncolor: \"{top}\"\ncolor2: \"{foot}\"\n{more}");
        yield return File("texts.asset", "type: Ostrel.Battle.BattleFloatTextStyleCollection\nstyles: [" + string.Join(", ", styles.Select(style => Folder + "texts/" + style.name + ".asset")) + "]\n");
        yield return File("signs.asset", $"type: Ostrel.Battle.BattleAssetIdentifyCollection\nidentifyingSet: [{{name: crit, sprite: {Pictures}$burst}}]\n");
    }

    static GeneratedFile File(string path, string text) => new(Folder + path, text);
}
