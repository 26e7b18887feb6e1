namespace DrawLinesToEscape;

/// <summary>Holds cats back while mice are on their way, and dogs until all cats have come. It never lets go whom it has stopped.</summary>
public class Stop : Component
{
    /// <summary>Who has not come in yet.</summary>
    [NotStored] public float mouseNum, catNum;
    [NotStored] public bool catStand = true, dogStand = true;

    public override void Start()
    {
        mouseNum = GameObject.FindAllWithTag("tag8").Length;
        catNum = GameObject.FindAllWithTag("tag7").Length;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (mouseNum == 0) catStand = false;
        switch (other.tag)
        {
            case "tag2" when dogStand: Hold(other); break;
            case "tag7":
                if (--catNum == 0) dogStand = false;
                if (catStand) Hold(other);
                break;
            case "tag8": mouseNum--; break;
        }
    }

    static void Hold(Collider2D animal) => animal.GetComponent<Animal>().canMove = false;
}
