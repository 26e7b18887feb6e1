namespace RuduvOdururoEnter;

/// <summary>Marks the camera that looks around in a room.</summary>
public class LookEye : Component;
