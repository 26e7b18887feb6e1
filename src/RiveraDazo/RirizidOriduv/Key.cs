/*
 * Waits with an effect until the player touches it, then records itself in his haskey and keyObj
 * and stays above him in each Update.
 */
namespace RirizidOriduv;

/// <summary>Opens one door. It floats above whoever has it.</summary>
public class Key : Component
{
    Animator mAtor;

    /// <summary>For taking it, and while it waits.</summary>
    public ParticleSystem Fxend, FxInit;
    bool isFollow;
    Transform objFollow;

    public override void Start()
    {
        mAtor = GetComponent<Animator>();
        FxInit.Play();
        mAtor.Play("KeyInit");
        isFollow = false;
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.name != "Character") return;
        // The effect moves to the key's parent, or it would travel along with the key.
        Fxend.transform.SetParent(transform.parent);
        Fxend.Play();
        FxInit.Stop();
        mAtor.Play("KeyGet");
        // Without its collider it can't be taken twice.
        GetComponent<SphereCollider>().enabled = false;
        (isFollow, objFollow) = (true, other.transform);
        var player = other.GetComponent<PlayerCtrl>();
        (player.haskey, player.keyObj) = (true, gameObject);
    }

    public override void Update()
    {
        if (isFollow) transform.position = objFollow.position + new Vector3(0, 3.3f, 0);
    }
}
