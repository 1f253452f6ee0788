using System.Text.Json;

namespace Torvane;

/// <summary>
/// A ship that is lent for crystals. It is not the player's, but he
/// may begin each battle with it, and then it goes back. Whoever comes
/// to own it meanwhile keeps it, as new as any other that he gets.
/// </summary>
public class Rentmanager : Component
{
    /// <summary>Stands for a rented ship where a 1 says that the player owns it.</summary>
    const int Lent = 2;

    const int IsRented = 2, Limit = 5, Power = 14;
    const string StateKey = "IS_RENT", EndKey = "TimeForRent", PackKey = "INFOR_RENT_PACK";

    /// <summary>What is offered today, if anything.</summary>
    public static Mini_RentPack offer;

    /// <summary>The live-operation offer of the day, or nothing.</summary>
    public static LiveOps currentLiveOps;

    static DateTime liveOpsDay;

    /// <summary>It is still that day, and the player has not got the thing elsewhere.</summary>
    public static bool IsLiveOpsOn => GAMESTATE.hasLiveOps == 1 && liveOpsDay == ItemManager.Now.Date && DecodeData.Get(currentLiveOps.reference) != 1;

    /// <summary>A ship is rented at the moment.</summary>
    public static bool _is_count_time => WKEncryptedData.GetInt(StateKey) == IsRented;

    /// <summary>The number of the rented ship; 0 for none.</summary>
    public static int rentedShip => _is_count_time ? Stored.Read<Mini_RentPack>(PackKey)?.index ?? 0 : 0;

    /// <summary>How long the rent still runs.</summary>
    public static TimeSpan timeLeft => _is_count_time ? PaidTime.Left(EndKey) : TimeSpan.Zero;

    /// <summary>The player may begin a battle with it; after its time only the one for which he has chosen it.</summary>
    public static bool IsLent(int ship) => rentedShip == ship && (timeLeft > TimeSpan.Zero || ItemManager.startShip == ship - 1);

    public static bool IsOffered => offer is { } pack && !_is_count_time && !ItemManager.OwnsShip(pack.index) && EventCalendar.HasShipForRent(ItemManager.Now);

    /// <summary>Asks what there is today. One that runs goes on with its own ship.</summary>
    public static void Visit()
    {
        Look();
        RequestBehaviour.PostRequest(new GetRentRequest(), static reply => Handle_MiniRentPack(reply.status == Reply.OK ? reply.data : null));
        FirebaseManager.GetInforLiveOps();
    }

    public static void Handle_MiniRentPack(Mini_RentPack pack) => offer = pack is { index: > 0 } && !ItemManager.OwnsShip(pack.index) ? pack : null;

    /// <summary>Sold to who has the ship that it needs, and not the thing itself.</summary>
    public static void HandleLiveOps(LiveOps liveOps)
    {
        if (DecodeData.Get(liveOps.referenceShip) == 0 || DecodeData.Get(liveOps.reference) == 1)
            return;
        GAMESTATE.hasLiveOps = 1;
        (currentLiveOps, liveOpsDay) = (liveOps, ItemManager.Now.Date);
    }

    /// <summary>Pays, and lends the ship of the day.</summary>
    public static bool Action_Rent(int price, int seconds)
    {
        var token = WKUtils.NewId_FromRandomLong();
        if (!IsOffered || !GoldInapp.TryPayCrystal(price, SpendCrystal.Rent, token, TransactionSource.RentShip))
            return false;
        UpdateProfileBehaviour.OnRentSpaceShip(seconds, token);
        WKEncryptedData.SetString(PackKey, JsonSerializer.Serialize(offer, WKExtensionMethods.WithFields));
        PaidTime.Begin(EndKey, TimeSpan.FromSeconds(seconds));
        Lend(offer.index);
        EventLog.Add("RentGun", ("ship", offer.index), ("seconds", seconds));
        return true;
    }

    protected override void OnBegin()
    {
        Host.Keep();
        Every(1, 1, Look);
    }

    /// <summary>Takes the ship back when its time is up, or when the player has bought it. A battle is flown to its end.</summary>
    public static void Look()
    {
        if (GameManager.hasInstance)
            return;
        if (!_is_count_time)
            GoOn();
        else if (!IsLent(rentedShip) || ItemManager.OwnsShip(rentedShip))
            Out_date();
    }

    /// <summary>By a clock that was ahead the time was up.</summary>
    static void GoOn()
    {
        if (PaidTime.Left(EndKey) > TimeSpan.Zero && Stored.Read<Mini_RentPack>(PackKey) is { index: > 0 } pack && !ItemManager.OwnsShip(pack.index))
            Lend(pack.index);
    }

    static void Lend(int ship)
    {
        WKEncryptedData.SetInt(StateKey, IsRented);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), Lent);
        SetStrength(ship, Limit, Power);
    }

    /// <summary>The time is up, or the ship has become the player's.</summary>
    static void Out_date()
    {
        var ship = rentedShip;
        Log.Info("Out_Date");
        if (!ItemManager.OwnsShip(ship))
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 0);
        SetStrength(ship, 0, 0);
        WKEncryptedData.SetInt(StateKey, 0);
    }

    static void SetStrength(int ship, int limit, int power)
    {
        DecodeData.Set(GAMESTATE.LIMIT_POWER2 + ship, limit);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, power);
    }
}
