namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>What both kinds of moving along a path share: the way, and the turns at its ends.</summary>
public abstract class PathComp(ComponentMgr owner) : BaseComponent(owner)
{
    /// <summary>In the world. Fill it before the component is added.</summary>
    public List<Vector3> Path = new();

    protected readonly List<Vector3> moveDirs = new();
    protected int index;
    protected MoveableData data;

    /// <summary>1 on the way there. It begins on the way back, and turns at once when it stands at the start.</summary>
    protected int moveDirFactor = -1;

    protected Vector3 last => Path[moveDirs.Count];

    public override void Start()
    {
        for (int i = 0; i + 1 < Path.Count; i++) moveDirs.Add((Path[i + 1] - Path[i]).normalized);
        data = owner.GetData<MoveableData>();
        if (data is null || moveDirs.Count == 0) enable = false;
    }

    protected void TurnAtStart(Action<Vector3> place)
    {
        index += moveDirFactor;
        if (index < 0) Turn(Path[0], place);
    }

    protected void TurnAtEnd(Action<Vector3> place)
    {
        index += moveDirFactor;
        if (index == moveDirs.Count) Turn(last, place);
    }

    void Turn(Vector3 end, Action<Vector3> place)
    {
        place(end);
        moveDirFactor = -moveDirFactor;
        index += moveDirFactor;
    }
}
