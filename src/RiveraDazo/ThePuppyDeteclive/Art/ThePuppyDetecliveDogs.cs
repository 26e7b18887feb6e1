/*
 * Writes the animation clips, animators and prefabs of the dogs as text files. Make runs once over
 * the looks, giving each an idle clip and an animator that joins it to the one shared run clip,
 * then over each pair of breed and look for the prefabs. Clip and Dog fill the templates, and both
 * format numbers through Invariant, because a decimal comma would break the bracketed lists. The
 * files refer to each other by path, so a renamed file needs the same change in the text that
 * names it.
 */
using System.Globalization;

namespace Art;

/// <summary>The templates of the 35 dogs, and how they move: each look nods at a pace of its own, or the crowd would nod in step.</summary>
sealed class ThePuppyDetecliveDogs : Generator
{
    const string Folder = "riveradazo/thepuppydeteclive/", Sprites = Folder + "sprites.png$", Namespace = "ThePuppyDeteclive.";

    /// <summary>Metres a pixel.</summary>
    const float Pixel = 0.0114f;

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int look = 1; look <= PuppyPictures.Looks; look++)
        {
            // Multiplying by 7 before the remainder scatters neighbouring looks: 1, 2 and 3 give
            // 7, 4 and 1, so 2.01, 1.62 and 1.23. The factor shares no divisor with 10, so up to
            // ten looks get lengths of their own.
            float length = 1.1f + look * 7 % 10 * 0.13f;
            yield return Text($"anim/idle{look}.anim", Clip(length, nod: 3 + look % 3, rise: 0.05f, wag: 18, wags: 2 + look % 2));
            yield return Text($"anim/dog{look}.animator", $"layers: [{{states: [{{name: Idle, clip: {Folder}anim/idle{look}.anim}}, {{name: Run, clip: {Folder}anim/run.anim}}]}}]\n");
        }
        yield return Text("anim/run.anim", Clip(0.42f, nod: 9, rise: 0.24f, wag: 32, wags: 1));
        for (int breed = 1; breed <= PuppyPictures.Breeds; breed++)
            for (int look = 1; look <= PuppyPictures.Looks; look++) yield return Text($"dogs/dog{breed}{look}.prefab", Dog(breed, look));
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);
    static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    static string Clip(float length, float nod, float rise, float wag, int wags)
    {
        // Keys are given as shares of the clip and scaled here: share 0.5 in a clip of length 2
        // becomes time 1.
        string Keys(params (float share, float value)[] keys) => string.Join(", ", keys.Select(k => Invariant($"[{k.share * length}, {k.value}]")));
        // Two wags need five keys, at 0, 0.25, 0.5, 0.75 and 1, swinging from -wag to wag and
        // back. The odd count makes the last key equal the first, so the loop has no jump.
        var wagging = Enumerable.Range(0, wags * 2 + 1).Select(i => ((float)i / (wags * 2), i % 2 == 0 ? -wag : wag)).ToArray();
        return Invariant($"""
            length: {length}
            loop: true
            tracks:
              - path: head
                field: turn.z
                keys: [{Keys((0, -nod), (0.5f, nod), (1, -nod))}]
              - path: head
                field: at.y
                keys: [{Keys((0, -0.25f), (0.25f, -0.25f + rise), (0.5f, -0.25f), (0.75f, -0.25f + rise), (1, -0.25f))}]
              - path: tail
                field: turn.z
                keys: [{Keys(wagging)}]

            """);
    }

    static string Dog(int breed, int look)
    {
        // A breed may have fewer coats than looks, so higher looks share the last coat: with 5
        // coats, look 7 wears coat 5. Only body and tail use this; the head picture goes by the
        // look itself.
        int coat = Math.Min(look, PuppyPictures.Coats(breed));
        string Part(string sprite, float x, float y, int width, int height, int order) =>
            Invariant($"{{at: [{x}, {y}, 0], components: [{{type: SpriteRenderer, sprite: {Sprites}{sprite}, drawing: Sliced, size: [{width * Pixel}, {height * Pixel}], sortingOrder: {order}}}]}}");
        // Three braces insert a value here, while single ones belong to the template. The clips
        // move the children named head and tail, and their head keys start from the same -0.25 as
        // the head below, so change both together. DogInfoEffectManager finds Spine/head and
        // FreezeEffect by name.
        return Invariant($$$"""
            name: Dog{{{breed}}}{{{look}}}
            components:
              - {type: BoxCollider, center: [0, -0.1, 0], size: [2.6, 2.4, 0.5]}
              - {type: {{{Namespace}}}DogInfoEffectManager, DogInfo: {DogType: type0{{{breed}}}, DogDeformation: deformation0{{{look}}}}}
              - {type: {{{Namespace}}}Squeeze, soft: $head.Transform}
            children:
              - name: Spine
                components:
                  - {type: SortingGroup}
                  - {type: ClipPlayer}
                  - {type: BoneFigure}
                  - {type: Animator, plan: {{{Folder}}}anim/dog{{{look}}}.animator}
                children:
                  - {name: shadow, at: [0, -1.5, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$shadow, drawing: Sliced, size: [2.6, 0.7], color: "#20503866", sortingOrder: -1}]}
                  - {name: tail, at: [0.55, -1.1, 0], children: [{{{Part("tail" + breed + coat, 0.3f, 0.38f, PuppyPictures.TailWidth, PuppyPictures.TailHeight, 0)}}}]}
                  - {name: body, at: [0, -0.86, 0], children: [{{{Part("body" + breed + coat, 0, 0, PuppyPictures.BodyWidth, PuppyPictures.BodyHeight, 1)}}}]}
                  - {id: head, name: head, at: [0, -0.25, 0], children: [{{{Part("head" + breed + look, 0, 0.5f, PuppyPictures.HeadWidth, PuppyPictures.HeadHeight, 2)}}}]}
              - {from: {{{Folder}}}prefab/right.prefab}
              - {from: {{{Folder}}}prefab/wrong.prefab}
              - {name: FreezeEffect, components: [{type: SpriteRenderer, sprite: {{{Sprites}}}frost, drawing: Sliced, size: [2.7, 2.9], sortingOrder: 250}]}

            """);
    }
}
