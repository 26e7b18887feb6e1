/*
 * Has a tower's archers shoot at rivals near it. The trigger callbacks keep a queue of those in
 * range; Update turns the archers towards the first and starts one delayed volley at a time, which
 * ArrowsManager flies. The tower sets radius and ring by its level and, when captured, gives a new
 * tag and new meshes. Awake must run before those calls, because it finds the circle, the collider
 * and the archers.
 */
using System.Collections;

namespace BrickTower;

/// <summary>The archers on a tower: they shoot at the rival who has been in their range for longest.</summary>
public class ArchersManager : Component
{
    /// <summary>Degrees between the points of the ring's edge.</summary>
    const int EdgeStep = 3;

    /// <summary>The squad of each body of the tower.</summary>
    [NotStored] public List<Transform> archersParents = new();
    /// <summary>
    /// The first list is filled once, in Awake, with the archers of hidden bodies too; the second
    /// is refilled for each volley.
    /// </summary>
    [NotStored] public List<Transform> allArchers = new(), activeArchers = new();

    /// <summary>Rivals in range, in the order in which they came.</summary>
    [NotStored] public List<Transform> targetsList = new();
    [NotStored] public SphereCollider radiusCollider;

    /// <summary>By the tower's level: metres, and how large the ring is drawn.</summary>
    [NotStored] public float[] checkRadiusAll = [0, 3.9f, 4.85f, 6.5f, 8, 9.7f, 11.5f, 13.1f, 16, 0];
    /// <summary>
    /// Shares its index with the radii: ten entries, so a level must lie between 0 and 9. A
    /// captured tower starts at 0, without range.
    /// </summary>
    [NotStored] public float[] checkDrawCircleScale = [0, 1.2f, 1.5f, 2, 2.5f, 3, 3.5f, 4, 5, 0];
    [NotStored] public float checkRadius = 3.9f;
    [NotStored] public Transform circle;

    /// <summary>Seconds from taking aim to the shot.</summary>
    public float interval = 2;
    [NotStored] public Transform currAttackTarget;

    /// <summary>Whose arrows they are.</summary>
    [NotStored] public string towerTag;

    /// <summary>A volley is due.</summary>
    [NotStored] public bool isAttacking;
    [NotStored] public SoundSource shoot;
    [NotStored] public RunningTask currAttackAction;

    public float CheckRadius { get => checkRadius; set => checkRadius = value; }
    public float Interval { get => interval; set => interval = value; }

