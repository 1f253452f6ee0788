/*
 * Finds the static lookup methods of two assemblies by reflection, calls them with many arguments
 * and compares the answers with a kept text. Ask does this once for a new player and once for an
 * advanced one. IsTable chooses the methods, Rows varies one parameter while the others stand
 * still, Tell turns an answer into words and Write shortens the rows to one line. The calls share
 * the static state of the game, so saving is blocked while they run and the random numbers are
 * seeded before each.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>
/// All that the game looks up by a number or a name, as what a place, a level, a ship or its skin is worth, is asked for each of them. The lines in Tables have
/// where the answer changes: "TideAward.Gold(rank): 0 none, 1 100000, 2 50000"; any other number is 2. A line that says something else to a veteran stands there a
/// second time. See <see cref="Kept"/>.
/// </summary>
public sealed class TableTests
{
    /// <summary>
    /// Integers run from 0 to Last. More than MostSteps changes are cut down to samples, and
    /// MostOfList elements of a list are told. Beside is the integer given to the parameters that
    /// stand still, and for enums the position of the member.
    /// </summary>
    const int Last = 110, MostSteps = 40, MostOfList = 12, Beside = 2;

    /// <summary>They complain of a number that there is not, draw lots, or read texts and settings, which have files of their own.</summary>
    static readonly string[] others =
    [
        "CheckBossCrystalDone", "GetMedalByBoss", "RandomString", "RandomStringNumber", "RandomSyncLockInt", "EncodeValue", "NewId",
        "Text", "GetLocalizedValue", "GetBoolValue", "GetFloatValue", "GetIntValue", "GetStringValue", "Group", "Names",
    ];

    /// <summary>
    /// Except leaves just those veteran lines that differ from the beginner's, so
    /// "TideAward.Gold(rank): 0 none" would come back as "TideAward.Gold(rank) of a veteran: 0
    /// none". Ordinal sorting keeps the text independent of the culture and of the order in which
    /// reflection finds the methods.
    /// </summary>
    [Fact]
    public void Each_row_of_each_table_says_what_it_did()
    {
        var beginner = Ask(static () => { });
        var veteran = Ask(static () =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 120);
            // Sets the static field and the stored value in one go, so lookups agree whichever of
            // them they read.
            DecodeData.Set(GAMESTATE.VIP, ItemManager.vip = 8);
            DecodeData.Set(GAMESTATE.GOLD, 25_000);
            DecodeData.Set(GAMESTATE.CRYSTAl, 60);
            DecodeData.Set(GAMESTATE.PVP_POINT, 900);
            GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
            WKEncryptedData.SetInt("wonSurvival", 3);
            SurvivalJoinCost.IncreaseMatchCount();
            // Only kinds with an even number are given, so the answers of a veteran cover things
            // owned as well as things missing.
            foreach (var kind in Enum.GetValues<TypeRewardAll>().Where(static kind => (int)kind % 2 == 0 && RewardName.Of(kind).Family
                is RewardFamily.Pilot or RewardFamily.SuperWing or RewardFamily.ShipSkin))
                new Present(TransactionSource.Event, DetailSource.Event).Give(kind, 1);
        });
        Kept.Check("Tables", "All", [.. beginner.Concat(veteran.Except(beginner).Select(static line => line.Replace("): ", ") of a veteran: "))).Order(StringComparer.Ordinal)]);
    }

    /// <summary>
    /// The order matters: become and the first step may still save, so they come before the block
    /// on changes.
    /// </summary>
    static string[] Ask(Action become)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        Web.Server = LocalWorld.Answer;
        GAMESTATE.Us = new(); // whoever played before has filled it
        become();
        _ = GameContext.Instance;
        game.Step();
        // This delegate is static and would outlast the game, so the finally puts it back even if
        // a lookup fails.
        var outer = WKEncryptedData.changing;
        WKEncryptedData.changing = static _ => throw new NotSupportedException(); // who only looks something up changes nothing
        try
        {
            var tables = new[] { typeof(ItemManager), typeof(LocalWorld) }.SelectMany(static one => one.Assembly.GetTypes()).Where(static type => !type.ContainsGenericParameters && !type.IsEnum && !type.Name.Contains('<'))
                .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                .Where(IsTable).ToArray();
            // A method gives one line for each parameter: one with (rank, isWon) is told by rank
            // with isWon false, and by isWon with rank 2.
            string[] Lines() => [.. tables.SelectMany(static method => method.GetParameters().Select((_, column) => Tell(method, column))).Where(static line => line != null)];
            Lines(); // what is asked for the first time may have to be read
            return Lines();
        }
        finally
        {
            WKEncryptedData.changing = outer;
        }
    }

    /// <summary>Null where all rows are alike, or say no more than their own number.</summary>
    static string Tell(MethodInfo method, int column)
    {
        // A table is also dropped if it has more than nine answers but fewer than four once the
        // row's own name is cut out: "lv 0" to "lv 110" all become "lv ".
        var answers = Rows(method, column).Select(row => (row.Name, Answer: Tell(method, row.Values))).ToArray();
        var count = answers.DistinctBy(static row => row.Answer).Count();
        if (count == 1 || count > 9 && answers.Select(static row => row.Answer.Replace(row.Name, "")).Distinct().Count() < 4)
            return null;
        // The varied parameter appears by name and the others by their value, as in "Gold(rank,
        // 2)".
        var columns = method.GetParameters().Select((one, at) => at == column ? one.Name : $"{Other(one.ParameterType)}");
        return $"{method.DeclaringType.Name}.{method.Name}({string.Join(", ", columns)}): {Write(answers)}";
    }

    /// <summary>
    /// Property accessors, operators, lambdas and local functions are left out, as are parameters
    /// for which Rows has no values.
    /// </summary>
    static bool IsTable(MethodInfo method) => !method.IsSpecialName && !others.Contains(method.Name) && !method.ContainsGenericParameters && !method.Name.Contains('<')
        && IsTold(method.ReturnType) && method.GetParameters() is { Length: 1 or 2 or 3 } columns
        && columns.All(static column => column.ParameterType.IsEnum || column.ParameterType == typeof(int) || column.ParameterType == typeof(bool));

    /// <summary>
    /// Accepts the types that Tell can put into words, and looks into arrays and type arguments:
    /// int[] and List&lt;(int, bool)&gt; pass, List&lt;object&gt; does not. Whoever adds a type
    /// here should see that Tell has an arm for it.
    /// </summary>
    static bool IsTold(Type type) => type.IsEnum || type == typeof(int) || type == typeof(bool) || type == typeof(float) || type == typeof(long) || type == typeof(string)
        || type == typeof(TimeSpan) || type == typeof(PackItem) || type == typeof(Reward) || type.IsArray && IsTold(type.GetElementType())
        || IsRecord(type) || type.IsGenericType && type.GetGenericArguments().All(IsTold)
            && (typeof(ITuple).IsAssignableFrom(type) || typeof(IEnumerable).IsAssignableFrom(type) || Nullable.GetUnderlyingType(type) != null);

    /// <summary>
    /// Records are known by the PrintMembers method that the compiler gives them. Their public
    /// properties must be simple, since Tell goes through them one by one.
    /// </summary>
    static bool IsRecord(Type type) => type == typeof(SurvivalItemInfo) || type != typeof(Color) && type.GetMethod("PrintMembers", BindingFlags.Instance | BindingFlags.NonPublic) != null && type.GetProperties().All(static member => member.PropertyType.IsPrimitive || member.PropertyType.IsEnum || member.PropertyType == typeof(string));

    /// <summary>Each value of one column beside the same others.</summary>
    static IEnumerable<(string Name, object[] Values)> Rows(MethodInfo method, int column)
    {
        var kinds = method.GetParameters().Select(static one => one.ParameterType).ToArray();
        // Distinct is needed because enum names that share a number would give the same row twice.
        var values = kinds[column].IsEnum ? Enum.GetValues(kinds[column]).Cast<object>().Distinct()
            : kinds[column] == typeof(bool) ? [false, true] : Enumerable.Range(0, Last + 1).Cast<object>();
        return values.Select(value => ($"{value}", kinds.Select((kind, at) => at == column ? value : Other(kind)).ToArray()));
    }

    /// <summary>
    /// For enums this is the third member in the order of GetValues, or the value 0 if there are
    /// fewer than three.
    /// </summary>
    static object Other(Type kind) => kind == typeof(bool) ? false : kind.IsEnum ? Enum.GetValues(kind).Cast<object>().ElementAtOrDefault(Beside) ?? Enum.ToObject(kind, 0) : Beside;

    /// <summary>
    /// Seeding before each call makes an answer independent of the calls before it. An exception,
    /// also the one from a blocked change, reads "none" just like null.
    /// </summary>
    static string Tell(MethodInfo method, object[] values)
    {
        Rand.Seed(1);
        try
        {
            return Tell(method.Invoke(null, values));
        }
        catch (Exception)
        {
            return "none";
        }
    }

    /// <summary>
    /// The order of the arms counts: a string is also an IEnumerable and would otherwise be told
    /// letter by letter. Numbers use the invariant culture and three decimals, so 0.33333 is 0.333;
    /// 90.5 seconds are "90 s".
    /// </summary>
    static string Tell(object answer) => answer switch
    {
        null => "none",
        string text => text.Replace('\n', ' '),
        bool yes => yes ? "yes" : "no",
        float number => number.ToString("0.###", CultureInfo.InvariantCulture),
        TimeSpan time => $"{(int)time.TotalSeconds} s",
        PackItem item => $"{item.Kind} {item.Amount}",
        SurvivalItemInfo item => $"{item.type} {Tell(item.percent)}",
        Reward reward => $"{reward.rewardType} {reward.amount}",
        ITuple all => string.Join('/', Enumerable.Range(0, all.Length).Select(at => Tell(all[at]))),
        IEnumerable all => string.Join('+', all.Cast<object>().Take(MostOfList).Select(Tell)),
        _ when IsRecord(answer.GetType()) => string.Join('/', answer.GetType().GetProperties().Select(member => Tell(member.GetValue(answer)))),
        _ => $"{answer}",
    };

    static string Write((string Name, string Answer)[] answers)
    {
        // Keeps the first row and those that differ from the row before: none, 5, 5, 8 becomes "0
        // none, 1 5, 3 8".
        var steps = answers.Index().Where(row => row.Index == 0 || answers[row.Index - 1].Answer != row.Item.Answer).Select(static row => row.Item).ToArray();
        // The samples are rows 0 to 9, 20, 50 and 100 by position, whether or not the answer
        // changes there.
        if (steps.Length > MostSteps) // it goes on like that
            steps = [.. answers.Index().Where(static row => row.Index is < 10 or 20 or 50 or 100).Select(static row => row.Item)];
        return string.Join(", ", steps.Select(static row => $"{row.Name} {row.Answer}"));
    }
}
