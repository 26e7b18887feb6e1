namespace RiveraDazo.ZadeDud.EatFish;

public partial class EatFishGameMgr
{
    /// <summary>A finger that misses a fish by less has meant it.</summary>
    const float Finger = 0.4f;

    /// <summary>Seconds in an empty sea before the hand shows how to go on, and how far away the boss must be then.</summary>
    const float Patience = 1, FarOff = 3;

    /// <summary>Taps at the side to which he swims.</summary>
    public GameObject OnwardGo;
    GameObject onward;
    float idle;

    /// <summary>The enemy below a finger, or null.</summary>
    public CEatFishFish FishAt(Vector2 point) => enemies.Where(fish => fish.gameObject.activeInHierarchy && !fish.isBeingEat)
        .Select(fish => (fish, far: Vector2.Distance(point, fish.GetComponent<Collider2D>().ClosestPoint(point))))
        .Where(one => one.far <= Finger).OrderBy(one => one.far).FirstOrDefault().fish;

    /// <summary>By himself he is slow: where nothing is left to eat, taps take him on to the boss. Nobody is sent to one who would eat him.</summary>
    void PointOnward()
    {
        float here = player.transform.position.x;
        bool isEmpty = CheckWin() && !player.isPointMove && boss.transform.position.x - here > CheckDistance + FarOff && !enemies.Exists(fish => fish.gameObject.activeInHierarchy && fish.transform.position.x > here)
            && !Managers.levels.curLevel.GetComponentsInChildren<CEatFishGrade>().Any(item => item.transform.position.x > here);
        idle = isEmpty ? idle + Clock.deltaTime : 0;
        ShowOnward(idle > Patience);
    }

    void ShowOnward(bool isOn)
    {
        if (isOn && onward == null)
        {
            onward = Copy(OnwardGo, Managers.ui.screenCanvas.transform);
            onward.transform.localPosition = new Vector3(330, 0, 0);
        }
        if (onward != null) onward.SetActive(isOn);
    }
}
