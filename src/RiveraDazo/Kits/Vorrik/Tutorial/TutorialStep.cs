namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>Points at one thing and waits for one gesture there.</summary>
[Serializable]
public class TutorialStep<C> where C : ICopy
{
    public ETutorialModule module = ETutorialModule.All;
    public string textInfo = "";

    /// <summary>Kept for the tools; nothing reads it here.</summary>
    public bool useCursorPoint;
    public TutorialActonTpe actionType;
    public Transform target;

    /// <summary>In the world. Read from the target whenever the step is shown.</summary>
    public Vector2 position;

    /// <summary>Radius of the target in shares of the screen; gestures count within it.</summary>
    public float size = 0.05f;

    /// <summary>How the highlight fades.</summary>
    public float power1 = 0.7f, power2 = 0.25f;

    [NotStored] public Action onActionDone, onActionFail;

    /// <summary>Each frame, with the seconds that the finger has been down.</summary>
    [NotStored] public Action<float> onActionIng;

    public bool hasHighlight => (module & ETutorialModule.Highlight) != 0;
    public bool hasArrow => (module & ETutorialModule.Arrow) != 0;
    public bool hasPopup => (module & ETutorialModule.Popup) != 0;

    static TutorialMgr<C> runner => VorqGame<C>.GetMgr<TutorialMgr<C>>();

    public void GetPosition() { if (target != null) position = target.position; }

    public void Complete()
    {
        onActionDone?.Invoke();
        if (runner != null) runner.Next();
    }

    /// <summary>The end of a hold that failed leads back to its beginning.</summary>
    public void Fail()
    {
        onActionFail?.Invoke();
        if (actionType is TutorialActonTpe.PressEnd or TutorialActonTpe.DragEnd && runner != null) runner.Pre();
    }
}
