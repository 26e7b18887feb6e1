/*
 * Plays a sound and shows its effects when the player's collider enters, and hides them again on
 * Reset.
 */
namespace BrickRunnerEnter;

/// <summary>Celebrates the runner who comes by.</summary>
public class ConfettiTrigger : Component
{
    public GameObject[] ConfettiWithSticks = [];
    public float doubleVal = 1;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Player") return;
        SoundManager.instance.Play(SoundId.LevelComplete);
        Show(true);
    }

    /// <summary>
    /// LineStraight.Init calls it too, because lanes are used again.
    /// </summary>
    public void Reset() => Show(false);

    void Show(bool isShown)
    {
        foreach (GameObject effect in ConfettiWithSticks) effect.SetActive(isShown);
    }
}
