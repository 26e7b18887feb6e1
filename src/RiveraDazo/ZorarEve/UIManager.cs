namespace ZorarEve;

/// <summary>The panels. They are hidden until the camera has flown over the map.</summary>
public class UIManager : GandryMonoSingleton<UIManager>
{
    public PlayerMoveControllerPanel playerMoveControllerPanel;
    public GamePanel gamePanel;
    public DiePanel diePanel;

    public override void Awake()
    {
        base.Awake();
        foreach (YBasePanel panel in new YBasePanel[] { playerMoveControllerPanel, gamePanel, diePanel }) panel.gameObject.SetActive(false);
    }
}
