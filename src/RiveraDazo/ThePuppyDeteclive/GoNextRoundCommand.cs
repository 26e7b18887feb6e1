/*
 * Queues the placing of dogs for a normal or a clear round through ExtensionToolManager.
 */
namespace ThePuppyDeteclive;

/// <summary>Has the settlement variant place its dogs after some seconds.</summary>
public struct GoNextRoundCommand : ExtensionToolDelay
{
    /// <summary>
    /// The manager instance is fetched now, not when the wait ends, so it must already exist.
    /// </summary>
    public void Execute(EachRoundData eachRoundData, List<DogInfo> availableDogs, float waitTime) =>
        this.DelayCallAction(DogPermutationManager.Instance.PermutationEffect, eachRoundData, availableDogs, waitTime);

    public void ExecuteClear(ClearRoundInfo clearRoundInfo, float waitTime) =>
        this.DelayCallAction(DogPermutationManager.Instance.PermutationEffectClearRound, clearRoundInfo, waitTime);
}
