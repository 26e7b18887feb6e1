using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Lights a star for each part of the wall that still stands, and keeps them.</summary>
public class Menu_Victory : Component
{
    public GameObject Menu, Restart, Next, Star1, Star2, Star3;

    public override void Awake()
    {
        foreach (GameObject one in (GameObject[])[Menu, Restart, Next, Star1, Star2, Star3]) one.SetActive(false);
    }

    public override void Start() => StartTask(Show());

    IEnumerator Show()
    {
        SoundManager sounds = SoundManager.Instance;
        SoundManager.PlaySfx(sounds.soundVictoryPanel);
        foreach (TheFortrest wall in FindObjects<TheFortrest>())
        {
            float left = wall.currentHealth / wall.maxHealth;
            foreach ((int i, (GameObject star, float least, SoundClip sound)) in new[] { (Star1, 0, sounds.soundStar1), (Star2, 0.5f, sounds.soundStar2), (Star3, 0.8f, sounds.soundStar3) }.Index())
            {
                if (left <= least) break;
                yield return Wait.Seconds(0.6f);
                star.SetActive(true);
                SoundManager.PlaySfx(sound);
                GameManager.Instance.levelStarGot = i + 1;
            }
        }
        GlobalValue.LevelStar(GlobalValue.levelPlaying, GameManager.Instance.levelStarGot);
        yield return Wait.Seconds(0.5f);
        Menu.SetActive(true);
        Restart.SetActive(true);
        Next.SetActive(GameLevelSetup.Instance != null && !GameLevelSetup.Instance.isFinalLevel());
    }
}
