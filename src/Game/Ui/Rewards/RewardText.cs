using System.Text.RegularExpressions;

namespace Torvane;

/// <summary>
/// What a reward is called and what it does, as content/tuning/Rewards.tsv says: the kind, its name, what sort of thing it is, what it does, its bonus, and
/// where it comes from. What stands there in braces is the key of a text, with its values after bars; one without a text yet is left out.
/// </summary>
public sealed partial record RewardText(string Name, string Type, string Detail = "", string Bonus = "", string Source = "")
{
    static readonly Dictionary<TypeRewardAll, TuningRow> rows =
        TuningTable.ByKey("Rewards", static row => row.Name<TypeRewardAll>(0), static row => row);

    /// <summary>Null for what needs no words, such as gold.</summary>
    public static RewardText Of(TypeRewardAll kind)
    {
        if (rows.TryGetValue(kind, out var row))
            return Read(kind, row);
        var own = RewardName.Of(kind);
        var text = own.Family switch
        {
            RewardFamily.Pilot => new RewardText($"{{txt_pilot{own.Item}}}", "{txt_type_pilot}", SOPilot.Of(own.Item).About),
            RewardFamily.TwinPower => new($"{{txt_twin_power|{own.Item}}}", "{txt_type_booster}", "{txt_twin_power_des}"),
            RewardFamily.Ship => new(NameOf(own), "{txt_type_ship}", $"{{txt_ship{own.Item}_about}}"),
            RewardFamily.ShipSkin => new(NameOf(own), "{txt_type_skin}", $"{{title_percent_dmg|{DamageOf(own)}}}"),
            RewardFamily.DroneSkin => new(NameOf(own), "{txt_type_drone}", $"{{title_percent_dmg|{DamageOf(own)}}}"),
            _ => null,
        };
        if (text != null)
            return text;
        if (ZarozedManager.IsPart(kind))
        {
            var (ship, part) = ZarozedManager.GetShipPartIndex(kind, TypeZarozedShip.GOLDEN);
            return new($"{{txt_zarozed_part|{(part + 1).ToRoman()}}}", $"{{txt_ship{ship + 1}_skin0}}", "{txt_zarozed_part_des}");
        }
        var expert = WKExpertItemManager.expertItemInfos.Find(item => ItemManager.GetTypeRewardExpert((int)item.itemId) == kind);
        return expert == null || kind == TypeRewardAll.NONE ? null : Of(expert);
    }

    /// <summary>What it will be with all of its pieces.</summary>
    public static RewardText Of(ExpertItemInfo item) =>
        new($"{{{item.itemNameLoc}}}", "{txt_type_expert_item}", item.GetDescription(ExpertItemRarity.Mythical),
            $"{{txt_with_all_pieces|{Inventory.requireExpertItem[^1]}}}", item.Source);

    /// <summary>In the player's language, and in another one as soon as he changes it.</summary>
    public static string Write(string text) => !text.Contains('{') ? text : Text(() => Place().Replace(text, static place =>
    {
        var parts = place.Groups[1].Value.Split('|');
        return LocalizationManager.GetLocalizedValueWithDefault(parts[0], "",
            [.. parts[1..].Select(static value => LocalizationManager.GetLocalizedValueWithDefault(value, value))]);
    }).Trim());

    static RewardText Read(TypeRewardAll kind, TuningRow row)
    {
        var (name, own) = (Cell(1), RewardName.Of(kind));
        var type = own.Family == RewardFamily.Costume ? Cell(2).Replace("{txt_type_costume}", $"{{txt_x_is|txt_type_costume|txt_ship{own.Owner}_skin0}}") : Cell(2);
        return new(name == "" ? NameOf(own) : name, type, Damaging(3), Damaging(4), Cell(5));

        string Damaging(int column) => Cell(column) is var text && text.Contains("|*") ? text.Replace("|*", $"|{DamageOf(own)}") : text;

        string Cell(int column) => row[column].Replace("\\n", "\n");
    }

    /// <summary>What a skin adds to the damage when it comes, and at the level up to which it grows without a promotion.</summary>
    static string DamageOf(RewardName skin)
    {
        return $"+{At(0)}–{At(SyncDataUtil.PROMOTION_SKIN_POWER)}";

        int At(int level) => (int)MathF.Round(skin.Family == RewardFamily.DroneSkin
            ? MiniShipController.SkinDamage(skin.Owner, skin.Item, level)
            : PlayerController.SkinDamage(skin.Owner, skin.Item, level));
    }

    /// <summary>Ships, drones and their skins have names of their own.</summary>
    static string NameOf(RewardName name) => name switch
    {
        { Family: RewardFamily.Ship } => $"{{txt_ship{name.Item}_skin0}}",
        { Family: RewardFamily.ShipSkin } when LocalizationManager.GetLocalizedValueWithDefault($"txt_ship{name.Owner}_skin{name.Item}", "") != "" =>
            $"{{txt_ship{name.Owner}_skin{name.Item}}}",
        { Family: RewardFamily.ShipSkin } => $"{{txt_ship{name.Owner}_skin0}} S{name.Item}",
        { Family: RewardFamily.DroneSkin } => $"{{txt_drone{name.Owner}}} S{name.Item}",
        _ => $"{{txt_ship{name.Owner}_skin0}}",
    };

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Place();
}
