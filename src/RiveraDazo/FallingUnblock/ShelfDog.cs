namespace FallingUnblock;

/// <summary>Sleeps on top of the shelves, wakes when cats come near, and is gone when he has come down to bark at them.</summary>
public class ShelfDog : Component
{
    public SpriteRenderer picture;
    public Sprite asleep, awake;

    /// <summary>Whatever shows that he dreams, that cats are near, and that he barks.</summary>
    public GameObject dream, warning, barking;

    public override void Update()
    {
        picture.enabled = !barking.activeSelf;
        picture.sprite = warning.activeSelf ? awake : asleep;
        dream.SetActive(picture.enabled && !warning.activeSelf);
    }
}
