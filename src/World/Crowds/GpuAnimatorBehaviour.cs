/*
 * Plays a unit in one of two ways, chosen once in Awake. With an active EntityWorld, Join copies
 * its states, control and meshes into the world's tables and turns its renderers off; jobs then
 * advance the row, and enabling, disabling and destroying switch or remove the rows. Without one,
 * a task runs CUpdate each frame, which steps the fields here and passes the frame to the shader
 * in a property block. The fields and the row are separate copies, so setters write to both.
 */
using System.Collections;

namespace GPUAnimationBaker.Engine;

/// <summary>A unit with baked animations. It lives in the <see cref="EntityWorld"/> when it is made while there is one; else it plays by itself.</summary>
public partial class GpuAnimatorBehaviour : Component
{
    /// <summary>
    /// Places in animations that the buttons rely on. SetAnimatorState ignores those a unit lacks:
    /// with 3 states, TestSetAniAttack, number 3, does nothing.
    /// </summary>
    const int AnimatorStand = 0, AnimatorDead = 1, AnimatorRun = 2, AnimatorAttack = 3, AnimatorAttackLoop = 4, AnimatorWalk = 5, AnimatorSkill01 = 6, AnimatorShow = 7;

    static readonly int AnimationStateID = PropertyName.Id("_AnimationState"), dissolveID = PropertyName.Id("_SliceAmount"), shadowID = PropertyName.Id("_Shadow_Color");

    public int totalNbrOfFrames;
    public GpuAnimationData[] animations = [];

    /// <summary>One for each state. "Attack" and "Dead" are known here.</summary>
    public string[] stateNames = [];
    public GpuAnimatorStateComponent gpuAnimatorState;
    public GpuAnimatorControl animControl = new();

    /// <summary>Names the kind of unit: all of one name share their states.</summary>
    [NotStored] public int animatorDataGuid;

    /// <summary>Left empty, all meshes below count.</summary>
    public GpuAnimMeshComponent[] meshComponents = [];

    readonly MaterialBlock propertyBlock = new();
    MeshRenderer[] renders = [];
    Vector4 animationStateParam;
    RunningTask updateCoroutine;

    EntityWorld world;
    Entity entity;
    readonly List<Entity> renderEntities = new();
    readonly List<TransformAccessEntity> transformAccessEntities = new();

    /// <summary>
    /// The control values are set and the renderers collected before Join, because Join copies the
    /// control into the row and takes the meshes from the renderers.
    /// </summary>
    public override void Awake()
    {
        (animControl.animationID, animControl.speedFactor, animControl.attackLoopInterval) = (0, 1, float.MaxValue);
        renders = GetComponentsInChildren<MeshRenderer>();
        world = EntityWorld.active;
        if (world != null) Join();
        else
        {
            // CUpdate sends the vector only when its whole frame number changes. It starts at 0,
            // so a first frame 0 would not count as a change and has to be in the block already.
            propertyBlock.SetVector(AnimationStateID, animationStateParam);
            ApplyBlock();
        }
        // Later than the shared states, which keep what was baked.
        for (int i = 0; i < Math.Min(stateNames.Length, animations.Length); i++)
        {
            if (stateNames[i] == "Attack") (animations[i].loop, animControl.attackID) = (true, i);
            else if (stateNames[i] == "Dead") animations[i].nextStateIndex = -1;
        }
    }

    void Join()
    {
        if (meshComponents.Length == 0)
            meshComponents = [.. renders.Select(r => new GpuAnimMeshComponent { transform = r.transform, mesh = r.sharedMesh, materials = r.sharedMaterials, layer = gameObject.layer })];
        animatorDataGuid = Animator.Hash(name);
        // Units of one name get the same range, and each newcomer writes its states there again.
        // If a new kind has too many states the range has index -1, and the job passes over the
        // row.
        IndexAndCount range = world.gpuAnimatorSystem.gpuAnimationDataArray.GetOrCreateElement(animatorDataGuid, animations);
        entity = world.gpuAnimatorSystem.animators.Add(new GpuAnimatorSystem.Row { state = gpuAnimatorState, control = animControl, range = range });
        foreach (GpuAnimMeshComponent one in meshComponents)
        {
            // Without a mesh or a material there is nothing to draw, so neither a place nor a row
            // is made.
            if (one.mesh == null || one.materials.Length == 0) continue;
            // One place serves all parts of a mesh: three materials give one transform entry and
            // three mesh rows, each naming the animator row as its parent.
            TransformAccessEntity place = world.skinMeshSystem.transformAccessChunk.AddTransformEntity(one.transform);
            transformAccessEntities.Add(place);
            for (int part = 0; part < one.materials.Length; part++)
                renderEntities.Add(world.skinMeshSystem.meshes.Add(new SkinMeshSystem.Row { mesh = one.mesh, part = part, material = one.materials[part], layer = one.layer, place = place, parent = entity }));
        }
        // The world draws them.
        foreach (MeshRenderer render in renders) render.enabled = false;
    }

    public override void OnEnable()
    {
        if (world == null) StartUpdate();
        else Switch(true);
    }

