namespace Art;

/// <summary>The bones of "art/figure.prefab", for those who write clips for it.</summary>
public static class KitFigure
{
    /// <param name="above">The objects between the one that plays the clips and the figure's bones: "look/figure".</param>
    public static Figure Bones(string above = "")
    {
        var figure = new Figure();
        string root = "";
        foreach (string name in above.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            figure.Bone(name, root, 0, 0, 0);
            root = name;
        }
        figure.Bone("hips", root, 0, 0.62, 0);
        figure.Bone("chest", "hips", 0, 0.72, 0);
        figure.Bone("head", "chest", 0, 1.1, 0);
        foreach ((string side, int way) in new[] { ("_left", -1), ("_right", 1) })
        {
            figure.Bone("arm" + side, "chest", way * 0.23, 1.05, 0);
            figure.Bone("forearm" + side, "arm" + side, way * 0.23, 0.85, 0);
            figure.Bone("hand" + side, "forearm" + side, way * 0.23, 0.67, 0);
            figure.Bone("leg" + side, "hips", way * 0.11, 0.58, 0);
            figure.Bone("shin" + side, "leg" + side, way * 0.11, 0.33, 0);
        }
        return figure;
    }
}
