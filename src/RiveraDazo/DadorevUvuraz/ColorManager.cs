namespace DadorevUvurazEnter;

/// <summary>The colours of bubbles: which are still there, and how they look.</summary>
public static class ColorManager
{
    /// <summary>Those of the bubbles that hang in the field.</summary>
    public static List<ItemColor> InPlay()
    {
        var colors = new List<ItemColor>();
        foreach (Ball ball in creatorBall.Instance.Meshes.GetComponentsInChildren<Ball>())
        {
            if (ball.Destroyed || ball.gameObject.layer == Layers.Free || !ball.isMatched || ball.ItemKind.color is ItemColor.Unbreakable or ItemColor.random) continue;
            if (!colors.Contains(ball.ItemKind.color)) colors.Add(ball.ItemKind.color);
        }
        return colors;
    }

    public static void SetColor(Ball ball, ItemColor color) => ball.SetKind(creatorBall.Instance.GetItemKindByColor(color));

    /// <summary>One of the level's colours.</summary>
    public static void ChangeRandomColor(Ball ball)
    {
        ball.ClearDecorations();
        SetColor(ball, creatorBall.Instance.GetRandomColor());
    }

    public static Color GetScoreColor(ItemColor color) => Palette.Get(color switch
    {
        ItemColor.BLUE => "blue", ItemColor.GREEN => "green", ItemColor.RED => "red", ItemColor.VIOLET => "violet", ItemColor.YELLOW => "yellow",
        ItemColor.ORANGE => "orange", _ => "white",
    });
}
