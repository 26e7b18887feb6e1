using System.Collections;

namespace Controller;

/// <summary>Lets scripts place and turn the camera that it sits on, and move it in a straight line, in real time.</summary>
[ScriptSlots]
public class CameraController : Component
{
    public Camera m_Camera;
    RunningTask m_MoveCoroutine;

    public override void Awake() => m_Camera = GetComponent<Camera>();

    /// <summary>A z of 0 keeps the present one.</summary>
    public void SetPosition(float x, float y, float z) => transform.position = new Vector3(x, y, z == 0 ? transform.position.z : z);

    public Vector2 GetPosition() => transform.position;

    public void SetRotate(float x, float y, float z) => transform.rotation = Rotation.Euler(new Vector3(x, y, z));

    /// <summary>Ends a running move, whose callback is then never called.</summary>
    public void MoveTo(float x, float y, float fTime, Action callBack)
    {
        m_MoveCoroutine?.Stop();
        RunningTask move = StartTask(Move(new Vector3(x, y, transform.position.z), fTime, callBack));
        // One without length has ended by now, and its callback may have begun the next.
        if (move is { isDone: false }) m_MoveCoroutine = move;
    }

    public IEnumerator Move(Vector3 pos, float fTime, Action callBack)
    {
        float begin = Clock.realtimeSinceStartup;
        Vector3 from = transform.position;
        while (true)
        {
            float passed = Clock.realtimeSinceStartup - begin;
            transform.position = fTime <= 0 ? pos : Vector3.Lerp(from, pos, passed / fTime);
            if (passed >= fTime) break;
            yield return null;
        }
        callBack?.Invoke();
    }
}
