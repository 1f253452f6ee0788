/*
 * Finds the icon and tier for a kind of reward, and builds the cell that shows them. Of answers
 * from a cache and calls Make for a kind it has not met. Make goes from the particular to the
 * general, and the first hit wins: a picture of its own from OfOwn, an emote, an expert item, a
 * talent, and at last the table, by the beginning of the kind's name. Cell joins the look with the
 * count, the words of RewardText and the popup of UIItemInfo.
 */
using System.Globalization;
using static Torvane.Tier;

namespace Torvane;

/// <summary>How a kind of reward is shown: its icon, and how precious its frame looks.</summary>
public sealed record RewardLook(Picture Icon, Tier Tier)
{
    /// <summary>
    /// By the beginning of a kind's name; the first that fits counts. An icon is one of ui/icons, or of another folder that is named, perhaps with a palette:
    /// "stone turn#" takes another colour for each number at the name's end.
    /// </summary>
    static readonly (string Name, string Icon, Tier Tier)[] looks =
    [
        ("GOLDEN_LIFE", "heart turn2", Legend), ("GOLD", "gold", Common), ("CRYSTAL", "crystal", Rare), ("ENERGY", "energy", Common),

        ("ITEM_POWER", "powerup", Common), ("ITEM_SUPER", "bolt", Rare), ("ITEM_SHIELD_FIRE", "shield turn6", Epic), ("ITEM_SHIELD_ICE", "shield turn1", Epic),
        ("ITEM_SHIELD_LA", "shield turn3", Legend), ("ITEM_SHIELD", "shield", Common), ("ITEM_LIFE", "heart", Common), ("ITEM_MISSILE", "bomb", Common),
        ("ITEM_BOMB_THUNDER", "bomb turn8", Epic), ("ITEM_BOMB_DRAGONFIRE", "bomb turn11", Legend), ("ITEM_BOMB", "bomb", Common),
        ("ITEM_SLOW", "clock", Common), ("ITEM_SUPP", "potion turn2", Legend), ("BOOSTER_ITEM", "gift turn6", Common),
        ("EVENT_BOOSTER_20", "powerup turn5", Epic), ("EVENT_BOOSTER", "powerup turn8", Rare),
        ("OVERLOAD_BALL", "orb turn9", Epic), ("TECH_CORE", "core", Epic), ("PILOT_ITEM_RECHARGE", "potion", Rare), ("VIP_POINT", "vip", Rare),

        ("NORMAL_CHEST", "chest", Common), ("EPIC_CHEST", "chest chest-epic", Epic), ("MYTHICAL_CHEST", "chest chest-mythical", Mythic),
        ("MILITARY_CHEST", "chest chest-gear", Rare), ("ZAROZED_CHEST", "chest chest-golden", Legend), ("ZAROZED_KEY_PIECE", "key silver", Rare),
        ("ZAROZED_KEY", "key", Legend), ("ZAROZED_PART", "gear golden", Legend),

        ("PIECE", "piece", Rare), ("TICKET_MATRIX", "ticket turn7", Rare),
        ("TICKET", "ticket", Common), ("SPIN_EVENT", "wheel turn4", Rare), ("SPIN", "wheel", Rare),
        ("COIN_EVENT", "events/event-coin", Rare), ("SUB_EVENT_COIN", "events/tidal-coin", Rare),
        ("EVENT_COIN_PVP", "gold turn6", Rare), ("CLAN_GOLD", "gold turn5", Rare),
        ("CLAN_POINT", "clan", Common), ("BOSS_RUSH_COIN", "gold turn10", Rare), ("BOSS_RUSH_POINT", "star", Common), ("BOSS_MEDAL", "medal", Rare),
        ("DAILY_QUEST_POINT", "star", Common), ("WEEKLY_QUEST_POINT", "star turn5", Rare),
        ("EASTER_EGG", "events/gift-box", Rare), ("DRAGON_BALL", "events/ball", Epic),
        ("X_COIN", "x-coin", Common), ("X_SAPPHIRE", "x-sapphire", Rare), ("X_ENERGY", "x-energy", Common),

        ("EVOLVE_STONE_", "stone turn#", Rare), ("STONE_RANDOM", "stone grey", Rare), ("RANDOM_EVOLVE_STONE", "stone grey", Rare),
        ("CHRONO_SHARD", "events/shard", Rare), ("QUARTZ", "stone turn4", Epic), ("ONYX", "stone grey", Epic),
        ("CUSTOM_PART_CHRONO_V", "piece", Mythic), ("CUSTOM_PART_CHRONO_IV", "piece", Legend), ("CUSTOM_PART_CHRONO_III", "piece", Epic),
        ("CUSTOM_PART_CHRONO_II", "piece", Rare), ("CUSTOM_PART_CHRONO_I", "piece", Common),

        ("CARD_", "card turn#", Epic), ("SUB_", "card golden", Legend), ("TWIN_POWER_RANDOM", "twin grey", Epic),
        ("OLD_WING", "wing grey", Epic), ("PILOT_RANDOM", "pilot grey", Epic),
        ("RANDOM_PILOT", "pilot grey", Epic), ("RANDOM_SKIN_DRONE", "drone grey", Epic),
        ("DRONE", "drone turn#", Epic), ("AUGMENT_PART", "core turn#", Legend),

        ("EVENT_LUCKYDRAW_STAR", "events/star", Common),
        ("EVENT_LUCKYDRAW_DICESPECIAL", "events/dice-golden", Epic), ("EVENT_LUCKYDRAW", "events/dice", Common),
        ("EVENT_LUCKLOTTERY_TICKET", "events/ticket", Common), ("EVENT_LUCKLOTTERY", "events/star", Common),
        ("EVENT_MYSTICALDIAMOND_ENERGY", "events/energy", Common),
        ("EVENT_MYSTICALDIAMOND_BOMB", "bomb", Common), ("EVENT_MYSTICALDIAMOND_LAMP", "events/lamp", Rare),
        ("EVENT_MYSTICALDIAMOND_ROW", "events/row", Common), ("EVENT_MYSTICALDIAMOND_COL", "events/column", Common),
        ("EVENT_MYSTICALDIAMOND_REMOTE", "events/remote", Epic),
        ("EVENT_MYSTICALDIAMOND_MAGNETICBLUE", "events/magnet-blue", Common), ("EVENT_MYSTICALDIAMOND_MAGNETICGREEN", "events/magnet-green", Common),
        ("EVENT_MYSTICALDIAMOND_MAGNETICORANGE", "events/magnet-orange", Common), ("EVENT_MYSTICALDIAMOND_MAGNETICRED", "events/magnet-red", Common),
        ("EVENT_MYSTICALDIAMOND_DIAMONDBLUE", "events/diamond-blue", Rare), ("EVENT_MYSTICALDIAMOND_DIAMONDGREEN", "events/diamond-green", Epic),
        ("EVENT_MYSTICALDIAMOND_DIAMONDORANGE", "events/diamond-orange", Common), ("EVENT_MYSTICALDIAMOND_DIAMONDRED", "events/diamond-red", Common),

        ("SHIP_RANDOM", "ship grey", Legend), ("TRY_SHIP", "ship grey", Rare), ("RANDOM_", "gift", Epic), ("", "gift", Rare),
    ];

