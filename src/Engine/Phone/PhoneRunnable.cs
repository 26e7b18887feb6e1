namespace Engine;

/// <summary>An action that the phone can run.</summary>
public sealed class PhoneRunnable(Action action) : PhoneCallback("java.lang.Runnable")
{
    // Kept in small letters: the phone calls it by this name.
    public void run() => action();
}
