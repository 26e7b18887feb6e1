/*
 * Names the moments at which BaseAnimator runs its eventObjects.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

public enum AnimEventType { IsAnimEnd, IsOnEnable }
