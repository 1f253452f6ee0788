namespace Torvane;

/// <summary>What the players of a live match know of one another. The order of the fields has no meaning, their keys have.</summary>
public partial class PvPPlayerData : UserBase
{
    /// <summary>Things that happen once. Each has a marker, which changes when it happens again, and a text that says more.</summary>
    public enum CustomEventId
    {
        OnAttacked, OnBlockAttack, OnImmuneBroken, OnLAShieldAttack, OnDFBombAttack, OnCBSuppActivate, OnReflectAttack, OnSuperExpire, OnCorruptSuper,
        OnTKWSuppActivate, OnGWActivate, OnVWActivate, OnCVS4Activate, OnHSWSuppActivate, OnCCS5Activate, OnS15K3Attack, OnTWBAttack, OnFootballSend,
    }

    public const int CustomEvents = 18, Ships = 15;

    public const string CUSTOM_EVENT_SEP_1 = "$", CUSTOM_EVENT_SEP_2 = "|", CUSTOM_EVENT_SEP_3 = "#";

    // Who he is
    [Sent(PvPConst.ID_KEY)] public string id = "";
    [Sent(PvPConst.NAME_KEY)] public string name;
    [Sent(PvPConst.COUNTRY_CODE_KEY)] public string countryCode;
    [Sent(PvPConst.KEY_AVA_OFF)] public int avaOff;
    [Sent(PvPConst.KEY_LEVEL_USER)] public int userLv;
    [Sent(PvPConst.VIP_KEY)] public int vip;
    [Sent(PvPConst.CP_KEY, Required = true, Least = 0)] public int cp;
    [Sent(PvPConst.KEY_CLAN_NAME)] public string clanName;
    [Sent(PvPConst.KEY_AVATAR_CLAN)] public int clanAvatar;
    [Sent(PvPConst.KEY_AVATAR_CLAN_VIP)] public int clanAvatarVip;

    // His season
    [Sent(PvPConst.PVP_POIN_KEY, Required = true)] public int pvpPoint;
    [Sent(PvPConst.WIN_PERCENTAGE_KEY, Required = true)] public int winPercent;
    [Sent(PvPConst.KEY_WIN_POINT)] public int winPoint;
    [Sent(PvPConst.KEY_TOTAL_UNIT)] public int totalUnit;
    [Sent(PvPConst.KEY_LAST_HONOR)] public int lastHonor;
    [Sent(PvPConst.KEY_HIDE_RANK)] public int hideRank;
    [Sent(PvPConst.KEY_HIDE_TITLE)] public int hideTitle;
    [Sent(PvPConst.KEY_HIDE_POINT)] public int hidePoint;
    [Sent(PvPConst.KEY_HIDE_WIN)] public int hideWin;

    /// <summary>In the arena, else -1.</summary>
    [Sent(PvPConst.KEY_ARENA_WIN)] public int arenaWin;
    [Sent(PvPConst.KEY_ARENA_REMAIN_HEART)] public int arenaRemainHeart;

    // What he flies
    [Sent(PvPConst.KEY_UNLOCKED_SHIPS)] public int[] unlockedShips = [];
    [Sent(PvPConst.KEY_UNLOCKED_SKINS, OnlyRead = true)] public int[] unlockedSkins = [];
    [Sent(PvPConst.KEY_EVOLVE_MAXSHIP_LV)] public int evolveMaxShipLevel;
    [Sent(PvPConst.KEY_EVOLVE_LV)] public int evolveLevel;
    [Sent(PvPConst.KEY_SHIP_COSTUME)] public int shipCostume;
    [Sent(PvPConst.KEY_GOLDEN_SHIP)] public int goldenShip;
    [Sent(PvPConst.KEY_DRONE_PVP, Least = 0, Most = 15)] public int dronePvP;
    [Sent(PvPConst.KEY_DRONE_SKIN_PVP)] public int skinDronePvP;
    [Sent(PvPConst.KEY_DRONE_EVOLVE_LV)] public int droneEvolveLevel;
    [Sent(PvPConst.KEY_WING_PVP, Least = 0)] public int wingPvP;
    [Sent(PvPConst.KEY_PILOT)] public int pilot;
    [Sent(PvPConst.KEY_EXPERT_PVP)] public int expertSkillPvP;
    [Sent(PvPConst.KEY_START_LEVEL_BULLET)] public int startLevelBullet;

    /// <summary>The boosters taken along, or -1.</summary>
    [Sent(PvPConst.SHIELD_KEY)] public int bShield = -1;
    [Sent(PvPConst.BOMB_KEY)] public int bBomb = -1;
    [Sent(PvPConst.SUPPORT_KEY)] public int bSupport = -1;

    // How far he is
    [Sent(PvPConst.WAVE_KEY, Required = true, Least = 0, Most = 1000)] public int wave;
    [Sent(PvPConst.WAVE_TIME_KEY, Required = true, Least = 0)] public int waveTime;
    [Sent(PvPConst.MATCH_TIME_KEY, Required = true)] public float matchTime;
    [Sent(PvPConst.LIFE_KEY, Required = true, Most = 99)] public int life;
    [Sent(PvPConst.DEFEATED_KEY, Required = true)] public bool isDefeat;
    [Sent(PvPConst.KEY_COUNT_ITEM)] public int countItem;
    [Sent(PvPConst.KEY_TEAM_ID)] public int teamId;
    [Sent(PvPConst.KEY_IS_RED_TEAM)] public bool isRedTeam;

