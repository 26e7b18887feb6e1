namespace ThePuppyDeteclive;

/// <summary>A value that tells whether it fell or rose.</summary>
public class BindablePropertyCompare<T>(T value = default)
{
    T mValue = value;
    public Action<T> OnValueDecrease, OnValueIncrease, OnValueEqual, OnValueChanged;

    public T Value
    {
        get => mValue;
        set
        {
            // Each step looks at the value anew: a listener may have written another one. So the last one follows a change too.
            if (Comparer<T>.Default.Compare(value, mValue) < 0) Change(value, OnValueDecrease);
            if (Comparer<T>.Default.Compare(value, mValue) > 0) Change(value, OnValueIncrease);
            if (Comparer<T>.Default.Compare(value, mValue) == 0) OnValueEqual?.Invoke(value);
        }
    }

    void Change(T value, Action<T> way)
    {
        mValue = value;
        way?.Invoke(value);
        OnValueChanged?.Invoke(mValue);
    }

    /// <summary>Nobody hears of this value, nor of later ones.</summary>
    public void Reset(T value)
    {
        OnValueDecrease = OnValueIncrease = OnValueEqual = OnValueChanged = null;
        mValue = value;
    }
}
