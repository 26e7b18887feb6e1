using System.Collections;

namespace vusk.DozevuZer;

/// <summary>Arrows at the edge of the screen that point to enemies outside of it.</summary>
public class RemainEnemyArrowView : Component
{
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

    object waitForSeconds;
    EdgeArrows arrows;
    GameObject m_Player;
    GameObject[] m_Enemys;

    public override void Awake()
    {
        tipContent.gameObject.SetActive(false);
        waitForSeconds = Wait.Seconds(updateDuration);
    }

    public override void Start()
    {
        arrows = new EdgeArrows(tipContent, myCamera);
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
        m_Enemys = GameObject.FindAllWithTag("Enemy");
        arrows.Point(m_Player.transform.position, m_Enemys.Where(e => e.TryGetComponent(out EnemyData data) && !data.isVisible).Select(e => e.transform.position), arrowParent, arrowTmp, angleStep, angleOffset);
    }
}
