using System.Collections;

namespace Ostrel.UI;

/// <summary>Moves and scales its element between a rest pose and a selected pose.</summary>
[ScriptSlots]
public class ImageSelectAnimation : Component
{
    public enum Phase { NONE, SELECT, UNSELECT }

    /// <summary>Seconds from one pose to the other.</summary>
    public float m_FadeDuration = 0.1f;

    /// <summary>What the selected pose adds to the rest pose.</summary>
    public Vector3 m_PosOffset;

    /// <summary>What the selected pose multiplies the scale with.</summary>
    public Vector3 m_ScaleFactor = Vector3.one;

    Vector3 m_OriginalPos, m_OriginalScale = Vector3.one;
    RunningTask m_Tween;
    Phase m_Phase;

    Vector3 selectedPos => m_OriginalPos + m_PosOffset;
    Vector3 selectedScale => m_OriginalScale * m_ScaleFactor;

    public override void Start()
    {
        transform.localPosition = m_OriginalPos = Vector3.zero;
        transform.localScale = m_OriginalScale = Vector3.one;
    }

    public void Select()
    {
        if (m_Phase == Phase.UNSELECT) UnSelectImmediately();
        m_Phase = Phase.SELECT;
        Begin(m_OriginalPos, m_OriginalScale, selectedPos, selectedScale);
    }

    public void UnSelect()
    {
        if (m_Phase == Phase.SELECT) SelectImmediately();
        m_Phase = Phase.UNSELECT;
        Begin(selectedPos, selectedScale, m_OriginalPos, m_OriginalScale);
    }

    public void SelectImmediately()
    {
        m_Phase = Phase.SELECT;
        SetPose(selectedPos, selectedScale);
    }

    public void UnSelectImmediately()
    {
        m_Phase = Phase.UNSELECT;
        SetPose(m_OriginalPos, m_OriginalScale);
    }

    void SetPose(Vector3 position, Vector3 scale)
    {
        transform.localPosition = position;
        transform.localScale = scale;
    }

    void Begin(Vector3 fromPosition, Vector3 fromScale, Vector3 toPosition, Vector3 toScale)
    {
        m_Tween?.Stop();
        // A free task: an element that is off may be selected, and one that is switched off and on again goes on.
        m_Tween = Tasks.Run(Blend(fromPosition, fromScale, toPosition, toScale), this);
    }

    IEnumerator Blend(Vector3 fromPosition, Vector3 fromScale, Vector3 toPosition, Vector3 toScale)
    {
        float start = Clock.time;
        for (float left = m_FadeDuration; left > 0; left -= Clock.deltaTime)
        {
            if (!gameObject.activeInHierarchy) yield break;
            float share = (Clock.time - start) / m_FadeDuration;
            SetPose(Vector3.Slerp(fromPosition, toPosition, share), Vector3.Slerp(fromScale, toScale, share));
            yield return null;
        }
        if (gameObject.activeInHierarchy) SetPose(toPosition, toScale);
    }
}
