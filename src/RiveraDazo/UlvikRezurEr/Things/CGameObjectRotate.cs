namespace RiveraDazo.UlvikRezurEr;

/// <summary>Turns its object about the object's own axes, in degrees a second.</summary>
public class CGameObjectRotate : Component
{
    public float m_fXRotateSpeed, m_fYRotateSpeed, m_fZRotateSpeed;

    public override void Update() => transform.Rotate(m_fXRotateSpeed * Clock.deltaTime, m_fYRotateSpeed * Clock.deltaTime, m_fZRotateSpeed * Clock.deltaTime);
}
