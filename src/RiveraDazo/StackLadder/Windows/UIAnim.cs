namespace StackLadderEnter;

/// <summary>Lets the parts of a window grow in one after the other.</summary>
public class UIAnim : Component
{
    public List<UIAnimData> dataList = new();
    public List<Vector3> scaleList = new();

    public override void Awake() => scaleList = dataList.ConvertAll(d => d.prefab.localScale);

    public override void OnEnable()
    {
        for (int i = 0; i < dataList.Count; i++) dataList[i].OnOpen(i < scaleList.Count ? scaleList[i] : Vector3.one);
    }
}
