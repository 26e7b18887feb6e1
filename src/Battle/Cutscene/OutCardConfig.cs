/// <summary>The size and the points of a model, as <see cref="Ostrel.Battle.CardConfig"/> has them. Only data.</summary>
public class OutCardConfig : Component
{
    public enum Alignment { Model_3D }

    public Vector3 anchor;
    public Vector3 center = new(0, 1, 0);
    public float AttackRangeFixed = -1;
    public float size = 1;
    public Vector3 shifaPoint = new(0, 1, 0), shoujiPoint = new(0, 1, 0), buffHeadPoint = new(0, 1, 0), buffCenterPoint = new(0, 1, 0), frontPosition = new(0, 1, 0);
    public string standEffectPath;
    public Alignment aligment;
    public List<OutCardMeshSimplify> cardMeshSimplifys = new();
}
