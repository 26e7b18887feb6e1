namespace Ostrel.Battle;

/// <summary>The size of a model and the points that effects, bubbles and bars use.</summary>
[ScriptSlots]
public class CardConfig : Component
{
    public enum Alignment { Model_3D }

    public Vector3 anchor;
    public Vector3 center = new(0, 1, 0);

    /// <summary>-1 takes the usual range.</summary>
    public float AttackRangeFixed = -1;
    public float size = 1;
    public Vector3 shifaPoint = new(0, 1, 0);
    public Vector3 shoujiPoint = new(0, 1, 0);
    public Vector3 buffHeadPoint = new(0, 1, 0);
    public Vector3 buffCenterPoint = new(0, 1, 0);
    public Vector3 frontPosition = new(0, 1, 0);
    public string standEffectPath;
    public string cardShowEffectPath;
    public Vector3 cardOffsetPos;
    public Vector3 oriAnchor, oriShifaPoint, oriShoujiPoint, oriBuffHeadPoint, oriBuffCenterPoint, oriFrontPosition;
    public Alignment aligment;
    public List<CardMeshSimplify> cardMeshSimplifys = new();

    public float AttackRange => AttackRangeFixed == -1 ? 3 : AttackRangeFixed;

    public Vector3 SetupAngle(Vector3 pos) => pos;
    public void ResetCurScale() { }
    public void SetCurScale(float scale) { }
}
