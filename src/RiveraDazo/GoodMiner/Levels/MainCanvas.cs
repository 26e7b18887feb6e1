namespace GoodMiner;

/// <summary>A start screen. Kept: its button does nothing yet.</summary>
public class MainCanvas : Component
{
    public Button playBtn;

    public override void Start() => playBtn.onClick.AddListener(() => { });
}
