using RiveraDazo.Kits.Vorrik.Fsm;

namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>Leads through the steps of a tutorial: shows each, and moves on when its gesture was made on its target.</summary>
public partial class TutorialMgr<C> : VorqMonoSingleton<C, TutorialMgr<C>> where C : ICopy
{
    public TutorialModule_Arrow<C> arrowModule;
    public TutorialModule_Highlighter<C> highlighterModule;
    public TutorialModule_Popup<C> popupModule;
    public Tutorial<C> curTutorial;

    /// <summary>The target of the present step in shares of the screen.</summary>
    [NotStored] public Vector2 targetUvPos;
    [NotStored] public Action onTutorialFinished;
    [NotStored] public Camera mainCam;

    public TutorialStep<C> curStep => curTutorial == null ? null : curTutorial.curStep;
    public string curState => fsm?.State ?? "";
    public float size => curStep?.size ?? 0.05f;
    public float power1 => curStep?.power1 ?? 0.7f;
    public float power2 => curStep?.power2 ?? 0.25f;

    public void BeginTutorial()
    {
        if (curTutorial == null) return;
        // The press that ended the tutorial before may still count as held: nobody told of its end.
        if (fsm is not null) Restart();
        curTutorial.Init();
        Log.Info("Tutorial inited: " + curTutorial.GetType().Name + " ");
        if (mainCam == null) mainCam = VorqGame<C>.Instance.mainCam;
        Next();
    }

    /// <summary>On to the next step; false after the last one.</summary>
    public bool Next()
    {
        if (curTutorial == null) return false;
        if (curTutorial.Next())
        {
            Loaded();
            return true;
        }
        Show(arrowModule, false);
        Show(highlighterModule, false);
        Show(popupModule, false);
        gameObject.SetActive(false);
        onTutorialFinished?.Invoke();
        Log.Info("Tutorial is finished");
        return false;
    }

    /// <summary>Back by one step; false at the first.</summary>
    public bool Pre()
    {
        if (curTutorial == null || !curTutorial.Pre()) return false;
        Loaded();
        return true;
    }

    static bool Show(TutorialModule<C> module, bool wanted)
    {
        if (module == null) return false;
        if (wanted) module.Show();
        else module.Hide();
        return wanted;
    }

    /// <summary>Shows the present step.</summary>
    public void Loaded()
    {
        if (curStep is not { } step) return;
        step.GetPosition();
        mainCam = VorqGame<C>.Instance.mainCam;
        Vector3 pixels = mainCam.WorldToScreenPoint(step.position);
        targetUvPos = new Vector2(pixels.x / Screen.width, pixels.y / Screen.height);
        if (Show(arrowModule, step.hasArrow)) arrowModule.SetTarget(targetUvPos, size);
        if (Show(highlighterModule, step.hasHighlight)) highlighterModule.SetTarget(targetUvPos, size, power1, power2);
        if (Show(popupModule, step.hasPopup)) popupModule.ShowText(targetUvPos, size, string.Format("{0}.{1}", curTutorial.currentStepIndex + 1, step.textInfo));
    }
}
