using static Torvane.PvpSumEventType;

namespace Torvane;

/// <summary>The events of a match's summary in words.</summary>
static class PvpSummaryText
{
    const int Bomb = 1, Shield = 2, Support = 4, FirstLateShip = 13, LastLateShip = 17, FirstOther = 18, FirstDrone = 100;

    static readonly string[] bombs = ["BasicBomb", "ElectBomb", "DFireBomb"], shields = ["BasicShld", "IceShld", "FireShld", "LiberShld"],
        supports = ["BlessSupp"];

    /// <summary>By the number of an attack's kind.</summary>
    static readonly string[] attacks = ["", "Ship", "Drone", "Wing", "Bster"];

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
        var name = what.Type.ToString().Replace('_', ' ');
        return what.Type switch
        {
            NONE => "",
            Die => name, // by what stands in the record; the names of shots are no words for players
            Wave_Start => $"W{what.Number(0)} Start {what.Number(1)} HP" + (what.Word(2) is { Length: > 0 } wave ? $", {wave}" : ""),
            Wave_End => $"W{what.Number(0)} End {what.Number(1)} DPS" + (what.v.Length > 2 ? $" ({what.Number(2)})" : ""),
            Drop or Pick_Up => $"{name} {DropIdToName((int)what.Number(0), equipment)}",
            Use_Booster => $"{name} {Booster((int)what.Number(0), (int)what.Number(1))}",
            Attacked or Reflected => $"{name} by {Attack(what)}",
            Reflect => $"{name} {Attack(what)}",
            _ => what.v.Length > 0 ? $"{name} {what.Word(0)}" : name,
        };
    }

    public static string DropIdToName(int id, PvpMatchSummaryEquipment equipment)
    {
        string With(string kind, int number, int[] skins) => $"{kind} {number}"
            + (skins?.ElementAtOrDefault(number - 1) is { } skin && equipment != null ? $"-{skin}" : "");

        return id switch
        {
            < 10 => With("Ship", id + 1, equipment?.ss),
            10 => "Power",
            11 => "Super",
            12 => "Twin Power",
            >= FirstLateShip and <= LastLateShip => With("Ship", id - 2, equipment?.ss),
            >= FirstOther and < FirstDrone => $"{id}",
            _ => With("Drone", id - FirstDrone + 1, equipment?.ds),
        };
    }

    /// <summary>What a player had with him.</summary>
    public static string Equipment(PvpMatchSummaryPlayer player)
    {
        static string List(int[] numbers) => string.Join(", ", numbers ?? []);
        static string Pairs(int[][] pairs) => string.Join("; ", (pairs ?? []).Select(List));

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
        foreach (var player in match.ps.Where(static player => player != null))
        {
            text.Append($"\n{player.n}\n{Figures(player)}\n{Equipment(player)}\n-----\n");
            foreach (var what in player.e)
                text.Append($"{Clock(what.Second)}\t {Line(what, player.q)}\n");
            text.Append("\n----------\n");
        }
        return text.ToString();
    }

    static string Booster(int kind, int type) => kind switch
    {
        Bomb => bombs.ElementAtOrDefault(type),
        Shield => shields.ElementAtOrDefault(type),
        Support => supports.ElementAtOrDefault(type),
        _ => null,
    } ?? $"{type}";

    static string Attack(PvpMatchSummaryEvent what)
    {
        var kind = attacks.ElementAtOrDefault((int)what.Number(0)) ?? $"{what.Number(0)}";
        var parts = what.Word(2).Split('|');
        int Part(int i) => int.TryParse(parts.ElementAtOrDefault(i), out var number) ? number : 0;

        var text = kind switch
        {
            _ when what.Word(2) == "" => kind,
            "Bster" => $"{kind} {Booster(Part(0), Part(1))}",
            "Ship" or "Drone" => $"{kind} {Part(0)}-{Part(1)}",
            _ => $"{kind} {Part(0)}",
        };
        return what.Number(1) >= 1 ? $"{text} BLK" : text;
    }
}
