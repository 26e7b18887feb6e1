namespace DovoriDozezoriEnter;

/// <summary>Shows a few points one by one, and more of them as a number.</summary>
[Serializable]
public class ResultAtkHPInfo
{
    /// <summary>More are a number.</summary>
    const int Few = 4;

    /// <summary>The points, and the number.</summary>
    public List<GameObject> atkHpobjList = new(), atkHpFourList = new();
    public Label atkHpMoreText;
    public GameObject atkHpLock, atkHpTip;

    /// <returns>Which of the two is shown.</returns>
    public int Show(float points)
    {
        int shown = points <= Few ? 0 : 1;
        if (shown == 0)
            for (int i = 0; i < atkHpFourList.Count; i++) atkHpFourList[i].SetActive(points - 1 >= i);
        if (atkHpMoreText != null) atkHpMoreText.text = "x" + (int)points;
        for (int i = 0; i < atkHpobjList.Count; i++) atkHpobjList[i].SetActive(i == shown);
        return shown;
    }
}
