/*
 * Repeats one scene every 6 seconds with the same three figures. Line stands them up, puts them
 * back at the start and tweens them to the edge, where the end of the tween calls Fall.
 */
namespace Gallery;

/// <summary>Figures run up to an edge, go limp and tumble down some steps. Then they stand up there again.</summary>
public sealed class FallingFigures : Demo
{
    readonly List<LimpFigure> figures = new();

    public override void Start()
    {
        Stage.Light(new Vector3(3, 4.5f, -9.5f), new Vector3(-1.7f, 1.4f, 0));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(30, 1, 30));
        // Box 0 is the landing: its top is at 2.5 and it ends at x = -2, just past the run's end
        // at -2.4.
        for (int i = 0; i < 5; i++) Stage.Box("step", "brown", new Vector3(-4 + i * 0.8f, 1.25f - i * 0.25f, 0), new Vector3(i == 0 ? 4 : 0.8f, 2.5f - i * 0.5f, 5));
        var template = HeroStage.Load<GameObject>("art/limpfigure.prefab");
        for (int i = 0; i < 3; i++) figures.Add(Copy(template).GetComponent<LimpFigure>());
        CallLater(nameof(Line), 0, 6);
    }

    void Line()
    {
        // Each pass copies the figure and the lane, because the lambda runs later, when the shared
        // i has moved on.
        for (int i = 0; i < figures.Count; i++)
        {
            (LimpFigure figure, int lane) = (figures[i], i);
            figure.Stand();
            figure.transform.SetPose(new Vector3(-5, 2.5f, i * 1.5f - 1.5f), Rotation.Euler(0, 90, 0));
            figure.transform.TweenPosition(new Vector3(-2.4f, 2.5f, i * 1.5f - 1.5f), 0.8f + i * 0.4f).Ease(Ease.Linear).OnEnd(() => figure.Fall(new Vector3(2.5f, 1, 0), new Vector3(1 - lane, 2 - 2 * lane, -2)));
        }
    }
}
