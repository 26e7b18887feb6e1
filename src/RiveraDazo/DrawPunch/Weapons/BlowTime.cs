namespace DrawPunchEnter;

/// <summary>On the zone of a special blow: it hits only while the fists swing, not while he gets over it. After a long one stars circle above him.</summary>
public class BlowTime : Component
{
    const float Swing = 0.15f, Dizzy = 0.6f;

    public GameObject stars;

    float time;

    public override void OnEnable()
    {
        time = 0;
        GetComponent<Collider>().enabled = true;
    }

    public override void OnDisable() => stars.SetActive(false);

    public override void Update()
    {
        time += Clock.deltaTime;
        GetComponent<Collider>().enabled = time < Swing;
        stars.SetActive(time > Dizzy);
    }
}