    public override void Awake()
    {
        radiusCollider = GetComponent<SphereCollider>();
        circle = FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_Circle);
        shoot = FindGameObject.FindTarget(transform, DATA_NAME.AudioNAME_ArcherShoot).GetComponent<SoundSource>();
        foreach (Transform body in transform)
        {
            archersParents.Add(body.GetChild(0));
            foreach (Transform archer in body.GetChild(0)) allArchers.Add(archer);
        }
        // Body, bow and string turn with the upper part.
        foreach (Transform archer in allArchers)
            for (int part = 4; part >= 2; part--) archer.GetChild(part).SetParent(archer.GetChild(1));
    }

    public override void Start()
    {
        // A radius that SetCurrentRadius gave before Start is kept in checkRadius, so it is not
        // lost here.
        radiusCollider.radius = checkRadius;
        towerTag = tag;
    }

    public override void OnTriggerEnter(Collider other)
    {
        // The shift binds before the mask: layer 3 becomes 8, which is then tested against the
        // mask. Nobody is queued twice, since leaving removes one entry only.
        if ((1 << other.gameObject.layer & Data_LAYER.LAYER_Character) == 0 || targetsList.Contains(other.transform)) return;
        if (other.tag == towerTag || other.tag == DATA_TAG.TAG_BrickTrigger) return;
        if (targetsList.Count == 0) currAttackTarget = other.transform;
        targetsList.Add(other.transform);
    }

    public override void OnTriggerExit(Collider other)
    {
        // When the last rival leaves, the target stays: the archers go on facing him until the
        // waiting volley is over, then Update clears it.
        if (targetsList.Remove(other.transform) && targetsList.Count > 0) currAttackTarget = targetsList[0];
    }

    /// <summary>The dead have no collider any more, and do not tell that they leave.</summary>
    static bool IsAlive(Transform character) => character != null && character.GetComponent<Collider>() != null;

    public override void Update()
    {
        if (targetsList.Count > 0)
        {
            // Only the current target is tested here; a dead one further back is found when his
            // turn comes. After a removal the next volley begins in a later Update.
            if (!IsAlive(currAttackTarget)) targetsList.Remove(currAttackTarget);
            if (!targetsList.Contains(currAttackTarget)) currAttackTarget = targetsList.Count > 0 ? targetsList[0] : null;
            else if (!isAttacking) currAttackAction = StartTask(DelayAttackAction());
        }
        else if (!isAttacking) currAttackTarget = null;
        if (currAttackTarget == null) return;
        Vector3 target = currAttackTarget.position;
        foreach (Transform archer in allArchers)
            if (archer.gameObject.activeInHierarchy) archer.GetChild(1).LookAt(new Vector3(target.x, archer.GetChild(1).position.y, target.z));
    }

    public IEnumerator DelayAttackAction()
    {
        isAttacking = true;
        yield return Moment.Seconds(interval);
        // Gathered after the wait, so that archers who have appeared meanwhile shoot and hidden
        // ones do not.
        activeArchers.Clear();
        activeArchers.AddRange(allArchers.Where(archer => archer.gameObject.activeInHierarchy));
        // Kept: one hears the shot also when its target has fled.
        PlayAudio_Shoot();
        // The place is read at the shot, not when aim was taken: if the first rival has left, the
        // arrows go to the next, and with nobody left none fly.
        if (targetsList.Count > 0) ArrowsManager.Instance.LaunchArrows(activeArchers, targetsList[0].position, towerTag);
        isAttacking = false;
    }

    /// <summary>The match is over.</summary>
    internal void Rest()
    {
        // A waiting volley is a task apart from Update, so it is stopped as well.
        StopTask(currAttackAction);
        enabled = false;
    }

    public void PlayAudio_Shoot() => shoot.Play();

    public void SetTag(string tag) => towerTag = tag;

    public void SetCurrentRadius(int level, Color color)
    {
        checkRadius = checkRadiusAll[level];
        circle.localScale = Vector3.one * checkDrawCircleScale[level];
        // Must come before the ring is drawn, which takes its size from the collider: 4.85 at
        // level 2.
        radiusCollider.radius = checkRadius;
        DrawCircleEdge(color);
    }

    public void DrawCircleEdge(Color color)
    {
        LineRenderer line = GetLineRenderer(color);
        line.points.Clear();
        // 360 is included: steps of 3 give 121 points, and the last lies on the first and closes
        // the ring.
        for (int degrees = 0; degrees <= 360; degrees += EdgeStep)
            line.points.Add(circle.position + Rotation.Euler(0, degrees, 0) * Vector3.forward * radiusCollider.radius);
    }

    public LineRenderer GetLineRenderer(Color color)
    {
        if (!circle.GetComponent<LineRenderer>().Exists(out LineRenderer line)) line = circle.gameObject.AddComponent<LineRenderer>();
        line.startColor = line.endColor = color;
        line.startWidth = line.endWidth = 0.1f;
        Paint.Give(line, color);
        return line;
    }

    public void SetAllArchersColor(Mesh body, Mesh bow, Mesh bowstring)
    {
        // Archers of hidden bodies change too, so that later levels show the same look.
        foreach (Transform archer in allArchers)
        {
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_Body).GetComponent<SkinnedMeshRenderer>().sharedMesh = body;
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_Gong).GetComponent<MeshRenderer>().sharedMesh = bow;
            FindGameObject.FindChild(archer, DATA_NAME.BODYNAME_GongXian).GetComponent<MeshRenderer>().sharedMesh = bowstring;
        }
        Log.Info("Archers body and weapon change successfully");
    }
}
