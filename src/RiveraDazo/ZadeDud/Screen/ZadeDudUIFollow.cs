using System.Collections;

namespace RiveraDazo.ZadeDud;

/// <summary>A pointer on the screen that stays with something in the world.</summary>
public class ZadeDudUIFollow : Follower
{
    const float Shown = 1;

    /// <summary>Shows for a moment when a lesson refuses a tap.</summary>
    public GameObject touch;

    public void Init(Transform target)
    {
        Bind(target, new Vector2(0.05f, -0.05f));
        Managers.messages.RegisterListener(UIMessageType.EatFishShowTouch, ShowTouch);
    }

    public void ShowTouch(Message message)
    {
        StopTasks();
        touch.SetActive(true);
        StartTask(Hide());
    }

    IEnumerator Hide()
    {
        yield return Wait.Seconds(Shown);
        touch.SetActive(false);
    }
}