    /// <summary>
    /// Filled by Of and never emptied, so whatever Make answers first for a kind stays until the
    /// program ends.
    /// </summary>
    static readonly Dictionary<TypeRewardAll, RewardLook> known = [];

    /// <summary>
    /// The assignment is also the answer: a missing look is made, stored and returned in one step.
    /// </summary>
    public static RewardLook Of(TypeRewardAll kind) => known.TryGetValue(kind, out var look) ? look : known[kind] = Make(kind);

    /// <summary>"5,000" for gold and "x3" for things; empty for what is unlocked, not counted.</summary>
    public static string CountOf(TypeRewardAll kind, int amount) => amount == 0 ? "" : ItemRewardAll.ValueText(kind, amount);

    /// <summary>So many of a kind, in a cell that explains it to whoever presses it. 0 is unlocked, not counted.</summary>
    public static ItemCell Cell(TypeRewardAll kind, int amount, float size)
    {
        var look = Of(kind);
        var cell = new ItemCell("gift", CountOf(kind, amount), look.Tier, size, () => UIItemInfo.Show(kind));
        // Takes the place of the "gift" that the cell was built with.
        cell.icon.Picture = look.Icon;
        // The words are looked up when the tip asks, not when the cell is built. A kind without a
        // text answers with an empty string.
        cell.Host.Add(new Tip { ask = () => RewardText.Of(kind) is { } text ? RewardText.Write(text.Name) : "" });
        // Compares enum values, so the kinds from NUM_SPACE2 to NUM_SPACE10 must stay together in
        // the enum; another kind put between them would get the ribbon too. The ribbon has its
        // full size on a cell of 170, and half of it on one of 85.
        if (kind is >= TypeRewardAll.NUM_SPACE2 and <= TypeRewardAll.NUM_SPACE10)
            cell.Add(new Ribbon(Text("btn_try")).Pin(0.5f, 1).At(0, 6).Scaled(size / 170)); // lent, not given
        return cell;
    }

