/*
 * Turns the behaviour of a BattleMode into lines of text that can be compared. Reflection finds
 * the overridable properties and methods of BattleMode, Ask calls them on the given mode, and
 * Write prints the answers. The first line names the properties that are true, the second gives
 * the other values, and each further line shows one method with its answers to all combinations of
 * sample arguments. A new virtual rule of a suitable type therefore shows up without a change
 * here.
 */
using System.Globalization;
using System.Reflection;

namespace Torvane.Tests;

/// <summary>All that a mode answers when the battle asks for its rules.</summary>
static class Rules
{
    /// <summary>
    /// Sample arguments by parameter type. Cases multiplies them, so one more number lengthens the
    /// line of each method that takes an int.
    /// </summary>
    static readonly object[] numbers = [0, 4, 12], parts = [10f], both = [false, true];

    public static List<string> Of(BattleMode mode)
    {
        const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // The getters come from BattleMode, but invoking them dispatches to the mode's own
        // overrides. Sorting by name keeps the text independent of the order of declaration, and
        // ToArray lets both lines below share one round of asking.
        var rules = typeof(BattleMode).GetProperties(Members).Where(static rule => rule.CanRead && rule.GetMethod.IsVirtual).OrderBy(static rule => rule.Name)
            .Select(rule => (rule.Name, Answer: Ask(rule.GetMethod, mode))).ToArray();
        // False, null and other reference objects are left out of the two property lines; enums
        // and structs pass as value types. Methods need at least one parameter, and sample values
        // for each of them. Overloads are ordered by the type of their first parameter.
        return
        [
            string.Join(' ', rules.Where(static rule => rule.Answer is true).Select(static rule => rule.Name)),
            string.Join(" · ", rules.Where(static rule => rule.Answer is int or float or string or ValueType and not bool).Select(static rule => $"{rule.Name} {Write(rule.Answer)}")),
            .. from rule in typeof(BattleMode).GetMethods(Members)
               where rule.IsVirtual && !rule.IsSpecialName && rule.ReturnType.IsValueType && rule.ReturnType != typeof(void) && rule.DeclaringType == typeof(BattleMode) && rule.Name != nameof(BattleMode.EndsItself)
               let asked = rule.GetParameters()
               where asked.Length > 0 && asked.All(static part => Values(part.ParameterType) != null)
               orderby rule.Name, asked[0].ParameterType.Name
               select $"{rule.Name} {string.Join(" · ", Cases(asked).Select(values => $"{string.Join(' ', values.Select(Write))}: {Write(Ask(rule, mode, values))}"))}",
        ];
    }

    /// <summary>
    /// Null marks a type without samples, which keeps a method that takes it out of the list.
    /// </summary>
    static object[] Values(Type type) => type == typeof(int) ? numbers : type == typeof(float) ? parts : type == typeof(bool) ? both
        : type.IsEnum ? [.. Enum.GetValues(type).Cast<object>()] : null;

    /// <summary>
    /// Builds the cross product from one empty case, the last parameter changing fastest. An int
    /// and a bool give 3 × 2 = 6 cases: 0 False, 0 True, 4 False and so on.
    /// </summary>
    static IEnumerable<object[]> Cases(ParameterInfo[] asked) => asked.Aggregate((IEnumerable<object[]>)[[]],
        static (cases, part) => cases.SelectMany(_ => Values(part.ParameterType), static (values, value) => (object[])[.. values, value]));

    /// <summary>
    /// Only an exception thrown inside the rule becomes null; a call with unsuitable arguments
    /// still fails loudly. A null answer drops a property from its line and leaves a blank after
    /// the colon for a method.
    /// </summary>
    static object Ask(MethodInfo rule, BattleMode mode, params object[] values)
    {
        try
        {
            return rule.Invoke(mode, values);
        }
        catch (TargetInvocationException)
        {
            return null; // it is for another battle
        }
    }

    /// <summary>
    /// Floats get at most three decimals and a point whatever the machine's culture, so 0.5 reads
    /// the same everywhere. Null becomes an empty text.
    /// </summary>
    static string Write(object answer) => answer is float number ? number.ToString("0.###", CultureInfo.InvariantCulture) : $"{answer}";
}
