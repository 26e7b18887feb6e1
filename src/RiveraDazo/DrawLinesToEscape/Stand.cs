/*
 * Keeps a marker just ahead of one animal and halts others that reach it from the front side. The
 * marker removes itself when its own animal touches it, but whoever it has stopped stays stopped.
 */
namespace DrawLinesToEscape;

/// <summary>Goes ahead of an animal and stops faster ones there, until its animal runs into it.</summary>
public class Stand : Component
{
    const float Ahead = 0.2f;

    public GameObject Animal;
    public Transform follow;
    [NotStored] public Cat cat;
    [NotStored] public Mouse mouse;

    public override void Start()
    {
        if (Animal.tag == "tag7") cat = Animal.GetComponent<Cat>();
        else if (Animal.tag == "tag8") mouse = Animal.GetComponent<Mouse>();
    }

    public override void Update()
    {
        if (follow == null) return;
        Vector3 place = transform.position;
        // Only x follows: with the target at 3 the marker stands at 3.2, its height unchanged.
        place.x = follow.position.x + Ahead;
        transform.position = place;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.gameObject == Animal) Destroy(gameObject);
    }

    public override void OnTriggerStay2D(Collider2D other)
    {
        OnTriggerEnter2D(other);
        if (Animal == null || other.gameObject == Animal || other.transform.position.x <= Animal.transform.position.x) return;
        // Dogs stop for any animal, cats only when the marker's own is not a cat.
        if (other.tag == "tag2" || (other.tag == "tag7" && Animal.tag != "tag7")) other.GetComponent<Animal>().canMove = false;
    }
}
