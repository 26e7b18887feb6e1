using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>What one sees and is told at the end: confetti and stars, or a wall in ruins and monsters who dance.</summary>
public class LevelEnd : Component, IListener
{
    public ParticleSystem confetti, dust;

    /// <summary>What goes down with the wall, and what is then of no use any more.</summary>
    public Transform[] standing = [];
    public GameObject[] signs = [];

    static PimzoDTZEnter entry => PimzoDTZEnter.Instance;

    public void IPlay() => StartTask(Feast());

    /// <summary>Begins while the last one still lies there, once none of his stones can fly any more.</summary>
    IEnumerator Feast()
    {
        LevelEnemyManager enemies = LevelEnemyManager.Instance;
        yield return Wait.Until(() => enemies.currentSpawn == enemies.totalEnemy && !enemies.fighting.Any());
        yield return Wait.Seconds(0.8f);
        if (!GameManager.isPlaying) yield break;
        confetti.Play();
        SoundManager.PlaySfx(SoundManager.Instance.soundShowStagePanel);
    }

    public void ISuccess()
    {
        confetti.Play();
        MenuManager.Instance.setVictoryUIActive(true);
        (entry.stars, entry.allStars) = (Menu_Victory.Stars(FindObject<TheFortrest>()), 3);
        // They are kept at once: whoever goes on quickly does not see them light up.
        GameManager.Instance.levelStarGot = entry.stars;
    }

    public void IGameOver()
    {
        LevelEnemyManager enemies = LevelEnemyManager.Instance;
        (entry.reached, entry.goal) = (enemies.currentSpawn - enemies.fighting.Count(), enemies.totalEnemy);
        dust.Play();
        foreach (GameObject sign in signs) sign.SetActive(false);
        foreach ((int i, Transform one) in standing.Index())
        {
            one.TweenLocalPosition(one.localPosition + Vector3.down * 0.9f, 0.5f).Ease(Ease.BounceOut);
            one.TweenLocalRotation(new Vector3(0, 0, i % 2 == 0 ? 38 : -46), 0.5f);
        }
        foreach (Enemy enemy in enemies.fighting)
        {
            enemy.isStopping = true;
            enemy.AnimSetTrigger("cheer");
        }
    }
}