    public override void OnDisable()
    {
        StopUpdate();
        if (world != null) Switch(false);
    }

    /// <summary>
    /// The rows stay in their tables while off, so the entities kept here remain valid and enabling
    /// needs no new Join.
    /// </summary>
    void Switch(bool isOn)
    {
        world.gpuAnimatorSystem.animators.Switch(entity, isOn);
        foreach (Entity mesh in renderEntities) world.skinMeshSystem.meshes.Switch(mesh, isOn);
    }

    public override void OnDestroy()
    {
        // A unit that plays by itself has no rows to give back.
        if (world == null) return;
        world.gpuAnimatorSystem.animators.Remove(entity);
        transformAccessEntities.ForEach(world.skinMeshSystem.transformAccessChunk.DestroyTransformEntity);
        renderEntities.ForEach(world.skinMeshSystem.meshes.Remove);
    }

    public void SetAnimatorState(int id)
    {
        // The cast turns negative numbers into huge ones, so this one test refuses them too, and
        // every number when there are no states.
        if ((uint)id >= (uint)animations.Length) return;
        StatePlay.SetAnimatorState(ref animControl, ref gpuAnimatorState, id, animations.Length);
        // The job reads only the row, so a change to the fields alone would not be seen in the
        // world.
        if (IsShared) (Shared.state, Shared.control) = (gpuAnimatorState, animControl);
    }

    /// <summary>
    /// The entity is tested as well as the world, because the row can be reached only while its
    /// name is valid.
    /// </summary>
    bool IsShared => world != null && world.gpuAnimatorSystem.animators.Has(entity);
    ref GpuAnimatorSystem.Row Shared => ref world.gpuAnimatorSystem.animators[entity];

    /// <param name="useLoopInterval">Attacks again and again; else it stands.</param>
    /// <param name="attackInterval">Seconds between two attacks.</param>
    public void SetAttackLoopInterval(bool useLoopInterval, float attackInterval)
    {
        // Both values are set before SetAnimatorState, which copies the whole control into the
        // row; set afterwards, they would not reach a unit in the world.
        animControl.useAttackLoopInterval = useLoopInterval;
        animControl.attackLoopInterval = attackInterval;
        SetAnimatorState(useLoopInterval ? animControl.attackID : AnimatorStand);
    }

    public float speedFactor
    {
        get => animControl.speedFactor;
        set
        {
            animControl.speedFactor = value;
            if (IsShared) Shared.control.speedFactor = value; // The world knows better what it plays by now.
        }
    }

    public void SetRenderPropertiesFloat(string propertie, float value) => propertyBlock.SetFloat(propertie, value);
    public void SetRenderPropertiesColor(string propertie, float r, float g, float b, float a) => propertyBlock.SetColor(propertie, new Color(r, g, b, a));

    public void StartUpdate()
    {
        // A second task beside a running one would step the animation twice a frame.
        if (updateCoroutine is null or { isDone: true }) updateCoroutine = StartTask(UpdateCoroutine());
    }

    public void StopUpdate()
    {
        StopTask(updateCoroutine);
        // Forgetting the task lets StartUpdate begin a new one at the next OnEnable, whatever the
        // stopped one says of itself.
        updateCoroutine = null;
    }

    public IEnumerator UpdateCoroutine()
    {
        while (true)
        {
            // One bad frame ends nothing.
            Guard.Run(CUpdate, this);
            yield return null;
        }
    }

    /// <summary>One frame of a unit that plays by itself.</summary>
    public void CUpdate()
    {
        // Kept from before the step, which gets the vector by reference. From 12.3 to 12.8 the
        // whole frame is the same and the vector is not sent; at 13.1 it is.
        int frame = (int)animationStateParam.z;
        if (StatePlay.Step(ref animControl, ref gpuAnimatorState, animations, Clock.deltaTime, ref animationStateParam))
        {
            // Kept: the way between two frames is told only with a new frame.
            if ((int)animationStateParam.z != frame) propertyBlock.SetVector(AnimationStateID, animationStateParam);
        }
        else if (!hasReplaceMatByCopy && !needDelayRefreshOnce) return;
        // Reached even when Step returns false, as long as the dissolve copies are on or have just
        // been swapped, because the block then carries dissolve values that the renderers still
        // need.
        ApplyBlock();
        needDelayRefreshOnce = false;
    }

    void ApplyBlock()
    {
        foreach (MeshRenderer render in renders)
            if (render != null) render.SetBlock(propertyBlock);
    }

    public void TestSetAniStand() => SetAnimatorState(AnimatorStand);
    public void TestSetAniDead() => SetAnimatorState(AnimatorDead);
    public void TestSetAniRun() => SetAnimatorState(AnimatorRun);
    public void TestSetAniAttack() => SetAnimatorState(AnimatorAttack);
    public void TestSetAniAttack_Loop() => SetAnimatorState(AnimatorAttackLoop);
    public void TestSetAniWalk() => SetAnimatorState(AnimatorWalk);
    public void TestSetAniSkill01() => SetAnimatorState(AnimatorSkill01);
    public void TestSetAniShow() => SetAnimatorState(AnimatorShow);
}
