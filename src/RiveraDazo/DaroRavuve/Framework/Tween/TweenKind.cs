namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>What a <see cref="TweenAnimatior"/> changes.</summary>
public enum TweenKind
{
    Move, MoveX, MoveY, MoveZ,
    /// <summary>Kept: it does not move anything.</summary>
    LocalMove,
    Rotate, Scale, LocalMoveX, LocalMoveY, LocalMoveZ, LocalRotate,
    /// <summary>These two add to what others do.</summary>
    BlendableLocalMoveBy, BlendableLocalRotateBy,
    ShakePosition, ShakeRotation, ShakeScale, LookAt, ScaleX, ScaleY, ScaleZ, Alpha, Fade, ImageFillAmount,
}
