/*
 * Copies obstacle templates onto the road and keeps the living copies in createObsList.
 * ObsItem.restore takes a copy off that list and destroys it; Boom also reads the list to learn
 * whether an item is still in play.
 */
namespace RuduvOdururoEnter;

public class ObsPool : BaseBehavior
{
    public static ObsPool _instance;

    /// <summary>Templates by <see cref="ObsType"/>.</summary>
    public List<GameObject> obsList = new();
    public List<GameObject> createObsList = new();

    public override void OnEnable() => _instance = this;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public ObsItem CreateOne(Transform target, Vector3 scale, int index, Transform peoplePos)
    {
        GameObject made = Copy(obsList[index], transform);
        // The index is both the place in obsList and the enum value, so the two orders must agree.
        made.GetComponent<ObsItem>().obsType = (ObsType)index;
        made.SetActive(true);
        made.transform.SetPose(target.position, target.rotation);
        made.transform.localScale = scale;
        var item = made.GetComponent<ObsItem>();
        item.Info(peoplePos);
        createObsList.Add(made);
        return item;
    }

    public void DesObjAll()
    {
        // Walks a copy, because restore removes each item from createObsList.
        foreach (GameObject obstacle in createObsList.ToArray())
            if (obstacle != null && obstacle.TryGetComponent(out ObsItem item)) item.restore();
        createObsList = new();
    }
}
