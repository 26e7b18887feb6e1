namespace AirPlaneVaz;

/// <summary>The ground below: three tiles that follow one another without end, also during a pause. (The name is fixed: templates use it.)</summary>
public class BGROll : Component
{
    /// <summary>Metres a second.</summary>
    public float rollSpeed = 100;

    /// <summary>The tiles, from the lowest one up.</summary>
    public List<GameObject> backgroundList;

    /// <summary>One picture for all tiles at a time.</summary>
    public List<Sprite> pictures;

    /// <summary>The height of a tile.</summary>
    [NotStored] public float distance;

    public override void Start() => distance = backgroundList[1].transform.localPosition.y - backgroundList[0].transform.localPosition.y;

    public void ChangeBackground(int type)
    {
        foreach (GameObject tile in backgroundList) tile.GetComponent<SpriteRenderer>().sprite = pictures[type % pictures.Count];
    }

    public override void Update()
    {
        foreach (GameObject tile in backgroundList)
        {
            tile.transform.localPosition += Vector3.down * rollSpeed * Clock.deltaTime;
            if (tile.transform.localPosition.y < -distance) tile.transform.position += Vector3.up * 3 * distance;
        }
    }
}
