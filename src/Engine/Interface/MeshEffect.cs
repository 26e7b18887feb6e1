namespace Engine;

/// <summary>Changes the mesh of the graphic on its object, each time that is built.</summary>
public abstract class MeshEffect : Component
{
    Graphic _graphic;

    public Graphic graphic => _graphic != null ? _graphic : _graphic = GetComponent<Graphic>();

    public bool IsActive() => isActiveAndEnabled;

    public abstract void ModifyMesh(MeshBuffer mesh);

    public override void OnEnable() => Changed();
    public override void OnDisable() => Changed();

    /// <summary>Asks for a new mesh.</summary>
    protected void Changed()
    {
        if (graphic != null) graphic.SetVerticesDirty();
    }
}
