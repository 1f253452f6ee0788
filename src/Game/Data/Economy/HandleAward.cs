/*
 * Turns an Award into things the player owns and returns a Present for showing them. Take parses
 * the three texts first, notes the title under its way, and only then walks the table of things,
 * the card numbers and the skin numbers. The table pairs each name that may occur in the first
 * text with the function that gives it. Some entries go through the Present, others write straight
 * to the store, mostly through Raise, which keeps the higher value. The store is saved once all
 * has been given.
 */
using System.Text.Json;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the makers give: to everybody, to some, or for a code. It comes as three texts: things by name, cards, and skins of ships.</summary>
public static class HandleAward
{
    const int CardLevels = 4, SkinsOfAShip = 10, Passed = 3;

    /// <summary>
    /// The shape of the second and third text; a text without Data leaves the list empty and gives
    /// nothing.
    /// </summary>
    sealed class Ids
    {
        public int[] Data = [];
    }

    /// <summary>In the order in which they are given and shown.</summary>
    static readonly (string Name, Action<Present, int> Give)[] things =
    [
        Kind("gold", GOLD),
        ("cryral", static (present, amount) =>
        {
            // An amount below 0 takes crystals away as spending, and the wallet stops at 0: -50
            // with 30 left leaves 0. An amount of 0 does not get here, since Take skips it.
            if (amount > 0)
                present.Give(CRYSTAL, amount);
            else
                GoldInapp.UpdateCrystal(amount, SpendCrystal.GiftCode, "", true, present.Token, TransactionSource.GiftCode);
        }),
        .. Each("Sung", 4, 14, static (ship, _, _) => DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1)),
        Kind("piece", PIECE), Kind("normalChest", NORMAL_CHEST), Kind("epicChest", EPIC_CHEST),
        Kind("mythicalChest", MYTHICAL_CHEST), Kind("ticket", TICKET_MINISHIP),
        .. Each("Stone", 1, 10, static (ship, amount, present) => present.Give(EVOLVE_STONE_1 + ship - 1, amount)),
        ("level", static (_, level) => RaiseLevel(level)),
        ("VipPoint", static (_, points) =>
        {
            // The points are a total to reach, not an addition: 200 changes nothing for a player
            // with 300. They must be stored before the VIP level is calculated from them.
            Raise(GAMESTATE.VIP_POINT, points);
            InAppManager.ReCalcVip();
        }),
        .. Each("Drone", 1, 10, static (drone, _, present) => present.Give(Enum.Parse<TypeRewardAll>($"DRONE{drone}_SKIN1"), 1)),
        Kind("eventCoin", COIN_EVENT), Kind("ShieldFrozen", ITEM_SHIELD_ICE), Kind("ShieldFire", ITEM_SHIELD_FIRE), Kind("BombPlus", ITEM_BOMB_THUNDER),
        .. ((string[])
        [
            "HalloWing", "AngleWing", "HawkWing", "CanivalWing", "PvPWing", "InfinityWing",
            "CypherWing", "InfernoWing", "EvolveWing", "PhantomWing", "TransformWing",
            "FireIceWing", "ShieldWing", "MegaWing", "EvilWing", "GoldenWing", "PredatorWing", "CrystalWing", "LoverWing", "SummerWing",
        ]).Select(static (name, place) => Kind(name, Enum.Parse<TypeRewardAll>($"SUPER_WING_{place + 2}"))),
        .. Each("SkinDrone", 1, 10,
        static (drone, skin, present) => present.Give(Enum.TryParse<TypeRewardAll>($"DRONE{drone}_SKIN{skin}", out var kind) ? kind : NONE, 1)),
        .. Each("LevelShip", 1, 14, static (ship, exp, _) => Raise(GAMESTATE.EXPERT_EXP_SHIP + ship, exp)),
        .. Each("TwinPower", 1, 14, static (ship, level, _) => Raise("TP2" + ship, level)),
        Kind("energyPilotPack", PILOT_ITEM_RECHARGE),
        ("pilot", static (present, pilot) => present.Give(PilotManager.GetTypeRewardPilot(pilot), 1)),
        Kind("energy", ENERGY),
        Costume("cosHalloween", ShipCostume.HALLOWEEN), Costume("cosWorldCup", ShipCostume.WORLDCUP), Costume("cosChristmas", ShipCostume.CHRISTMAS),
        Kind("zarozedKeyPiece", ZAROZED_KEY_PIECE), Kind("zarozedKey", ZAROZED_KEY), Kind("zarozedChest", ZAROZED_CHEST), Kind("militaryChest", MILITARY_CHEST),
        ("emote", static (present, emote) => present.Give(ItemManager.ConvertEmoteIdToTypeRewardAll(emote - 1), 1)),
    ];

    /// <summary>Each of them stands for four levels of a card.</summary>
    static readonly string[] cards =
    [
        GAMESTATE.CARD_SUPER_TIME, GAMESTATE.CARD_DAMAGE, GAMESTATE.CARD_POWER,
        GAMESTATE.CARD_SLOW_ENEMY, GAMESTATE.CARD_SLOW_BULLET, GAMESTATE.CARD_SHEILD_TIME,
        GAMESTATE.CARD_BOMB_DAME, GAMESTATE.CARD_DRONE_TIME, GAMESTATE.CARD_QUEST_DROP,
        GAMESTATE.CARD_LUCKY_SHIP, GAMESTATE.CARD_DRONE_DAMAGE, GAMESTATE.CARD_EVOLVE_TIME,
    ];

    /// <summary>Gives an award, once for each title and way. What the player has already is never made less.</summary>
    /// <param name="way">Where the titles are kept that came this way.</param>
    /// <param name="code">What the profile service is told.</param>
    /// <returns>The present, still to be shown; null for one that was given before or cannot be read.</returns>
    public static Present Take(Award award, string way, string code)
    {
        // Reading comes before noting, so an award that cannot be read is not marked as taken.
        // Noting comes before giving, so a failure halfway cannot lead to a second gift.
        if (Read(award) is not var (set, ids, skins) || !Stored.Note(way, award.Tit))
            return null;
        var present = new Present(TransactionSource.GiftCode, DetailSource.Event) { Title = TitleOf(award.Tit) };
        UpdateProfileBehaviour.OnClaimGiftCode(code, present.Token);
        // Walks the table and not the set, which fixes the order and passes over names that the
        // table does not know.
        foreach (var (name, give) in things)
            if (set.GetValueOrDefault(name) is not 0 and var amount)
                give(present, amount);
        // Numbers run from 1 to 48, four to a card, and others are skipped. Number 6 gives 5 / 4 =
        // 1, the second card, and 5 % 4 + 1 = 2, its level.
        foreach (var card in ids)
            if (card >= 1 && card <= cards.Length * CardLevels)
                Raise(cards[(card - 1) / CardLevels], (card - 1) % CardLevels + 1);
        // The tens count ships from 0 and the last digit is the skin: 23 becomes ship 3, skin 3,
        // written "33".
        foreach (var skin in skins)
            Inventory.SetUnlockShipSkin($"{skin / SkinsOfAShip + 1}{skin % SkinsOfAShip}", 1, SkinUnlockType.GiftCode, present.Token);
        WKEncryptedData.Save(canSaveDuringGameplay: true);
        return present;
    }

    /// <summary>What the player reads above it. The first word may be the name of a text, into which the others go.</summary>
    static string TitleOf(string title)
    {
        // A title "Season 5" looks up award_Season with "5" to fill in; the whole title is the
        // fallback.
        var words = title.Split(' ');
        return LocalizationManager.GetLocalizedValueWithDefault($"award_{words[0]}", title, words[1..]);
    }

    /// <summary>All of it or nothing.</summary>
    static (Dictionary<string, int> Set, int[] Cards, int[] Skins)? Read(Award award)
    {
        try
        {
            // A missing award or an empty title ends here before any parsing, so the handler below
            // can rely on award.
            return string.IsNullOrEmpty(award?.Tit)
                ? null
                : (ReadSet<Dictionary<string, int>>(award.Set1), ReadSet<Ids>(award.Set2).Data, ReadSet<Ids>(award.Set3).Data);
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"reading the award {award.Tit}");
            return null;
        }
    }

    /// <summary>
    /// An empty text and the JSON word null both give an empty object, so an award may leave out
    /// any of its three texts.
    /// </summary>
    static T ReadSet<T>(string text) where T : new() => string.IsNullOrEmpty(text) ? new() : ConfigJson.Read<T>(text) ?? new();

    static (string, Action<Present, int>) Kind(string name, TypeRewardAll kind) => (name, (present, amount) => present.Give(kind, amount));

    /// <summary>
    /// The number beside a costume's name is the ship that wears it, not a quantity.
    /// </summary>
    static (string, Action<Present, int>) Costume(string name, ShipCostume costume) => (name, (present, ship) =>
    {
        if (Enum.TryParse<TypeRewardAll>($"SHIP_COSTUME_{costume}_{ship}", out var kind))
            present.Give(kind, 1);
        else
            ItemManager.SetShipCostume(ship, (int)costume, 1); // nobody has drawn it
    }
    );

    /// <summary>
    /// Both ends are included: "Stone", 1, 10 makes the ten names Stone1 to Stone10, each with its
    /// own number bound into the function.
    /// </summary>
    static IEnumerable<(string, Action<Present, int>)> Each(string name, int first, int last, Action<int, int, Present> give) =>
        Enumerable.Range(first, last - first + 1).Select(number => (name + number, (Action<Present, int>)((present, amount) => give(number, amount, present))));

    /// <summary>
    /// Level 3 lifts both level values to at least 3 and marks campaigns 1, 2 and 3 as passed; a
    /// level of 0 or less marks none.
    /// </summary>
    static void RaiseLevel(int level)
    {
        Raise(GAMESTATE.LEVEL, level);
        Raise(GAMESTATE.LEVEL_BOSS, level);
        for (var passed = 1; passed <= level; passed++)
            Raise(GAMESTATE.PASS_CAMPAIGN + passed, Passed);
    }

    /// <summary>
    /// The larger value wins, so a stored 5 survives an award of 3.
    /// </summary>
    static void Raise(string key, int value) => DecodeData.Set(key, Math.Max(value, DecodeData.Get(key)));
}
