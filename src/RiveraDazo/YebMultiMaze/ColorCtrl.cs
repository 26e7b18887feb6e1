/*
 * Picks a random colour from the list, or red when it's empty.
 */
namespace YebMultiMaze;

public class ColorCtrl : SingletonMonoBehavior<ColorCtrl>
{
    public List<Color> colors = new();

    public Color GetRandomColor() => colors.Count == 0 ? Color.red : colors[Chance.Range(0, colors.Count)];
}
