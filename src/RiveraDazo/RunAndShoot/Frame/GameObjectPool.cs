/*
 * Lends out copies of templates and takes them back, to spare making new ones. InitPrefabs fills a
 * queue ahead; FetchObject takes from it or makes a copy; ReturnObject switches the copy off and
 * queues it again. The name of the template links all steps, so templates of the same name share a
 * queue.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Idle copies of what is often needed, by the names of their templates.</summary>
public class GameObjectPool : LazySingleton<GameObjectPool>
{
    readonly Dictionary<string, Queue<GameObject>> dictQueueObject = new();

    /// <summary>
    /// Asking also makes the name known, which ReturnObject relies on; NewObject alone does not.
    /// </summary>
    Queue<GameObject> Idle(GameObject template)
    {
        if (!dictQueueObject.TryGetValue(template.name, out Queue<GameObject> idle)) dictQueueObject[template.name] = idle = new();
        return idle;
    }

    /// <summary>Makes sure that so many idle copies are there.</summary>
    public void InitPrefabs(GameObject template, int initNum, Transform root)
    {
        // Copies in use don't count: with 6 idle and 10 wanted, 4 are made.
        Queue<GameObject> idle = Idle(template);
        while (idle.Count < initNum) idle.Enqueue(NewObject(template, root));
    }

    public GameObject NewObject(GameObject template, Transform root = null)
    {
        GameObject made = root == null ? Copy(template) : Copy(template, root);
        // The template must carry a PoolObject; the name noted here leads the copy back to its
        // queue.
        made.GetComponent<PoolObject>().prefabName = template.name;
        made.SetActive(false);
        return made;
    }

    public GameObject FetchObject(GameObject template) => FetchObject(template, Vector3.zero, Rotation.identity);

    public GameObject FetchObject(GameObject template, Vector3 pos, Rotation rot)
    {
        GameObject fetched = null;
        // Some may have gone with the level that they hung below.
        while (fetched == null && Idle(template).TryDequeue(out fetched)) { }
        // Reached with an empty queue, also when the last copy taken from it was already
        // destroyed.
        if (fetched == null) fetched = NewObject(template);
        fetched.transform.SetPose(pos, rot);
        // Pose and scale are set before the copy is switched on, as its last user may have changed
        // them. Nothing else is reset here.
        fetched.transform.localScale = template.transform.localScale;
        fetched.SetActive(true);
        return fetched;
    }

    public GameObject FetchParticleSystem(GameObject template) => FetchParticleSystem(template, Vector3.zero, Rotation.identity);

    public GameObject FetchParticleSystem(GameObject template, Vector3 pos, Rotation rot)
    {
        GameObject fetched = FetchObject(template, pos, rot);
        foreach (ParticleSystem particles in fetched.GetComponentsInChildren<ParticleSystem>()) particles.Play();
        return fetched;
    }

    /// <returns>False when its template is not known here: then it is destroyed.</returns>
    public bool ReturnObject(PoolObject poolObj)
    {
        if (!dictQueueObject.TryGetValue(poolObj.prefabName, out Queue<GameObject> idle))
        {
            Destroy(poolObj.gameObject);
            return false;
        }
        poolObj.gameObject.SetActive(false);
        // A copy returned twice is queued once; otherwise two callers could get the same one.
        if (!idle.Contains(poolObj.gameObject)) idle.Enqueue(poolObj.gameObject);
        return true;
    }

    public void RemoveAllQueues()
    {
        // Copies in use stay. Once returned they are destroyed, unless their template was asked
        // for again meanwhile.
        foreach (GameObject idle in dictQueueObject.Values.SelectMany(queue => queue))
            if (idle != null) Destroy(idle);
        dictQueueObject.Clear();
    }
}
