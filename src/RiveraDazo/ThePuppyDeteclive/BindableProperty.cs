namespace ThePuppyDeteclive;

/// <summary>A value that tells of each write.</summary>
public class BindableProperty<T>(T value = default)
{
    T mValue = value;
    public Action<T> OnValueSet;

    public T Value
    {
        get => mValue;
        set
        {
            mValue = value;
            OnValueSet?.Invoke(value);
        }
    }

    /// <summary>Nobody hears of this value, nor of later ones.</summary>
    public void Reset(T value) => (OnValueSet, mValue) = (null, value);
}
