using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Gives flat objects twins with colliders in space. Kept for code outside the game.</summary>
public class Physic3DWorldMgr : VorqMonoSingleton<Physic3DWorldMgr>
{
    const int PoolSize = 2;

    /// <summary>By the ids of the flat objects.</summary>
    [NotStored] public Dictionary<int, PhysicObject3D> dict = new();

    /// <summary>A twin from a template.</summary>
    public void CreateNew3DPhyObject(GameObject prefab, PhysicObject2D p2d, Type colliderType, Vector3 offset, int layer, out PhysicObject3D p3d)
    {
        Remove(p2d);
        GameObject made = Copy(prefab, transform);
        made.name = string.Format("{0}-{1}", prefab.name, "mirror");
        made.tag = "Respawn";
        p3d = made.TryGetComponent(out PhysicObject3D there) ? there : made.AddComponent<PhysicObject3D>();
        InitP3d(p3d, colliderType);
        Link(p3d, p2d, offset, layer);
    }

    /// <summary>A twin from a pool, which is made of the flat object when there is none of this name.</summary>
    public void CreateNew3DPhyObject(string poolName, PhysicObject2D p2d, Type colliderType, Vector3 offset, int layer, out PhysicObject3D p3d)
    {
        VorqPoolMgr pools = VorqGame.GetMgr<VorqPoolMgr>();
        if (!pools.prefabLookup.ContainsKey(poolName))
        {
            GameObject model = Copy(p2d.gameObject, pools.transform);
            PhysicObject3D twin = model.AddComponent<PhysicObject3D>();
            model.GetComponent<PhysicObject2D>().enabled = false;
            InitP3d(twin, colliderType);
            model.SetActive(false);
            (model.name, model.tag) = (poolName, "Respawn");
            VorqGame.WarmPool(poolName, model, PoolSize);
        }
        Remove(p2d);
        p3d = VorqGame.PoolObject(poolName, transform).GetComponent<PhysicObject3D>();
        Link(p3d, p2d, offset, layer);
    }

    void Link(PhysicObject3D p3d, PhysicObject2D p2d, Vector3 offset, int layer)
    {
        (p3d.gameObject.layer, p3d.offset, p3d.p2d, p3d.worldMgr) = (layer, offset, p2d, this);
        p3d.gameObject.SetActive(true);
        AddP3D(p2d.instanceId, p3d);
    }

    /// <summary>Leaves nothing flat and nothing to be seen on a twin, and gives it a collider, which is off.</summary>
    public void InitP3d(PhysicObject3D poolObj, Type colliderType)
    {
        foreach (Component part in poolObj.GetComponentsInChildren<Component>(true))
            if (part is Joint2D or Collider2D or MeshRenderer) DestroyNow(part);
        foreach (Body2D body in poolObj.GetComponentsInChildren<Body2D>(true)) DestroyNow(body);
        poolObj.col = (Collider)poolObj.gameObject.AddComponent(colliderType);
        poolObj.col.enabled = false;
    }

    public void OnBeginRun() { foreach (PhysicObject3D twin in dict.Values) if (twin != null) twin.col.enabled = true; }

    public void AddP3D(int id, PhysicObject3D p3d) => dict[id] = p3d;

    public void Remove(PhysicObject2D p2d)
    {
        if (!dict.Remove(p2d.instanceId, out PhysicObject3D twin) || twin == null) return;
        twin.p2d = null;
        VorqGame.ReturnObject(twin.gameObject);
    }
}
