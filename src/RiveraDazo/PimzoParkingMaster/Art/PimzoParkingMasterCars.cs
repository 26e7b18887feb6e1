namespace Art;

/// <summary>Four toy cars and trucks with eyes, each with its start, its spot and its crayon line in one colour.</summary>
sealed class PimzoParkingMasterCars : Generator
{
    const string Folder = PimzoParkingMasterLevels.Folder, Space = "PimzoParkingMaster.";

    static readonly string[] colors = ["#f2453d", "#2f86f0", "#ffb81f", "#ff8ac8"];

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int slot = 1; slot <= 4; slot++)
        {
            string paint = $"{Folder}colors/paint{slot}.mat";
            yield return Text($"colors/paint{slot}.mat", $"shader: Lit\nvalues: {{_Color: \"{colors[slot - 1]}\"}}\n");
            yield return Text($"colors/line{slot}.mat", $"shader: {Folder}crayon.shader\nvalues: {{_Color: \"{colors[slot - 1]}\"}}\n");
            yield return Text($"car{slot}.prefab", Car("Car" + slot, slot, "car", paint));
            yield return Text($"truck{slot}.prefab", Car("Truck" + slot, slot, "truck", paint));
            yield return Text($"start{slot}.prefab", $"from: {Folder}start.prefab\nname: Start{slot}\ntag: Car{slot}Pos\nset: {{$frame.MeshRenderer: {{materials: [{paint}]}}}}\n");
            yield return Text($"spot{slot}.prefab", $"from: {Folder}spot.prefab\nname: Spot{slot}\nset: {{$root.MeshRenderer: {{materials: [{paint}, {Folder}colors/lamp.mat]}}, $marker: {{tag: Car{slot}Endpos}}, $marker.MeshRenderer: {{materials: [{paint}, art/white.mat]}}}}\n");
        }
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Car(string name, int slot, string mesh, string paint) => $$"""
        name: {{name}}
        layer: Ignore Raycast
        tag: car
        components:
          - {type: MeshRenderer, mesh: {{Folder}}{{mesh}}.mesh, materials: [{{paint}}, art/white.mat]}
          - {type: BoxCollider, center: [0, 0.32, 0], size: [0.62, 0.4, 1.62]}
          - {type: Body, freeze: All, mass: 1, drag: 1.2, angularDrag: 1}
          - {type: {{Space}}Car{{slot}}, lineRenderer1: $line.LineRenderer, stars: $stars.ParticleSystem, bang: $root.SoundSource, refusal: sound/tick.wav, wait: $wait, go: $go}
          - {type: SoundSource, clip: sound/hit.wav}
        children:
          - {id: line, name: line, components: [{type: LineRenderer, materials: [{{Folder}}colors/line{{slot}}.mat]}]}
          - {id: stars, from: {{Folder}}stars.prefab, at: [0, 1, 0]}
          - {{Sign("wait", "pause", 0)}}
          - {{Sign("go", "next", 90)}}

        """;

    /// <summary>Painted on the roof, and drawn over everything: seen from above it points along the car. On a disc it would look like a button.</summary>
    static string Sign(string name, string sign, int turn) =>
        $"{{id: {name}, name: {name}, active: false, at: [0, 1.3, 0], turn: [90, 0, 0], children: [{{name: sign, turn: [0, 0, {turn}], components: "
        + $"[{{type: SpriteRenderer, sprite: art/kit.png${sign}, drawing: Sliced, size: [0.8, 0.8], color: \"#293042\", sortingOrder: 20}}]}}]}}";
}
