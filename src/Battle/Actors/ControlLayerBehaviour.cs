/// <summary>Entering this state gives layers of the animator all their weight, or none.</summary>
[ScriptSlots]
public class ControlLayerBehaviour : StateBehaviour
{
    [Serializable]
    public class LayerEnable
    {
        public int layerID;
        public bool enable;
    }

    public LayerEnable[] layers = [];

    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        foreach (LayerEnable one in layers) animator.SetLayerWeight(one.layerID, one.enable ? 1 : 0);
    }
}
