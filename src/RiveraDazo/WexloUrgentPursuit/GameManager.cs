/*
 * Gives access to shared scene objects and announces the result: GameOver calls the success or the
 * fail subscribers, if there are some.
 */
using RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

public class GameManager : SingletonMono<GameManager>
{
    public GameObject FX_Success;
    public LevelEnter levelEnter;
    public Canvas Canvas;
    public Action failCallBack, successCallBack;

    public void GameOver(bool success)
    {
        if (success) MusicManager.Instance.PlayMusic(2);
        (success ? successCallBack : failCallBack)?.Invoke();
    }
}
