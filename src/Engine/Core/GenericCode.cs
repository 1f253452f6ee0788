using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Torvane.Engine;

/// <summary>
/// A list of colours is other code than a list of numbers, and each is compiled for itself: one sorted
/// query over a new kind of value costs thirty methods. This finds what a method uses of the kind, and
/// what that uses in turn. For classes all is one code, which the runtime brings along.
/// </summary>
sealed class GenericCode
{
    const byte LongCode = 0xFE;

    static readonly OperandType[] operands = Operands(isLong: false), longOperands = Operands(isLong: true);

    /// <summary>What a query does once it runs. The rest of its methods are for special cases.</summary>
    static readonly HashSet<string> steps =
        ["MoveNext", "get_Current", "Dispose", "GetEnumerator", "ToArray", "ToList", "GetCount", "GetEnumerableSorter", "ComputeKeys", "QuickSort",
            "CompareAnyKeys"];

    readonly HashSet<(MethodBase, string)> methods = [];
    readonly HashSet<Type> types = [];

    public void Compile(MethodBase user)
    {
        if (user.GetMethodBody()?.GetILAsByteArray() is not { } code)
            return;
        var ofType = user.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        var own = user.IsGenericMethod ? user.GetGenericArguments() : null;
        foreach (var token in Tokens(code))
            if (Resolve(user.Module, token, ofType, own) is MethodBase used)
                Use(used);
    }

    void Use(MethodBase method)
    {
        if (method.DeclaringType is not { } type || method.IsAbstract || method.ContainsGenericParameters || type.ContainsGenericParameters)
            return;
        Type[] arguments = [.. type.IsGenericType ? type.GetGenericArguments() : [], .. method.IsGenericMethod ? method.GetGenericArguments() : []];
        if (!Array.Exists(arguments, static argument => argument.IsValueType)
            || !methods.Add((type.Module.ResolveMethod(method.MetadataToken), string.Join(',', arguments.Select(Name)))))
            return;
        Compiling.Prepare(method, arguments);
        if (type.Namespace is not ("System.Linq" or "System.Collections.Generic"))
            return;
        if (types.Add(type))
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        Compile(method);
        if (method.IsConstructor && type.Namespace == "System.Linq")
            for (var part = type; part != null; part = part.BaseType)
                foreach (var step in part.GetMethods(Compiling.All))
                    if (step.IsVirtual && steps.Contains(step.Name[(step.Name.LastIndexOf('.') + 1)..]))
                        Use(step);
    }

    static MemberInfo Resolve(Module module, int token, Type[] ofType, Type[] own)
    {
        try
        {
            return module.ResolveMember(token, ofType, own);
        }
        catch (Exception exception) when (exception is ArgumentException or BadImageFormatException
            or TypeLoadException or MissingMemberException or FileNotFoundException)
        {
            return null; // nothing that this call could reach
        }
    }

    /// <summary>One name for all classes, as they share their code.</summary>
    static string Name(Type type) => !type.IsValueType ? ""
        : type.IsGenericType ? $"{type.Name}<{string.Join(',', type.GetGenericArguments().Select(Name))}>" : type.FullName;

    static List<int> Tokens(byte[] code)
    {
        var tokens = new List<int>();
        for (var at = 0; at < code.Length;)
        {
            var operand = code[at] == LongCode ? longOperands[code[++at]] : operands[code[at]];
            at++;
            if (operand is OperandType.InlineMethod or OperandType.InlineTok)
                tokens.Add(BitConverter.ToInt32(code, at));
            at += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
        return tokens;
    }

    static OperandType[] Operands(bool isLong)
    {
        var operands = new OperandType[256];
        foreach (var field in typeof(OpCodes).GetFields())
            if (field.GetValue(null) is OpCode code && code.Size > 1 == isLong)
                operands[(byte)code.Value] = code.OperandType;
        return operands;
    }
}
