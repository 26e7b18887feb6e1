/*
 * Weaves script slots into one marked class with Mono.Cecil, in memory; writing the module is left
 * to the caller. The constructor prepares references to the engine's slot type and an empty nested
 * class. Run then gives each method that HasSlot allows a static field, a static method from
 * MakeRun and a test from AddTest, and adds a base entry where an override replaces something.
 * Callers must ask IsMarked first, since the constructor needs the mark, and IsDone, since a
 * second pass would add everything again.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;

namespace Weaver;

/// <summary>
/// Gives the methods of one class their override slots. Each gets a static field in a nested class, so that reading it does
/// not start the class's own initialisers early, a test at its head, and beside the field a method that runs the script:
/// kept apart, it leaves small methods small.
/// </summary>
/// <remarks>
/// A method becomes:
/// <code>
/// if (__Slots.__Makeup0_Name is { } slot) return __Slots.Run0_Name(slot, this, arguments);
/// </code>
/// A constructor does the same after its own work.
/// </remarks>
sealed class SlotWeaver
{
    const string Mark = "Engine.ScriptSlotsAttribute", Container = "__Slots";

    readonly TypeDefinition type, slots;
    readonly ModuleDefinition module;
    readonly TypeReference slotType;
    readonly MethodReference slotCall;

    public static bool IsMarked(TypeDefinition type) => HasMark(type);
    public static bool IsDone(TypeDefinition type) => type.NestedTypes.Any(t => t.Name == Container);

    static bool HasMark(ICustomAttributeProvider member) => member.HasCustomAttributes && member.CustomAttributes.Any(a => a.AttributeType.FullName == Mark);

    public SlotWeaver(TypeDefinition type)
    {
        this.type = type;
        module = type.Module;
        // The slot type is looked for where the mark comes from, so the engine assembly need not
        // be opened for it.
        IMetadataScope engine = type.CustomAttributes.First(a => a.AttributeType.FullName == Mark).AttributeType.Scope;
        slotType = new TypeReference("Engine", "ScriptSlot", module, engine);
        // This signature is written by hand and must match the engine's: an instance method Call
        // that takes a method handle, a type handle and an object array, and returns an object. A
        // difference would show only when the woven code runs.
        slotCall = new MethodReference("Call", module.TypeSystem.Object, slotType) { HasThis = true };
        slotCall.Parameters.Add(new ParameterDefinition(System("RuntimeMethodHandle")));
        slotCall.Parameters.Add(new ParameterDefinition(System("RuntimeTypeHandle")));
        slotCall.Parameters.Add(new ParameterDefinition(new ArrayType(module.TypeSystem.Object)));

        slots = new TypeDefinition("", Container, TypeAttributes.NestedPrivate | TypeAttributes.Abstract | TypeAttributes.Sealed | TypeAttributes.BeforeFieldInit, module.TypeSystem.Object);
        // In metadata a nested class does not inherit the type parameters around it, so it needs
        // its own. The slots of a generic class are thus separate for each closed type, such as
        // one set for int and another for string.
        CopyParameters(type, slots);
    }

    /// <summary>
    /// The last argument says that the type is a struct, which both handles are; signatures encode
    /// structs and classes differently.
    /// </summary>
    TypeReference System(string name) => new("System", name, module, module.TypeSystem.CoreLibrary, true);

    public void Run()
    {
        var counts = new Dictionary<string, int>();
        // The array is needed because the loop adds base entries to the same method list.
        foreach (MethodDefinition method in type.Methods.Where(HasSlot).ToArray())
        {
            // Overloads are told apart by a number per name, in the order of the class: the first
            // Jump gets -1 + 1 = 0, the second 1. A method without a slot takes no number.
            int number = counts[method.Name] = counts.GetValueOrDefault(method.Name, -1) + 1;
            string name = method.IsConstructor ? "_c__Makeup" + number + "_ctor" : "__Makeup" + number + "_" + method.Name;
            var field = new FieldDefinition(name, FieldAttributes.Public | FieldAttributes.Static, slotType);
            slots.Fields.Add(field);
            MethodDefinition run = MakeRun(method, "Run" + number + "_" + method.Name);
            slots.Methods.Add(run);
            AddTest(method, field, run);
            if (Replaced(method) is { } replaced) type.Methods.Add(MakeBaseEntry(method, replaced));
        }
        // The nested class is what IsDone looks for.
        type.NestedTypes.Add(slots);
    }

    /// <summary>The method of a base class that this one replaces, if it does anything.</summary>
    MethodDefinition Replaced(MethodDefinition method)
    {
        // Only an override is virtual without a new slot.
        if (!method.IsVirtual || method.IsNewSlot || method.HasGenericParameters) return null;
        // The nearest match ends the search, even when it gives null. Parameter types are compared
        // by full name, so another overload is not taken for the replaced method.
        for (TypeDefinition above = type.BaseType?.Resolve(); above is not null; above = above.BaseType?.Resolve())
            if (above.Methods.FirstOrDefault(m => m.IsVirtual && m.Name == method.Name && m.Parameters.Select(p => p.ParameterType.FullName).SequenceEqual(method.Parameters.Select(p => p.ParameterType.FullName))) is { } found)
                // The engine's own callbacks are empty, and generic bases would need their arguments filled in.
                return found.IsAbstract || above.HasGenericParameters || above.FullName is "Engine.Component" or "System.Object" ? null : found;
        return null;
    }

    /// <summary>Lets a script function in the slot call the method that its own one replaces.</summary>
    MethodDefinition MakeBaseEntry(MethodDefinition method, MethodDefinition replaced)
    {
        var entry = new MethodDefinition("__Base_" + method.Name, MethodAttributes.Public | MethodAttributes.HideBySig, method.ReturnType);
        ILProcessor il = entry.Body.GetILProcessor();
        il.Emit(OpCodes.Ldarg_0);
        foreach (ParameterDefinition parameter in method.Parameters)
        {
            var own = new ParameterDefinition(parameter.Name, parameter.Attributes, parameter.ParameterType);
            entry.Parameters.Add(own);
            il.Emit(OpCodes.Ldarg, own);
        }
        // A plain call, not a virtual one: that would reach the override again, and a script
        // calling its base from there would never come back.
        il.Emit(OpCodes.Call, module.ImportReference(replaced));
        il.Emit(OpCodes.Ret);
        entry.Body.OptimizeMacros();
        return entry;
    }

    static bool HasSlot(MethodDefinition method)
    {
        // Left out are methods without a body, static constructors, and lambdas and local
        // functions, whose names begin with '<'.
        if (!method.HasBody || (method.IsConstructor && method.IsStatic) || method.Name.StartsWith('<')) return false;
        if (method.HasGenericParameters && !HasMark(method)) return false;
        // The accessors of { get; set; } count as written; everything else that the compiler adds does not.
        if (!method.IsGetter && !method.IsSetter && method.CustomAttributes.Any(a => a.AttributeType.Name == "CompilerGeneratedAttribute")) return false;
        // A ref parameter passes, as its value can be boxed and written back. A ref return does
        // not, as the boxed result has no variable to point to.
        return !method.ReturnType.IsByReference && method.Parameters.Select(p => p.ParameterType).Append(method.ReturnType).All(CanBeObject);
    }

    /// <summary>
    /// Arguments and results travel as objects, which these types cannot become. The element type
    /// is compared because the name of Span&lt;int&gt; also holds its argument.
    /// </summary>
    static bool CanBeObject(TypeReference type) =>
        !Plain(type).IsPointer && !Plain(type).IsFunctionPointer && Plain(type).GetElementType().FullName is not ("System.Span`1" or "System.ReadOnlySpan`1" or "System.TypedReference");

    /// <summary>Without the reference and the compiler's marks around it.</summary>
    static TypeReference Plain(TypeReference type)
    {
        while (type is ByReferenceType or IModifierType) type = type is ByReferenceType reference ? reference.ElementType : ((IModifierType)type).ElementType;
        // An in parameter of a virtual method can be int& with a modifier around it; the loop
        // takes off both and leaves int.
        return type;
    }

    /// <summary>Packs the arguments, runs the script function, unpacks what it returned.</summary>
    MethodDefinition MakeRun(MethodDefinition method, string name)
    {
        var run = new MethodDefinition(name, MethodAttributes.Public | MethodAttributes.Static | MethodAttributes.HideBySig, method.ReturnType);
        // The types taken from the method still name the old type parameters. That works because
        // signatures hold just their positions, which the copies keep.
        CopyParameters(method, run);
        run.Parameters.Add(new ParameterDefinition("slot", ParameterAttributes.None, slotType));
        TypeReference self = Own(type, slots.GenericParameters);
        // In a struct's method this is an address, so self must be a reference there.
        if (method.HasThis) run.Parameters.Add(new ParameterDefinition("self", ParameterAttributes.None, type.IsValueType ? new ByReferenceType(self) : self));
        // Counts what stands before the method's own parameters: 2 with self, 1 for a static
        // method.
        int shift = run.Parameters.Count;
        foreach (ParameterDefinition parameter in method.Parameters) run.Parameters.Add(new ParameterDefinition(parameter.Name, ParameterAttributes.None, parameter.ParameterType));

        var arguments = new VariableDefinition(new ArrayType(module.TypeSystem.Object));
        run.Body.Variables.Add(arguments);
        run.Body.InitLocals = true;
        ILProcessor il = run.Body.GetILProcessor();
        // The slot itself is not passed on, so the array is one shorter than the parameters, and
        // parameter i goes to element i - 1. Jump(int height, ref int count) has slot, self,
        // height and count, and fills three elements.
        il.Emit(OpCodes.Ldc_I4, run.Parameters.Count - 1);
        il.Emit(OpCodes.Newarr, module.TypeSystem.Object);
        il.Emit(OpCodes.Stloc, arguments);
        for (int i = 1; i < run.Parameters.Count; i++)
        {
            TypeReference plain = Plain(run.Parameters[i].ParameterType);
            il.Emit(OpCodes.Ldloc, arguments);
            il.Emit(OpCodes.Ldc_I4, i - 1);
            il.Emit(OpCodes.Ldarg, run.Parameters[i]);
            if (IsReference(run.Parameters[i])) il.Emit(OpCodes.Ldobj, plain);
            // Boxing leaves a reference type as it is and also works for a type parameter, so no
            // case is needed here.
            il.Emit(OpCodes.Box, plain);
            il.Emit(OpCodes.Stelem_Ref);
        }

        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldtoken, OnOwn(method, self, run));
        // The method handle alone does not tell which closed type a method of a generic class
        // belongs to, so the type goes along.
        il.Emit(OpCodes.Ldtoken, self);
        il.Emit(OpCodes.Ldloc, arguments);
        il.Emit(OpCodes.Callvirt, slotCall);

        // Values of ref and out parameters are copied back from the array; in parameters are
        // read-only and skipped. The result of the call stays on the stack below all this. For
        // count in the example, index 1 and shift 2 give parameter 3 and element 2.
        foreach (ParameterDefinition parameter in method.Parameters.Where(p => IsReference(p) && !(p.IsIn && !p.IsOut)))
        {
            TypeReference plain = Plain(parameter.ParameterType);
            int index = parameter.Index + shift;
            il.Emit(OpCodes.Ldarg, run.Parameters[index]);
            il.Emit(OpCodes.Ldloc, arguments);
            il.Emit(OpCodes.Ldc_I4, index - 1);
            il.Emit(OpCodes.Ldelem_Ref);
            il.Emit(OpCodes.Unbox_Any, plain);
            il.Emit(OpCodes.Stobj, plain);
        }
        // The stack must be empty at the return of a void method, so the result is dropped.
        // Otherwise its type must fit: a boxed long for an int throws InvalidCastException.
        if (method.ReturnType.FullName == "System.Void") il.Emit(OpCodes.Pop);
        else il.Emit(OpCodes.Unbox_Any, method.ReturnType);
        il.Emit(OpCodes.Ret);
        run.Body.OptimizeMacros();
        return run;
    }

    static bool IsReference(ParameterDefinition parameter) => parameter.ParameterType is ByReferenceType or IModifierType { ElementType: ByReferenceType };

    void AddTest(MethodDefinition method, FieldDefinition field, MethodDefinition run)
    {
        MethodBody body = method.Body;
        // Short branches reach about 127 bytes, and the added code could push a target further
        // away. They are made long here and shortened again at the end where they fit.
        body.SimplifyMacros();
        ILProcessor il = body.GetILProcessor();
        TypeReference container = Own(slots, type.GenericParameters);
        SequencePoint firstLine = method.DebugInformation.SequencePoints.FirstOrDefault(p => !p.IsHidden);

        Instruction read = il.Create(OpCodes.Ldsfld, new FieldReference(field.Name, slotType, container));
        Instruction filled = il.Create(OpCodes.Nop);
        // With an empty slot the null is doubled, tested and popped, which leaves the stack as it
        // was. With a filled one, a copy stays for the call at the end.
        Instruction[] test = [read, il.Create(OpCodes.Dup), il.Create(OpCodes.Brtrue, filled), il.Create(OpCodes.Pop)];
        Instruction end = method.IsConstructor ? read : filled;
        // A handler without an end reaches to the end of the body and would swallow the code
        // appended below, so it is closed at the first appended instruction.
        foreach (ExceptionHandler handler in body.ExceptionHandlers) handler.HandlerEnd ??= end;
        if (method.IsConstructor)
        {
            foreach (Instruction instruction in body.Instructions.Where(i => i.OpCode == OpCodes.Ret).ToArray())
            {
                // The returns are changed in place, so branches that lead to them stay valid and
                // now reach the test.
                instruction.OpCode = OpCodes.Br;
                instruction.Operand = read;
            }
            foreach (Instruction instruction in test) il.Append(instruction);
            il.Append(il.Create(OpCodes.Ret));
        }
        else
        {
            Instruction first = body.Instructions[0];
            // Branches to the old first instruction still lead there, so a loop that starts the
            // method does not repeat the test.
            foreach (Instruction instruction in test) il.InsertBefore(first, instruction);
        }

        // The rare path stands at the end, with the slot on the stack.
        il.Append(filled);
        // The order must be that of the parameters in MakeRun: slot, self, then the arguments.
        if (method.HasThis) il.Append(il.Create(OpCodes.Ldarg, body.ThisParameter));
        foreach (ParameterDefinition parameter in method.Parameters) il.Append(il.Create(OpCodes.Ldarg, parameter));
        il.Append(il.Create(OpCodes.Call, OnOwn(run, container, method)));
        il.Append(il.Create(OpCodes.Ret));
        body.OptimizeMacros();

        // Errors of the script function are shown at the method's first line.
        if (firstLine is not null)
            method.DebugInformation.SequencePoints.Add(new SequencePoint(filled, firstLine.Document)
            {
                StartLine = firstLine.StartLine, StartColumn = firstLine.StartColumn, EndLine = firstLine.EndLine, EndColumn = firstLine.EndColumn,
            });
    }

    /// <summary>The type as its own code sees it: generic ones closed over their own parameters.</summary>
    static TypeReference Own(TypeDefinition type, IEnumerable<GenericParameter> parameters)
    {
        // Inside Box<T> the bare definition would mean the open type, so code there must name Box
        // closed over its own T.
        if (!type.HasGenericParameters) return type;
        var own = new GenericInstanceType(type);
        foreach (GenericParameter parameter in parameters) own.GenericArguments.Add(parameter);
        return own;
    }

    /// <summary>The method on such a type, for use inside a caller with the same type parameters.</summary>
    static MethodReference OnOwn(MethodDefinition method, TypeReference owner, MethodDefinition caller)
    {
        MethodReference reference = method;
        if (owner is GenericInstanceType)
        {
            // The signature stays that of the definition, with its type parameters unfilled; the
            // owner alone carries the arguments.
            reference = new MethodReference(method.Name, method.ReturnType, owner) { HasThis = method.HasThis, ExplicitThis = method.ExplicitThis, CallingConvention = method.CallingConvention };
            foreach (ParameterDefinition parameter in method.Parameters) reference.Parameters.Add(new ParameterDefinition(parameter.ParameterType));
            foreach (GenericParameter parameter in method.GenericParameters) reference.GenericParameters.Add(new GenericParameter(parameter.Name, reference));
        }
        if (!method.HasGenericParameters) return reference;
        var closed = new GenericInstanceMethod(reference);
        // The caller's type parameters are taken by position, so it must have as many as the
        // method, in the same order.
        foreach (GenericParameter parameter in caller.GenericParameters) closed.GenericArguments.Add(parameter);
        return closed;
    }

    static void CopyParameters(IGenericParameterProvider from, IGenericParameterProvider to)
    {
        foreach (GenericParameter parameter in from.GenericParameters)
        {
            // Variance is allowed on interfaces and delegates alone, so it is removed for the
            // nested class and its methods.
            var copy = new GenericParameter(parameter.Name, to) { Attributes = parameter.Attributes & ~GenericParameterAttributes.VarianceMask };
            // Without the constraints, the copy could not be used as an argument for the type it
            // was copied from.
            foreach (GenericParameterConstraint constraint in parameter.Constraints) copy.Constraints.Add(new GenericParameterConstraint(constraint.ConstraintType));
            to.GenericParameters.Add(copy);
        }
    }
}
