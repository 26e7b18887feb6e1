/*
 * Names the stages of a contact; TriggerProxy reports Enter and Stay.
 */
namespace StackLadderEnter;

public enum TriggerState { Enter, Stay, Exit }
