namespace DrawLinesToEscape;

/// <summary>Flies along the stroke. What it meets decides the level. (The name is fixed.)</summary>
public class move : Component
{
    const float Near = 0.1f;

    /// <summary>Metres a second of each of the two moves in a step.</summary>
    const float Speed = 4;

    /// <summary>Sounds as long as it flies.</summary>
    public SoundClip audioClip;
    [NotStored] public float soundVol = 1;
    [NotStored] public Vector3[] Path;

    /// <summary>The point that it heads for.</summary>
    [NotStored] public int index = 1;

    PathBrush pathBrush;
    CapsuleCollider2D shape;
    bool isOver;

    public override void Start()
    {
        pathBrush = FindObject<PathBrush>();
        shape = GetComponent<CapsuleCollider2D>();
        Path = pathBrush.v3;
        transform.position = Path[1];
        soundVol = DrawLinesToEscapeEnter.effectVolume;
        AudioManager.Instance.Play(audioClip, soundVol, loop: true);
    }

    public override void FixedUpdate()
    {
        float step = Speed * Clock.deltaTime;
        if (Aim()) transform.position = Vector3.MoveTowards(transform.position, Path[index], step);
        // Kept: the second move may lead a little beyond the point, so that the star trembles around corners.
        if (Aim()) transform.position += (Path[index] - transform.position).normalized * step;
    }

    /// <returns>Whether there is a point left to fly to.</returns>
    bool Aim()
    {
        if (isOver) return false;
        if (Vector3.Distance(transform.position, Path[index]) >= Near) return true;
        if (index < Path.Length - 1)
        {
            index++;
            return true;
        }
        pathBrush.starNum = 0;
        End(keepsStroke: false);
        return false;
    }

    void End(bool keepsStroke)
    {
        isOver = true;
        pathBrush.Complete(keepsStroke);
        Destroy(gameObject);
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.collider.tag == "tag5") End(keepsStroke: true);
        else shape.isTrigger = true;
    }

    public override void OnCollisionStay2D(Collision2D collision) => shape.isTrigger = true;
    public override void OnTriggerStay2D(Collider2D other) => shape.isTrigger = true;
    public override void OnTriggerExit2D(Collider2D other) => shape.isTrigger = false;

    public override void OnDestroy()
    {
        if (AudioManager.Instance != null) AudioManager.Instance.Stop();
    }
}
