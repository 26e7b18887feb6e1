namespace Engine;

/// <summary>
/// An interface element that shows something. Derived classes build their mesh in <see cref="OnPopulateMesh"/>; it is
/// asked for once before drawing, after something marked it dirty.
/// </summary>
[Requires(typeof(Rectangle))]
public abstract partial class Graphic : Component, ICanvasElement, IClipTarget
{
    [Stored("color")] Color _color = Color.white;
    [Stored("raycastTarget")] bool _raycastTarget = true;
    [Stored("maskable")] bool _maskable = true;

    Canvas _canvas;

    public Rectangle rectangle => (Rectangle)transform;

    /// <summary>The nearest canvas here or above; null while the graphic is off.</summary>
    public Canvas canvas => _canvas;

    public virtual Color color
    {
        get => _color;
        set
        {
            if (_color.Equals(value)) return;
            _color = value;
            SetVerticesDirty();
        }
    }

    /// <summary>Whether the pointer can hit it.</summary>
    public virtual bool raycastTarget { get => _raycastTarget; set => _raycastTarget = value; }

    /// <summary>Whether masks above cut it.</summary>
    public bool maskable
    {
        get => _maskable;
        set
        {
            if (_maskable == value) return;
            _maskable = value;
            MaskingChanged();
            _canvas?.OrderChanged();
        }
    }

    /// <summary>The place in the canvas's drawing order; -1 until the first update.</summary>
    public int depth { get; internal set; } = -1;

    /// <summary>Wholly outside the rectangle masks above: neither drawn nor hit.</summary>
    public bool culled { get; internal set; }

    public bool IsActive() => isActiveAndEnabled;

    public override void OnEnable()
    {
        Register(Canvas.Nearest(transform));
        SetAllDirty();
    }

    public override void OnDisable()
    {
        Register(null);
        CanvasUpdate.Remove(this);
        StopFade();
        ReleaseMasking();
        depth = -1;
        culled = false;
        SetLayoutDirty();
    }

    public override void OnDestroy()
    {
        if (ownMesh is not null) Life.EndNow(ownMesh);
    }

    public override void OnTransformParentChanged()
    {
        if (!live) return;
        _canvas?.OrderChanged();
        Register(Canvas.Nearest(transform));
        _canvas?.OrderChanged();
        MaskingChanged();
        SetAllDirty();
    }

    public override void OnCanvasChanged()
    {
        if (!live) return;
        Register(Canvas.Nearest(transform));
        MaskingChanged();
    }

    void Register(Canvas to)
    {
        if ((object)to == _canvas) return;
        if (_canvas is not null)
        {
            _canvas.registered.Remove(this);
            _canvas.OrderChanged();
        }
        _canvas = to;
        depth = -1;
        if (to is null) return;
        to.registered.Add(this);
        to.OrderChanged();
    }

    public override void OnRectangleChanged()
    {
        SetVerticesDirty();
        if (!CanvasUpdate.isLayingOut) SetLayoutDirty();
    }

    /// <summary>After a clip has written its fields.</summary>
    public virtual void OnDidApplyAnimationProperties() => SetAllDirty();

    public virtual void SetAllDirty()
    {
        SetLayoutDirty();
        SetVerticesDirty();
        SetMaterialDirty();
    }

    /// <summary>It wants another size: the layout groups above measure anew.</summary>
    public virtual void SetLayoutDirty()
    {
        if (holder.activeTree) Layout.MarkDirty(rectangle);
    }

    /// <summary>Its mesh must be built anew, before the next drawing.</summary>
    public virtual void SetVerticesDirty()
    {
        if (!live) return;
        meshStale = true;
        CanvasUpdate.AddGraphic(this);
    }

    public virtual void SetMaterialDirty()
    {
        if (!live) return;
        materialStale = true;
        CanvasUpdate.AddGraphic(this);
    }

    public virtual void Rebuild(CanvasStep executing)
    {
        if (executing != CanvasStep.Graphics || !live) return;
        if (meshStale) BuildMesh();
        if (materialStale) BuildMaterial();
    }

    public virtual void LayoutComplete() { }
    public virtual void GraphicUpdateComplete() { }

    /// <summary>Takes the size at which it shows its picture one to one.</summary>
    public virtual void SetNativeSize() { }

    /// <summary>Whether a screen point hits it: no filter here or above refuses.</summary>
    public virtual bool Raycast(Vector2 sp, Camera eventCamera)
    {
        bool groupsCount = true, othersCount = true;
        for (Transform t = transform; t is not null; t = t._parent)
        {
            List<Component> parts = t.holder.parts;
            bool groupsEndHere = false, othersEndHere = false;
            for (int i = 0; i < parts.Count; i++)
            {
                Component part = parts[i];
                if (!part.live) continue;
                if (part is Canvas { overrideSorting: true }) othersEndHere = true;
                if (part is not IRaycastFilter filter) continue;
                if (part is CanvasGroup group)
                {
                    groupsEndHere = group.ignoreParentGroups;
                    if (groupsCount && !filter.IsRaycastLocationValid(sp, eventCamera)) return false;
                }
                else if (othersCount && !filter.IsRaycastLocationValid(sp, eventCamera)) return false;
            }
            groupsCount &= !groupsEndHere;
            othersCount &= !othersEndHere;
        }
        return true;
    }
}
