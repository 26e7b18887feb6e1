/*
 * Gives animators a slot in animationChunk and writes their data there. CreateGpuAnimatorEntity
 * gets the slot from Append and the range of states from the hash, then calls the longer overload,
 * which leaves state and control to the shorter one. Both overloads need a valid entity, since
 * GetItem does not compare versions.
 */
using Entities;
using GPUAnimationBaker.Engine;

public partial class EntityManager
{
    public readonly GpuAnimatorChunk animationChunk = new();

    /// <param name="hash">Names the kind of unit: all of one kind share their states.</param>
    /// <param name="animations">Its states.</param>
    /// <param name="state">How far it has played.</param>
    /// <param name="control">What it plays.</param>
    public Entity CreateGpuAnimatorEntity(int hash, GpuAnimationData[] animations, GpuAnimatorStateComponent state, GpuAnimatorControl control)
    {
        Entity entity = Append(animationChunk, 0, Animator);
        UpdateGpuAnimatorEntityData(entity, state, animationChunk.gpuAnimationDataArray.GetOrCreateElement(hash, animations), control);
        return entity;
    }

    public void UpdateGpuAnimatorEntityData(Entity entity, GpuAnimatorStateComponent state, IndexAndCount range, GpuAnimatorControl control)
    {
        // Has to come first: it completes the chunk's job, which may still be writing the arrays
        // that are filled below.
        UpdateGpuAnimatorEntityData(entity, state, control);
        int slot = entityIndexer.GetItem(entity).arrayIndex;
        animationChunk.entities[slot] = entity;
        animationChunk.shaderParamArr[slot] = default;
        animationChunk.animationDataIndexArr[slot] = range;
    }

    public void UpdateGpuAnimatorEntityData(Entity entity, GpuAnimatorStateComponent state, GpuAnimatorControl control)
    {
        animationChunk.currentJobHandle.Complete();
        int slot = entityIndexer.GetItem(entity).arrayIndex;
        animationChunk.animationStateArr[slot] = state;
        animationChunk.animatorControlArr[slot] = control;
    }
}
