namespace BrickRunnerEnter;

/// <summary>On a model in a dialog: the camera of the screens shows all of it, that of the course nothing.</summary>
public class MenuFigure : Component
{
    public override void Awake()
    {
        foreach (Transform part in GetComponentsInChildren<Transform>(true)) part.gameObject.layer = gameObject.layer;
    }
}
