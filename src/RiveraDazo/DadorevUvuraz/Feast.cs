using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>After a win the freed cubs come to dance on the hill.</summary>
public class Feast : Component
{
    public ParticleSystem confetti;
    public Transform cubs;

    public override void OnEnable() => GameEvent.OnStatus += Begin;
    public override void OnDisable() => GameEvent.OnStatus -= Begin;

    void Begin(GameState status)
    {
        if (status != GameState.WinProccess || confetti.isPlaying) return;
        confetti.Play();
        StartTask(Dance());
    }

    IEnumerator Dance()
    {
        foreach (Transform cub in cubs)
        {
            if (cub.siblingIndex >= LevelData.GetTotalTargetCount()) yield break;
            yield return Wait.Seconds(0.25f);
            cub.gameObject.SetActive(true);
        }
    }
}
