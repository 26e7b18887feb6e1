namespace vuskDaroRavuve.Scripts.UI;

public class GameEndView : Component
{
    public static GameEndView instance;

    public override void Awake() => instance = this;

    public void ShowStepWin(string stepId, Action onStepWinAnimCompleted) => CoroutineHelper.Instance.Delay(3, onStepWinAnimCompleted);
    public void ShowLevelWin(int cropCount, Action onLevelWinAnimCompleted) => onLevelWinAnimCompleted?.Invoke();
}
