namespace Engine;

/// <summary>Lets content files write an <see cref="ExposedReference{T}"/> as its bare name.</summary>
interface IExposedReference
{
    object Named(string name);
}
