using System.Collections;

namespace MischievousDog;

/// <summary>The camera, which looks along levels wider than the screen.</summary>
public partial class MischievousDogBehaviour
{
    public Camera m_camera;
    public CamDragger camDragger;

    /// <summary>Half the height of the view, while nobody aims.</summary>
    public float camSize = 10;

    /// <summary>Seconds until the opening pan.</summary>
    public float beginWaitTime = 1;

    /// <summary>The camera's x at the right end of the level; 0: it fits one screen.</summary>
    public float camLimitX;

    /// <summary>Beyond this x a bird is not followed any more; the camera then shows the right end.</summary>
    public float camCancelFollowX = 3;

    /// <summary>The camera glides after birds, to and fro.</summary>
    public bool isCamFollowLevel;

    /// <summary>Birds in flight are not followed any more.</summary>
    public Action cancelCamFollow;

    void FitScreen()
    {
        float ratio = (float)Screen.width / Screen.height;
        camSize = ratio < 0.46f ? 12 : ratio < 0.48f ? 11 : 10;
        m_camera.orthographicSize = camSize;
    }

    internal void PlaceCamera(float x)
    {
        Transform at = m_camera.transform;
        at.position = new Vector3(x, at.position.y, at.position.z);
    }

    internal Tween MoveCamera(float x, float seconds) => m_camera.transform.TweenPositionAxis(0, x, seconds);

    internal void StopCamera()
    {
        Tweens.Stop(m_camera);
        Tweens.Stop(m_camera.transform);
    }

    IEnumerator Pan()
    {
        yield return Wait.Seconds(beginWaitTime);
        MoveCamera(0, isSingleScreen ? 0 : Math.Clamp(camLimitX * 0.25f, 0.5f, 1.5f)).OnEnd(PanEnded);
    }

    void PanEnded()
    {
        // On one screen it could be taken before, and may be in the air by now.
        if (!isSingleScreen) currentBird.CanMove = true;
        camDragger.Active(true);
        MainPanel.Instance.SetCamStartLepEndUI();
        if (GetLevelNum() != SliderLevel) return;
        Vector2 handle = MainPanel.Instance.slider.handle.position;
        ShowGuidAnimation(handle, handle + Vector2.right * 5);
    }

    /// <summary>The player has taken the slider.</summary>
    public void BeginCamDrag()
    {
        cancelCamFollow?.Invoke();
        MainPanel.Instance.dragTip.gameObject.SetActive(false);
        if (GetLevelNum() == SliderLevel) HideGuideAnimation();
    }
}
