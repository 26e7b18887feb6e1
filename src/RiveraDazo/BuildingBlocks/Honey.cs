/*
 * Wins the round when something tagged tag1 enters its trigger while the state is game: vibration
 * and sound come first, then winCallBack, which also hides this object.
 */
using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>Where the bear wants to go.</summary>
public class Honey : Component
{
    const int EatSound = 5;

    public override void Start() => GameManager.Instance.winCallBack += () => gameObject.SetActive(false);

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!other.gameObject.CompareTag("tag1") || GameManager.Instance.state != E_GameState.game) return;
        MiniVibration.PlayEmphasis(0.3f, 0.3f);
        AudioManager.Instance.PlayOneceMusic(EatSound);
        GameManager.Instance.winCallBack();
    }
}
