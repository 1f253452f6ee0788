/*
 * Stores which costumes, skins, emotes and special battle items the player owns, wears or has
 * augmented, and answers whether a reward is owned already. Most values are numbers in DecodeData,
 * while augmentations are bits or flags in WKEncryptedData. Costumes exist twice, as one stored
 * number each and as bits per ship in memory, and two methods carry them from one form to the
 * other. Emotes are known by their place in the sorted picture list, so LoadDataSprites must run
 * before the emote methods can find any. CheckStatusItem draws on the getters here and on those of
 * pilots and wings.
 */
using System.Globalization;
using static Torvane.TypeRewardAll;

namespace Torvane;

// Costumes, skins and emotes, and the special items of battles.
public partial class ItemManager
{
    /// <summary>Ten emotes come with a VIP level, all others by chance.</summary>
    public const int FirstVipEmote = 40, VipEmotes = 10;

    /// <summary>
    /// FreeGoldenLives is the count of a player for whom none is stored yet. GetGoldenLife and
    /// SetGoldenLife must use the same number, or the first change would start from another count
    /// than the one shown.
    /// </summary>
    const int EmoteHistoryLength = 12, FreeGoldenLives = 3;

    /// <summary>Kinds of emotes by their first id: the reward kinds have gaps.</summary>
    static readonly (int Id, TypeRewardAll Kind, int Count)[] emoteKinds =
        [(0, EMOTE_1, 30), (30, EMOTE_31, 10), (FirstVipEmote, EMOTE_41, VipEmotes)];

    /// <summary>The owned costumes of each ship as bits, as the profile service sends them.</summary>
    public static readonly int[] shipCostumeBits = new int[SyncDataUtil.MAX_SHIP];

    /// <summary>The pictures of all emotes; an emote's id is its place here.</summary>
    public static string[] emotionSprites = [];

    /// <summary>
    /// The ids of the owned emotes, each once. LoadDataSprites builds the list and SetEmote keeps
    /// it in step with the stored values, so change ownership through SetEmote.
    /// </summary>
    public static List<int> emotionOwned = [];

    // Costumes

    public static int GetShipCostume(int ship, int costume) => DecodeData.Get(CostumeKey(ship, costume));
    /// <summary>
    /// Only the value 1 counts as owned. The bits in shipCostumeBits stay as they are until
    /// FetchShipCostumeBits is called.
    /// </summary>
    public static void SetShipCostume(int ship, int costume, int value) => DecodeData.Set(CostumeKey(ship, costume), value);

    public static int GetShipCostumeUsing(int ship) => DecodeData.Get(GAMESTATE.SHIP_COSTUME_USING + ship);
    public static void SetShipCostumeUsing(int ship, int costume) => DecodeData.Set(GAMESTATE.SHIP_COSTUME_USING + ship, costume);

    /// <summary>
    /// Ships count from 1 and the array from 0. A costume's number is its bit: costume 3 is tested
    /// with 1 &lt;&lt; 3 = 8.
    /// </summary>
    public static bool GetShipCostumeBit(int ship, int costume) => (shipCostumeBits[ship - 1] & 1 << costume) != 0;
    public static void SetShipCostumeBit(int ship, int costume, bool value) => SetBit(ref shipCostumeBits[ship - 1], costume, value);

    /// <summary>Takes the bits over from the stored costumes.</summary>
    public static int FetchShipCostumeBits(int ship)
    {
        // Costumes begin at 1, so bit 0 is not touched here. A costume that is no longer stored as
        // 1 has its bit cleared.
        for (var costume = 1; costume <= SyncDataUtil.MAX_COSTUME_SHIP; costume++)
            SetShipCostumeBit(ship, costume, GetShipCostume(ship, costume) == 1);
        return shipCostumeBits[ship - 1];
    }

    /// <summary>Stores the costumes as the bits say; a negative value says nothing.</summary>
    public static void SetShipCostumeBits(int ship, int value)
    {
        // Bit 31 would make the number negative, so a value can carry bits 0 to 30 at most.
        if (value < 0)
            return;
        // The array comes first because the loop reads its bits from there. A value of 10, binary
        // 1010, stores costumes 1 and 3 as owned and the others as 0.
        shipCostumeBits[ship - 1] = value;
        for (var costume = 1; costume <= SyncDataUtil.MAX_COSTUME_SHIP; costume++)
            SetShipCostume(ship, costume, GetShipCostumeBit(ship, costume) ? 1 : 0);
        // This must follow the loop, as the costume that the ship wears may just have been taken
        // away.
        CheckShipCostumeUsingValid(ship);
    }

