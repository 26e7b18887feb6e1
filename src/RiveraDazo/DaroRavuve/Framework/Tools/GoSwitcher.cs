namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>For developers: five fingers, or the right and the middle button, hide one object after the other, to see what each costs.</summary>
public class GoSwitcher : Component
{
    public GameObject[] gos = [];
    public int currentIndex;
    float lastSwitchTime = float.NegativeInfinity;

    public override void Update()
    {
        if (Input.touchCount != 5 && !(Input.GetMouseButton(1) && Input.GetMouseButton(2)) || Clock.unscaledTime - lastSwitchTime < 1) return;
        lastSwitchTime = Clock.unscaledTime;
        Switch();
    }

    /// <summary>After the last one there is a turn in which all are shown.</summary>
    public void Switch()
    {
        if (currentIndex < gos.Length) gos[currentIndex].SetActive(true);
        if (++currentIndex == gos.Length) return;
        if (currentIndex > gos.Length) currentIndex = 0;
        gos[currentIndex].SetActive(false);
    }
}
