namespace DrawPunchEnter;

/// <summary>On the zone of a special blow: it hits only while the fists swing, not while he gets over it.</summary>
public class BlowTime : Component
{
    public float seconds = 0.15f;

    float time;

    public override void OnEnable()
    {
        time = 0;
        Switch(true);
    }

    public override void Update()
    {
        if ((time += Clock.deltaTime) >= seconds) Switch(false);
    }

    void Switch(bool isOn) => GetComponent<Collider>().enabled = isOn;
}
