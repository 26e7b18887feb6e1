namespace FallingUnblock;

/// <summary>Sleeps on top of the shelves, opens an eye when cats come up, wakes when they come near, and is gone when he has come down to bark at them.</summary>
public class ShelfDog : Component
{
    /// <summary>Rows from the top at which he opens an eye.</summary>
    public const int Hears = 4;

    public SpriteRenderer picture;
    public Sprite asleep, peeks, awake;

    /// <summary>Whatever shows that he dreams, that cats are near, and that he barks.</summary>
    public GameObject dream, warning, barking;

    public override void Update()
    {
        picture.enabled = !barking.activeSelf;
        PlayingController board = PlayingController.instance;
        bool hears = board.gridInGame.Count > Hears && board.HasObjLimitHeight(Hears);
        picture.sprite = warning.activeSelf ? awake : hears ? peeks : asleep;
        dream.SetActive(picture.enabled && picture.sprite == asleep);
    }
}
