namespace Torvane;

// The service itself: is it there, which time is it, what is switched on, and what comes from the makers.

public class PingRequest() : BaseRequest<PingResponse>(ZelRequestType.PING)
{
    public int id;

    /// <summary>Seconds from UTC to the player's time.</summary>
    public int ud;
}

public class PingResponse : BaseResponse
{
    public int id;

    /// <summary>The service's time, in milliseconds since 1970.</summary>
    public long ts;

    /// <summary>The word by which the profile service knows this device. Never written to a log.</summary>
    public string s;

    /// <summary>The class of players that the service counts this one to.</summary>
    public int uc;
}

public class CheckVersionRequest() : BaseRequest<CheckVersionResponse>(ZelRequestType.CHECK_VERSION)
{
    public int version;
    public DeviceType platform;
}

public class CheckVersionResponse : BaseResponse
{
    public bool needUpdate, forceUpdate;
    public string message;
}

/// <summary>Keeps the line to the profile service warm.</summary>
public class PingLogRequest() : BaseLogRequest<BaseLogResponse>("p")
{
    public int id;
}

/// <summary>Whether the game draws as the service does: a seed, a bound, and what came of them. Another status than OK says no.</summary>
public class RandomLogRequest() : BaseLogRequest<BaseLogResponse>("rnd")
{
    public ulong s;
    public int b, r;
}

/// <summary>Which live matches are open.</summary>
public class ReadSettingRequest() : BaseRequest<ReadSettingResponse>(ZelRequestType.READ_SETTING);

public class ReadSettingResponse : BaseResponse
{
    /// <summary>Ships by chance, survival of a hundred, of squads, and of masters.</summary>
    public PvPModeSetting pvpR = new(), pvpS = new(), squad = new(), pvpSM = new();

    public PvPChampionRoomSetting champ = new();

    /// <summary>Days on which each match has a rule of its own.</summary>
    public PvpMultiverseSetting pvpM = new();
}

/// <summary>A kind of match that opens at times.</summary>
public class PvPModeSetting
{
    public int size;
    public bool enable, ontime;

    /// <summary>Milliseconds until it closes, and until it opens again.</summary>
    public long tillEndMs, tillNextMs;
}

/// <summary>
/// Who may enter the champion room: more than <see cref="cp"/> combat power and <see cref="pvpP"/> PvP points. From <see cref="vCp"/> on he sees it.
/// </summary>
public class PvPChampionRoomSetting
{
    public bool enable;
    public int pvpP, cp, vCp;
}

public class GetLiveOpsRequest() : BaseRequest<GetLiveOpsResponse>(ZelRequestType.GET_LIVEOPS);

public class GetLiveOpsResponse : BaseResponse
{
    public LiveOps data;
}

/// <summary>A live-operation offer.</summary>
public class LiveOps
{
    public int id;
    public string reference, referenceShip;
    public int price;
}

public class GetRentRequest() : BaseRequest<GetRentResponse>(ZelRequestType.GET_RENT);

public class GetRentResponse : BaseResponse
{
    public Mini_RentPack data;
}

/// <summary>A rent offer.</summary>
public class Mini_RentPack
{
    public int _id, index;
    public string _reference;
    public int _price1, _price2;
}

public class GetMessageRequest() : BaseRequest<GetMessageResponse>(ZelRequestType.GET_MESSAGE);

public class GetMessageResponse : BaseResponse
{
    public Message data;
}

/// <summary>The message of the day.</summary>
public class Message
{
    public string Content = "", Url = "";
    public int type;
}

/// <summary>Tells the service, once, that the player is past the tutorial.</summary>
public class GetTutorialRequest() : BaseRequest<GetTutorialResponse>(ZelRequestType.GET_TUTORIAL);

public class GetTutorialResponse : BaseResponse
{
    public string json;
}

public class GetDataBestSaleRequest() : BaseRequest<GetDataBestSaleResponse>(ZelRequestType.GET_DATA_BEST_SALE);

public class GetDataBestSaleResponse : BaseResponse
{
    public DataBestSale data;
}

/// <summary>The setting of the best sale. An empty <see cref="Ccode"/> means every country, a <see cref="typeDevice"/> of 0 every device.</summary>
public class DataBestSale
{
    public int monthlySale;
    public string outOfDate;
    public int type, typeDevice;
    public int totalDaySale = 1, typeCrystalBestSale = 1;
    public string Ccode = "";
}

public class GetControlFirebaseRequest() : BaseRequest<GetControlFirebaseResponse>(ZelRequestType.GET_CONTROL_FIREBASE);

public class GetControlFirebaseResponse : BaseResponse
{
    public ControlFirebaseDatabase data;
}

/// <summary>The switches read from the hosted database at start. Each that is not 0 has the matching data fetched.</summary>
public class ControlFirebaseDatabase
{
    public int isEvent, isListGive, isMessage, isGiveForAllUser, isGiveByCheck, isLiveOps, isBossMode, isBestSale, isUseDataDecode;
    public int isClan = 1;
}

public class GetGiftcodeAwardRequest() : BaseRequest<GetGiftcodeAwardResponse>(ZelRequestType.GET_GIFTCODE_AWARD)
{
    public string code;
    public UserFootprint uf;
}

public class GetGiftcodeAwardResponse : BaseResponse
{
    public Giftcode data;
}

public enum GiftcodeType { ONE_TIME, MULTI_TIME }

public class Giftcode
{
    public string code;
    public bool enable;
    public GiftcodeType type;
    public bool used;
    public string Tit, Set1, Set2, Set3;

    public Award getAward() => new(Tit, Set1, Set2, Set3);
}

/// <summary>An award package: its title and three sets, each the JSON text of its record.</summary>
public class Award
{
    public string Tit, Set1, Set2, Set3;

    public Award() { }

    public Award(string title, string set1, string set2, string set3) => (Tit, Set1, Set2, Set3) = (title, set1, set2, set3);
}

public class UseOnelinkRequest() : BaseRequest<UseOnelinkResponse>(ZelRequestType.USE_ONELINK)
{
    public string id, code;
}

/// <summary>The present that a link into the game brought.</summary>
public class UseOnelinkResponse : BaseResponse
{
    /// <summary>0 for a link that is worth something.</summary>
    public int s;

    public int gold, crystal, stone;
    public string code;
}

/// <summary>Sends the saved game to the makers, for those who look into a player's trouble.</summary>
public class DebugSaveGameRequest() : BaseRequest<DebugSaveGameResponse>(ZelRequestType.SAVE_GAME)
{
    public SavedData data;
    public DeviceType deviceType;
}

public class DebugSaveGameResponse : BaseResponse;

public class SavedData
{
    public string id, data;
}

public class GetEncryptionStatusRequest() : BaseRequest<GetEncryptionStatusResponse>(ZelRequestType.GET_ENCRYPTION_STATUS)
{
    public string id;
}

public class GetEncryptionStatusResponse : BaseResponse
{
    public bool e;
}

/// <summary>The version of the stored progress that this device writes, and the one that it has seen last.</summary>
public class UpdateLastVersionRequest() : BaseRequest<UpdateLastVersionResponse>(ZelRequestType.UPDATE_LAST_VERSION)
{
    public string id;
    public int ver, lastVer;
    public string platform;
}

public class UpdateLastVersionResponse : BaseResponse
{
    public bool ok;
}
