namespace SeparateAnimals;

static class FigureExtension
{
    /// <summary>Repeats a clip without end. One that plays already plays on.</summary>
    public static void PlayOn(this BoneFigure figure, string clip)
    {
        figure.enabled = true;
        figure.player.Play(clip, 0);
    }
}
