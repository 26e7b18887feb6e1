/*
 * Yields the battle backgrounds and the simple shadow as generated files. For each ground, Make
 * writes a picture painted by StagePictures and a prefab that shows it with drifting motes; the
 * materials they refer to come first. Files refer to each other by path, so a renamed file must be
 * renamed in the texts too.
 */
namespace Packer.Figures;

/// <summary>The grounds of the battle with what floats over them, and the round shadow of actors that have no other.</summary>
sealed class StageGenerator : Generator
{
    /// <summary>
    /// Put before the path of each file and also written into the references inside the prefabs, so
    /// both move together.
    /// </summary>
    const string Folder = "art/maps/battle/";

    public override IEnumerable<GeneratedFile> Make()
    {
        // Before everything else: a flat picture has no depth that could keep the actors before it.
        yield return File("background/stage.mat", "shader: Sprite\nqueue: 1000\n");
        yield return File("background/stagegray.mat", "shader: Unlit/Gray\nqueue: 1000\n");
        yield return File("background/mote.mat", "shader: Effect\nvalues: {_DstBlend: 1}\n");
        // Both pictures are painted when this array is built, before the first of them is yielded.
        // The negative gravity makes the motes drift upwards.
        foreach ((string name, byte[] picture, string mote, string rise) in new[] { ("meadow", StagePictures.Meadow(), "#fff4b0b0", "-0.006"), ("moonlight", StagePictures.Moonlight(), "#8ffcf0d0", "-0.012") })
        {
            // The picture's scale goes along with it: at 135 pixels to a unit, 2160 pixels become
            // 16 units.
            yield return new GeneratedFile(Folder + "background/" + name + ".png", picture, "pixelsPerUnit: " + StagePictures.PixelsPerMetre + "\n");
            yield return File("background/" + name + ".prefab", $$"""
                name: {{name}}
                components:
                  - {type: SpriteRenderer, sprite: {{Folder}}background/{{name}}.png, materials: [{{Folder}}background/stage.mat]}
                  - {type: Ostrel.UI.ImageGray, normalMaterial: {{Folder}}background/stage.mat, grayMaterial: {{Folder}}background/stagegray.mat}
                children:
                  - name: motes
                    at: [0, 0, -4]
                    components:
                      - {type: ParticleSystem, rate: 5, lifetime: [4, 7], speed: [0.05, 0.25], size: [0.05, 0.14], gravity: {{rise}}, shape: Box, box: [8, 12, 1], sprite: art/kit.png$glow, startColor: "{{mote}}", materials: [{{Folder}}background/mote.mat], sizeOverLife: [[0, 0], [0.3, 1], [0.8, 0.8], [1, 0]]}
                """);
        }
        yield return File("template/simpleshadow.mat", "shader: Blob Shadow\nvalues: {_Color: \"#0a0a28c0\"}\n");
        // The quad is turned by 90 degrees to lie flat, a hundredth above the ground.
        yield return File("template/simpleshadow.prefab", $$"""
            name: simpleshadow
            children:
              - name: round
                at: [0, 0.01, 0]
                turn: [90, 0, 0]
                scale: [1.8, 1.45, 1]
                components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [{{Folder}}template/simpleshadow.mat], shadowCasting: Off}]
            """);
    }

    static GeneratedFile File(string path, string text) => new(Folder + path, text);
}
