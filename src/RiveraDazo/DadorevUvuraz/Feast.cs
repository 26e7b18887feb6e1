using System.Collections;

namespace DadorevUvurazEnter;

/// <summary>After a win the freed cubs come to dance on the hill.</summary>
public class Feast : Component
{
    public ParticleSystem confetti;
    public GameObject cub;
    bool hasBegun;

    public override void OnEnable() => GameEvent.OnStatus += Begin;
    public override void OnDisable() => GameEvent.OnStatus -= Begin;

    void Begin(GameState status)
    {
        // After a pause the win is told again.
        if (status != GameState.WinProccess || hasBegun) return;
        hasBegun = true;
        confetti.Play();
        StartTask(Dance());
    }

    IEnumerator Dance()
    {
        int count = LevelData.GetTotalTargetCount();
        // Many stand closer together, so that all are in the picture.
        float gap = Math.Min(1.35f, 6.5f / count);
        for (int i = 0; i < count; i++)
        {
            yield return Wait.Seconds(0.25f);
            GameObject dancer = Copy(cub, transform);
            dancer.transform.localPosition = new Vector3((i - (count - 1) / 2f) * gap, 0, 0);
            dancer.SetActive(true);
        }
    }
}
