/*
 * Asks the game's static members for their answers while one thing about the player grows, and
 * records at which step each answer changes. Questions searches the assembly by reflection and
 * keeps the members that answer twice alike without changing the save or logging an error; the
 * list stays in asked for all cases. For each entry of ways the theory restores the save, lets
 * Reach set up the step and asks everything through Tell. Questions whose answer changed are
 * shortened by Write and go to Kept.Check under the name of the way.
 */
using System.Globalization;
using System.Reflection;

namespace Torvane.Tests;

/// <summary>
/// All that the game reckons by itself, as prices, limits, pauses and what is open, is asked of players who are further and further. The files in Steps are named
/// after what grows, and have where each answer changes: "LuckySpin.Price: 3000, from 5 2400". See <see cref="Kept"/>.
/// </summary>
public sealed class StepTests
{
    /// <summary>
    /// None is also what Tell gives for a question that throws, so it is not counted as an answer
    /// of its own.
    /// </summary>
    const string Folder = "Steps", None = "none";
    /// <summary>
    /// Up to MostSteps changes are written out. Beyond that a line has the first Few, the last
    /// answer and the number of steps, which keeps counters that change at each step short.
    /// </summary>
    const int MostSteps = 30, Few = 4;
    /// <summary>
    /// NonPublic is included, so private members are asked as well.
    /// </summary>
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Only the beginning of a method's name is compared, with its case. Properties are asked
    /// whatever they are called.
    /// </summary>
    static readonly string[] questions = ["Get", "Is", "Has", "Can", "Price", "Cost", "Level", "Count", "Need", "Left", "May", "Owns", "Max", "Most", "Time", "Total", "Remain", "Allow", "Power", "Star", "Reward", "Find"];

    /// <summary>They begin a level.</summary>
    static readonly string[] others = ["LoadWaveHellMode.Seconds", "MissionMode.Progress"];

