using System.Collections;

namespace vusk.DozevuZer;

/// <summary>Arrows at the edge of the screen that point to enemies outside of it. Near directions share an arrow.</summary>
public class RemainEnemyArrowView : Component
{
    /// <summary>The arrows' share of the way to the edge.</summary>
    const float Inside = 0.88f;
    const float ToRadians = 0.017453292f;

    /// <summary>Set by scripts.</summary>
    public bool isStartShowArrow;

    /// <summary>The area for the arrows.</summary>
    public Rectangle tipContent;
    public Transform arrowTmp, arrowParent;
    public Camera myCamera;

    /// <summary>Seconds.</summary>
    public float updateDuration = 0.04f;

    /// <summary>Directions within so many degrees share an arrow.</summary>
    public int angleStep = 20;

    /// <summary>Added to the turn of each arrow, for pictures that do not point up.</summary>
    public float angleOffset = 180;

    /// <summary>Kept for the templates that fill it.</summary>
    public GameObject flesh;

    readonly Dictionary<int, List<float>> angleTempDic = new();
    object waitForSeconds;
    Vector2 halfScreenSize;
    float upLength, downLength, hLength;
    Vector3 cameraSeeDir, ballPos;
    GameObject m_Player;
    GameObject[] m_Enemys;

    public override void Awake()
    {
        tipContent.gameObject.SetActive(false);
        waitForSeconds = Wait.Seconds(updateDuration);
        halfScreenSize = tipContent.rect.size / 2;
        upLength = downLength = Inside * halfScreenSize.y;
        hLength = Inside * halfScreenSize.x;
    }

    public override void Start()
    {
        cameraSeeDir = Vector3.ProjectOnPlane(myCamera.transform.forward, Vector3.up);
        m_Player = GameObject.FindWithTag("Player");
    }

    // Its task ends whenever the object is switched off.
    public override void OnEnable()
    {
        StopTasks();
        StartTask(KeepPointing());
    }

    IEnumerator KeepPointing()
    {
        while (true)
        {
            yield return waitForSeconds;
            if (isStartShowArrow && m_Player != null) Point();
        }
    }

    void Point()
    {
        tipContent.gameObject.SetActive(true);
        ballPos = m_Player.transform.position;
        angleTempDic.Clear();
        m_Enemys = GameObject.FindAllWithTag("Enemy");
        foreach (GameObject enemy in m_Enemys)
        {
            if (!enemy.TryGetComponent(out EnemyData data) || data.isVisible) continue;
            float angleDeg = OnScreen(Vector3.ProjectOnPlane(enemy.transform.position - ballPos, Vector3.up));
            int key = (int)MathF.Ceiling(angleDeg) / angleStep * angleStep;
            if (!angleTempDic.TryGetValue(key, out List<float> together)) angleTempDic[key] = together = new();
            together.Add(angleDeg);
        }
        List<int> keys = angleTempDic.Keys.ToList();
        PoolTool.TransformChildLoop(arrowParent, keys.Count, (arrow, i) => Place((Rectangle)arrow, keys[i]), arrowTmp);
    }

    /// <summary>Degrees from the right, against the clock.</summary>
    float OnScreen(Vector3 dir)
    {
        float angleDeg = (Vector3.SignedAngle(cameraSeeDir, dir, Vector3.down) - 90 + 180) % 360;
        return angleDeg > 180 ? angleDeg - 360 : angleDeg < -180 ? angleDeg + 360 : angleDeg;
    }

    void Place(Rectangle arrow, int key)
    {
        float angleDeg = angleTempDic[key].Average(), radians = angleDeg * ToRadians;
        arrow.anchoredPosition = ToEdge(angleDeg) * new Vector2(MathF.Cos(radians), MathF.Sin(radians));
        arrow.localEulerAngles = new Vector3(0, 0, key + 90 + angleOffset);
    }

    /// <summary>How far the area reaches in a direction.</summary>
    float ToEdge(float angleDeg)
    {
        float upright = angleDeg > 0 ? upLength : downLength, side = MathF.Abs(angleDeg);
        if (side is 0 or 180) return hLength;
        if (side == 90) return upright;
        if (side > 90) side = 180 - side;
        return Math.Min(hLength / MathF.Cos(side * ToRadians), upright / MathF.Sin(side * ToRadians));
    }
}
