namespace InstancedVAT;

public partial class InstanceBatch
{
    /// <param name="instanceHandle">Any object; the copy is known by it.</param>
    /// <param name="active">Whether it shows.</param>
    /// <param name="rootScale">Its size.</param>
    /// <param name="objectSpace">A <see cref="CoordinateSpace"/>.</param>
    /// <param name="modelToRoot">How the model stands on its root.</param>
    /// <returns>Whether it was new here.</returns>
    public virtual bool AddInstance(object instanceHandle, bool active, Vector3 rootScale, int objectSpace, Matrix modelToRoot)
    {
        if (_instanceHandle2Index.ContainsKey(instanceHandle))
        {
            Log.Error("已经创建过instance，不能重复创建。hashCode: " + instanceHandle.GetHashCode());
            return false;
        }
        int index = MakeRoom(active);
        Name(index, instanceHandle);
        _transformArray[index] = new InstanceTransformV2 { rootRotation = Rotation.identity, rootScale = rootScale, modelToRoot = modelToRoot, objectSpace = objectSpace, isChanged = true };
        Count(active);
        return true;
    }

    /// <summary>The place for one more. An active one stands before all that are not.</summary>
    int MakeRoom(bool active)
    {
        if (!active || ActiveInstanceCount == InstanceCount) return InstanceCount;
        _MoveInstanceToThisBatch(this, ActiveInstanceCount, InstanceCount);
        return ActiveInstanceCount;
    }

    void Count(bool active)
    {
        InstanceCount++;
        _anyTransformChanged = true;
        if (active) ActiveInstanceCount++;
    }

    void Name(int index, object handle)
    {
        _instanceHandles[index] = handle;
        _instanceHandle2Index[handle] = index;
    }

    public void SetActive(object instanceHandle, bool active)
    {
        int index = GetInstanceIndex(instanceHandle);
        if (index < 0 || _IsActive(index) == active) return;
        int target = active ? ActiveInstanceCount++ : --ActiveInstanceCount;
        // What changed while it was hidden has not reached the shader yet.
        if (active) _anyTransformChanged = _isDataChanged = true;
        if (index != target) _ExchangeInstance(index, target);
    }

    void _ExchangeInstance(int index1, int index2)
    {
        object handle = _instanceHandles[index1];
        Name(index1, _instanceHandles[index2]);
        Name(index2, handle);
        (_transformArray[index1], _transformArray[index2]) = (_transformArray[index2], _transformArray[index1]);
        if (s_Vector4Buffer.Length < Float4CountPerInstance) s_Vector4Buffer = new Vector4[Float4CountPerInstance];
        Block(index1).CopyTo(s_Vector4Buffer);
        Block(index2).CopyTo(Block(index1));
        s_Vector4Buffer.AsSpan(0, Float4CountPerInstance).CopyTo(Block(index2));
        _isDataChanged = true;
    }

    public void RemoveInstance(object instanceHandle)
    {
        if (GetInstanceIndex(instanceHandle) is >= 0 and var index) _RemoveInstance(index);
    }

    void _RemoveInstance(int index)
    {
        _instanceHandle2Index.Remove(_instanceHandles[index]);
        int last = InstanceCount - 1;
        if (_IsActive(index))
        {
            int lastActive = --ActiveInstanceCount;
            if (index != lastActive) _MoveInstanceToThisBatch(this, lastActive, index);
            index = lastActive;
        }
        if (index != last) _MoveInstanceToThisBatch(this, last, index);
        _instanceHandles[last] = null;
        InstanceCount--;
    }

    /// <summary>Takes everything from another batch.</summary>
    /// <param name="fromBatch">Is empty afterwards.</param>
    /// <param name="mergedInstances">Gets the handles; may be null.</param>
    public void MergeWith(InstanceBatch fromBatch, List<object> mergedInstances)
    {
        for (int i = 0; i < fromBatch.InstanceCount; i++)
        {
            Take(fromBatch, i);
            mergedInstances?.Add(fromBatch._instanceHandles[i]);
        }
        fromBatch.InstanceCount = fromBatch.ActiveInstanceCount = 0;
        fromBatch._instanceHandle2Index.Clear();
        Array.Clear(fromBatch._instanceHandles);
    }

    public void MoveInstanceTo(object instanceHandle, InstanceBatch toBatch)
    {
        int index = GetInstanceIndex(instanceHandle);
        if (toBatch == this || index < 0) return;
        toBatch.Take(this, index);
        _RemoveInstance(index);
    }

    /// <param name="fromBatch">Stays as it is.</param>
    /// <param name="fromHandle">The one that is copied.</param>
    /// <param name="overrideHandle">The copy is known by this.</param>
    public void CloneInstanceToThisBatch(InstanceBatch fromBatch, object fromHandle, object overrideHandle)
    {
        int from = fromBatch.GetInstanceIndex(fromHandle);
        if (from < 0) return;
        Name(Take(fromBatch, from), overrideHandle);
        _instanceHandle2Index.Remove(fromHandle);
        if (fromBatch == this) Name(from, fromHandle);
    }

    int Take(InstanceBatch fromBatch, int fromIndex)
    {
        bool active = fromBatch._IsActive(fromIndex);
        int index = MakeRoom(active);
        _MoveInstanceToThisBatch(fromBatch, fromIndex, index);
        Count(active);
        return index;
    }

    /// <summary>Writes a copy over a place here. Counting is the caller's business.</summary>
    /// <returns>Whether the other batch knows less of a copy, so that something is left to fill in.</returns>
    protected virtual bool _MoveInstanceToThisBatch(InstanceBatch fromBatch, int fromIndex, int toIndex)
    {
        Name(toIndex, fromBatch._instanceHandles[fromIndex]);
        _transformArray[toIndex] = fromBatch._transformArray[fromIndex];
        _isDataChanged = true;
        bool knowsAll = GetType().IsAssignableFrom(fromBatch.GetType());
        fromBatch.Block(fromIndex)[..(knowsAll ? Float4CountPerInstance : FLOAT4_COUNT_OF_THIS_CLASS)].CopyTo(Block(toIndex));
        return !knowsAll;
    }
}
