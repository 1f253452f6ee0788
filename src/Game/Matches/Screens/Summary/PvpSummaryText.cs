/*
 * Turns the stored record of a match into text for players. Whole writes the full report: for each
 * player the figures, the equipment and then the events, each with its clock. Line words a single
 * event and leaves drops, boosters and attacks to DropIdToName, Booster and Attack. Nothing is
 * kept between calls. Numbers without a name of their own are mostly shown as they are, so an
 * unfamiliar record can still be read.
 */
using static Torvane.PvpSumEventType;

namespace Torvane;

/// <summary>The events of a match's summary in words.</summary>
static class PvpSummaryText
{
    /// <summary>
    /// The first three are kinds of booster, as Booster reads them. The others bound the ranges of
    /// drop ids: late ships 13 to 17, nameless ids 18 to 99, drones from 100 on.
    /// </summary>
    const int Bomb = 1, Shield = 2, Support = 4, FirstLateShip = 13, LastLateShip = 17, FirstOther = 18, FirstDrone = 100;

    /// <summary>The keys of their names.</summary>
    static readonly string[] bombs = ["txt_sum_bomb", "txt_sum_bomb_thunder", "txt_sum_bomb_dragon"],
        shields = ["txt_sum_shield", "txt_sum_shield_ice", "txt_sum_shield_fire", "txt_sum_shield_la"], supports = ["txt_sum_support"];

    /// <summary>
    /// 75 seconds become "01:15". Minutes are not turned into hours, so 6000 seconds become
    /// "100:00".
    /// </summary>
    public static string Clock(int second) => $"{second / 60:D2}:{second % 60:D2}";

    public static Color InkOf(PvpSumEventType type) => Color.Hex(type switch
    {
        Wave_Start => "#00FF70",
        Wave_End => "#C2FF00",
        Die or Lose => "#ff3333",
        Revived or Revived2 => "#FF00DD",
        Use_Booster => "#00ffff",
        Win => "#33ff33",
        Attacked => "#FF9D04",
        _ => "#ffffff",
    });

    public static string Line(PvpMatchSummaryEvent what, PvpMatchSummaryEquipment equipment)
    {
        // The key is built from the enum's member name, so renaming a member also changes the text
        // that is looked up. Revived2 borrows the text of Revived.
        var key = $"txt_sum_{(what.Type == Revived2 ? Revived : what.Type)}";
        return what.Type switch
        {
            NONE => "",
            Wave_Start => Listed(new[] { Text(key, what.Number(0), what.Number(1)), what.Word(2) }.Where(static part => part != "")),
            Wave_End => Text(key, what.Number(0), what.Number(1)) + (what.v.Length > 2 ? $" ({what.Number(2)})" : ""),
            Drop or Pick_Up => Text(key, DropIdToName((int)what.Number(0), equipment)),
            Use_Booster => Text(key, Booster((int)what.Number(0), (int)what.Number(1))),
            Attacked or Reflected or Reflect => Text(key, Attack(what)),
            _ => Text(key), // by what somebody died stands in the record; the names of shots are no words for players
        };
    }

    public static string DropIdToName(int id, PvpMatchSummaryEquipment equipment)
    {
        // Numbers count from 1 and the skin lists from 0: ship 4 with skins [0, 2, 5, 1] gives
        // "4-1". A null list gives the number alone, but a list that is too short yields skin 0,
        // hence "4-0".
        string With(string kind, int number, int[] skins) =>
            Text(kind, number + (skins?.ElementAtOrDefault(number - 1) is { } skin && equipment != null ? $"-{skin}" : ""));

        // Ships have two ranges, because 10 to 12 are other drops: ids 0 to 9 are ships 1 to 10,
        // and 13 to 17 are ships 11 to 15. Drone ids begin at 100, so 102 is drone 3.
        return id switch
        {
            < 10 => With("txt_sum_ship", id + 1, equipment?.ss),
            10 => Text("title_power"),
            11 => Text("txt_sum_super"),
            12 => Text("txt_sum_twin"),
            >= FirstLateShip and <= LastLateShip => With("txt_sum_ship", id - 2, equipment?.ss),
            >= FirstOther and < FirstDrone => $"{id}",
            _ => With("txt_sum_drone", id - FirstDrone + 1, equipment?.ds),
        };
    }

