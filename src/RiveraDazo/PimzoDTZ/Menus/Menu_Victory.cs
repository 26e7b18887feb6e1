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

    /// <summary>For anything that is left, for more than half and for more than four fifths.</summary>
    public static int Stars(TheFortrest wall) => (wall.currentHealth / wall.maxHealth) switch { > 0.8f => 3, > 0.5f => 2, > 0 => 1, _ => 0 };

    public override void Start() => StartTask(Show());

    IEnumerator Show()
    {
        SoundManager sounds = SoundManager.Instance;
        SoundManager.PlaySfx(sounds.soundVictoryPanel);
        (GameObject look, SoundClip sound)[] stars = [(Star1, sounds.soundStar1), (Star2, sounds.soundStar2), (Star3, sounds.soundStar3)];
        foreach (TheFortrest wall in FindObjects<TheFortrest>())
            for (int i = 0; i < Stars(wall); i++)
            {
                yield return Wait.Seconds(0.6f);
                stars[i].look.SetActive(true);
                SoundManager.PlaySfx(stars[i].sound);
                GameManager.Instance.levelStarGot = i + 1;
            }
        GlobalValue.LevelStar(GlobalValue.levelPlaying, GameManager.Instance.levelStarGot);
        yield return Wait.Seconds(0.5f);
        Menu.SetActive(true);
        Restart.SetActive(true);
        Next.SetActive(GameLevelSetup.Instance != null && !GameLevelSetup.Instance.isFinalLevel());
    }
}
