/*
 * Lets a cat die of any dog it touches and eat the mouse it touches, through solid contacts until
 * Hunter's Eat makes its shape a trigger, and through OnTriggerEnter2D from then on.
 */
namespace DrawLinesToEscape;

/// <summary>Slow, eats mice, and dies of dogs.</summary>
public class Cat : Hunter
{
    protected override string kind => "cat";

    public Cat() => speed = new Vector3(2, 0, 0);

    protected override void Meet(Collider2D other) => Meet(other, "");

    public override void OnCollisionStay2D(Collision2D collision) => Meet(collision.collider, "stay");

    void Meet(Collider2D other, string when)
    {
        if (other.tag == DogTag) die = true;
        else if (other.tag == MouseTag) Eat(other, "cat_mouse", "猫鼠" + when);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (DiesOf(other)) return;
        switch (other.tag)
        {
            case MouseTag when fightFlag: Destroy(other.gameObject); break;
            case DogTag when fightFlag:
                animator.SetTrigger("fight");
                Destroy(other.gameObject);
                break;
            // A cat that has eaten is a trigger, so a hungry one running into it vanishes.
            case CatTag when !fightFlag: Destroy(gameObject); break;
        }
    }
}
