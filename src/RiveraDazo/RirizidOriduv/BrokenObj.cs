/*
 * Swaps the whole object for its pieces when "Character" runs into it, and swaps back on
 * Battle_Reset. Start notes where the pieces lie, so that ReSet can put them back after they have
 * been scattered.
 */
namespace RirizidOriduv;

/// <summary>Falls to pieces when the player runs into it.</summary>
public class BrokenObj : Component
{
    /// <summary>Its children are the pieces.</summary>
    public GameObject mBrokenObj;
    Vector3[] pos;
    Rotation[] rot;
    public SoundSource AS_Broken;

    /// <summary>
    /// Builds a new array at each call, in child order; pos and rot rely on that order staying the
    /// same.
    /// </summary>
    Transform[] pieces => Enumerable.Range(0, mBrokenObj.transform.childCount).Select(mBrokenObj.transform.GetChild).ToArray();

    public override void Start()
    {
        pos = pieces.Select(p => p.localPosition).ToArray();
        rot = pieces.Select(p => p.localRotation).ToArray();
        // Listens until destroyed, not until disabled, since a broken object is inactive and still
        // has to hear the reset.
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    public override void OnCollisionEnter(Collision touch)
    {
        if (touch.collider.name != "Character") return;
        gameObject.SetActive(false);
        mBrokenObj.SetActive(true);
        if (AS_Broken != null) AS_Broken.Play();
    }

    public void ReSet()
    {
        gameObject.SetActive(true);
        mBrokenObj.SetActive(false);
        Transform[] pieces = this.pieces;
        for (int i = 0; i < pieces.Length; i++) (pieces[i].localPosition, pieces[i].localRotation) = (pos[i], rot[i]);
    }
}
