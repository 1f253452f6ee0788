/*
 * Asks a battle mode, by reflection, for the answers of the virtual properties and methods that
 * BattleMode declares, and turns them into lines of text that a test can compare. Of puts the
 * lines together: first what Change sees Adjust do to an enemy, then the names of the properties
 * that are true, then the properties with other values, then a line for each method. Cases makes
 * the arguments from the samples in Values, Ask makes the call and Write gives the answer a fixed
 * form. Members that a derived mode adds by itself are not asked, while its overrides are.
 */
using System.Globalization;
using System.Reflection;

namespace Torvane.Tests;

/// <summary>All that a mode answers when the battle asks for its rules.</summary>
static class Rules
{
    /// <summary>What is more than an answer.</summary>
    static readonly string[] deeds = [nameof(BattleMode.EndsItself), nameof(BattleMode.SettleWin), nameof(BattleMode.SettleLoss), nameof(BattleMode.CrystalOf)];

    /// <summary>
    /// Samples for a parameter by its type. They multiply: a method that takes a number and a bool
    /// is asked 3 × 2 = 6 times.
    /// </summary>
    static readonly object[] numbers = [0, 4, 12], parts = [10f], both = [false, true];

    /// <summary>
    /// Sorting by name, and overloads by the type of their first parameter, keeps the lines in one
    /// order, which reflection does not promise. False and null answers are left out, so a method
    /// that has no others still gives a line with its bare name.
    /// </summary>
    public static List<string> Of(BattleMode mode)
    {
        const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var rules = typeof(BattleMode).GetProperties(Members).Where(static rule => rule.CanRead && rule.GetMethod.IsVirtual).OrderBy(static rule => rule.Name)
            .Select(rule => (rule.Name, Answer: Ask(rule.GetMethod, mode))).ToArray();
        return
        [
            Change(mode),
            string.Join(' ', rules.Where(static rule => rule.Answer is true).Select(static rule => rule.Name)),
            string.Join(" · ", rules.Where(static rule => rule.Answer is string or ValueType and not bool)
                .Select(static rule => $"{rule.Name} {Write(rule.Answer)}")),
            .. from rule in typeof(BattleMode).GetMethods(Members)
               where rule.IsVirtual && !rule.IsSpecialName && rule.DeclaringType == typeof(BattleMode) && !deeds.Contains(rule.Name)
                   && rule.ReturnType.IsValueType && rule.ReturnType != typeof(void)
               let asked = rule.GetParameters()
               where asked.Length > 0 && asked.All(static part => Values(part.ParameterType) != null)
               orderby rule.Name, asked[0].ParameterType.Name
               let answers = Cases(asked).Select(values => (Of: string.Join(' ', values.Select(Write)), Answer: Ask(rule, mode, values)))
               select $"{rule.Name} {string.Join(" · ", answers.Where(static answer => answer.Answer is not (false or null)).Select(static answer =>
                   answer.Answer is true ? answer.Of : $"{answer.Of}: {Write(answer.Answer)}"))}",
        ];
    }

    /// <summary>What becomes of an enemy who silences guns and brings power.</summary>
    static string Change(BattleMode mode)
    {
        // Works by difference: the fields are written as "name value" and those that a fresh
        // object has too are taken away, so hp raised from 100 to 150 leaves "hp 150". The seed
        // makes chance repeat itself.
        var (record, flight) = (Enemy(), Flight());
        Rand.Seed(1);
        try
        {
            mode.Adjust(Scenes.Find<SpawnEnemy>(), record, flight, 1);
        }
        catch (NullReferenceException)
        {
            return ""; // nobody is there
        }
        return string.Join(' ', Fields(record).Except(Fields(Enemy())).Concat(Fields(flight).Except(Fields(Flight()))));

        static EnemyObject Enemy() => new()
        {
            hp = 100, isFire = true, isFrozenAttack = true, dropBonusEnemy = (int)DropBonusEnemy.bullet, delayStartFire = 2, speedBullet = 4, timeLoop = 5,
        };
        static EnemyFlyObject Flight() => new() { delayTimeStart = 4, durationMove = 4, durationHit = 2 };
        // Only primitive fields are compared; a change in an enum, a string or an object does not
        // show.
        static IEnumerable<string> Fields(object of) => of.GetType().GetFields().Where(static field => field.FieldType.IsPrimitive)
            .Select(field => $"{field.Name} {Write(field.GetValue(of))}");
    }

    /// <summary>
    /// Null means that there is no sample for the type, and Of then skips the methods that ask for
    /// it.
    /// </summary>
    static object[] Values(Type type) => type == typeof(int) ? numbers : type == typeof(float) ? parts : type == typeof(bool) ? both
        : type.IsEnum ? [.. Enum.GetValues(type).Cast<object>()] : type == typeof(GameManager) ? [GameManager.Instance] : null;

    /// <summary>
    /// Begins with one empty row and lengthens it by each parameter in turn. For a number and a
    /// bool the rows are 0 false, 0 true, 4 false, 4 true, 12 false, 12 true.
    /// </summary>
    static IEnumerable<object[]> Cases(ParameterInfo[] asked) => asked.Aggregate((IEnumerable<object[]>)[[]],
        static (cases, part) => cases.SelectMany(_ => Values(part.ParameterType), static (values, value) => (object[])[.. values, value]));

    /// <summary>
    /// Invoke wraps what the rule itself throws in a TargetInvocationException. The null that is
    /// returned for it drops out of the text like an answer of nothing.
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
    /// Three decimals and the invariant culture keep the text alike on every machine: 0.12345
    /// becomes 0.123.
    /// </summary>
    static string Write(object answer) => answer switch
    {
        float number => number.ToString("0.###", CultureInfo.InvariantCulture),
        GameManager => "now",
        _ => $"{answer}",
    };
}
