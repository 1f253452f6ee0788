/*
 * Holds a table from reward kind to the action that gives it, which CanGrant and UpdateRewardData
 * look up. MakeRules fills it once: first the kinds written out singly, then runs and lists of
 * kinds in loops, and last those recognised by name through ByName and OfPart, which only fill
 * gaps. A rule receives a Grant whose quantity is above zero, because UpdateRewardData turns away
 * the rest first. Depending on the kind, that quantity is an amount, a choice between unlocking
 * and augmenting, or ignored. What the player owns is kept by the managers the rules call, not
 * here.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

// How each kind is given.
public static partial class RewardAllManager
{
    /// <summary>Skins without augments: whatever the amount, the player gets the skin.</summary>
    static readonly HashSet<TypeRewardAll> plainSkins =
    [
        SKIN_SHIP_102, SKIN_SHIP_93, SKIN_SHIP_43, SKIN_SHIP_52, SKIN_SHIP_62, SKIN_SHIP_74, SKIN_SHIP_94, SKIN_SHIP_104, SKIN_SHIP_84, SKIN_SHIP_35,
        SKIN_SHIP_25, SKIN_SHIP_65, SKIN_SHIP_113, SKIN_SHIP_121, SKIN_SHIP_123, SKIN_SHIP_131, SKIN_SHIP_133, SKIN_SHIP_132, SKIN_SHIP_46, SKIN_SHIP_56,
        SKIN_SHIP_66, SKIN_SHIP_76, SKIN_SHIP_86, SKIN_SHIP_141, SKIN_SHIP_143, SKIN_SHIP_142, SKIN_SHIP_17, SKIN_SHIP_114, SKIN_SHIP_27, SKIN_SHIP_124,
        SKIN_SHIP_37, SKIN_SHIP_47, SKIN_SHIP_115,
    ];

    /// <summary>
    /// Built when the class is first used and kept from then on, so the lists that MakeRules walks
    /// through are read only once.
    /// </summary>
    static readonly Dictionary<TypeRewardAll, Action<Grant>> rules = MakeRules();

    /// <summary>
    /// Order matters: an assignment by index replaces an earlier rule for the same kind, while the
    /// TryAdd at the end leaves it alone.
    /// </summary>
    static Dictionary<TypeRewardAll, Action<Grant>> MakeRules()
    {
        // Where Detail is converted, it becomes the manager's own enum by name; a name missing
        // there is logged and becomes the zero value, and the grant still goes on. Energy and
        // event coins are booked under a fixed origin, whatever the grant came from. Rules written
        // with _ ignore the whole grant, so any amount gives the thing once.
        Dictionary<TypeRewardAll, Action<Grant>> all = new()
        {
            [GOLD] = g => GoldInapp.UpdateGold(g.Quantity, Convert<CollectGold>(g.Detail), PVPType.PvP1vs1),
            [CRYSTAL] = g => GoldInapp.UpdateCrystal(g.Quantity, Convert<CollectCrystal>(g.Detail), "", true, g.Token, g.Source),
            [PIECE] = g => ItemManager.AddPiece(g.Quantity, Convert<PieceSource>(g.Detail), g.Token, g.Source),
            [ENERGY] = g => ItemManager.SetPVPEnergy(g.Quantity, CollectEnergy.GiftCode),
            [SPIN] = g => WKEncryptedData.AddInt("NumSpin", g.Quantity),
            [SPIN_EVENT_TICKET] = g => ItemManager.SetNumSpinEvent(g.Quantity),
            [TICKET_MINISHIP] = g => ItemManager.SetTicketMiniship(g.Quantity, false, g.Token, g.Source),
            [TICKET_MATRIX] = g => ItemManager.SetTicketMatrix(g.Quantity, g.Token, g.Source),
            [CHRONO_SHARD] = g => ItemManager.SetChronoShard(g.Quantity, g.Source, g.Token),
            [GOLDEN_LIFE] = g => ItemManager.SetGoldenLife(g.Quantity, g.Source, g.Token),
            [BOSS_MEDAL] = g => ItemManager.SetBossMedal(g.Quantity),
            [EASTER_EGG] = g => ItemManager.SetTotalEasterEgg(g.Quantity, g.Token, g.Source),
            [PILOT_ITEM_RECHARGE] = g => PilotManager.SetItemRecharge(g.Quantity),

            [NORMAL_CHEST] = g => ItemManager.AddNormalChest(g.Quantity, Convert<CollectChest>(g.Detail), g.Token, g.Source),
            [EPIC_CHEST] = g => ItemManager.AddEpicChest(g.Quantity, Convert<CollectChest>(g.Detail), g.Token, g.Source),
            [MYTHICAL_CHEST] = g => ItemManager.AddMythicalChest(g.Quantity, Convert<CollectChest>(g.Detail), g.Token, g.Source),
            [MILITARY_CHEST] = g => ItemManager.AddMilitaryChest(g.Quantity, Convert<CollectChest>(g.Detail), g.Token, g.Source),

            [ITEM_POWER] = g => AddBooster(ref ItemManager.numPower, g, ItemManager.UpdateNumPower),
            [ITEM_SUPER] = g => AddBooster(ref ItemManager.numSuper, g, ItemManager.UpdateNumSuper),
            [ITEM_SHIELD] = g => AddBooster(ref ItemManager.numShield, g, ItemManager.UpdateNumShield),
            [ITEM_LIFE] = g => AddBooster(ref ItemManager.numLife, g, ItemManager.UpdateNumLife),
            [ITEM_BOMB] = g => AddBooster(ref ItemManager.numBoom, g, ItemManager.UpdateNumBoom),
            [ITEM_SLOW] = g => AddBooster(ref ItemManager.numSlowMotion, g, ItemManager.UpdateNumSlowMotion),

            [ITEM_SHIELD_FIRE] = _ => ItemManager.SetShieldUnlocked_Fire(true),
            [ITEM_SHIELD_ICE] = _ => ItemManager.SetShieldUnlocked_Ice(true),
            [ITEM_BOMB_THUNDER] = _ => ItemManager.SetBombUnlocked_Thunder(true),

            [COIN_EVENT] = g => ItemManager.SetEventCoin(g.Quantity, EventCoinSource.Gacha, g.Source, g.Token),
            [SUB_EVENT_COIN] = g => ItemManager.SetSubEventCoin(g.Quantity),
            [EVENT_COIN_PVP] = g => ItemManager.SetEventCoinPVP(g.Quantity),
            [EVENT_BOOSTER_10] = g => ItemManager.AddEventBooster(GAMESTATE.EVENT_BOOSTER_10, g.Quantity),
            [EVENT_BOOSTER_20] = g => ItemManager.AddEventBooster(GAMESTATE.EVENT_BOOSTER_20, g.Quantity),

            [ZAROZED_CHEST] = g => ZarozedManager.SetZarozedChest(TypeZarozedShip.GOLDEN, g.Quantity, g.Source, g.Token),
            [ZAROZED_KEY] = g => ZarozedManager.SetZarozedKey(g.Quantity, g.Source, g.Token),
            [ZAROZED_KEY_PIECE] = g => ZarozedManager.SetZarozedKeyPiece(g.Quantity, g.Source, g.Token),
            [OVERLOAD_BALL] = g => NewbieEventManager.SetOverloadBall(g.Quantity, g.Token, g.Source),

            [BOSS_RUSH_COIN] = GrantRaidCoins,
            [CUSTOM_PART_CHRONO_I] = GrantFragments, [CUSTOM_PART_CHRONO_II] = GrantFragments, [CUSTOM_PART_CHRONO_III] = GrantFragments,
            [CUSTOM_PART_CHRONO_IV] = GrantFragments, [CUSTOM_PART_CHRONO_V] = GrantFragments,
            [SUB_CARD] = g => MonthlySubscriptionManager.UnlockSub(0, g.Token),
            [SUB_SUPER_CARD] = g => MonthlySubscriptionManager.UnlockSub(1, g.Token),
            [SUB_PREMIUM_CARD] = g => MonthlySubscriptionManager.UnlockSub(2, g.Token),
            [X_COIN] = g => RaduvizoZManager.Instance.SetXCoin(g.Quantity, g.Source, g.Token),
            [X_SAPPHIRE] = g => RaduvizoZManager.Instance.SetXSapphire(g.Quantity, g.Source, g.Token),
            [X_ENERGY] = g => RaduvizoZManager.Instance.SetXEnergy(g.Quantity, g.Source, g.Token),

            [DRONE_1] = _ => ItemManager.SetMiniShip(1),
            [AUGMENT_S12K5] = g => AugmentSkin(12, 5, g.Token),
            [AUGMENT_S13K4] = g => AugmentSkin(13, 4, g.Token),
            [AUGMENT_S14K4] = g => AugmentSkin(14, 4, g.Token),
        };

        // The getters and setters go in as unlocked, then augmented. Both pairs have the same
        // delegate types, so a swapped pair would still compile.
        AugmentableItem laser = new(ITEM_SHIELD_LA, ITEM_SHIELD_LA_AUG, ItemManager.GetShieldUnlocked_LA, ItemManager.SetShieldUnlocked_LA,
            ItemManager.GetShieldAugmented_LA, ItemManager.SetShieldAugmented_LA);
        AugmentableItem dragonfire = new(ITEM_BOMB_DRAGONFIRE, ITEM_BOMB_DRAGONFIRE_AUG, ItemManager.GetBombUnlocked_Dragonfire,
            ItemManager.SetBombUnlocked_Dragonfire, ItemManager.GetBombAugmented_Dragonfire, ItemManager.SetBombAugmented_Dragonfire);
        AugmentableItem blessing = new(ITEM_SUPP_CELESTIAL_BLESSING, ITEM_SUPP_CELESTIAL_BLESSING_AUG, ItemManager.GetSupportUnlocked_CelestialBlessing,
            ItemManager.SetSupportUnlocked_CelestialBlessing, ItemManager.GetSupportAugmented_CelestialBlessing,
            ItemManager.SetSupportAugmented_CelestialBlessing);
        var items = new[] { (ITEM_SHIELD_LA_PART, laser), (ITEM_BOMB_DRAGONFIRE_PART, dragonfire), (ITEM_SUPP_CELESTIAL_BLESSING_PART, blessing) };
        // Three kinds lead to each item: the part kind lets the amount decide, the other two
        // ignore it. An ITEM_SHIELD_LA_PART of 2 unlocks and augments the shield, one of 1 or 3
        // only unlocks it.
        foreach (var (part, item) in items)
        {
            all[part] = g => item.Grant(g.Token, isAugmented: g.Quantity == 2);
            all[item.Plain] = g => item.Grant(g.Token, isAugmented: false);
            all[item.Augmented] = g => item.Grant(g.Token, isAugmented: true);
        }

        // Counts on the enum listing these kinds in ship order without gaps: ship 5 is found three
        // places after NUM_SPACE2.
        for (var ship = 2; ship <= 10; ship++)
        {
            // A for variable is shared by all the lambdas made in its loop; without the copy each
            // of them would see 11, its value after the last round.
            var copy = ship;
            all[NUM_SPACE2 + (ship - 2)] = g => ItemManager.AddNumSpaceShip(copy, g.Quantity);
        }
        // Takes in all values from the first stone to the tenth, so a kind numbered between them
        // would be handled as a stone too. The rule reads g.Kind, so it needs no copy of the loop
        // variable.
        for (var kind = EVOLVE_STONE_1; kind <= EVOLVE_STONE_10; kind++)
            all[kind] = g => ItemManager.ClaimStoneByType(g.Kind, g.Quantity, g.Token, g.Source);
        // A kind in this list loses any rule set for it above and is counted by the event instead.
        foreach (var kind in BrisaEventManager.counted)
            all[kind] = static g => BrisaEventManager.Count(g.Kind, g.Quantity, g.Source, g.Token);
        for (var kind = TALENT_SUPER; kind <= TALENT_POWER_UP; kind++)
            all[kind] = GrantTalent;
        // Emote ids are tried from 0 until one has no kind, so a gap in the ids would leave the
        // emotes after it without a rule here. The amount is ignored.
        for (var emote = 0; ItemManager.ConvertEmoteIdToTypeRewardAll(emote) is not NONE and var kind; emote++)
            all[kind] = g => ItemManager.SetEmote(ItemManager.ConvertTypeRewardAllToEmoteId(g.Kind), 1);

        // Goes through the whole enum for kinds whose name tells how to give them. SKIN_SHIP_102,
        // with no rule of its own above, becomes skin 2 of ship 10. A kind that neither ByName nor
        // OfPart knows stays out of the table, and CanGrant is false for it.
        foreach (var kind in Enum.GetValues<TypeRewardAll>())
            if ((ByName(RewardName.Of(kind)) ?? OfPart(kind)) is { } rule)
                all.TryAdd(kind, rule);
        return all;
    }

    /// <summary>
    /// Returns null for a name of no known family, which lets OfPart try next. The name is parsed
    /// once, while the table is built, and the returned rule keeps the result. Only the ship skin
    /// rule looks at the amount; the others give the thing once.
    /// </summary>
    static Action<Grant> ByName(RewardName name) => name.Family switch
    {
        RewardFamily.ShipSkin => g => GrantShipSkin(name, g),
        RewardFamily.Costume => g => GrantCostume(name.Owner, (ShipCostume)name.Item, g.Token),
        RewardFamily.SuperWing => g => ItemManager.SetSuperWing(name.Item, 1, OriginOf<ItemSource>(g), g.Token),
        RewardFamily.DroneSkin => g => ItemManager.SetDroneSkin(name.Owner, name.Item, 1, OriginOf<DroneUnlockType>(g), g.Token),
        RewardFamily.TwinPower => _ => ItemManager.SetTwinPower(name.Item, 1),
        RewardFamily.Pilot => g => PilotManager.SetPilotUnlock(name.Item, 1, OriginOf<PilotSource>(g), g.Token),
        RewardFamily.Ship => g => GrantShip(name.Item, g),
        _ => null,
    };

    /// <summary>By its source, or, where things of this kind know none of that name, by what it is part of.</summary>
    static T OriginOf<T>(Grant grant) where T : struct, Enum => Enum.TryParse(grant.Source.ToString(), out T origin) ? origin : Convert<T>(grant.Detail);

    /// <summary>Parts of golden ships, and of augments.</summary>
    static Action<Grant> OfPart(TypeRewardAll kind)
    {
        if (kind.ToString().StartsWith("ZAROZED_PARTGOLDEN", StringComparison.Ordinal))
        {
            // Ship and part are worked out while the table is built, so a grant only passes them
            // on.
            var (ship, part) = ZarozedManager.GetShipPartIndex(kind, TypeZarozedShip.GOLDEN);
            return g => ZarozedManager.SetZarozedPart(ship, part, g.Quantity, g.Source, g.Token, TypeZarozedShip.GOLDEN);
        }
        return UIAugment.GetShipSkinPartFromEnum(kind.ToString()) is { } augment
            ? g => UIAugment.AddPart(augment.Ship, augment.Skin, augment.Part, g.Quantity, g.Token, g.Source)
            : null;
    }

    /// <summary>
    /// The count is taken by ref because update gets no amount: the new sum has to be in the field
    /// itself before the closing call with false.
    /// </summary>
    static void AddBooster(ref int count, Grant grant, Action<bool> update)
    {
        update(true);
        count = Stored.Sum(count, grant.Quantity);
        update(false);
    }

    /// <summary>The kinds follow the talents' order. Each one given is a level.</summary>
    static void GrantTalent(Grant grant)
    {
        // An amount of 3 makes three calls of one level each. The talent is the distance from
        // TALENT_SUPER, which itself gives 0, so both enums must keep the same order.
        for (var i = 0; i < grant.Quantity; i++)
            ItemManager.SetTalentLevel((TalentID)(grant.Kind - TALENT_SUPER), 1, TalentSource.NONE, grant.Token);
    }

    /// <summary>
    /// SetPartChrono is handed the new total, not the gain, so the fragments already held are added
    /// first.
    /// </summary>
    static void GrantFragments(Grant grant) => ItemManager.SetPartChrono(grant.Kind, Stored.Sum(ItemManager.GetPartChrono(grant.Kind), grant.Quantity));

    /// <summary>
    /// The coins are set first, so that the balance read for the report already includes this
    /// grant.
    /// </summary>
    static void GrantRaidCoins(Grant grant)
    {
        NewbieEventManager.SetBossRushCoin(grant.Quantity);
        UpdateProfileBehaviour.OnZarozedAddItem(grant.Quantity, NewbieEventManager.GetBossRushCoin(), grant.Source, grant.Token, BOSS_RUSH_COIN);
    }

    /// <summary>
    /// The amount plays no part: the ship is reported, then marked with 1 under its own key. A
    /// source that ResourceType does not name, such as Event, is logged and reported as NONE, and
    /// the ship is still given.
    /// </summary>
    static void GrantShip(int ship, Grant grant)
    {
        UpdateProfileBehaviour.OnUnlockShip(ship, Convert<ResourceType>(grant.Source), grant.Token);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
    }

    static void GrantShipSkin(RewardName skin, Grant grant)
    {
        // An amount of 2 augments only where the skin can be augmented. SKIN_SHIP_102 is in
        // plainSkins, so 2 of it takes the unlocking branch with the key "102", ship and skin
        // number written together.
        if (grant.Quantity == 2 && !plainSkins.Contains(grant.Kind))
            AugmentSkin(skin.Owner, skin.Item, grant.Token);
        else
            Inventory.SetUnlockShipSkin($"{skin.Owner}{skin.Item}", 1, OriginOf<SkinUnlockType>(grant), grant.Token);
    }

    static void AugmentSkin(int ship, int skin, string token)
    {
        // Asked before the augment is set below; the other way round it would look owned already
        // and would not be reported. A repeated grant just sets it again.
        if (!ItemManager.GetShipSkinAugment(ship, skin))
            UpdateProfileBehaviour.OnAugmentCraft(ship, skin, token);
        ItemManager.SetShipSkinAugment(ship, skin, true);
    }

    /// <summary>
    /// Records the costume both as a bit of the ship and by its own number, then reports it.
    /// Nothing checks for earlier ownership, so a repeated grant is reported again.
    /// </summary>
    static void GrantCostume(int ship, ShipCostume costume, string token)
    {
        ItemManager.SetShipCostumeBit(ship, (int)costume, true);
        ItemManager.SetShipCostume(ship, (int)costume, 1);
        UpdateProfileBehaviour.OnUnlockShipCostume(ship, costume, token);
    }

    /// <summary>A battle item that is unlocked first and can then be augmented; augmenting unlocks it too.</summary>
    sealed record AugmentableItem(
        TypeRewardAll Plain, TypeRewardAll Augmented, Func<bool> IsUnlocked, Action<bool> Unlock, Func<bool> IsAugmented, Action<bool> Augment)
    {
        /// <summary>
        /// The plain item comes first even when an augment is asked for, so an augment is not given
        /// without its item. If the player already has the item, only the augment is reported.
        /// </summary>
        public void Grant(string token, bool isAugmented)
        {
            GrantOnce(Plain, IsUnlocked, Unlock, token);
            if (isAugmented)
                GrantOnce(Augmented, IsAugmented, Augment, token);
        }

        static void GrantOnce(TypeRewardAll kind, Func<bool> isOwned, Action<bool> own, string token)
        {
            // Reports one piece with a balance of one, and only while the thing is not owned,
            // which is why this comes before own. The source is Chrono for these items, wherever
            // the grant came from.
            if (!isOwned())
                UpdateProfileBehaviour.OnZarozedAddItem(1, 1, TransactionSource.Chrono, token, kind);
            own(true);
        }
    }
}
