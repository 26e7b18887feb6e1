using RiveraDazo.Kelbrin.Refer;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>
/// An object that was placed in a level and is made anew from its template when the level is built. Only its place, scale, switch and
/// tag survive that, so things with values of their own do without this.
/// </summary>
public class VorqLevelObject : VorqMono
{
    /// <summary>The template it is a copy of.</summary>
    public VorqReferObject refer = new();
    public string objTag = "";

    public virtual VorqLevelObjectData ToData()
    {
        VorqLevelGroup group = GetComponentInParent<VorqLevelGroup>();
        return new VorqLevelObjectData
        {
            groupType = group == null ? "" : group.groupType, refer = refer, isActive = gameObject.activeSelf,
            pos = transform.position, rota = transform.rotation, scale = transform.localScale, objTag = objTag,
        };
    }

    public virtual void FromData(VorqLevel vorqLevel, VorqLevelObjectData dt)
    {
        transform.SetPose(dt.pos, dt.rota);
        transform.localScale = dt.scale;
        gameObject.SetActive(dt.isActive);
        (refer, objTag) = (dt.refer, dt.objTag);
        VorqLevelGroup group = vorqLevel.groups.Find(one => one.groupType == dt.groupType);
        transform.SetParent(group == null ? vorqLevel.transform : group.transform);
    }
}
