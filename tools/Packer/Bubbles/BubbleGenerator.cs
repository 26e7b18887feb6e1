/*
 * Writes the bubble frames as one atlas and the prefabs, clips and assets that use them. For each
 * corner, Make takes a speech bubble from Talk and an introduction from Introduction; both fit
 * their content to the side on which that corner's frame keeps room for its tail. Further files
 * hold a fixed bubble, the skill detail from Detail, styles and lists, and layer.prefab ties style
 * and collection to the canvas. Files refer to each other by path, so names here and in the texts
 * must change together.
 */
namespace Packer.Bubbles;

/// <summary>What is said over the battle: speech, introductions and skill details, and the canvas that carries them.</summary>
sealed class BubbleGenerator : Generator
{
    const string Folder = "art/battle/bubbles/";

    /// <summary>Of an introduction without buffs, and of the list of buffs.</summary>
    const int Height = 210, Buffs = 56;

    /// <summary>
    /// An iterator: nothing is painted or written out until the caller walks through the result.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Frames.Paint();
        // The prefabs pick sprites from this picture by name: light- for speech, dark- for
        // introductions, followed by the corner's name.
        yield return new GeneratedFile(Folder + "frames.png", picture, description);
        foreach (Corner corner in Corner.All)
        {
            // The prefixes talk- and who- are used again by All when the collection lists these
            // files; changing one here alone would leave it pointing at files that are not made.
            yield return File("talk-" + corner.Name + ".prefab", Talk(corner));
            yield return File("who-" + corner.Name + ".prefab", Introduction(corner));
        }
        // Going through the letters of "xy" yields two equal tracks, scale.x and scale.y, so the
        // frame keeps its proportions while it grows from 0.7 past 1.06 to 1. BubbleFrame must
        // stay the name of the child in Introduction.
        yield return File("pop.anim", "tracks:\n" + string.Concat("xy".Select(axis => "  - {path: BubbleFrame, field: scale." + axis + ", keys: [[0, 0.7], [0.1, 1.06], [0.18, 1]]}\n")));
        yield return File("pop.animator", "layers: [{name: Base, states: [{name: pop, clip: " + Folder + "pop.anim}]}]\n");
        // The text stretches with the frame, less the given size: 150 by 74 leaves 126 by 44.
        // Moved up by 9, it keeps 24 free below and 6 above. Doubled braces insert values; single
        // ones belong to the written text.
        yield return File("fixed.prefab", $$"""
            name: bubble_0
            size: [150, 74]
            components:
              - {type: Image, sprite: {{Folder}}frames.png$light-topright, this.type: Sliced, raycastTarget: false}
              - {type: Ostrel.Battle.BattleStaticBubble}
            children:
              - {name: text, anchors: [0, 0, 1, 1], at: [0, 9], size: [-24, -30], components: [{type: Label, fontSize: 26, style: Bold, color: "#231b3e", alignment: MiddleCenter, raycastTarget: false}]}
            """);
        yield return File("detail.prefab", Detail());
        // These sprites come from a picture that this generator does not make, so each name must
        // exist there.
        yield return File("faces.asset", "type: Ostrel.UI.SpriteAssets\nm_SpriteList: [" + string.Join(", ", new[] { "bram", "fenn", "ilva", "toro", "mia", "kip", "grum" }.Select(hero => "art/heroes/busts.png$" + hero)) + "]\n");
        // Both curves end at 2.85, so a bubble shrinks and fades out together; the fade starts at
        // 2.72, shortly after the shrinking at 2.7. A change to the duration has to move the last
        // keys of both.
        yield return File("speech.asset", """
            type: Ostrel.Battle.BattleTalkingBubbleStyle
            scale: [[0, 0.2, 9, 9], [0.12, 1.12, 0, 0], [0.22, 1, 0, 0], [2.7, 1, 0, 0], [2.85, 0.7, -4, -4]]
            alpha: [[0, 0, 12, 12], [0.08, 1, 0, 0], [2.72, 1, 0, 0], [2.85, 0, -8, -8]]
            """);
        // Both bubble lists follow the order of Corner.All, so the same position means the same
        // corner in each.
        yield return File("bubbles.asset", $$"""
            type: Ostrel.Battle.BattleTalkingBubbleCollection
            bubbles: [{{All("talk-")}}]
            introductionBubbles: [{{All("who-")}}]
            camps: [art/kit.png$shield, art/kit.png$flame, art/kit.png$drop, art/kit.png$bolt, art/kit.png$gem, art/kit.png$heart]
            skillDetail: {{Folder}}detail.prefab
            CharImage: {{Folder}}faces.asset
            ShowDuring: 2.4
            """);
        yield return File("layer.prefab", $$"""
            name: CanvasTalkingBubble
            components:
              - {type: Canvas, mode: Camera, distance: 5, overrideSorting: true, sortingLayer: HudLayer1}
              - {type: CanvasScaler}
              - {type: CanvasRaycaster}
              - {type: Ostrel.Battle.BattleTalkingBubbleManager, style: {{Folder}}speech.asset, collection: {{Folder}}bubbles.asset}
            """);
    }

    /// <summary>
    /// Joins full paths with commas, ready to stand between the brackets of a list.
    /// </summary>
    static string All(string kind) => string.Join(", ", Corner.All.Select(corner => Folder + kind + corner.Name + ".prefab"));

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// The text is lower than the bubble by the tail and 28 more, and is moved by half the
    /// difference between the room below and above. With 20 below and none above it goes up by 10,
    /// to the middle of the part without the tail. The division is between whole numbers, so an odd
    /// difference loses its half.
    /// </summary>
    static string Talk(Corner corner) => $$"""
        name: talk-{{corner.Name}}
        pivot: {{corner.Pivot}}
        size: [88, 88]
        components:
          - {type: Image, sprite: {{Folder}}frames.png$light-{{corner.Name}}, this.type: Sliced, raycastTarget: false}
          - {type: Ostrel.Battle.BattleTalkingBubble, style: {{corner.Style}}, maxWidth: 340}
        children:
          - {name: text, anchors: [0, 0, 1, 1], at: [0, {{(corner.Below - corner.Above) / 2}}], size: [-48, {{-Corner.Tail - 28}}], components: [{type: Label, fontSize: 32, style: Bold, color: "#231b3e", alignment: MiddleCenter, raycastTarget: false}]}
        """;

    /// <summary>
    /// Builds an introduction whose frame is Height plus the tail, so the body stays 210 high
    /// wherever the tail is. The layout aligns the frame opposite to the corner: one with top and
    /// right set gives LowerLeft. Camp, names and text lines hang from the upper edge, while
    /// BuffList hangs from the lower one and so follows it if the frame's height changes.
    /// </summary>
    static string Introduction(Corner corner)
    {
        // Offsets grow upwards, so the room above counts as negative and rows subtract from it.
        // The two text lines start 98 and 148 below the body's top; at 45 high they leave a gap of
        // 5 and end at 193 of 210.
        int top = -corner.Above, below = corner.Below;
        // The calls of Line stand at the left margin because inserted text is not indented again.
        // Line's own text already carries the six spaces that make its items siblings of Camp and
        // Name; indenting the calls would break the nesting.
        return $$"""
            name: who-{{corner.Name}}
            pivot: {{corner.Pivot}}
            size: [480, 8]
            components:
              - {type: HorizontalLayout, childAlignment: {{(corner.top ? "Lower" : "Upper")}}{{(corner.right ? "Left" : "Right")}}}
              - {type: Animator, plan: {{Folder}}pop.animator}
              - {type: Ostrel.Battle.BattleIntroductionBubble, style: {{corner.Style}}, defaultHeight: 31.2}
            children:
              - name: BubbleFrame
                pivot: [0.5, 1]
                size: [480, {{Height + Corner.Tail}}]
                components:
                  - {type: Image, sprite: {{Folder}}frames.png$dark-{{corner.Name}}, this.type: Sliced}
                  - {type: Button, onClick: [{to: $root.Ostrel.Battle.BattleIntroductionBubble, call: onClick}]}
                children:
                  - {name: Camp, anchors: [0, 1], at: [56, {{top - 50}}], size: [64, 64], components: [{type: Image, raycastTarget: false}]}
                  - {name: Name, anchors: [0, 1], pivot: [0, 0.5], at: [100, {{top - 36}}], size: [340, 42], components: [{type: RichLabel, fontSize: 36, style: Bold, alignment: MiddleLeft, outlineColor: "#14112e", outlineWidth: 0.3, raycastTarget: false}]}
                  - {name: Star, anchors: [0, 1], pivot: [0, 0.5], at: [100, {{top - 72}}], size: [340, 34], components: [{type: RichLabel, fontSize: 26, style: Bold, alignment: MiddleLeft, outlineWidth: 0.35, raycastTarget: false}]}
            {{Line("TextFrame1", top - 98)}}
            {{Line("TextFrame2", top - 148)}}
                  - {name: Words, active: false, anchors: [0, 0, 1, 1], at: [0, {{(below + top) / 2}}], size: [-64, {{-Corner.Tail - 20}}], components: [{type: RichLabel, fontSize: 34, style: Bold, alignment: MiddleCenter, raycastTarget: false}]}
                  - {name: TipsWord, active: false, anchors: [0, 0, 1, 1], at: [0, {{(below + top) / 2}}], size: [-64, {{-Corner.Tail - 20}}], components: [{type: RichLabel, fontSize: 30, color: "#ffe98f", alignment: MiddleCenter, raycastTarget: false}]}
                  - {name: superStar, active: false, anchors: [1, 1], at: [-48, {{top - 46}}], size: [56, 56], components: [{type: Image, sprite: art/kit.png$star, raycastTarget: false}]}
                  - name: BuffList
                    active: false
                    anchors: [0, 0, 1, 0]
                    pivot: [0.5, 0]
                    at: [0, {{below + 10}}]
                    size: [-44, {{Buffs}}]
                    children:
                      - name: Viewport
                        anchors: [0, 0, 1, 1]
                        size: [0, 0]
                        components: [{type: RectangleMask}]
                        children:
                          - name: Content
                            anchors: [0, 0, 1, 1]
                            size: [0, 0]
                            components: [{type: HorizontalLayout, spacing: 10, childAlignment: MiddleLeft}]
                            children:
                              - name: t_buff
                                active: false
                                size: [46, 46]
                                components: [{type: Image, raycastTarget: false}]
                                children:
                                  - {name: Text, anchors: [1, 0], at: [-6, 9], size: [40, 26], components: [{type: RichLabel, fontSize: 22, style: Bold, alignment: MiddleCenter, outlineWidth: 0.6, raycastTarget: false}]}
            """;
    }

    /// <summary>A description: its text twice, the lower one as the shadow of the upper.</summary>
    static string Line(string name, int top) => $$"""
              - name: {{name}}
                anchors: [0, 1, 1, 1]
                pivot: [0.5, 1]
                at: [0, {{top}}]
                size: [-36, 45]
                components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Sliced, color: "#ffffff1c", raycastTarget: false}]
                children:
                  - name: Text
                    anchors: [0, 1, 1, 1]
                    pivot: [0.5, 1]
                    at: [0, -7]
                    size: [-28, 31.2]
                    components: [{type: RichLabel, fontSize: 26, color: "#0c0a22c0", raycastTarget: false}, {type: SizeFitter, height: Preferred}]
                    children:
                      - {name: Text, anchors: [0, 0, 1, 1], at: [0, 2], size: [0, 0], components: [{type: RichLabel, fontSize: 26, color: "#eceaff", raycastTarget: false}]}
        """;

    /// <summary>
    /// The root's fields point to children by id, so face, who, skill and what must keep theirs.
    /// The inner panel is 8 smaller each way, which leaves a rim of 4 in the outer one's colour.
    /// The face is 370 high on a panel of 268 and rises above it; its box reaches 466 to the right,
    /// a little past 430, where the texts begin. The text rows take 22 to 62, 62 to 122 and 132 to
    /// 252 from the top.
    /// </summary>
    static string Detail() => $$"""
        name: detail
        anchors: [0, 0, 1, 1]
        size: [0, 0]
        components: [{type: Ostrel.Battle.BattleSkillDetailBubble, CharImg: $face.Image, Name: $who.Label, SkillName: $skill.Label, SkillDescription: $what.Label}]
        children:
          - name: panel
            anchors: [0, 0, 1, 0]
            pivot: [0.5, 0]
            at: [0, 90]
            size: [-48, 268]
            components: [{type: Image, sprite: art/kit.png$panel-large, this.type: Sliced, color: "#ffd678"}]
            children:
              - {name: inside, anchors: [0, 0, 1, 1], size: [-8, -8], components: [{type: Image, sprite: art/kit.png$panel-large, this.type: Sliced, color: "#24204e", raycastTarget: false}]}
              - {name: light, anchors: [0, 0, 0, 1], pivot: [0, 0.5], at: [4, 0], size: [440, -8], components: [{type: Image, sprite: art/kit.png$glow, color: "#7d6cf0a0", raycastTarget: false}]}
              - {id: face, name: face, anchors: [0, 0], pivot: [0, 0], at: [-52, 5], size: [518, 370], components: [{type: Image, raycastTarget: false}]}
              - {id: who, name: who, anchors: [0, 1], pivot: [0, 1], at: [430, -22], size: [570, 40], components: [{type: Label, fontSize: 30, color: "#b9b2f5", alignment: MiddleLeft, raycastTarget: false}]}
              - {id: skill, name: skill, anchors: [0, 1], pivot: [0, 1], at: [430, -62], size: [570, 60], components: [{type: RichLabel, fontSize: 48, style: Bold, alignment: MiddleLeft, color: "#ffe28a", outlineColor: "#5a2a1e", outlineWidth: 0.3, raycastTarget: false}]}
              - {id: what, name: what, anchors: [0, 1], pivot: [0, 1], at: [430, -132], size: [570, 120], components: [{type: Label, fontSize: 30, color: white, raycastTarget: false}]}
        """;
}