    /// <summary>
    /// First and Last both belong to the range. Reach has to set up its step in full, because the
    /// save is put back before each call. The key names both the test case and what Kept.Check
    /// compares, so a new entry becomes a new case by itself.
    /// </summary>
    static readonly Dictionary<string, (int First, int Last, Action<int> Reach)> ways = new()
    {
        ["VIP level"] = (0, 15, static level =>
        {
            // pointVipMax counts from 0: level 1 takes pointVipMax[0], and level 0 has no entry
            // and gets no points.
            DecodeData.Set(GAMESTATE.VIP_POINT, level == 0 ? 0 : InAppManager.pointVipMax[level - 1]);
            ItemManager.SetVip(level, InAppManager.MostVip);
        }
        ),
        ["campaign"] = (1, 200, static level =>
        {
            // One above the top, because Learn keeps STONE_RATE a level behind; the others are cut
            // off at their own top.
            if (level > 100)
                Learn(Talents.Top + 1);
            foreach (var purse in new[] { GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.PIECE, GAMESTATE.TICKET })
                DecodeData.Set(purse, 5_000_000);
            // Only the levels before the current one are won. The results go round: level 1 gets
            // 2, level 2 gets 3, level 3 gets 1, so that all three values occur and none is 0.
            for (var won = 1; won < level; won++)
                DecodeData.Set(Stored.KeyOf(GAMESTATE.PASS_CAMPAIGN, won), won % 3 + 1);
            DecodeData.Set(GAMESTATE.LEVEL, level);
        }
        ),
        ["day of play"] = (1, 40, static day => WKEncryptedData.SetInt("DayTotalPlay", day)),
        ["ships"] = (1, 15, static ships =>
        {
            for (var ship = 1; ship <= ships; ship++)
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        }
        ),
        ["skins"] = (0, 7, static skins => EachShip(skins, static (ship, skin) => Inventory.SetUnlockShipSkin($"{ship}{skin}", 1, SkinUnlockType.Gold, ""))),
        ["levels of a skin"] = (0, 13, static level => EachShip(level, static (ship, level) => DecodeData.Set($"{GAMESTATE.POWER_SKIN_SHIP}{ship}2", level))),
        ["levels of ships"] = (0, 40, static level => EachShip(level, static (ship, level) => DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, level))),
        ["limits of ships"] = (0, 10, static level => EachShip(level, static (ship, level) => DecodeData.Set(GAMESTATE.LIMIT_POWER2 + ship, level))),
        ["evolved ships"] = (0, 3, static level => EachShip(level, ItemManager.SetShipUnlockEvolve)),
        ["ranks of ships"] = (0, 6, static rank => EachShip(rank, static (ship, rank) => DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + ship, rank))),
        ["drones"] = (0, 15, static drones => Upto(drones, static drone => ItemManager.SetMiniShip(drone))),
        ["levels of drones"] = (0, 15, static level => Upto(2, drone => DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, level))),
        ["skins of drones"] = (0, 5, static skins => Upto(skins, static skin => Upto(2, drone => ItemManager.SetDroneSkin(drone, skin, 1, DroneUnlockType.NONE, "")))),
        ["wings"] = (0, 31, static wings => Upto(wings, static wing => ItemManager.SetSuperWing(wing, 1, ItemSource.Compensation, ""))),
        ["pilots"] = (0, SyncDataUtil.MAX_PILOT, static pilots => Upto(pilots, static pilot => PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, ""))),
        ["forty points of a pilot"] = (0, 60, static points => Upto(2, pilot => PilotManager.SetPilotEXP(pilot, points * 40, ""))),
        ["talents"] = (1, 20, Learn),
        ["twin powers"] = (0, 15, static powers => Upto(powers, static ship => ItemManager.SetTwinPower(ship, 1))),
        ["pieces of the matrix"] = (0, 120, static pieces =>
        {
            for (var item = 0; item < 30; item++)
                for (var rank = MatrixRank.RANK_S; rank <= MatrixRank.EXPERT_ITEM; rank++)
                    DecodeData.Set($"{GAMESTATE.MATRIX_VALUE_ITEM}{(int)rank}{item}", pieces);
        }
        ),
        ["fifty crystals"] = (0, 12, static crystals => DecodeData.Set(GAMESTATE.CRYSTAl, crystals * 50)),
        ["ten thousand power"] = (0, 40, static power => WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = power * 10_000)),
        ["ten openings"] = (0, 320, static openings =>
        {
            foreach (var chest in Enum.GetValues<TypeChest>())
                DecodeData.Set(GAMESTATE.EXP_CHEST + (int)chest, openings * 10);
        }
        ),
        ["ten thousand gold"] = (0, 40, static gold => DecodeData.Set(GAMESTATE.GOLD, gold * 10_000)),
        ["credit"] = (0, 100, static credit => typeof(InAppManager).GetProperty(nameof(InAppManager.Credit)).SetValue(null, credit * 100)),
        ["hundred coins of the tide"] = (0, 40, static coins =>
        {
            DecodeData.Set(ItemManager.EventCoinKey, coins * 100);
            DecodeData.Set(ItemManager.EventCoinKey + "Won", coins * 200);
        }
        ),
        ["energy"] = (0, 120, static energy => DecodeData.Set(GAMESTATE.Energy_Time, energy)),
        ["won and lost duels"] = (0, 40, static duels =>
        {
            // The shares differ so that the two modes do not answer alike: after 10 steps the
            // first has 30 won and 10 lost, the second 20 won and 40 lost.
            foreach (var (key, share) in new[] { ("WinMulti2", 3), ("WinMulti4", 2), ("LoseMulti2", 1), ("LoseMulti4", 4) })
                WKEncryptedData.SetInt(key, duels * share);
            DecodeData.Set(GAMESTATE.PVP_POINT, duels * 150);
        }
        ),
        ["fifteen hundred points of the first season"] = (0, 40, static points =>
        {
            ItemManager.SetSeasonJoinPVP(1);
            ItemManager.SetSeasonHistoryPoint(0, points * 1500);
        }
        ),
        ["videos of a day"] = (0, 12, static videos =>
        {
            ItemManager.SetDailyVideoWatched(0);
            for (var kind = 0; kind < 8; kind++)
                WKEncryptedData.SetInt(GAMESTATE.VIDEO_REMAIN_TODAY + kind, videos);
            for (var video = 0; video < videos; video++)
                ItemManager.SetDailyVideoWatched(1);
        }
        ),
        ["ships that were looked at"] = (0, 15, static ships =>
        {
            // Gold and three owned ships are the same at each step, so a change can only come from
            // the ships that were looked at.
            DecodeData.Set(GAMESTATE.GOLD, 5_000_000);
            Upto(3, static ship => DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1));
            Upto(ships, ItemManager.SetSeenNewShip);
        }
        ),
        ["year"] = (1, 365, static day =>
        {
            // The two marks are the same on all days, so only the date moves. Day 1 is 1 January
            // 2027 and day 32 is 1 February. The elapsed seconds grow by 86,400 a day along with
            // it, so that both clocks agree.
            DecodeData.Set(GAMESTATE.EASTER_EGG + 4, 4);
            DecodeData.Set(GAMESTATE.EASTER_EGG + 10, 10);
            (MachineClock.UtcNow, MachineClock.Elapsed) = (() => new DateTime(2027, 1, 1, 10, 0, 0, DateTimeKind.Utc).AddDays(day - 1), () => day * 86_400);
        }
        ),
    };

    /// <summary>
    /// Empty until the first case asks. It is static because xUnit makes a new instance for each
    /// case, and searching the assembly again for each way would be slow.
    /// </summary>
    static List<(string Name, Func<object> Ask)> asked;

    public static TheoryData<string> Ways => [.. ways.Keys];

    [Theory, MemberData(nameof(Ways))]
    public void What_the_game_reckons_changes_where_it_did(string way)
    {
        var (first, last, reach) = ways[way];
        // This comes before the case's own game, because Questions makes and disposes one itself.
        asked ??= Questions();
        using var game = new TestGame();
        GalleryGuide.StandStill();
        game.Step();
        // The save is taken after the first step, so each round begins from a game that has
        // already set itself up.
        var save = WKEncryptedData.GetDataString();
        var answers = asked.ToDictionary(static one => one.Name, static _ => new List<string>());
        // It begins one step early, and Math.Max turns that into a second visit to the first step:
        // the campaign reaches level 1 at steps 0 and 1, and only the answers of step 1 are kept.
        for (var step = first - 1; step <= last; step++)
        {
            // Putting the save back undoes what the last step and its questions stored. Static
            // fields outside the save are not undone by it.
            WKEncryptedData.SetDataString(save);
            reach(Math.Max(first, step));
            // Tell stands before the check of the step, so that the questions are asked in the
            // first round too, though their answers are dropped.
            foreach (var (name, ask) in asked)
                if (Tell(ask) is var answer && step >= first) // the first time some only look round
                    answers[name].Add(answer);
        }
        // A line needs at least two different answers besides None: "0, 0, none" is left out, "0,
        // none, 1" is kept. Ordinal sorting makes the order independent of reflection and of the
        // machine's language.
        Kept.Check(Folder, way, [.. answers.Where(static one => one.Value.Distinct().Except([None]).Skip(1).Any()).Select(one => $"{one.Key}: {Write(one.Value, first)}").Order(StringComparer.Ordinal)]);
    }

    /// <summary>
    /// Numbers begin at 1, as those of ships, drones and pilots do, and a count of 0 does nothing.
    /// </summary>
    static void Upto(int count, Action<int> each)
    {
        for (var number = 1; number <= count; number++)
            each(number);
    }

    /// <summary>The last one of the wheel is a level behind the others, and its hub is raised late.</summary>
    static void Learn(int level)
    {
        // Whole division holds POWER_UP at 0 up to level 4 and brings it to 1 at level 5 and to 4
        // at level 20. No talent goes beyond its own top.
        foreach (var talent in Enum.GetValues<TalentID>())
            ItemManager.SetTalentLevel(talent, Math.Min(talent switch { TalentID.POWER_UP => level / 5, TalentID.STONE_RATE => level - 1, _ => level },
                Talents.TopOf(talent)), TalentSource.NONE, "");
    }

    /// <summary>The first two have as many, or are as far.</summary>
    static void EachShip(int count, Action<int, int> each) => Upto(count, number => Upto(2, ship => each(ship, number)));

    static string Write(List<string> answers, int first)
    {
        // Keeps the first answer and each one that differs from the answer before it. With first
        // 0, five times 3000 and then 2400 leave the indexes 0 and 5, which read "3000, from 5
        // 2400".
        var steps = answers.Index().Where(step => step.Index == 0 || answers[step.Index - 1] != step.Item).ToArray();
        var told = string.Join(", ", steps.Take(steps.Length > MostSteps ? Few : MostSteps)
            .Select(step => step.Index == 0 ? step.Item : $"from {step.Index + first} {step.Item}"));
        return steps.Length <= MostSteps ? told : $"{told}, … {answers[^1]} after {steps.Length} steps";
    }

    /// <summary>Those that only answer: they change nothing, and say the same again.</summary>
    static List<(string Name, Func<object> Ask)> Questions()
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        game.Step();
        var isClean = true;
        Log.Written += Hear;
        // The handler that was there is kept, since the loop puts its own in its place, and is
        // given back at the end.
        var outer = WKEncryptedData.changing;
        List<(string, Func<object>)> all = [];
        // Types with open type parameters cannot be called without choosing a type for them. An
        // angle bracket cannot occur in a name that was written by hand, so such types are passed
        // over.
        foreach (var type in typeof(ItemManager).Assembly.GetTypes().Where(static type => !type.ContainsGenericParameters && !type.IsEnum && !type.Name.Contains('<')))
            foreach (var (name, ask) in Of(type))
            {
                isClean = true;
                WKEncryptedData.changing = _ => isClean = false;
                // The order matters. Those in others are not even asked, as asking has an effect.
                // The mark is read after each Tell, since a question may change something only the
                // second time. One that throws on a new game is dropped here and is not asked
                // later either.
                if (!others.Contains(name) && Tell(ask) is var answer && isClean && answer != None && Tell(ask) == answer && isClean)
                    all.Add((name, ask));
            }
        WKEncryptedData.changing = outer;
        // Log.Written outlives this method, so Hear has to be taken off again.
        Log.Written -= Hear;
        return all;

        // With &= a later harmless line cannot take back an error that was heard before.
        void Hear(LogLine line) => isClean &= line.Level != LogLevel.Error;
    }

    static IEnumerable<(string Name, Func<object> Ask)> Of(Type type)
    {
        // Properties that cannot be read, and indexers, which need an argument, are left out.
        foreach (var property in type.GetProperties(Statics))
            if (IsPlain(property.PropertyType) && property.GetMethod is { } get && get.GetParameters().Length == 0)
                yield return ($"{type.Name}.{property.Name}", () => get.Invoke(null, null));
        // IsSpecialName drops the getters, which the loop above has already covered. A method may
        // take nothing, or a single int or enum; it is then asked with 1 and with 2, each under
        // its own name. If the parameter's name ends in "Cost", only 250,000 is asked.
        foreach (var method in type.GetMethods(Statics))
            if (IsPlain(method.ReturnType) && !method.IsSpecialName && !method.ContainsGenericParameters && !method.Name.Contains('<')
                && questions.Any(word => method.Name.StartsWith(word, StringComparison.Ordinal)))
                if (method.GetParameters() is [])
                    yield return ($"{type.Name}.{method.Name}", () => method.Invoke(null, null));
                else if (method.GetParameters() is [{ ParameterType: var kind, Name: var name }] && (kind == typeof(int) || kind.IsEnum))
                    foreach (var number in name.EndsWith("Cost", StringComparison.Ordinal) ? new[] { 250_000 } : [1, 2])
                        yield return ($"{type.Name}.{method.Name}({(kind.IsEnum ? Enum.ToObject(kind, number) : number)})",
                            () => method.Invoke(null, [kind.IsEnum ? Enum.ToObject(kind, number) : number]));
    }

    /// <summary>
    /// Answers of other types, such as strings, are not recorded, since the files are about
    /// numbers, choices and durations.
    /// </summary>
    static bool IsPlain(Type type) => type.IsEnum || type == typeof(int) || type == typeof(bool) || type == typeof(float) || type == typeof(TimeSpan);

    static string Tell(Func<object> ask)
    {
        // Seeding before each question makes drawn answers repeatable and independent of how many
        // questions came before.
        Rand.Seed(1);
        try
        {
            // The invariant culture keeps the decimal point on any machine: 1.23456 becomes
            // "1.235". A duration loses its fraction, so 90.7 seconds are "90 s". Numbers and enum
            // values are written as they are.
            return ask() switch
            {
                bool yes => yes ? "yes" : "no",
                float number => number.ToString("0.###", CultureInfo.InvariantCulture),
                TimeSpan time => $"{(int)time.TotalSeconds} s",
                var other => $"{other}",
            };
        }
        catch (TargetInvocationException)
        {
            // Reflection wraps whatever the asked member throws in this exception. Other
            // exceptions come from the call itself and still fail the test.
            return None;
        }
    }
}
