/*
 * Answers what the world on this machine asks through IGame: the player, goods, limits, prizes,
 * clocks, texts and ciphers. Members mostly pass the question on to the class that owns the
 * answer, and work it out anew at each call, so changes in the save or settings show at the next
 * one. The object has no fields of its own; Memory reads and writes the world's text in the save,
 * and AnswerOther decides whether a web request is answered here, refused or sent out.
 */
namespace Torvane;

/// <summary>What the world on this machine sees of the game.</summary>
sealed class ThisGame : IGame
{
    [Introduces]
    static IGame Game() => new ThisGame();

    /// <summary>
    /// A snapshot made at each read. A player without a chosen name gets the text for "you", which
    /// the Text method below makes empty if the language has none.
    /// </summary>
    public Visitor Player =>
        new(GAMESTATE.user_id, SyncDataUtil.GetNameUser(Text("txt_you")), GAMESTATE.Us.offlineAvatar,
            ItemManager.PlayerLevel, ItemManager.IsCampaignWon, DecodeData.Get(GAMESTATE.PVP_POINT));

    public bool IsNear(string country) => PhotonRegionSelector.IsNear(country);

    /// <summary>
    /// Numbers 1 to 6 stand for ships 4 to 9, so number 2 offers ship 5. Owned ships drop out, but
    /// the numbers of the others stay the same.
    /// </summary>
    public IEnumerable<Mini_RentPack> ShipsForRent =>
        from number in Enumerable.Range(1, 6)
        let ship = number + 3
        where !ItemManager.OwnsShip(ship)
        select new Mini_RentPack { _id = number, index = ship, _reference = UpgradeWP.GetSpaceShipPrefsNew(ship) };

    /// <summary>The first one of each ship, at its usual price in crystals, but without the stones.</summary>
    public IEnumerable<LiveOps> SkinsForSale =>
        from ship in Enumerable.Range(2, ShipPrice.FirstPieceShip - 2)
        where ItemManager.OwnsShip(ship) && !Inventory.GetUnlockShipSkin(ship, 1)
        select new LiveOps
        {
            // The skin's key ends in the ship number and then 1, so ship 3 gives 31. The range
            // above ends just before FirstPieceShip.
            id = ship, reference = $"{GAMESTATE.SKIN}{ship}1",
            referenceShip = UpgradeWP.GetSpaceShipPrefsNew(ship), price = SkinPrice.OfUnlock(ship, 1).Value.Amount,
        };

    /// <summary>
    /// Pairs each past item's reward with whether it is complete; items of the Universal rarity are
    /// left out.
    /// </summary>
    public IEnumerable<(TypeRewardAll, bool)> ChronoThings =>
        ChronoNormalShopConfig.instance.listPastItems.Where(static item => item.rare != ChronoManager.Universal)
            .Select(static item => (item.typeReward, ChronoManager.IsComplete(item)));

    public string DrawWaves() => PvPLevelGenerator.Instance.ToJsonString();

    public DateTime Now => TimeFromToGoogle.UtcNow;

    public DateTime MachineTime => MachineClock.UtcNow();

    public TimeSpan Ahead => TimeSpan.FromSeconds(TimeFromToGoogle.utcDif);

    /// <summary>
    /// Looks the key up with an empty default first, so a missing text comes back as "" and the
    /// caller can test for it. Only a text that exists is filled with the arguments.
    /// </summary>
    public string Text(string key, params object[] with) =>
        LocalizationManager.GetLocalizedValueWithDefault(key, "") is { Length: > 0 } ? GameText.Text(key, with) : "";

    /// <summary>
    /// The text must be valid Base64, else the conversion throws before anything is decrypted.
    /// </summary>
    public string Unseal(string text, string password) => WKDynCryptoMessage.Decrypt(Convert.FromBase64String(text), password);

    public string Memory
    {
        get => WKEncryptedData.encData.world;
        // Writes go through SetWorld and not straight to the field that the getter reads.
        set => WKEncryptedData.SetWorld(value);
    }

    public string InvitationOf(string id, string name) => AppsFlyerObjectScript.LinkTo(AppsFlyerObjectScript.InvitationOf(id, name));

    public string Decipher(string text) => WKCryptography.Decrypt(text);

