namespace Engine;

public partial class Rectangle
{
    /// <summary>Takes a place that something else decides, such as the screen; costs nothing when it stands there already.</summary>
    internal void Drive(Vector3 local, Rotation turn, Vector2 size, Vector3 scale)
    {
        if (!measured.Equals(size) || stale || !_pivot.Equals(Middle))
        {
            _pivot = Middle;
            _anchorMin = _anchorMax = Middle;
            _sizeDelta = size;
            Changed();
        }
        if (!_localPosition.Equals(local)) localPosition = local;
        if (!_localRotation.Equals(turn)) localRotation = turn;
        if (!_localScale.Equals(scale)) localScale = scale;
    }
}
