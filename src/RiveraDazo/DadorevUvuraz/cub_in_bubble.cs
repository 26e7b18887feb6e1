namespace DadorevUvurazEnter;

/// <summary>A cub that looks out of its bubble, and asks for help now and then.</summary>
public class cub_in_bubble : Component
{
    public SpriteRenderer picture;
    public Sprite calm, calling;

    /// <summary>The sign of the bubble's colour, which the cub hides.</summary>
    public SpriteRenderer mark;

    /// <summary>From blue on.</summary>
    public Sprite[] marks = [];
    float next;

    public override void Start()
    {
        int colour = GetComponentInParent<Ball>().ItemKind.color - ItemColor.BLUE;
        if (colour < marks.Length) mark.sprite = marks[colour];
    }

    public override void OnEnable() => next = Clock.time + Chance.Range(0.5f, 5f);

    public override void Update()
    {
        if (Clock.time < next) return;
        bool calls = picture.sprite != calling;
        picture.sprite = calls ? calling : calm;
        if (calls) transform.PunchRotation(new Vector3(0, 0, 14), 0.7f, 5);
        next = Clock.time + (calls ? 0.8f : Chance.Range(2f, 6f));
    }
}
