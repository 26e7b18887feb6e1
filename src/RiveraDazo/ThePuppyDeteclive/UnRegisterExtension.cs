namespace ThePuppyDeteclive;

public static class UnRegisterExtension
{
    public static void UnRegisterWhenGameObjectDestroyed(this IUnRegister unRegister, GameObject gameObject)
    {
        if (!gameObject.GetComponent<UnRegisterOnDestroyTrigger>().Exists(out UnRegisterOnDestroyTrigger trigger)) trigger = gameObject.AddComponent<UnRegisterOnDestroyTrigger>();
        trigger.AddUnRegister(unRegister);
    }

    /// <summary>Hears of an event of the game for as long as its object lives.</summary>
    public static void Listen<T>(this Component listener, Action<T> onEvent) =>
        GamePlayParams.MainEventSystem.Register(onEvent).UnRegisterWhenGameObjectDestroyed(listener.gameObject);
}
