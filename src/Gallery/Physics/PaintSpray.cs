/*
 * Sprays particles and turns their collisions into marks and pushes. Start builds the scene and
 * the particle system and puts Hose on the same object, where it can reach the system with
 * GetComponent. Hose swings the spray in Update and handles what was hit in OnParticleCollision.
 */
namespace Gallery;

/// <summary>A hose sprays paint from side to side: it leaves blots where it lands and pushes a ball away.</summary>
public sealed class PaintSpray : Demo
{
    sealed class Hose : Component
    {
        /// <summary>
        /// Kept between calls, so that not every collision needs a new list.
        /// </summary>
        readonly List<RayHit> hits = new();

        /// <summary>
        /// Sways up to 35 degrees to each side, once in about 4.2 seconds, tilted up by 12.
        /// </summary>
        public override void Update() => transform.eulerAngles = new Vector3(-12, 35 * MathF.Sin(Clock.timeSinceSceneLoaded * 1.5f), 0);

        public override void OnParticleCollision(GameObject other)
        {
            GetComponent<ParticleSystem>().GetCollisions(other, hits);
            foreach (RayHit hit in hits)
            {
                // Pushes against the normal, into the surface, and at the point of impact, so the
                // ball can also start to spin.
                if (hit.body != null) hit.body.AddForceAt(hit.normal * -0.6f, hit.point, ForceMode.Impulse);
                var blot = new GameObject("blot").AddComponent<MeshRenderer>();
                blot.sharedMesh = Shapes.Get(ShapeKind.Disc);
                blot.sharedMaterial = new Material("Unlit") { color = Palette.Get("violet") };
                // Lifted by 0.01 so that the blot does not flicker in the same plane as the
                // surface.
                blot.transform.SetPose(hit.point + hit.normal * 0.01f, Rotation.FromToRotation(Vector3.up, hit.normal));
                blot.transform.localScale = new Vector3(0.35f, 0.01f, 0.35f);
                // Follows the pose and scale, which are set in world terms; from here on the blot
                // moves with what it sticks to.
                blot.transform.SetParent(hit.transform);
                // Limits how many blots pile up while the hose runs on.
                Destroy(blot.gameObject, 6);
            }
        }
    }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 6, -12), new Vector3(0, 1.5f, 2));
        Stage.Box("floor", "lime", new Vector3(0, -0.5f, 0), new Vector3(30, 1, 20));
        Stage.Box("wall", "white", new Vector3(0, 2, 5), new Vector3(12, 4, 0.5f));
        Stage.Ball("ball", "orange", new Vector3(0.5f, 1, 2), 1.6f).AddComponent<Body>();
        Stage.Box("nozzle", "ink", new Vector3(0, 0.5f, -3.2f), new Vector3(0.5f, 1, 0.5f));

        var spray = new GameObject("spray").AddComponent<ParticleSystem>();
        spray.transform.position = new Vector3(0, 1.2f, -3);
        (spray.rate, spray.speed, spray.lifetime, spray.size) = (60, new Vector2(11, 12), new Vector2(3, 3), new Vector2(0.15f, 0.3f));
        (spray.angle, spray.radius, spray.gravity, spray.inWorld) = (3, 0.05f, 1, true);
        spray.startColor = Palette.Get("violet");
        spray.solidLayers = Physics.AllLayers;
        spray.gameObject.AddComponent<Hose>();
    }
}
