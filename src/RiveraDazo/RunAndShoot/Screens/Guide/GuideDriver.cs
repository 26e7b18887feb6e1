namespace RunAndShootEnter;

/// <summary>Marks what a step of the guide points at, and lifts it above the darkness.</summary>
public class GuideDriver : Component
{
    const int LiftedOrder = 10;

    public GuideStep curGuideState;

    /// <summary>Otherwise it is only shown during its step.</summary>
    public bool isReviseSortingOrder = true;
    Canvas _canvas;
    CanvasRaycaster _graphicRaycaster;

    /// <param name="step">Another one than its own puts it back.</param>
    public void OnGuideConductAction(GuideStep step)
    {
        if (!isReviseSortingOrder) return;
        if (step == curGuideState) OpenCurrentGuideStep();
        else CloseCurrentGuideStep();
    }

    public void OpenCurrentGuideStep()
    {
        if (_canvas == null) _canvas = gameObject.AddComponent<Canvas>();
        if (_graphicRaycaster == null) _graphicRaycaster = gameObject.AddComponent<CanvasRaycaster>();
        (_canvas.overrideSorting, _canvas.sortingOrder) = (true, LiftedOrder);
    }

    public void CloseCurrentGuideStep()
    {
        if (_graphicRaycaster != null) Destroy(_graphicRaycaster);
        if (_canvas != null) Destroy(_canvas);
        (_canvas, _graphicRaycaster) = (null, null);
    }
}
