using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>
/// All that is kept by a pair of methods, as GetPiggyEXP and SetPiggyEXP, or by a property: some set a value, others add to it, count one more or keep the best.
/// The files in Stored have what each answers after the same few calls, also for the next one of its kind. See <see cref="Kept"/>.
/// </summary>
public sealed class StoredTests
{
    const string Folder = "Stored";
    const int One = 1, Next = 2;
    const BindingFlags Statics = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly object[] numbers = [3, 5, 1, 0, 4, 1000], switches = [true, false, true];

    /// <summary>They keep what others name, or know by more than a number.</summary>
    static readonly string[] others = ["WKEncryptedData", "DecodeData", "Inventory", "ZarozedManager"];

    [Theory, InlineData("player")]
    public void Each_value_answers_what_it_did_and_is_there_after_a_restart(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        var pairs = typeof(ItemManager).Assembly.GetTypes().Where(static type => !type.ContainsGenericParameters && !others.Contains(type.Name))
            .SelectMany(static type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly).Select(Pair.Of)
                .Concat(type.GetProperties(Statics).Select(Pair.Of))).OfType<Pair>()
            .OrderBy(static pair => $"{pair.Set.DeclaringType.Name}.{pair.Set.Name}", StringComparer.Ordinal).ToArray();
        var found = pairs.Select(static pair => pair.Try()).ToList();
        var before = pairs.Select(static pair => pair.Read(One)).ToArray();
        game.Restart();
        GalleryGuide.StandStill();
        for (var i = 0; i < pairs.Length; i++)
            if (pairs[i].Read(One) is var now && now != before[i])
                found[i] += pairs[i].IsProperty ? ", of this run" : $", {now} after a restart";
        Kept.Check(Folder, file, found);
    }

    sealed record Pair(MethodInfo Get, MethodInfo Set, int Value)
    {
        public bool IsProperty => Set.IsSpecialName;

        public static Pair Of(MethodInfo set)
        {
            if (!set.Name.StartsWith("Set", StringComparison.Ordinal) || set.DeclaringType.GetMethod("G" + set.Name[1..], BindingFlags.Public | BindingFlags.Static) is not { } get)
                return null;
            var parameters = set.GetParameters();
            var value = Array.FindIndex(parameters, static parameter => parameter.Name == "value");
            if (value < 0)
                value = Array.FindLastIndex(parameters, static parameter => parameter.ParameterType == typeof(int) || parameter.ParameterType == typeof(bool));
            return value >= 0 && get.GetParameters().Length < parameters.Length && get.GetParameters().All(static parameter => parameter.ParameterType.IsValueType)
                ? new(get, set, value) : null;
        }

        /// <summary>What has code of its own: the others are kept nowhere.</summary>
        public static Pair Of(PropertyInfo property) => property is { GetMethod: { } get, SetMethod: { } set } && !set.IsDefined(typeof(CompilerGeneratedAttribute))
            && (property.PropertyType == typeof(int) || property.PropertyType == typeof(bool)) ? new(get, set, 0) : null;

        public string Try()
        {
            var values = Set.GetParameters()[Value].ParameterType == typeof(bool) ? switches : numbers;
            var (before, next) = (Read(One), Read(Next));
            string[] answers = [.. values.Select(value =>
            {
                Write(One, value);
                return Read(One);
            })];
            var told = $"{Set.DeclaringType.Name}.{Set.Name[3..].TrimStart('_')}: {before}, {string.Join(' ', answers)}";
            if (Get.GetParameters().Length == 0)
                return told;
            told += next == Read(Next) ? "" : $", the next one {next} {Read(Next)}";
            Write(Next, values[0]);
            return Read(One) == answers[^1] ? told : $"{told}, {Read(One)} with the next one";
        }

        public string Read(int which) => $"{Get.Invoke(null, Chosen(Get, which))}";

        void Write(int which, object value)
        {
            var all = Chosen(Set, which);
            all[Value] = value;
            Set.Invoke(null, all);
        }

        /// <summary>Of a ship's skins the skin is the next one, not the ship.</summary>
        object[] Chosen(MethodInfo method, int which) =>
            [.. method.GetParameters().Select(parameter => Default(parameter, Get.GetParameters() is [var ship, _] && parameter.Name == ship.Name ? One : which))];

        static object Default(ParameterInfo parameter, int which) => parameter.ParameterType switch
        {
            { IsEnum: true } type => Enum.ToObject(type, which),
            var type when type == typeof(int) => which,
            var type when type == typeof(string) => "",
            var type when type.IsValueType => Activator.CreateInstance(type),
            _ => null,
        };
    }
}
