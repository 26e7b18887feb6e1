using System.Collections;

namespace MischievousDog;

/// <summary>The slider looks along the level; once it is let go, the camera comes back by itself.</summary>
public class CamDragger : Component
{
    const float Poll = 0.5f;

    /// <summary>The camera may come back.</summary>
    public bool isActive;

    /// <summary>The slider is held.</summary>
    public bool isClickDown;

    /// <summary>Nothing uses it.</summary>
    public float moveSpeed = 1;
    public Camera m_camera;

    MischievousDogBehaviour level => MischievousDogBehaviour.Instance;

    public override void Awake() => m_camera = transform.parent.GetChild(0).GetComponent<Camera>();
    public override void OnEnable() => MainPanel.Instance.OnSliderValueChange += MoveCam;
    public override void OnDisable() => MainPanel.Instance.OnSliderValueChange -= MoveCam;

    public void Active(bool b) => isActive = b;

    public void MoveCam(float v)
    {
        isClickDown = true;
        level.StopCamera();
        level.BeginCamDrag();
        m_camera.transform.position = new Vector3(level.camLimitX * v, 0, m_camera.transform.position.z);
    }

    public override void Update()
    {
        if (level == null) return;
        // On one screen there is no way to go.
        if (!level.isSingleScreen) MainPanel.Instance.SetSliderValue(m_camera.transform.position.x / level.camLimitX);
        if (!isClickDown || !Input.GetMouseButtonUp(0)) return;
        isClickDown = false;
        if (isActive) StartTask(CamBack());
    }

    public IEnumerator CamBack()
    {
        yield return Wait.Seconds(Poll);
        while (level.CheckDogMove()) yield return Wait.Seconds(Poll);
        // Taken again meanwhile: it comes back after that.
        if (isClickDown) yield break;
        level.StopCamera();
        level.MoveCamera(0, 1);
    }
}
