namespace Packer.Bubbles;

/// <summary>
/// A cut-scene of each kind. Their texts have numbers, by which <c>battle_texts.lua</c> gives them in other languages.
/// </summary>
sealed class CutsceneGenerator : Generator
{
    const string Folder = "art/battle/cutscenes/";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, byte[] picture) in CartoonPictures.All()) yield return new GeneratedFile(Folder + "hill" + name + ".png", picture);
        (byte[] next, string description) = Atlas.Paint([CartoonPictures.Next(true), CartoonPictures.Next(false)], 1024);
        yield return new GeneratedFile(Folder + "next.png", next, description);
        yield return File("cartoon.prefab", Cartoon());

        // The one who speaks comes in, the other one steps back.
        yield return File("mia.anim", Comes("mia", -560, -290) + Gone("grum"));
        yield return File("grum.anim", Comes("grum", 600, 270) + Gone("mia") + "  - {path: talk/panel, field: at.y, keys: [[0.14, 0], [0.18, -16], [0.24, 12], [0.3, -6], [0.36, 0], [0.45, 0]]}\n");
        yield return File("leave.anim", "tracks:\n  - {path: talk, field: at.y, keys: [[0, 0], [0.06, 30], [0.3, -1100], [0.35, -1100]]}\n  - {path: dark, component: Image, field: color.a, keys: [[0, 0.45], [0.3, 0], [0.35, 0]]}\n");
        yield return File("dialogue.prefab", Dialogue());
        yield return File("narration.prefab", Narration("narration", "#8f7dff90", "#5c4f9a", 61031, "Long ago a giant grew tired of the world.", "He lay down, and grass grew over him.", "Today somebody dropped a teacup."));
        yield return File("ending.prefab", Narration("ending", "#ffc86490", "white", 61041, "And so the hill moved over, a little.", "There was cake for everybody.", "Also for Grum."));
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    static string Comes(string who, int from, int to) => $$"""
        tracks:
          - {path: talk/{{who}}, component: GameObject, field: active, keys: [[0, true]]}
          - {path: talk/{{who}}, field: at.x, keys: [[0, {{from}}], [0.16, {{to + Math.Sign(to - from) * 24}}], [0.24, {{to}}], [0.45, {{to}}]]}

        """;

    static string Gone(string who) => "  - {path: talk/" + who + ", component: GameObject, field: active, keys: [[0, false]]}\n";

    static string Cartoon() => $$"""
        name: cartoon
        components:
          - {type: Canvas, mode: Camera, distance: 4, overrideSorting: true, sortingLayer: Top}
          - {type: CanvasScaler}
          - {type: CanvasRaycaster}
          - type: Ostrel.Battle.BattleCutsceneCartoon
            waitTime: 4
            image: $picture.RawImage
            nextImage: $next.Ostrel.UI.SpriteSwitcher
            zh_texs: [{{Pictures("zh")}}]
            en_texs: [{{Pictures("en")}}]
        children:
          - {name: dark, anchors: [0, 0, 1, 1], size: [400, 400], components: [{type: Image, color: "#0f0b24e8"}]}
          - name: page
            at: [0, 60]
            size: [1000, 1000]
            components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Sliced, color: white}]
            children:
              - {id: picture, name: picture, size: [960, 960], components: [{type: RawImage, raycastTarget: false}, {type: CanvasGroup}]}
          - id: next
            name: next
            at: [330, -540]
            size: [300, 108]
            components:
              - {type: Image}
              - {type: Ostrel.UI.SpriteSwitcher, SpriteList: [{{Folder}}next.png$zh, {{Folder}}next.png$en]}
              - {type: Button, onClick: [{to: $root.Ostrel.Battle.BattleCutsceneCartoon, call: ShowNext}]}
              - {type: TweenPlayer, kind: Scale, to: [1.06, 1.06, 1], seconds: 0.5, loops: -1, backAndForth: true}
        """;

    static string Pictures(string language) => string.Join(", ", new[] { 1, 2, 3 }.Select(i => Folder + "hill" + i + "-" + language + ".png"));

    static string Line(string id, int key, string text) =>
        $$"""          - {id: {{id}}, name: {{id}}, active: false, anchors: [0, 0, 1, 1], at: [0, -8], size: [-112, -120], components: [{type: Label, text: "{{text}}", fontSize: 48, color: white, raycastTarget: false}, {type: LocalizationText, TextKey: {{key}}}]}""";

    static string Speaker(string who, int key, string name, string color, int x) => $$"""
              - name: {{who}}
                active: false
                anchors: [0.5, 0]
                pivot: [0.5, 0]
                at: [{{x}}, 346]
                size: [{{(who == "grum" ? "784, 560" : "672, 480")}}]
                components: [{type: Image, sprite: art/heroes/busts.png${{who}}, raycastTarget: false}]
                children:
                  - name: plate
                    anchors: [0.5, 0]
                    at: [0, 46]
                    size: [250, 68]
                    components: [{type: Image, sprite: art/kit.png$pill, this.type: Sliced, pixelsPerUnitMultiplier: 1.5, color: "{{color}}", raycastTarget: false}]
                    children:
                      - {name: name, anchors: [0, 0, 1, 1], size: [0, 0], components: [{type: Label, text: {{name}}, fontSize: 38, style: Bold, color: white, alignment: MiddleCenter, raycastTarget: false}, {type: LocalizationText, TextKey: {{key}}}]}
        """;

    static string Answer(int key, string text, string color, int y) => $$"""
                  - name: answer
                    at: [0, {{y}}]
                    size: [640, 116]
                    components:
                      - {type: Image, sprite: art/kit.png$button, this.type: Sliced, color: "{{color}}"}
                      - {type: Button, onClick: [{to: $root.Ostrel.Battle.BattleCutsceneDialog, call: OnSelect}]}
                    children:
                      - {name: text, anchors: [0, 0, 1, 1], at: [0, 5], size: [0, 0], components: [{type: Label, text: "{{text}}", fontSize: 42, style: Bold, color: white, alignment: MiddleCenter, raycastTarget: false}, {type: LocalizationText, TextKey: {{key}}}]}
        """;

    static string Dialogue() => $$"""
        name: dialogue
        components:
          - {type: Canvas, mode: Camera, distance: 4, overrideSorting: true, sortingLayer: Top}
          - {type: CanvasScaler}
          - {type: CanvasRaycaster}
          - type: Ostrel.Battle.BattleCutsceneDialog
            textSpeed: 0.028
            autoNext: 3
            nextButton: $next.Image
            shotList:
              - {fadeIn: {{Folder}}mia.anim, scripts: [$hello.Label, $please.Label]}
              - {fadeIn: {{Folder}}grum.anim, scripts: [$no.Label], selection: [$answers]}
              - {fadeIn: {{Folder}}mia.anim, scripts: [$well.Label]}
              - {fadeOut: {{Folder}}leave.anim}
        children:
          - {name: dark, anchors: [0, 0, 1, 1], size: [400, 400], components: [{type: Image, color: "#0f0b2473", raycastTarget: false}]}
          - name: talk
            anchors: [0, 0, 1, 1]
            size: [0, 0]
            children:
        {{Speaker("mia", 61001, "Mia", "#ff6fa5", -290)}}
        {{Speaker("grum", 61002, "Grum", "#7a68c8", 270)}}
              - name: panel
                anchors: [0, 0, 1, 0]
                pivot: [0.5, 0]
                size: [-40, 350]
                components: [{type: Image, sprite: art/kit.png$panel-large, this.type: Sliced, color: "#211b49f2", raycastTarget: false}]
                children:
        {{Line("hello", 61011, "Good morning, Mister Hill! You are standing on our picnic.")}}
        {{Line("please", 61012, "Could you move a little? The cake can't breathe.")}}
        {{Line("no", 61013, "GRUM SLEPT HERE FIRST. GRUM STAYS.")}}
        {{Line("well", 61014, "Then we do it the loud way. Everybody ready?")}}
                  - {id: next, name: next, active: false, anchors: [1, 0], at: [-70, 74], size: [56, 56], components: [{type: Image, sprite: art/kit.png$play, color: "#ffd678", raycastTarget: false}, {type: TweenPlayer, kind: Position, to: [10, 0, 0], relative: true, seconds: 0.35, loops: -1, backAndForth: true}]}
              - id: answers
                name: answers
                active: false
                at: [0, -40]
                size: [640, 260]
                children:
        {{Answer(61021, "Offer him some cake", "#46c07a", 70)}}
        {{Answer(61022, "Draw your swords!", "#f0574f", -70)}}
        """;

    static string Told(string id, int key, float y, int size, string text) => FormattableString.Invariant(
        $$"""  - {id: {{id}}, name: {{id}}, anchors: [0, {{y}}, 1, {{y}}], size: [-140, 170], components: [{type: Label, text: "{{text}}", fontSize: {{size}}, color: "#ffffff00", alignment: MiddleCenter, raycastTarget: false}, {type: LocalizationText, TextKey: {{key}}}]}""");

    /// <summary>Three sentences about the giant. Their numbers follow each other.</summary>
    static string Narration(string name, string light, string face, int key, string first, string second, string last) => $$"""
        name: {{name}}
        components:
          - {type: Canvas, mode: Camera, distance: 4, overrideSorting: true, sortingLayer: Top}
          - {type: CanvasScaler}
          - type: Ostrel.Battle.BattleCutsceneNarration
            posy: [[0, -90, 0, 0], [0.9, 0, 0, 0]]
            alpha: [[0, 0, 0, 0], [0.9, 1, 0, 0]]
            textSpeed: 0.045
            autoNext: 4
            waitTime: 0.8
            shotList:
              - scripts:
                  - {style: FadeIn, txt: $first.Label}
                  - {style: Flow, txt: $second.Label}
                  - {style: Type, txt: $last.Label, needClick: true}
        children:
          - {name: dark, anchors: [0, 0, 1, 1], size: [400, 400], components: [{type: Image, color: "#0b0820e6", raycastTarget: false}]}
          - {name: moon, anchors: [0.5, 0.8], size: [620, 620], components: [{type: Image, sprite: art/kit.png$glow, color: "{{light}}", raycastTarget: false}]}
          - {name: sleeper, anchors: [0.5, 0.8], size: [504, 360], components: [{type: Image, sprite: art/heroes/busts.png$grum, color: "{{face}}", raycastTarget: false}]}
          # He looks over a hill in the dark.
          - {name: night, anchors: [0.5, 0.8], at: [0, -1405], size: [3000, 2600], components: [{type: Image, sprite: art/kit.png$circle, color: "#15122b", raycastTarget: false}]}
        {{Told("first", key, 0.6f, 50, first)}}
        {{Told("second", key + 1, 0.5f, 50, second)}}
        {{Told("last", key + 2, 0.38f, 62, last)}}
        """;
}
