/// <summary>Keeps a thing that no shader bends in line with the bent world. Kept: it stays where it stood at the start.</summary>
public class CurveWorldGameObjectHelper : Component
{
    Transform _tran;
    Vector3 _vec3Position;

    public override void Start() => (_tran, _vec3Position) = (transform, transform.position);

    public override void Update()
    {
        CurveWorldControl control = CurveWorldControl.Instance;
        if (control == null || !control.on) _tran.position = _vec3Position;
        else if (control.cam != null) _tran.position = control.WorldPosToCurveWorldPos(_vec3Position);
    }
}
