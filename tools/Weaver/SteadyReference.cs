using System.IO;
using System.Security.Cryptography;
using Mono.Cecil;

namespace Weaver;

/// <summary>
/// Gives a reference assembly its old time back when its users can see no difference, so that they are not compiled anew.
/// The build does that only for one that is the same to the byte, and the compiler leaves in it what it made for the insides
/// of methods, under names that count the members of a class: a new private field changes them.
/// </summary>
static class SteadyReference
{
    /// <param name="known">Remembers what the assembly said, and since when.</param>
    public static void Keep(string file, IAssemblyResolver resolver, string known)
    {
        string seen = Seen(file, resolver);
        if (File.Exists(known) && File.ReadAllLines(known) is [var before, var since] && before == seen && long.TryParse(since, out long ticks))
            File.SetLastWriteTimeUtc(file, new DateTime(ticks, DateTimeKind.Utc));
        File.WriteAllLines(known, [seen, File.GetLastWriteTimeUtc(file).Ticks.ToString()]);
    }

    /// <summary>A sum over what users can see.</summary>
    static string Seen(string file, IAssemblyResolver resolver)
    {
        using ModuleDefinition module = ModuleDefinition.ReadModule(file, new ReaderParameters { InMemory = true, AssemblyResolver = resolver });
        foreach (TypeDefinition type in module.Types.Where(IsInside).ToArray()) module.Types.Remove(type);
        foreach (TypeDefinition type in module.GetTypes().ToArray())
        {
            foreach (TypeDefinition nested in type.NestedTypes.Where(IsInside).ToArray()) type.NestedTypes.Remove(nested);
            foreach (MethodDefinition method in type.Methods.Where(IsInside).ToArray()) type.Methods.Remove(method);
            // They name the state machines that are gone now.
            foreach (MethodDefinition method in type.Methods)
                foreach (CustomAttribute mark in method.CustomAttributes.Where(a => a.AttributeType.Name.EndsWith("StateMachineAttribute", StringComparison.Ordinal)).ToArray())
                    method.CustomAttributes.Remove(mark);
        }
        using var bytes = new MemoryStream();
        // The compiler's own number and time are sums over everything.
        module.Write(bytes, new WriterParameters { DeterministicMvid = true, Timestamp = 0 });
        return Convert.ToHexString(SHA256.HashData(bytes.ToArray()));
    }

    /// <summary>Closures, state machines, local functions and constant data. Fixed buffers and extension blocks have such names too, and are seen from outside.</summary>
    static bool IsInside(MemberReference member) =>
        member.Name.StartsWith("<>", StringComparison.Ordinal) || member.Name.StartsWith("<PrivateImplementationDetails>", StringComparison.Ordinal) ||
        member.Name.Contains(">d__") || member.Name.Contains(">g__") || member.Name.Contains(">b__");
}