    /// <summary>A ship takes off what its player does not own.</summary>
    public static void CheckShipCostumeUsingValid(int ship)
    {
        // 0 means that the ship wears no costume, and then there is nothing to check.
        if (GetShipCostumeUsing(ship) is > 0 and var costume && GetShipCostume(ship, costume) != 1)
            SetShipCostumeUsing(ship, 0);
    }

    // Skins

    public static bool GetShipSkinAugment(int ship, int skin) => (WKEncryptedData.GetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship) & 1 << skin) != 0;

    public static void SetShipSkinAugment(int ship, int skin, bool value)
    {
        // All skins of a ship share one number, so it is read, changed in one bit and written
        // back; writing only the new bit would lose the other augmentations.
        var bits = WKEncryptedData.GetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship);
        SetBit(ref bits, skin, value);
        WKEncryptedData.SetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship, bits);
    }

    /// <summary>
    /// The limit is applied on reading: a stored power above SKIN_POWER is left as it is but counts
    /// as SKIN_POWER.
    /// </summary>
    public static int GetPowerSkinShip(int ship, int skin) => Math.Min(DecodeData.Get($"{GAMESTATE.POWER_SKIN_SHIP}{ship}{skin}"), SyncDataUtil.SKIN_POWER);

    public static int GetDroneSkin(int drone, int skin) => DecodeData.Get($"{GAMESTATE.SKIN_DRONE}{drone}{skin}");

    public static void SetDroneSkin(int drone, int skin, int value, DroneUnlockType unlockType, string bindingToken)
    {
        DecodeData.Set($"{GAMESTATE.SKIN_DRONE}{drone}{skin}", value);
        // Only a real unlocking is reported. Clearing a skin, or setting it with the unlock type
        // Sync, just stores the value.
        if (value == 1 && unlockType != DroneUnlockType.Sync)
            UpdateProfileBehaviour.OnUnlockDroneSkin(drone, skin, unlockType, bindingToken);
    }

    public static int GetDroneSkinActive(int drone) => DecodeData.Get(GAMESTATE.SKIN_DRONE_ACTIVE + drone);
    public static void SetDroneSkinActive(int drone, int skin) => DecodeData.Set(GAMESTATE.SKIN_DRONE_ACTIVE + drone, skin);

    public static int GetDroneSkinPower(int drone, int skin) => DecodeData.Get($"{GAMESTATE.SKIN_DRONE_POWER}{drone}{skin}");

    /// <summary>Raises the power by one; 0 clears it.</summary>
    public static void SetDroneSkinPower(int drone, int skin, int value, bool upb, string bindingToken)
    {
        Stored.CountCode($"{GAMESTATE.SKIN_DRONE_POWER}{drone}{skin}", value);
        // The power is read after it was raised, so the report carries the new one. Clearing is
        // not reported, nor is anything when upb is false.
        if (value != 0 && upb)
            UpdateProfileBehaviour.OnUpgradeDroneSkin(drone, skin, GetDroneSkinPower(drone, skin), bindingToken);
    }

    // Special items

    public static int GetTwinPower(int ship) => DecodeData.Get(GAMESTATE.TWIN_POWER + ship);
    public static void SetTwinPower(int ship, int value) => DecodeData.Set(GAMESTATE.TWIN_POWER + ship, value);

    public static int GetGoldenLife() => DecodeData.Get(GAMESTATE.GOLDEN_LIFE, FreeGoldenLives);

    public static void SetGoldenLife(int value, TransactionSource source, string bindingToken)
    {
        // Adds to the lives. With nothing stored the sum starts from the free 3, so a first gain
        // of 2 makes 5.
        var total = Stored.AddCode(GAMESTATE.GOLDEN_LIFE, value, FreeGoldenLives);
        UpdateProfileBehaviour.OnZarozedAddItem(value, total, source, bindingToken, GOLDEN_LIFE);
    }

    /// <summary>
    /// Unlocked and augmented are stored apart, for the bomb and the support item as well. Setting
    /// one does not change the other, so a caller who needs both must set both.
    /// </summary>
    public static bool GetShieldUnlocked_LA() => DecodeData.Get(GAMESTATE.ITEM_SHIELD_LA) == 1;
    public static void SetShieldUnlocked_LA(bool value) => DecodeData.Set(GAMESTATE.ITEM_SHIELD_LA, value ? 1 : 0);
    public static bool GetShieldAugmented_LA() => WKEncryptedData.GetBool(GAMESTATE.ITEM_SHIELD_LA_AUG);
    public static void SetShieldAugmented_LA(bool value) => WKEncryptedData.SetBool(GAMESTATE.ITEM_SHIELD_LA_AUG, value);

    public static bool GetShieldUnlocked_Fire() => DecodeData.Get(GAMESTATE.ITEM_SHIELD_FIRE) == 1;
    public static void SetShieldUnlocked_Fire(bool value) => DecodeData.Set(GAMESTATE.ITEM_SHIELD_FIRE, value ? 1 : 0);
    public static bool GetShieldUnlocked_Ice() => DecodeData.Get(GAMESTATE.ITEM_SHIELD_ICE) == 1;
    public static void SetShieldUnlocked_Ice(bool value) => DecodeData.Set(GAMESTATE.ITEM_SHIELD_ICE, value ? 1 : 0);

    public static bool GetBombUnlocked_Thunder() => DecodeData.Get(GAMESTATE.ITEM_BOMB_THUNDER) == 1;
    public static void SetBombUnlocked_Thunder(bool value) => DecodeData.Set(GAMESTATE.ITEM_BOMB_THUNDER, value ? 1 : 0);
    public static bool GetBombUnlocked_Dragonfire() => DecodeData.Get(GAMESTATE.ITEM_BOMB_DRAGONFIRE) == 1;
    public static void SetBombUnlocked_Dragonfire(bool value) => DecodeData.Set(GAMESTATE.ITEM_BOMB_DRAGONFIRE, value ? 1 : 0);
    public static bool GetBombAugmented_Dragonfire() => WKEncryptedData.GetBool(GAMESTATE.ITEM_BOMB_DRAGONFIRE_AUG);
    public static void SetBombAugmented_Dragonfire(bool value) => WKEncryptedData.SetBool(GAMESTATE.ITEM_BOMB_DRAGONFIRE_AUG, value);

    public static bool GetSupportUnlocked_CelestialBlessing() => DecodeData.Get(GAMESTATE.ITEM_SUPPORT_CELESTIALBLESSING) == 1;
    public static void SetSupportUnlocked_CelestialBlessing(bool value) => DecodeData.Set(GAMESTATE.ITEM_SUPPORT_CELESTIALBLESSING, value ? 1 : 0);
    public static bool GetSupportAugmented_CelestialBlessing() => WKEncryptedData.GetBool(GAMESTATE.ITEM_SUPPORT_CELESTIALBLESSING_AUG);
    public static void SetSupportAugmented_CelestialBlessing(bool value) => WKEncryptedData.SetBool(GAMESTATE.ITEM_SUPPORT_CELESTIALBLESSING_AUG, value);

    // Emotes

    public static int ConvertTypeRewardAllToEmoteId(TypeRewardAll type)
    {
        // Each row maps a run of reward kinds to a run of ids: the kind four after EMOTE_31
        // becomes 30 + 4 = 34. This needs the enum members within a run to stay consecutive. Other
        // kinds give -1.
        foreach (var (id, kind, count) in emoteKinds)
            if (type >= kind && type < kind + count)
                return id + (type - kind);
        return -1;
    }

    public static TypeRewardAll ConvertEmoteIdToTypeRewardAll(int id)
    {
        // The way back: id 45 lies in the run that starts at 40 and becomes EMOTE_41 + 5. Ids
        // outside the runs, such as -1 or 50, give NONE.
        foreach (var (first, kind, count) in emoteKinds)
            if (id >= first && id < first + count)
                return kind + (id - first);
        return NONE;
    }

    /// <summary>Above 0 for an emote that the player owns.</summary>
    public static int GetEmote(int index) => index >= 0 && index < emotionSprites.Length ? DecodeData.Get(EmoteKey(index)) : 0;

    public static void SetEmote(int index, int value)
    {
        if (index < 0 || index >= emotionSprites.Length)
            return;
        DecodeData.Set(EmoteKey(index), value);
        // The list follows the stored value. The check against doubles matters because IsFullEmote
        // compares the list's length with the number of pictures.
        if (value <= 0)
            emotionOwned.Remove(index);
        else if (!emotionOwned.Contains(index))
            emotionOwned.Add(index);
    }

    /// <summary>The emote in a slot of the player's choice, or -1.</summary>
    public static int GetEmoteSelect(int slot) => OwnedEmote("SELECT" + GAMESTATE.EMOTE + slot);

    public static void SetEmoteSelect(int slot, int emote)
    {
        // -1 empties the slot. An emote that the player does not own leaves the slot as it was.
        if (emote == -1 || GetEmote(emote) >= 1)
            SetSlot("SELECT" + GAMESTATE.EMOTE + slot, emote);
    }

    /// <summary>The emotes used last, the latest first; -1 ends the list.</summary>
    public static int GetEmoteHistory(int slot) => OwnedEmote("HISTORY" + GAMESTATE.EMOTE + slot);

    /// <summary>Puts an emote first.</summary>
    public static void SetEmoteHistory(int emote)
    {
        // The old list is read in full before any slot is overwritten. With 4, 7, 9 stored, using
        // 7 gives 7, 4, 9: the emote moves to the front and its old place is skipped.
        List<int> history = [emote];
        for (var slot = 0; slot < EmoteHistoryLength && GetSlot("HISTORY" + GAMESTATE.EMOTE + slot) is not -1 and var used; slot++)
            if (used != emote)
                history.Add(used);
        // A full history and a new emote make 13 entries, of which the oldest is dropped here.
        // Slots beyond a shorter list are emptied.
        for (var slot = 0; slot < EmoteHistoryLength; slot++)
            SetSlot("HISTORY" + GAMESTATE.EMOTE + slot, slot < history.Count ? history[slot] : -1);
    }

    /// <summary>
    /// VIP emotes count too, so this can be false while GetRandomEmoteNotOwned has nothing left to
    /// give. Ask only after LoadDataSprites, as two empty lists are equal as well.
    /// </summary>
    public static bool IsFullEmote() => emotionOwned.Count == emotionSprites.Length;

    /// <summary>An emote that chance may still give, or -1. Those of VIP are never given so.</summary>
    public static int GetRandomEmoteNotOwned()
    {
        // Leaves out ids 40 to 49 and whatever is owned. The "or" belongs to the range pattern, so
        // the ownership test applies to ids on both sides of the gap.
        var missing = Enumerable.Range(0, emotionSprites.Length)
            .Where(emote => emote is < FirstVipEmote or >= FirstVipEmote + VipEmotes && !emotionOwned.Contains(emote)).ToList();
        return missing.Count == 0 ? -1 : missing[Rand.Range(0, missing.Count)];
    }

    /// <summary>Finds the emotes' pictures, and which of them the player owns.</summary>
    public static void LoadDataSprites()
    {
        // The sorted place becomes the id, on which emoteKinds and the stored slots rely. A new
        // picture that sorts between others would shift the ids after it; ownership is stored by
        // picture name and would stay right.
        emotionSprites = [.. PictureFolder.List("emoji").Order(Comparer<string>.Create(EmoteSpriteComparison))];
        // Must come second, since GetEmote looks up names and range in emotionSprites.
        emotionOwned = [.. Enumerable.Range(0, emotionSprites.Length).Where(emote => GetEmote(emote) > 0)];
    }

    /// <summary>The third and the fourth part of a name like "emoji_face_2_10" are numbers that order the emotes.</summary>
    public static int EmoteSpriteComparison(string x, string y)
    {
        // Comparing as numbers puts 2 before 10, which comparing as text would not. A name with
        // fewer than four parts, or with other text in these places, throws and stops the loading.
        int Part(string name, int part) => int.Parse(name.Split('_')[part], CultureInfo.InvariantCulture);
        var pages = Part(x, 2).CompareTo(Part(y, 2));
        return pages != 0 ? pages : Part(x, 3).CompareTo(Part(y, 3));
    }

    /// <summary>Whether the player has a reward already, at level 1 or, where it can be augmented, 2.</summary>
    public static bool CheckStatusItem(TypeRewardAll type, int level, int event_type)
    {
        // These kinds have their own flags and are answered before RewardName is asked. The
        // augmentations among them do not look at the level.
        switch (type)
        {
            case ITEM_SHIELD_LA_PART:
                return HasLevel(GetShieldUnlocked_LA(), GetShieldAugmented_LA());
            case ITEM_BOMB_DRAGONFIRE_PART:
                return HasLevel(GetBombUnlocked_Dragonfire(), GetBombAugmented_Dragonfire());
            case ITEM_SUPP_CELESTIAL_BLESSING_PART:
                return HasLevel(GetSupportUnlocked_CelestialBlessing(), GetSupportAugmented_CelestialBlessing());
            case AUGMENT_S12K5:
                return GetShipSkinAugment(12, 5);
            case AUGMENT_S13K4:
                return GetShipSkinAugment(13, 4);
            case >= AUGMENT_PART_S14K4_0 and <= AUGMENT_PART_S14K4_3:
                // A part also counts as owned, before the skin is augmented, once UIAugment says
                // that there are enough of it.
                return GetShipSkinAugment(14, 4) || UIAugment.HasEnough(type);
        }
        // The other kinds are split into a family, an owner (the ship or drone) and an item
        // number, which the getters take.
        var reward = RewardName.Of(type);
        switch (reward.Family)
        {
            case RewardFamily.ShipSkin:
                var isOwned = DecodeData.Get($"{GAMESTATE.SKIN}{reward.Owner}{reward.Item}") > 0;
                // Level 2 needs both the skin and its augmentation. The families below have no
                // second level and answer alike for each level.
                return HasLevel(isOwned, isOwned && GetShipSkinAugment(reward.Owner, reward.Item));
            case RewardFamily.Costume:
                return GetShipCostume(reward.Owner, reward.Item) == 1;
            case RewardFamily.SuperWing:
                return GetSuperWing(reward.Item) == 1;
            case RewardFamily.DroneSkin:
                return GetDroneSkin(reward.Owner, reward.Item) == 1;
            case RewardFamily.TwinPower:
                return GetTwinPower(reward.Item) == 1;
            case RewardFamily.Pilot:
                return PilotManager.GetPilotUnlock(reward.Item) == 1;
            default:
                return false;
        }

        // Level 2 looks at the augmentation alone, and a level other than 1 or 2 is never owned.
        bool HasLevel(bool isUnlocked, bool isAugmented) => level == 1 && isUnlocked || level == 2 && isAugmented;
    }

    /// <summary>
    /// Changes one bit and keeps the rest: 5 with bit 3 set becomes 13, and 5 with bit 2 cleared
    /// becomes 1.
    /// </summary>
    static void SetBit(ref int bits, int bit, bool value) => bits = value ? bits | 1 << bit : bits & ~(1 << bit);

    /// <summary>Ship 1 with costume 13 and ship 11 with costume 3 would share a key: where two ships could, the numbers are kept apart.</summary>
    static string CostumeKey(int ship, int costume) =>
        ship == 1 && costume > 10 || ship == 11 && costume < 5 ? $"{GAMESTATE.SHIP_COSTUME}{ship}_{costume}" : $"{GAMESTATE.SHIP_COSTUME}{ship}{costume}";

    /// <summary>
    /// The index must be within emotionSprites; GetEmote and SetEmote check that before they come
    /// here.
    /// </summary>
    static string EmoteKey(int index) => GAMESTATE.EMOTE + emotionSprites[index];

    /// <summary>
    /// An emote that the player has lost reads as -1, though its id stays in the slot and shows
    /// again if the emote returns.
    /// </summary>
    static int OwnedEmote(string key) => GetSlot(key) is >= 0 and var emote && GetEmote(emote) >= 1 ? emote : -1;

    /// <summary>
    /// The default of -1 keeps a slot that was never written apart from emote 0.
    /// </summary>
    static int GetSlot(string key) => DecodeData.Get(key, -1);

    /// <summary>An empty slot is an empty text: the encoding knows no negative numbers.</summary>
    static void SetSlot(string key, int emote)
    {
        if (emote < 0)
            WKEncryptedData.SetString(key, "");
        else
            DecodeData.Set(key, emote);
    }
}
