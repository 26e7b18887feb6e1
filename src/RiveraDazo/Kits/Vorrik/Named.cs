namespace RiveraDazo.Kits.Vorrik;

/// <summary>The class that stands for a shared class in a copy: the copy's own <c>DelegateMgr</c> for <c>DelegateMgr&lt;C&gt;</c>.</summary>
static class Named<C, T> where C : ICopy
{
    public static readonly Type type = typeof(T).IsAbstract ? typeof(C).Assembly.GetTypes().First(t => !t.IsAbstract && t.IsSubclassOf(typeof(T))) : typeof(T);
}