    static RewardLook Make(TypeRewardAll kind)
    {
        // Null means that the kind has no picture of its own, and the search goes on below.
        if (OfOwn(kind.ToString()) is { } own)
            return own;
        // Must come before the range check below. With an empty array no emote would pass it, and
        // the kind would keep a wrong look from a later step, since Of stores the answer.
        if (ItemManager.emotionSprites.Length == 0)
            ItemManager.LoadDataSprites();
        var emote = ItemManager.ConvertTypeRewardAllToEmoteId(kind);
        // An id below 0 or past the end is no emote here, and falls through to the next step.
        if (emote >= 0 && emote < ItemManager.emotionSprites.Length)
            return new(Atlas.Load("emoji/" + ItemManager.emotionSprites[emote]), Rare);
        // Searches backwards: each expert item is converted to its reward kind and compared. NONE
        // is refused even if an item converts to it, so it never gets an expert's icon.
        if (WKExpertItemManager.expertItemInfos.Find(item => ItemManager.GetTypeRewardExpert((int)item.itemId) == kind) is { } expert
            && kind != TypeRewardAll.NONE)
            return new(expert.icon, Epic);

        // The distance from TALENT_SUPER is the talent's id: TALENT_SUPER itself gives 0, the kind
        // after it 1. The talent kinds must therefore stand in the same order as TalentID, without
        // gaps.
        if (kind is >= TypeRewardAll.TALENT_SUPER and <= TypeRewardAll.TALENT_POWER_UP)
            return new(TalentLook.Of((TalentID)(kind - TypeRewardAll.TALENT_SUPER)).Picture, Epic);

        var name = kind.ToString();
        // The order of the table decides: ITEM_SHIELD_FIRE has to stand before ITEM_SHIELD, or the
        // shorter name would catch it first. The last entry has an empty name, which every kind
        // begins with, so something is always found; without it icon could be null and the Split
        // below would throw. New entries go above it.
        var (_, icon, tier) = Array.Find(looks, look => name.StartsWith(look.Name, StringComparison.Ordinal));
        var parts = icon.Split(' ');
        // Only a "#" is replaced; "turn6" or "grey" stay as they are. The number comes from the
        // name's digits, or from the enum value where they give 0, and wraps at 12: a name ending
        // in 3 gives turn3, one ending in 14 gives turn2.
        var palette = parts.Length == 1 ? null : parts[1].Replace("#", $"{(NumberIn(name) is > 0 and var number ? number : (int)kind) % 12}");
        // A name with a slash, such as "events/ball", already has its folder; "gold" becomes
        // "ui/icons/gold". A number that wraps to 0, such as 12, means no palette, so the icon
        // keeps its own colours.
        return new(Atlas.Load((parts[0].Contains('/') ? "" : "ui/icons/") + parts[0], palette is "turn0" ? null : palette), tier);
    }

    /// <summary>Ships, drones, wings and pilots look like themselves.</summary>
    static RewardLook OfOwn(string name)
    {
        const string Golden = "GOLDEN_SHIP", Trial = "NUM_SPACE", Part = "ZAROZED_PARTGOLDEN", Augment = "AUGMENT_S";
        if (name.StartsWith(Part, StringComparison.Ordinal) && Enum.TryParse(name, out TypeRewardAll piece))
        {
            // Both indexes count from 0 and go straight into the arrays; RewardText adds 1 to them
            // for its texts.
            var (ship, part) = ZarozedManager.GetShipPartIndex(piece, TypeZarozedShip.GOLDEN);
            return new(SOZarozedShip.soGoldenShip[ship].sprPart[part], Legend);
        }
        if (name.StartsWith(Golden, StringComparison.Ordinal))
            return new(IconConfig.GetShipSprite(NumberIn(name), "golden"), Mythic);
        // The digits are the ship's number: NUM_SPACE7 shows ship 7 in skin 0.
        if (name.StartsWith(Trial, StringComparison.Ordinal))
            return new(IconConfig.GetShipSkinSprite(NumberIn(name), 0), Rare);
        // The "is var" part matches any number and only gives it a name. The last digit is the
        // skin and all before it the ship: 12 is ship 1 with skin 2, and 101 is ship 10 with skin
        // 1. This holds only while a skin has one digit.
        if (name.StartsWith(Augment, StringComparison.Ordinal) && NumberIn(name) is var look) // ship and skin
            return new(IconConfig.GetShipSprite(look / 10, $"skin{look % 10}", sign: "core"), Legend);
        // The rest is told apart by family, not by name, so the name is turned back into its kind
        // first. A family that is not listed, or a drone that UIMiniShip does not know, gives
        // null, and Make goes on with its other steps.
        return Enum.TryParse(name, out TypeRewardAll kind) ? RewardName.Of(kind) switch
        {
            { Family: RewardFamily.Ship } ship => new(IconConfig.GetShipSkinSprite(ship.Item, 0), Legend),
            { Family: RewardFamily.ShipSkin } skin => new(IconConfig.GetShipSkinSprite(skin.Owner, skin.Item), Legend),
            { Family: RewardFamily.TwinPower } twin => new(IconConfig.GetShipSprite(twin.Item, null, sign: "twin"), Epic),
            { Family: RewardFamily.SuperWing } wing => new(WingLook.Icon(wing.Item), Epic),
            { Family: RewardFamily.Pilot } pilot => new(PilotPicture.FaceOf(pilot.Item), Epic),
            { Family: RewardFamily.DroneSkin } drone when UIMiniShip.Exists(drone.Owner) => new(MiniShipController.PictureOf(drone.Owner, drone.Item), Epic),
            { Family: RewardFamily.Costume } costume => new(IconConfig.GetShipCostumeSprite(costume.Owner, costume.Item), Mythic),
            _ => null,
        } : null;
    }

    /// <summary>All digits of a name, as one number.</summary>
    static int NumberIn(string name) => int.TryParse(string.Concat(name.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture, out var number) ? number : 0;
}
