using System.Collections;

namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>The water below the course. Bars that fall in are gone, and a player who does has lost.</summary>
public class InfernoWaterTag : Component
{
    const float Gone = 0.1f, Shown = 3;

    /// <summary>Where the player goes under.</summary>
    public GameObject splash;

    bool isOver;

    public override void OnEnable() => isOver = false;

    public override void OnCollisionEnter(Collision collision)
    {
        GameObject other = collision.gameObject;
        if (other.TryGetComponent(out Bar bar))
        {
            MapBarManger.Instance.Remove(bar.MapLayer, bar.X, bar.Y, true);
            Destroy(other, Gone);
        }
        // Whoever bobs in the water touches it again and again, and after the finish nobody can lose any more.
        if (isOver || !GameApplicationManager.Instance.GameIsRunning || other.GetComponent<PlayerMoveComponent>() == null) return;
        isOver = true;
        splash.transform.position = other.transform.position with { y = splash.transform.position.y };
        splash.SetActive(true);
        // His would stay on the water.
        UIRoot.Instance.PlayerNameRoot.gameObject.SetActive(false);
        GameApplicationManager.Instance.GameOver(-1);
        StartTask(GameOver(other.transform));
    }

    IEnumerator GameOver(Transform tf)
    {
        UIManager.Instance.Lost();
        StartTask(UIManager.Instance.OpenGameOverPanelWaitFrame(false));
        yield return Wait.Seconds(Shown);
        RovoviZuzeGameEnter.Instance.Fail();
    }
}
