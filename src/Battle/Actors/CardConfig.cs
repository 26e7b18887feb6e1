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

    /// <summary>The points as the last placement turned and scaled them.</summary>
    public Vector3 oriAnchor, oriShifaPoint, oriShoujiPoint, oriBuffHeadPoint, oriBuffCenterPoint, oriFrontPosition;
    public Alignment aligment;
    public List<CardMeshSimplify> cardMeshSimplifys = new();

    public float AttackRange => AttackRangeFixed == -1 ? 3 : AttackRangeFixed;

    public override void Awake()
    {
        if (GetComponent<Card>() == null) gameObject.AddComponent<Card>();
    }

    /// <summary>Turns a point the way the model faces.</summary>
    public Vector3 SetupAngle(Vector3 pos) => Rotation.AngleAxis(transform.eulerAngles.y, Vector3.up) * pos;

    /// <summary>The points as they are authored, turned but not scaled.</summary>
    public void ResetCurScale()
    {
        oriAnchor = SetupAngle(anchor);
        oriShifaPoint = SetupAngle(shifaPoint);
        oriShoujiPoint = SetupAngle(shoujiPoint);
        oriBuffHeadPoint = SetupAngle(buffHeadPoint);
        oriBuffCenterPoint = SetupAngle(buffCenterPoint);
    }

    public void SetCurScale(float scale)
    {
        oriAnchor *= scale;
        oriShifaPoint *= scale;
        oriShoujiPoint *= scale;
        oriBuffHeadPoint *= scale;
        oriBuffCenterPoint *= scale;
    }
}