    /// <summary>What a player had with him.</summary>
    public static string Equipment(PvpMatchSummaryPlayer player)
    {
        // A null list becomes an empty text, which lets the filter at the end drop its line.
        static string List(int[] numbers) => string.Join(", ", numbers ?? []);
        // Pairs are parted by semicolons: [[1, 2], [3, 4]] gives "1, 2; 3, 4".
        static string Pairs(int[][] pairs) => string.Join("; ", (pairs ?? []).Select(List));

        // A player without equipment gets an empty one, so the lines below need no null checks.
        // The creation ticks are clamped because DateTime throws for ticks outside its range.
        var all = player.q ?? new();
        (string Name, string Value)[] lines =
        [
            ("Acc Creation", $"{new DateTime(Math.Clamp(player.c, 0, DateTime.MaxValue.Ticks)):d}"), ("Clan", player.g),
            ("CP", $"{player.o}"), ("App Version", player.v), ("Platform", $"{(PlatformID)player.f}"),
            ("Pilots", List(all.p)), ("Wings", List(all.w)), ("Ship Skins", List(all.ss)), ("Golden Levels", List(all.gs)), ("Ship Costumes", List(all.co)),
            ("Drone Skins", List(all.ds)), ("Expert Items", Pairs(all.ei)), ("Battle Gears", Pairs(all.bg)),
        ];
        return string.Join("\n", lines.Where(static line => !string.IsNullOrEmpty(line.Value)).Select(static line => $"{line.Name}: {line.Value}"));
    }

    public static string Figures(PvpMatchSummaryPlayer player) =>
        $"{Grouped(player.d)} DMG\n{Grouped(player.s)} DPS\n{Grouped(player.x)} ALP\n{Grouped(player.h)} HP";

    /// <summary>All of it to read elsewhere.</summary>
    public static string Whole(PvpMatchSummary match)
    {
        var text = new System.Text.StringBuilder($"Match Id: {match.mId}\nUtc Time: {new DateTime(match.st):yyyy-MM-dd HH:mm:ss}\n\n----------\n");
        // Places without a player are null in the record and are passed over.
        foreach (var player in match.ps.Where(static player => player != null))
        {
            text.Append($"\n{player.n}\n{Figures(player)}\n{Equipment(player)}\n-----\n");
            // Events keep the order of the record. Their second is rounded up, so one at 1500 ms
            // is listed at "00:02".
            foreach (var what in player.e)
                text.Append($"{Clock(what.Second)}\t {Line(what, player.q)}\n");
            text.Append("\n----------\n");
        }
        return text.ToString();
    }

    /// <summary>
    /// The kind chooses the list and the type its entry: kind 1 with type 1 is
    /// "txt_sum_bomb_thunder". An unknown kind or a type beyond the list gives null, and then the
    /// type's number is shown.
    /// </summary>
    static string Booster(int kind, int type) => kind switch
    {
        Bomb => bombs.ElementAtOrDefault(type),
        Shield => shields.ElementAtOrDefault(type),
        Support => supports.ElementAtOrDefault(type),
        _ => null,
    } is { } key ? Text(key) : $"{type}";

    /// <summary>
    /// Value 0 of the event is the kind of attack, value 1 tells whether it was blocked, and value
    /// 2 holds the details, parted by "|".
    /// </summary>
    static string Attack(PvpMatchSummaryEvent what)
    {
        // For a ship, "3|2" becomes "3-2". A missing word is read as an empty text, which still
        // splits into one part, so parts[0] exists for the wing. Its text is trimmed because that
        // part may be empty.
        var parts = what.Word(2).Split('|');
        // A part that is missing or is no number counts as 0.
        int Part(int i) => int.TryParse(parts.ElementAtOrDefault(i), out var number) ? number : 0;

        var text = (PvpAttackType)what.Number(0) switch
        {
            PvpAttackType.Ship => Text("txt_sum_ship", $"{Part(0)}-{Part(1)}"),
            PvpAttackType.Drone => Text("txt_sum_drone", $"{Part(0)}-{Part(1)}"),
            PvpAttackType.Wing => Text("txt_sum_wing", parts[0]).Trim(),
            PvpAttackType.Booster => Text("txt_sum_booster", Booster(Part(0), Part(1))),
            var kind => $"{kind}",
        };
        // A blocked attack keeps its wording and is set into the text for blocked ones.
        return what.Number(1) >= 1 ? Text("txt_sum_blocked", text) : text;
    }
}
