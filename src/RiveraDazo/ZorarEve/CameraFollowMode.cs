namespace ZorarEve;

/// <summary>When the camera follows: in each frame, in each physics step, or after all else of the frame.</summary>
public enum CameraFollowMode { Update, FixedUpdate, LateUpdate }
