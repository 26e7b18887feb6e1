namespace DedoDaDazu;

/// <summary>Starts the hint. Kept: its own window has no function.</summary>
public class HintPanel : Component
{
    public Button bgBtn;
    public Transform hint;
    public Button closeBtn;
    [NotStored] public GameObject currentHintScene;
    public Label titleText;

    public override void Start() => titleText.text = CSVManager.Instance.GetLang(DedoDaDazuEnter.HintPanelTitle);

    public void Show()
    {
        // While he runs and fights there is no board; the countdown may end just then.
        if (!DrawManager.Instance.isCanDraw) return;
        HintManager hints = HintManager.current;
        hints.ClearHint();
        hints.GetPath();
        hints.StartHint();
    }

    public void Hide() { }
}
