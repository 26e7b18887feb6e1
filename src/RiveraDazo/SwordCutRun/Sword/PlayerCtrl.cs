namespace SwordCutRun;

/// <summary>The sword in the runner's hands: it leans as the finger moves, and its length is what was cut.</summary>
public class PlayerCtrl : Component
{
    /// <summary>The shortest sword, and the first one.</summary>
    public float initLength = 10;

    /// <summary>Degrees for each pixel of the finger's way.</summary>
    public float rotSpeed = 0.5f;

    /// <summary>The parts of the sword that grow.</summary>
    public List<MorphTargets> morphTargetsList = new();

    /// <summary>Stretches the blade's collider along y; switched off the sword cuts nothing.</summary>
    public Transform boxColliderNode;

    /// <summary>The blade's collider. Whatever can be cut looks for it.</summary>
    public Transform boxColliderTran;

    /// <summary>What leans.</summary>
    public Transform sword;

    public Vector3 m_prePos;

    /// <summary>Degrees each way.</summary>
    public float maxRot = 90;

    public float maxLength = 250;

    /// <summary>The collider's scale at length 0 and at <see cref="maxLength"/>.</summary>
    public float boxColliderInitLength = 0.42f, boxColliderMaxLength = 4.37f;

    /// <summary>How much of the growth is shown.</summary>
    public float maxProgress = 1;

    float m_curRot;
    float m_curLength;

    public float length => m_curLength;

    /// <summary>Metres from the hands to the tip.</summary>
    public float reach => morphTargetsList[0].meshRenderer.sharedMesh.bounds.max.y;

    /// <summary>Where the world begins to bend, in metres ahead, and how much it does.</summary>
    const float VerticalOffset = 10, VerticalSize = 10;

    public override void Start()
    {
        CurvedWorld.verticalOffset = VerticalOffset;
        CurvedWorld.verticalSize = VerticalSize;
    }

    public void InputOnBegin(Vector3 pos) => m_prePos = pos;

    public void InputOnMoving(Vector3 pos)
    {
        m_curRot = Math.Clamp(m_curRot - (pos.x - m_prePos.x) * rotSpeed, -maxRot, maxRot);
        m_prePos = pos;
        Lean();
    }

    void Lean() => sword.localEulerAngles = new Vector3(0, 0, m_curRot);

    /// <param name="delta">Below 0 the sword gets shorter.</param>
    public void AddLength(float delta)
    {
        m_curLength = Math.Clamp(m_curLength + delta, initLength, maxLength);
        float share = m_curLength / maxLength;
        foreach (MorphTargets part in morphTargetsList) part.SetMorph(maxProgress * share);
        Vector3 scale = boxColliderNode.localScale;
        scale.y = boxColliderInitLength + share * (boxColliderMaxLength - boxColliderInitLength) * maxProgress;
        boxColliderNode.localScale = scale;
    }

    public void ResetPlayer()
    {
        m_curRot = 0;
        Lean();
        m_curLength = 0;
        SetBoxColliderEnabled(true);
        AddLength(initLength);
    }

    public void SetBoxColliderEnabled(bool on) => boxColliderNode.gameObject.SetActive(on);
}
