/*
 * Tells TweenAnimatior whether its loops run back and forth.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

public enum LoopType { Restart, BackAndForth }
