namespace YebMultiMaze;

/// <summary>Turns the maze with the finger, like a wheel, and shows the feast when the level is won.</summary>
public class MazeRotateCtrl : SingletonMonoBehavior<MazeRotateCtrl>
{
    /// <summary>A hundred turns.</summary>
    const float MostDegrees = 36000;

    const float FxScale = 1.5f, FxSeconds = 1.5f;

    Vector3 m_mousePos, m_preMousePos;

    /// <summary>Where the maze is on the screen. Without its depth, which is in metres: a finger that goes straight outwards would turn the maze.</summary>
    Vector3 m_modelPos;

    /// <summary>Only z changes. (The name is fixed.)</summary>
    public Vector3 m_localEluer;
    bool m_isSelect;

    public override void Start()
    {
        m_modelPos = GameMgr.Instance.levelCamera.WorldToScreenPoint(transform.position) with { z = 0 };
        transform.localEulerAngles = m_localEluer;
        MainCtxEvtManager.AddEvtListener(MainEventDefine.GAME_RESUT_EVENT, OnResult);
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.GAME_RESUT_EVENT, OnResult);
        base.OnDestroy();
    }

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0))
        {
            m_isSelect = true;
            m_preMousePos = Input.mousePosition;
        }
        if (m_isSelect && Input.GetMouseButton(0))
        {
            m_mousePos = Input.mousePosition;
            Turn(StepBetween(m_preMousePos - m_modelPos, m_mousePos - m_modelPos));
            m_preMousePos = m_mousePos;
        }
        if (Input.GetMouseButtonUp(0)) m_isSelect = false;
    }

    /// <summary>Degrees from one place of the finger to the next, both seen from the maze's middle; against the clock is above 0.</summary>
    public static float StepBetween(Vector3 from, Vector3 to)
    {
        float angle = Vector3.Angle(from, to);
        return Vector3.Cross(from, to).z > 0 ? angle : -angle;
    }

    void Turn(float degrees)
    {
        if (degrees == 0) return;
        m_localEluer.z = Math.Clamp(m_localEluer.z + degrees, -MostDegrees, MostDegrees);
        transform.localEulerAngles = m_localEluer;
    }

    void OnResult(object result)
    {
        if (result is not 1) return;
        YebMultiMazeEnter.Instance.loader(YebMultiMazeEnter.Folder + "win.prefab", template =>
        {
            GameObject fx = Copy((GameObject)template, transform.parent);
            fx.transform.localPosition = Vector3.zero;
            fx.transform.localScale = Vector3.one * FxScale;
            Tweens.Later(FxSeconds, () => fx.SetActive(false)).RealTime().TiedTo(fx);
            SoundMgr.Instance.PlayAudio(SoundMgr.Win, 1, false);
        });
    }
}
