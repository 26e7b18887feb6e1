namespace vuskDaroRavuve.Scripts.UI;

public class GamePauseView : MsgBehaviour
{
    public static GamePauseView instance;

    public override void Awake()
    {
        instance = this;
        Hide();
    }

    public void Show() => gameObject.SetActive(true);
    public void Hide() => gameObject.SetActive(false);
}