    // What he says
    [Sent(PvPConst.KEY_REPLAY)] public bool isReplay;
    [Sent(PvPConst.KEY_CHAT_CODE)] public int chatCode;
    [Sent(PvPConst.KEY_CHAT_AFTER_MATCH)] public bool chatAfterMacth;
    [Sent(PvPConst.KEY_REPLAY_AFTER_MATCH)] public bool replayAfterMath;
    [Sent(PvPConst.KEY_CHAT_SENDER_ID)] public string chatSenderID;

    // What he does to others
    [Sent(PvPConst.KEY_SUPER_WING_PVP)] public bool isSuperWingPVP;

    /// <summary>The others begin with his ship's skill anew, without a change of ships.</summary>
    [Sent(PvPConst.KEY_FORCE_SKILL)] public bool forceSkill;

    /// <summary>Seconds until ship 1 may use its skill.</summary>
    [Sent(PvPConst.SHIP1_DELAY_KEY)] public float pvpShip1SkillDelay;

    /// <summary>How immune he is, of 100, and when he may be it again by the match's clock.</summary>
    [Sent(PvPConst.KEY_PROTECT_PROG)] public int protectProgress;
    [Sent(PvPConst.KEY_PROTECT_AVAIL_TIME)] public float protectAvailTime;

    /// <summary>The match's clock when this was written.</summary>
    [Sent(PvPConst.KEY_PHOTON_TIME)] public double photonTime;

    [Sent(PvPConst.KEY_CUSTOM_EVENTS)] public float[] customEvents = new float[CustomEvents];
    [Sent(PvPConst.KEY_CUSTOM_EVENTS_PARAMS)] public string[] customEventsParams = [.. Enumerable.Repeat("", CustomEvents)];

    // Known to this game alone.

    /// <summary>His panel: 0 is the player's own, and in team matches 1 his mate's.</summary>
    public int localPosIndex;

    public bool isLocalPlayer;
    public int bestShip = 1, bestShipSkin;

    /// <summary>Ships are numbered from 1.</summary>
    [Sent(PvPConst.OWNER_SHIP_KEY, Required = true, Least = 1, Most = Ships)]
    public int ownedShip
    {
        get;
        set
        {
            field = value;
            if (IsOwn)
                bestShip = Math.Max(bestShip, value);
        }
    } = 1;

    /// <summary>The skin of his ship.</summary>
    [Sent(PvPConst.SHIP_SKILL_KEY, Required = true, Least = 0)]
    public int shipSkill
    {
        get;
        set
        {
            field = value;
            if (IsOwn && ownedShip == bestShip)
                bestShipSkin = value;
        }
    }

    [Sent(PvPConst.SHIP_SKIN_LEVEL_KEY)] public int shipSkinLevel { get; set; }

    public bool usingShip1PvpSkin => ownedShip == 1 && shipSkill is 5 or 7;

    /// <summary>His ship's skin attacks the others.</summary>
    public bool isPvpSkin => TrapManager.IsPvpSkin(ownedShip - 1, shipSkill);

    /// <summary>How far he is: his chicken, where a match is about that, then his wave, and the seconds in it.</summary>
    internal (int, int, int) Reached => (countItem, wave, waveTime);

    bool IsOwn => isLocalPlayer || ReferenceEquals(this, PvPGameManager.localPlayerData);

    /// <summary>Of two who are as far, to the second, the one who took less time is first.</summary>
    internal bool IsAheadOf(PvPPlayerData other) => (Reached, -matchTime).CompareTo((other.Reached, -other.matchTime)) > 0;

    /// <summary>Takes over what is known of a ship, counted from 1, before the others are told.</summary>
    public void TakeShip(int ship)
    {
        ownedShip = ship;
        shipSkill = ItemManager.GetSpaceshipSkinIndex(ship);
        shipSkinLevel = ItemManager.GetPowerSkinShip(ship, shipSkill);
        evolveLevel = ItemManager.GetShipUnlockEvolve(ship);
        droneEvolveLevel = ItemManager.GetDroneUnlockEvolve(dronePvP);
        pvpShip1SkillDelay = TrapManager.GetShip1Delay();
        shipCostume = ItemManager.GetShipCostumeUsing(ship);
    }

    /// <summary>Tells the others with the next sending of this record.</summary>
    public void AddCustomEvent(CustomEventId key, string param)
    {
        customEvents[(int)key] = Rand.Range(0f, 1);
        customEventsParams[(int)key] = param;
        Log.Info($"PvP AddCustomEvent {key}: {param}");
    }

    public void FetchBoosters()
    {
        (bShield, bBomb, bSupport) = (PvPBooster.Shield.Carried, PvPBooster.Bomb.Carried, PvPBooster.Support.Carried);
    }

    /// <summary>The strongest comes first.</summary>
    public override int CompareTo(object obj) => obj switch
    {
        null => 1,
        PvPPlayerData other => cp != other.cp ? other.cp.CompareTo(cp) : string.CompareOrdinal(other.id, id),
        _ => throw new ArgumentException("Object is not a PvPPlayerData"),
    };
}
