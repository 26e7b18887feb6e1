using RiveraDazo.Kits;

namespace DrawBallWay;

/// <summary>The burst of a lost ball.</summary>
public class ParticleManager : LevelPart<ParticleManager>
{
    const string Template = "riveradazo/drawballway/prefab/levelcomponents/balldie.prefab";

    ParticleSystem mBallDieFx;

    public void PlayDieFx(Vector3 position, Vector3 velocity)
    {
        if (mBallDieFx == null) DrawBallWayEnter.Instance.loader(Template, Loaded);
        // The loader answers at once, so the first lost ball bursts too.
        if (mBallDieFx == null) return;
        mBallDieFx.transform.position = position;
        mBallDieFx.transform.up = new Vector3(velocity.x, velocity.y, 0);
        mBallDieFx.gameObject.SetActive(true);
        mBallDieFx.Play();
    }

    void Loaded(EngineObject template)
    {
        if (template != null && this != null) mBallDieFx = Copy((GameObject)template, transform.parent).GetComponent<ParticleSystem>();
    }
}
