namespace Ostrel.Script;

/// <summary>A carousel: it turns the shorter way until the wanted item is at the front. The items ride along upright.</summary>
[ScriptSlots]
public class CircleGroup : Component
{
    const int TurnSound = 300042;

    /// <summary>Where the items stand; these turn with the group.</summary>
    public List<Transform> posGroup = new();
    public List<GameObject> objectList = new();

    /// <summary>The item at the front.</summary>
    [NotStored] public int curIndex;
    [NotStored] public int objectCount;

    // In degrees: between two items, where the group rested last, where it turns to, where it is.
    [NotStored] public float rotaAngle, globleAngle, nextAngle, tempAngle;
    public float smoothTime = 0.2f;
    float currentVelocity;

    bool isTurning => (globleAngle < nextAngle && nextAngle > tempAngle) || (globleAngle > nextAngle && nextAngle < tempAngle);

    public override void Start()
    {
        CountItems();
        PlaceItems();
    }

    void CountItems()
    {
        objectCount = objectList.Count;
        // Whole degrees.
        rotaAngle = objectCount > 0 ? 360 / objectCount : 0;
    }

    void PlaceItems()
    {
        for (int i = 0; i < objectList.Count && i < posGroup.Count; i++) objectList[i].transform.position = posGroup[i].position;
    }

    public override void Update()
    {
        if (isTurning) tempAngle = Follow.Value(tempAngle, nextAngle, ref currentVelocity, smoothTime);
        else globleAngle = tempAngle = nextAngle;
        SetAngleMovement(tempAngle);
    }

    public void SetIndex(int index)
    {
        // Asked for before the first frame, it has not been counted yet.
        if (objectCount == 0) CountItems();
        if (isTurning) OnSiteImmejiately();
        float place = rotaAngle * index;
        if (place > 180) place -= 360;
        nextAngle -= HalfTurn(HalfTurn(globleAngle) + place);
        curIndex = index;
        MusicController.PlayFxAudio(TurnSound, false, false);
    }

    /// <summary>The same direction within half a turn.</summary>
    static float HalfTurn(float angle)
    {
        angle %= 360;
        return angle > 180 ? angle - 360 : angle < -180 ? angle + 360 : angle;
    }

    public void GodAhead() => SetIndex(curIndex + 1 < objectCount ? curIndex + 1 : 0);
    public void GoBack() => SetIndex(curIndex > 0 ? curIndex - 1 : objectCount - 1);
    public int GetCurIndex() => curIndex;

    /// <summary>Ends a turn at once.</summary>
    public void OnSiteImmejiately() => globleAngle = tempAngle = nextAngle;

    public void SetAngleMovement(float angle)
    {
        PlaceItems();
        transform.localEulerAngles = new Vector3(0, 0, angle);
    }
}