    /// <summary>Nothing leaves this machine but for the host that the settings name.</summary>
    public WebReply AnswerOther(WebRequest request)
    {
        // The time server is never asked: its reply is made here from the machine's clock. The R
        // format writes GMT without converting, so MachineTime has to be UTC.
        if (request.Url == TimeFromToGoogle.TimeServer)
            return new(200, [], new Dictionary<string, string> { ["date"] = $"{MachineTime:R}" });
        if (!ResourceHost.Has(request.Url))
            return WebReply.Failed("nothing leaves this machine");
        // The request now belongs to the network, and null says that there is no reply to hand
        // back yet.
        Web.AskNetwork(request);
        return null;
    }

    public int Levels => SyncDataUtil.MAX_LEVEL;
    public int Ships => SyncDataUtil.MAX_SHIP;
    public int Pilots => SyncDataUtil.MAX_PILOT;
    public int GoldenShips => SyncDataUtil.MAX_ZAROZED_SHIP;
    public int Drones => SyncDataUtil.MAX_DRONE;
    public int Talents => SyncDataUtil.MAX_TALENT;
    public int RaidLevels => SyncDataUtil.MAX_BOSS_RAID_LV;

    public int BoostersADay => UpdateProfileBehaviour.config.cLEBED;

    public int ChronoRefreshesADay => ChronoNormalShopConfig.instance.maxCountRefresh;

    public int WavesToBoss => PvPLevelGenerator.TARGET_BOSS_WAVE_DELTA;

    public int RaidPoints(int level) => NewbieEventManager.GetRaidPointByBossLv(level);

    public int FirstRaidLevel => NewbieEventManager.bossRushSO.FirstOf(ItemManager.PlayerLevel);

    /// <summary>
    /// The boss depends on the week alone, its factor on the player's present level.
    /// </summary>
    public (int, float) ClanBoss(int week) => (ClanBosses.Of(week), DifficultyCurve.Of(ItemManager.PlayerLevel).Boss);

    public int? Price(string product) => Product.Price(product);

    public int LeagueOf(int power) => new CombatPowerManager().GetPvPRangeByCombat(power, null);

    /// <summary>
    /// Duel points are turned into a duel level first, since badges go by level.
    /// </summary>
    public PvPBadge BadgeOf(int duelPoints) => UIPVPRanking.BadgeOf(PVPPointCalculator.GetLevelPvP(duelPoints));

    public int[] CostumesOf(int ship) => UICostumeShip.Revealed(ship);

    /// <summary>
    /// Counts from one higher than Avatars does: its avatar 4 is 5 here.
    /// </summary>
    public int AvatarOf(int ship, int skin) => Avatars.OfShip(ship, skin) + 1;

    public PackItem[] RacePrize(int place) => UIPvpTournament.Awards.Of(place);

    public PackItem[] ClanTourPrize(int place) => UIClanTour.Awards.Of(place);

    public PackItem[] TidePrize(int tide, int place) => TideAward.Rest(tide, place);

    public PackItem[] ClanPrize(int place) => UIClans.Awards.Of(place);

    public InboxItem InLetter(TypeRewardAll kind) => MailGifts.ItemOf(kind);

    public float[] GearRates(int chestLevel) => ChestContents.GearRates(chestLevel).ToArray();

    /// <summary>
    /// The ship number is the index itself, so one outside the array throws.
    /// </summary>
    public int GoldenParts(int ship) => ZarozedManager.totalPart[ship];

    public TypeRewardAll GoldenPart(int ship, int part) => ZarozedManager.GetShipPartEnum(ship, part, TypeZarozedShip.GOLDEN);

    public (TypeRewardAll Kind, int Amount) TideSlot(int slot, bool isSkinOwned) => BigEventMatrix.GiftOf(slot, isSkinOwned);

    public SummonOdds Summons
    {
        get
        {
            var (config, first) = (GachaConfig.instance, Gacha.GachaManager.Pilot);
            // Lists the required amounts from Pilot up to, but not including, Immortal. The first
            // rank goes along because entry 0 belongs to it and not to rank 0.
            return new(config.REWARD_RATES, first, [.. Enumerable.Range(first, Gacha.GachaManager.Immortal - first).Select(Gacha.GachaManager.GetRequired)],
                config.LEGENDARY_ROLLS, config.IMMORTAL_ROLLS);
        }
    }
}
