namespace Art;

/// <summary>The body of everybody in this game, as one line of a template: bones that all clips know, in clothes of its own.</summary>
/// <param name="Hood">On the head.</param>
/// <param name="Shirt">Chest and arms.</param>
/// <param name="Legs">Hips and legs.</param>
/// <param name="Hand">Forearms and hands.</param>
sealed record Body(string Hood, string Shirt, string Legs, string Hand, string Face = "orange-light")
{
    /// <summary>Further parts, each a child in braces.</summary>
    public string OnHead = "", OnChest = "", InRight = "", InLeft = "";

    static string Mesh(string part, params string[] hues) => $"components: [{{type: MeshRenderer, mesh: art/figure/{part}.mesh, materials: [{string.Join(", ", hues.Select(h => "art/" + h + ".mat"))}]}}]";

    string Arm(string side, int way, string held) =>
        $"{{name: arm_{side}, at: [{(way < 0 ? "-" : "")}0.23, 0.33, 0], turn: [0, 0, {way * 18}], {Mesh("arm", Shirt)}, children: [{{name: forearm_{side}, at: [0, -0.2, 0], {Mesh("forearm", Hand)}, " +
        $"children: [{{name: hand_{side}, at: [0, -0.18, 0], {Mesh("hand", Hand)}, children: [{held}]}}]}}]}}";

    string Leg(string side, int way) =>
        $"{{name: leg_{side}, at: [{(way < 0 ? "-" : "")}0.11, -0.04, 0], {Mesh("leg", Legs)}, children: [{{name: shin_{side}, at: [0, -0.25, 0], {Mesh("shin", Legs)}, " +
        $"children: [{{name: foot_{side}, at: [0, -0.25, 0], {Mesh("foot", "ink")}}}]}}]}}";

    public override string ToString() =>
        $"{{name: hips, at: [0, 0.62, 0], {Mesh("hips", Legs)}, children: [{{name: chest, at: [0, 0.1, 0], {Mesh("chest", Shirt)}, children: [" +
        $"{{name: head, at: [0, 0.38, 0], {Mesh("head", Hood, Face, "white")}, children: [{OnHead}]}}, {Arm("left", -1, InLeft)}, {Arm("right", 1, InRight)}{(OnChest == "" ? "" : ", " + OnChest)}]}}, {Leg("left", -1)}, {Leg("right", 1)}]}}";
}
