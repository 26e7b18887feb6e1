using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>
/// A fan of rays on the ground: what an enemy sees, drawn for the player; how far the hero reaches; or how far a grenade hurts.
/// Which of them it is say <see cref="aiEnemy"/>, <see cref="playerControl"/> and <see cref="index"/>.
/// </summary>
public partial class MyEnemyVision : Component
{
    /// <summary>A grenade's.</summary>
    const int BlastRange = 2;

    /// <summary>More than any of them can take.</summary>
    const float Blow = 1000;

    public int index;
    public AIEnemy aiEnemy;

    /// <summary>Whom it follows.</summary>
    public Transform target;

    /// <summary>Degrees, and metres.</summary>
    public float vision_angle = 30, vision_range = 3;

    /// <summary>What the drawn fan ends at.</summary>
    public LayerMask obstacle_mask = Physics.AllLayers;

    /// <summary>Steps from one side to the other.</summary>
    public float precision = 60;

    /// <summary>Seconds between two looks.</summary>
    public float refresh_rate;
    public MeshRenderer mesh;
    public float timer;
    [NotStored] public bool testPlayerBool, first;
    public PlayerControl playerControl;
    public float angle, step_jump;
    [NotStored] public bool testBool;
    public float des;
    public int aiEnemyId;
    [NotStored] public bool isCanKill = true;

    Vector3[] corners = [];
    readonly MaterialBlock block = new();

    /// <summary>The second level's lesson: first see what a cone does.</summary>
    static bool isSecondLesson => AppData.instance.teaching == 2;

    public override void OnEnable()
    {
        isCanKill = playerControl == null || !isSecondLesson;
        if (!isCanKill) Log.Info("角色--教学2");
        Init();
    }

    public override void OnDisable()
    {
        if (mesh != null) mesh.sharedMesh = null;
        testBool = false;
    }

    public void Init()
    {
        if (mesh == null) mesh = GetComponent<MeshRenderer>();
        testPlayerBool = first = false;
        Init1();
    }

    void Init1()
    {
        int half = Half();
        var points = new List<Vector3> { Vector3.zero };
        for (float b = -half; b <= half; b += step_jump) points.Add(Way(b) * vision_range);
        corners = points.ToArray();
        if (playerControl == null && mesh != null) Draw();
        testBool = true;
    }

    /// <summary>Half the opening in whole degrees; also says how far apart the rays are.</summary>
    int Half()
    {
        int half = (int)MathF.Round(vision_angle * 0.5f);
        step_jump = Math.Clamp(vision_angle / precision, 0.01f, Math.Max(half, 0.01f));
        return half;
    }

    /// <summary>0 is straight ahead, more is to the left.</summary>
    Vector3 Way(float degrees)
    {
        angle = (degrees + 90) * MathF.PI / 180;
        return new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
    }

    void Draw()
    {
        int[] triangles = new int[(corners.Length - 2) * 3];
        for (int i = 1; i + 1 < corners.Length; i++) (triangles[i * 3 - 3], triangles[i * 3 - 2], triangles[i * 3 - 1]) = (0, i + 1, i);
        mesh.sharedMesh = new Mesh { vertices = corners, normals = corners.Select(_ => Vector3.up).ToArray(), uv = new Vector2[corners.Length], triangles = triangles };
        mesh.sharedMesh.RecalculateBounds();
        Light(false);
    }

    /// <summary>The cone that has found him shines.</summary>
    void Light(bool sees)
    {
        block.SetVector("_Fan", new Vector4(vision_range, Half() * MathF.PI / 180, sees ? 1 : 0, 0));
        mesh.SetBlock(block);
    }

    public override void LateUpdate()
    {
        if (!testBool || PlayerControl.instance.stopBool) return;
        timer += Clock.deltaTime;
        if (target == null) return;
        Vector3 before = transform.position;
        transform.SetPose(target.position, target.rotation);
        if (timer <= refresh_rate) return;
        testPlayerBool = false;
        timer = 0;
        // The box is on in the frame in which he arrives, too.
        if (playerControl != null && playerControl.attackHit.enabled) LookAlong(before);
        Look();
        if (playerControl == null && mesh != null && mesh.sharedMesh != null)
        {
            mesh.sharedMesh.vertices = corners;
            Light(aiEnemy != null && aiEnemy.attackBool);
        }
        if (aiEnemy != null) aiEnemy.testPlayerBool = testPlayerBool;
    }

    void Look()
    {
        int half = Half(), corner = 1;
        Vector3 origin = transform.position;
        for (float b = -half; b <= half && corner < corners.Length; b += step_jump)
        {
            Vector3 way = Way(b), there = transform.rotation * way;
            float far = vision_range;
            if (playerControl == null && Physics.Raycast(origin, there, out RayHit end, vision_range, obstacle_mask)) far = end.distance;
            if (Physics.Raycast(origin, there, out RayHit hit, vision_range))
            {
                if (playerControl != null && !Reach(hit.gameObject)) return;
                if (hit.gameObject.tag == nameof(Obst.Player)) See(hit.gameObject);
            }
            corners[corner++] = way * far;
        }
    }

    void See(GameObject seen)
    {
        if (index == BlastRange) testPlayerBool = true;
        PlayerControl hero = PlayerControl.instance;
        if (aiEnemy == null || !hero.gameStart || hero.invincible || hero.dieBool || aiEnemy.jumpIng || aiEnemy.hitAndFlyBool || seen.GetComponent<PlayerTrigger>() == null) return;
        // Once: it would come back with every look of the cone.
        if (isSecondLesson && !RunDlg.instance.wasWarned)
        {
            RunDlg.instance.wasWarned = true;
            RunDlg.instance.ShowTeach(true);
            hero.gameStart = false;
            aiEnemy.PlayAnim(aiEnemy.atkAnimName, true);
        }
        else if (aiEnemy.aiEnemyItemInfo.aiEnemyId == AiEnemyId.aiEnemy16) aiEnemy.Blast();
        else
        {
            aiEnemy.StartTimeAttack();
            testPlayerBool = true;
        }
    }
}
