namespace ThePuppyDeteclive;

/// <summary>A value that tells of each change.</summary>
public class BindablePropertyDiff<T>(T value = default)
{
    T mValue = value;
    public Action<T> OnValueChanged;

    public T Value
    {
        get => mValue;
        set
        {
            if (EqualityComparer<T>.Default.Equals(value, mValue)) return;
            mValue = value;
            OnValueChanged?.Invoke(value);
        }
    }

    /// <summary>Nobody hears of this value, nor of later ones.</summary>
    public void Reset(T value) => (OnValueChanged, mValue) = (null, value);
}
