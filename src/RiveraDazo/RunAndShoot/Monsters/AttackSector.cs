namespace RunAndShootEnter;

/// <summary>A fan on the ground that fills while a blow is on its way.</summary>
public class AttackSector : Component
{
    /// <summary>Degrees of the fan, and of a slice.</summary>
    public float rayCastAngle = 30, sectorUnit = 15;

    /// <summary>A slice. What fills is its first child.</summary>
    public GameObject rayCastSectorGo;
    List<GameObject> fillList;
    public bool isStart;
    public float curTime, totalTime;

    public override void OnEnable()
    {
        if (fillList is null)
        {
            fillList = new();
            foreach (float angle in Slices()) CreateRayCastGo(angle);
        }
        foreach (GameObject one in fillList) one.transform.localScale = Vector3.zero;
    }

    /// <summary>The degrees of the slices: the middle one first, or the two beside the middle.</summary>
    public IEnumerable<float> Slices()
    {
        int count = (int)(rayCastAngle / sectorUnit);
        if (count % 2 == 1) yield return 0;
        for (int i = 0; i < count / 2; i++)
        {
            float angle = sectorUnit * (count % 2 == 1 ? i + 1 : i + 0.5f);
            yield return -angle;
            yield return angle;
        }
    }

    public void CreateRayCastGo(float angle)
    {
        GameObject slice = Copy(rayCastSectorGo, transform);
        (slice.transform.localScale, slice.transform.localEulerAngles) = (Vector3.one, new Vector3(0, angle, 0));
        slice.SetActive(true);
        fillList.Add(slice.transform.GetChild(0).gameObject);
    }

    public void StartScaleChange(float fillTime, float scale)
    {
        (totalTime, curTime, isStart) = (fillTime, 0, true);
        transform.localScale = Vector3.one * scale;
    }

    public override void Update()
    {
        if (!isStart || !GameMgr.Instance.isPlaying) return;
        curTime += Clock.deltaTime;
        foreach (GameObject one in fillList) one.transform.localScale = Vector3.one * (curTime / totalTime);
    }
}
