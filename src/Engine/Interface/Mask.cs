/*
 * Marks the shape of its graphic in the stencil, with one bit for each level of nesting.
 * ModifyMaterial counts the masks above and obtains two materials: one that writes this mask's bit
 * and is returned for drawing, and one that zeroes it and goes to the graphic as its closing
 * material. The mask holds both until newer ones replace them or it is switched off. Switching it
 * on or off notifies the graphics below, since their mask depth changes.
 */
namespace Engine;

/// <summary>Shows what is below it only where the graphic on its own object shows. Eight can stand inside one another.</summary>
[Requires(typeof(Rectangle))]
public class Mask : Component, IMaterialEffect, IRaycastFilter
{
    const int Deepest = 8;

    static readonly List<Graphic> found = new();

    [Stored("showGraphic")] bool _showGraphic = true;

    Material writing, clearing;

    /// <summary>Off: the shape cuts, but is not seen itself.</summary>
    public bool showGraphic
    {
        get => _showGraphic;
        set
        {
            if (_showGraphic == value) return;
            _showGraphic = value;
            // The write material depends on this flag, so the graphic has to fetch its material
            // anew.
            if (graphic is { } own) own.SetMaterialDirty();
        }
    }

    public Graphic graphic => GetComponent<Graphic>();

    public override void OnEnable() => Changed();

    public override void OnDisable()
    {
        if (graphic is { } own) own.closingMaterial = null;
        Keep(null, null);
        Changed();
    }

    void Changed()
    {
        Canvas.OrderChanged(transform);
        GetComponentsInChildren(true, found);
        foreach (Graphic below in found) below.MaskingChanged();
        found.Clear();
    }

    /// <summary>
    /// Tests the rectangle, not the drawn shape of the graphic; a mask that is off lets every point
    /// through.
    /// </summary>
    public virtual bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) =>
        !isActiveAndEnabled || ((Rectangle)transform).Contains(sp, eventCamera);

    public virtual Material ModifyMaterial(Material baseMaterial)
    {
        int depth = DepthAbove(transform);
        if (depth >= Deepest)
        {
            Log.Warning("'" + name + "' is a mask under " + depth + " others; only " + Deepest + " can stand inside one another", this);
            return baseMaterial;
        }
        // At depth 2, above is binary 011 and own is 100, so each level has a bit to itself.
        // Depths 0 to 7 fill eight bits.
        int above = (1 << depth) - 1, own = 1 << depth;
        // The outermost mask has no outer bits to match, so it writes wherever its graphic is
        // drawn.
        StencilCompare compare = depth == 0 ? StencilCompare.Always : StencilCompare.Equal;
        Material write = StencilMaterials.Add(baseMaterial, above | own, StencilOperation.Replace, compare, above, own, _showGraphic);
        Material clear = StencilMaterials.Add(baseMaterial, above | own, StencilOperation.Zero, compare, above, own, false);
        Keep(write, clear);
        graphic.closingMaterial = clear;
        return write;
    }

    /// <summary>
    /// Stores the new pair before giving back the old one; passing nulls only gives back.
    /// </summary>
    void Keep(Material write, Material clear)
    {
        Material oldWriting = writing, oldClearing = clearing;
        (writing, clearing) = (write, clear);
        if (oldWriting is not null) StencilMaterials.Remove(oldWriting);
        if (oldClearing is not null) StencilMaterials.Remove(oldClearing);
    }

    /// <summary>How many masks work above an object, up to the nearest canvas that sorts on its own.</summary>
    internal static int DepthAbove(Transform t)
    {
        int depth = 0;
        // The starting object's own mask is not counted, but a canvas on it that sorts alone still
        // ends the walk.
        for (bool own = true; t is not null; t = t._parent, own = false)
        {
            bool mask = false, graphic = false, edge = false;
            foreach (Component part in t.holder.parts)
            {
                if (!part.live) continue;
                mask |= part is Mask;
                graphic |= part is Graphic;
                edge |= part is Canvas { sortsAlone: true };
            }
            // A mask counts only with a live graphic beside it. The check comes before the break,
            // so a mask on the same object as the bounding canvas is included.
            if (!own && mask && graphic) depth++;
            if (edge) break;
        }
        return depth;
    }
}
