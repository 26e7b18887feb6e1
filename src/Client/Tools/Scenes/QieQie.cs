/// <summary>Switches objects in turn with five fingers or the space key, to see what each of them costs.</summary>
public class QieQie : Component
{
    const int Fingers = 5;

    public bool isKeepOne;
    public GameObject[] gos = [];
    int lastTouchCount, currentIndex = -1;

    public override void Update()
    {
        if ((Input.touchCount == Fingers && lastTouchCount != Fingers) || Input.GetKeyDown(Key.Space)) Change();
        lastTouchCount = Input.touchCount;
    }

    public void Change()
    {
        currentIndex = currentIndex == gos.Length ? -1 : currentIndex + 1;
        bool all = currentIndex < 0, none = currentIndex == gos.Length;
        for (int i = 0; i < gos.Length; i++)
            if (gos[i] != null) gos[i].SetActive(all || (!none && isKeepOne == (i == currentIndex)));
        Log.Info(all ? "开启所有" : none ? "关闭所有" : gos[currentIndex]);
    }
}
