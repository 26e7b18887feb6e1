/*
 * Hides its object on waking and, at the Win event, shows it and restarts its particle systems if
 * EndType is 2, until OnAnimationComplete or a reset hides it again.
 */
namespace Chores;

/// <summary>The feast over a clean thing.</summary>
public class GameEndView : Component
{
    const int Won = 2;

    /// <summary>2 shows itself at a win.</summary>
    public int EndType;

    public override void Awake()
    {
        gameObject.SetActive(false);
        // The listeners stay registered while the object is inactive, which is how OnWin can still
        // reach it and switch it on.
        EventManager.Instance.AddListener(EventDefine.Defeat, OnDefeat);
        EventManager.Instance.AddListener(EventDefine.Win, OnWin);
    }

    public void OnDefeat() { }

    public void OnWin()
    {
        if (EndType != Won) return;
        Log.Info(11111);
        gameObject.SetActive(true);
        foreach (ParticleSystem particles in GetComponentsInChildren<ParticleSystem>())
        {
            particles.Stop();
            particles.Play();
        }
    }

    public void OnAnimationComplete() => gameObject.SetActive(false);

    public override void OnDestroy()
    {
        if (GetComponentInChildren<TweenPlayer>(inactiveToo: true).Exists(out TweenPlayer tween)) tween.Stop();
        EventManager.Instance.RemoveListener(EventDefine.Defeat, OnDefeat);
        EventManager.Instance.RemoveListener(EventDefine.Win, OnWin);
    }
}
