/*
 * Feeds a dog on the cats and mice it touches. Both solid contact handlers lead to Hunter's Eat,
 * which turns the shape into a trigger; later victims therefore arrive in OnTriggerEnter2D.
 */
namespace DrawLinesToEscape;

/// <summary>All dogs must get home. They eat cats and mice, which loses the level.</summary>
public class Dog : Hunter
{
    /// <summary>The tag of whom it ate last.</summary>
    [NotStored] public string before = "";

    protected override string kind => "dog";

    public Dog() => speed = new Vector3(4.5f, 0, 0);

    public override void Start()
    {
        base.Start();
        soundVol = DrawLinesToEscapeEnter.effectVolume;
    }

    protected override void CryOut() => AudioManager.Instance.Play(DeadClip, soundVol, loop: false);

    protected override void Meet(Collider2D other) => Eat(other, "");

    public override void OnCollisionStay2D(Collision2D collision) => Eat(collision.collider, "stay");

    void Eat(Collider2D other, string when)
    {
        bool isCat = other.tag == CatTag;
        if (!isCat && other.tag != MouseTag) return;
        // Eat refuses a dying dog, so the tag is kept back then too.
        if (!die) before = other.tag;
        Eat(other, isCat ? "dog_cat" : "dog_mouse", (isCat ? "狗猫" : "狗鼠") + when);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (DiesOf(other) || !fightFlag || before == "" || other.tag is not (CatTag or MouseTag)) return;
        // After a cat, a mouse sets off the fight animation, while a second cat is only removed.
        if (other.tag != before)
        {
            animator.SetTrigger("fight");
            canMove = false;
        }
        Destroy(other.gameObject);
    }
}
